/*
 * Watches the number of workers each frame and looks at the condition again when it changes. The
 * check stores the result, which also decides whether the pad is for sale, and then picks one of
 * three ways to show it: a camera visit, a lock balloon for a few seconds, or a plain refresh. Two
 * saved flags per restaurant and zone keep the first two from being repeated.
 */
namespace Brisolo;

/// <summary>Until its condition is met the pad shows how far that has come, in place of a price. When it is, the camera comes to tell.</summary>
public sealed partial class ExpandStageArea
{
    const float SecondsOfLockBalloon = 3;
    const float SecondsOfUnlockVisit = 1.5f;
    const float SecondsBeforePop = 0.3f;
    const float PopSeconds = 0.25f;
    /// <summary>
    /// Width and depth shrink to nothing while the height stays.
    /// </summary>
    static readonly Vector3 Gone = new(0, 1, 0);

    public SceneObject conditionObject = null!;
    public Label conditionText = null!;
    public Image _icon = null!;

    bool _isMeetCondition;
    /// <summary>
    /// Null before the first check and after the pad is switched off, so that even a count of 0
    /// differs and leads to a check.
    /// </summary>
    int? workersAtLastCheck;

    /// <summary>The player has seen the pad locked, and has seen it unlock: each is shown only once.</summary>
    public bool IsDirectLockArea
    {
        get => Preferences.GetBool($"Direct_Lock_ExpandArea_{gameManager.StageId}_{StartZone}");
        private set => Preferences.SetBool($"Direct_Lock_ExpandArea_{gameManager.StageId}_{StartZone}", value);
    }

    public bool IsDirectUnLockArea
    {
        get => Preferences.GetBool($"Direct_UnLock_ExpandArea_{gameManager.StageId}_{StartZone}");
        private set => Preferences.SetBool($"Direct_UnLock_ExpandArea_{gameManager.StageId}_{StartZone}", value);
    }

    static OrderBalloonManager Balloons => orderBalloonManager;

    /// <summary>Looks at the condition anew. The pad does that by itself whenever somebody comes to work or leaves.</summary>
    public void ConditionCheck()
    {
        if (!IsLive || IsExpand)
            return;
        _isMeetCondition = ExpandConditionManager.IsMeetCondition(StartZone);
        conditionText.Text = ExpandConditionManager.GetConditionText(gameManager.StageId, StartZone);
        _icon.Picture = SpriteStorage.Get(ExpandConditionManager.GetTypeSpriteIdInGame(StartZone));
        // A balloon timer left from an earlier check would otherwise close the balloon that this
        // one shows.
        StopRoutine(nameof(TellOfLock));
        // With 2 of 3 workers at first, the lock is told; at 3 the camera comes; later checks only
        // refresh. If 3 are there at the first check, no lock was seen, so there is no visit
        // either.
        if (_isMeetCondition && IsDirectLockArea && !IsDirectUnLockArea)
            followCamera.Focus(new FocusInfo(thisTransform) { FocusTime = SecondsOfUnlockVisit, FocusAction = ConditionRefreshWithDirect });
        else if (!_isMeetCondition && !IsDirectLockArea)
            StartRoutine(TellOfLock());
        else
            ConditionRefresh();
        // Set only after the choice above, which reads both flags. The second stays true even if a
        // worker leaves again.
        IsDirectLockArea = true;
        IsDirectUnLockArea |= _isMeetCondition;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        int workers = gameManager.CurStage.WorkersAtWork.Count;
        // The count is not stored while loading, so a change in that time is still noticed
        // afterwards.
        if (gameManager.isLoading || workers == workersAtLastCheck)
            return;
        workersAtLastCheck = workers;
        ConditionCheck();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        workersAtLastCheck = null;
        Balloons.OrNull()?.InActiveExpandConditionBalloon();
    }

    protected override void OnStepOn()
    {
        if (_isMeetCondition)
            Balloons.InActiveExpandConditionBalloon();
        else
            Balloons.ActiveExpandConditionBalloon(isLock: true, gameManager.CurStage.Player.Object, StartZone);
    }

    /// <summary>
    /// The invitation was hidden while the player stood here, and comes back if the condition is
    /// met.
    /// </summary>
    protected override void OnStepOff() => ShowInvitation();

    void ConditionRefresh()
    {
        conditionObject.Active = !_isMeetCondition;
        costObject.Active = _isMeetCondition && !IsPaidByVideo;
        adObject?.Active = _isMeetCondition && IsPaidByVideo;
        ShowInvitation();
    }

    void ShowInvitation()
    {
        // A paid pad no longer invites, though its condition may still be met.
        if (_isMeetCondition && !IsExpand)
            Balloons.ActiveExpandConditionBalloon(isLock: false, Object, StartZone);
        else
            Balloons.InActiveExpandConditionBalloon();
    }

    void ConditionRefreshWithDirect()
    {
        // The pad may have gone out of use before the camera calls back.
        if (IsLive)
            StartRoutine(WaitConditionDirect());
    }

    async Steps TellOfLock()
    {
        // Must come before the balloon is shown, since with an unmet condition the refresh hides
        // it.
        ConditionRefresh();
        Balloons.ActiveExpandConditionBalloon(isLock: true, Object, StartZone);
        await Yielders.WaitForSeconds(SecondsOfLockBalloon);
        Balloons.InActiveExpandConditionBalloon();
    }

    async Steps WaitConditionDirect()
    {
        await Yielders.WaitForSeconds(SecondsBeforePop);
        Tweens.Kill(thisTransform);
        await thisTransform.TweenScale(Gone, PopSeconds).UntilDone;
        // The price replaces the condition while the pad has no width, so the change is not seen.
        // Waiting, shrinking and growing take 0.3 + 0.25 + 0.25 = 0.8 seconds, less than the 1.5
        // of the visit.
        ConditionRefresh();
        thisTransform.TweenScale(Vector3.One, PopSeconds).Ease(Ease.OutBack);
    }
}
