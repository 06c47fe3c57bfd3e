using Vantrel.Statics;

namespace Brisolo;

/// <summary>
/// A plot of land beside the restaurant. It is for sale once the restaurant has enough stars; until then its pad tells
/// how many these are.
/// </summary>
public sealed class DistrictArea : BuildPad
{
    const float SecondsForFreeLand = 1;
    const float EmptySeconds = 0.25f;

    /// <summary>What lies there while nobody has bought it, and what then.</summary>
    public SceneObject ClosedLand = null!;
    public SceneObject Opened = null!;

    /// <summary>The stars that are needed, or what the land costs.</summary>
    public SceneObject GO_Lock = null!;
    public Label TMP_Condition_Level = null!;
    public SceneObject UnlockObject = null!;

    int _level;
    bool _isPlayDirection;

    public EDistrictAreaState thisState =>
        Opened.Active ? EDistrictAreaState.Expand
        : gameManager.CurInstanceData?.stageStarLevel + 1 >= _level ? EDistrictAreaState.UnLock
        : EDistrictAreaState.Lock;

    protected override PayRules Rules { get; } = new() { Stars = EStarLevelFacilityType.None, Guide = [GuideIndex.Open_DistrictArea] };

    protected override SceneObject Built => Opened;

    protected override bool IsForSale => thisState == EDistrictAreaState.UnLock;

    /// <summary>Its row exists and has no price.</summary>
    bool IsFree => levelCost.Length > 0 && Price.Length == 0;

    /// <param name="level">The star level that is needed, counted from 0; players see one more.</param>
    /// <param name="isPlayDirectionArea">Whether the scene with the estate agent is played.</param>
    public void Set(int level, bool isPlayDirectionArea)
    {
        (_level, _isPlayDirection) = (level + 1, isPlayDirectionArea);
        TMP_Condition_Level.Text = $"{_level}";
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        bool isLocked = thisState == EDistrictAreaState.Lock;
        GO_Lock.Active = isLocked;

        // A paid plot may still wait for the estate agent, and should not ask for 0 meanwhile.
        UnlockObject.Active = !isLocked && TimesPaid == 0;
    }

    protected override void Show(bool isBuilt)
    {
        base.Show(isBuilt);
        ClosedLand.Active = !isBuilt;
    }

    protected override void OnStepOn()
    {
        if (thisState == EDistrictAreaState.Lock)
            orderBalloonManager.ActiveZoneLockBalloon(gameManager.CurStage.Player.Object, _level);
    }

    protected override void OnStepOff()
    {
        orderBalloonManager.InActiveZoneLockBalloon();
        if (!IsFree)
            return;
        Tweens.Kill(slide);
        slide.TweenScaleY(0, EmptySeconds);
    }

    protected override Steps Take() => IsFree ? FillForFree(SecondsForFreeLand) : base.Take();

    protected override void OnFilled()
    {
        if (_isPlayDirection)
            DirectionManager.Play(Open);
        else
            Open();
    }

    void Open()
    {
        Show(isBuilt: true);
        Cheer(thisTransform, _appearAnimator);
        Common.Helper.ParticlePlay(ParticleType.ConfettiRain, thisTransform.Position);
        ShowNextGuide();
    }
}
