/*
 * Carries out what a press on a price button leads to. Choose sends it to the purchase popup,
 * through a rewarded video, or straight to the step, which either unlocks the staff member or
 * raises his level. The data changes first, and the show runs only if the card is still live.
 * During the unlocking show IsCelebrating holds back UpdateInfo and, through the view, scrolling
 * and closing.
 */
using Game.Tutorial;
using Vantrel.Liftdeck.Ads;
using Vantrel.Statics;
using Vantrel.Util.STM;

namespace Game.StaffRoom;

/// <summary>The price buttons have taken the price when these are called. The step is taken and saved at once; the show comes after it.</summary>
public sealed partial class StaffRoomForm
{
    const float ScrollSeconds = 0.1f;
    const float SwellSeconds = 0.3f;
    const float SettleSeconds = 0.2f;
    const float SweepSeconds = 1;
    const float SweepReach = 520;       // from the middle of the card
    const float Swollen = 1.04f;        // any larger, and the list would cut it off

    /// <summary>
    /// Set by Co_StaffUnlock and cleared at its end, or by OnDisable when the card goes away before
    /// that.
    /// </summary>
    public bool IsCelebrating { get; private set; }

    public static void UnlockDisable()
    {
        SimpleToastMessage.Show(LocaleKey.STAFF_ROOM_LOCK.Locale());
        EndTutorial();
    }

    /// <summary>The show for somebody who has just been unlocked.</summary>
    public void Celebrate()
    {
        Cheer();
        StaffRoomManager.RedDotCheck();
        if (IsLive)
            StartRoutine(Co_StaffUnlock());
    }

    static void EndTutorial() => TutorialManager.Play(ETutorialType.StaffRoom, 2);

    static void Cheer()
    {
        Taptic.Light();
        soundManager.PlayFX(SoundId.Upgrade);
    }

    static void AfterVideo(EPlacement placement, Action watched) => AdsHelper.RewardedVideo.Show(
        placement,
        "",
        _ =>
        {
            watched();
            gameManager.CompleteRewardAd();
            AnalyticsForStageData.SetShowRewardAdCount(placement);
        },
        static () => VirtualJoystick.Instance?.JoystickClear());

    /// <summary>
    /// A locked member counts as employment whatever his next ability is. Once unlocked, anything
    /// but speed or capacity falls under income.
    /// </summary>
    static EPlacement PlacementOf(StaffRoomInst staff) => !staff.IsUnlock ? EPlacement.worker_employ : staff.NextAbility switch
    {
        StaffAbility.Speed => EPlacement.worker_speed,
        StaffAbility.Capacity => EPlacement.worker_capacity,
        _ => EPlacement.worker_income,
    };

    void Choose(Price price)
    {
        // A video ends at any time: by then the card may show somebody else.
        StaffRoomInst staff = Data;
        // Unlocking or levelling is settled at the press and bound to this staff member, so a
        // change of Data during a video does not redirect the step.
        Action step = staff.IsUnlock ? () => UpgradeStaffLevelUp(staff) : () => StaffUnlockReward(staff);
        if (price.Currency == ECurrencyType.InApp)
            ManagerPackButton.OpenInAppPurchasePopup();
        else if (price.Currency == ECurrencyType.AD)
            AfterVideo(PlacementOf(staff), step);
        else
            step();
        EndTutorial();
    }

    void StaffUnlockReward(StaffRoomInst staff)
    {
        // A second call for the same member, say from a video that ends after he was unlocked
        // another way, changes nothing.
        if (staff.IsUnlock)
            return;
        StaffRoomManager.StageStaffUnlock(staff, enable: true, newStaff: true);
        // While the screen is open this is left out, because the view calls StaffUpdate itself
        // after closing.
        if (!_staffRoomView.IsOpen)
            StaffRoomManager.StaffUpdate(init: false);
        // The card may have been given to somebody else since the press, and he must not be
        // celebrated.
        if (staff == Data)
            Celebrate();
    }

    void UpgradeStaffLevelUp(StaffRoomInst staff)
    {
        StaffRoomManager.StageStaffLevelUp(staff);
        _staffRoomView.StaffLevelUp(staff);
        Cheer();
        // The level is already raised by now; only the show on the card is dropped.
        if (!IsLive)
            return;
        UpdateInfo();
        _txtLevel.Object.PopUp(SwellSeconds, from: 1.6f);
        Sweep();
    }

    /// <summary>
    /// Takes about 1.6 seconds: 0.1 to scroll, 0.5 for the padlock and the swelling, 1 for the
    /// gleam.
    /// </summary>
    async Steps Co_StaffUnlock()
    {
        IsCelebrating = true;
        buttons.Rest();
        // Reads IsCelebrating through UnlockTransition, so the flag has to be set before it.
        _staffRoomView.FollowTransition();
        _staffRoomView.MoveScrollPositionForm(Data, ScrollSeconds);
        await Yielders.WaitForSeconds(ScrollSeconds);

        portrait.OpenLock();
        _staffRoomView.StaffUnlock(Data);
        Tweens.Sequence().Then(Object.TweenScale(Swollen, SwellSeconds).Ease(Ease.InBack)).Then(Object.TweenScale(1, SettleSeconds));
        await Yielders.WaitForSeconds(SwellSeconds + SettleSeconds);

        Sweep();
        await Yielders.WaitForSeconds(SweepSeconds);
        // Must come before the two calls below: UpdateInfo returns at once while the flag is set,
        // and FollowTransition would keep the screen locked.
        IsCelebrating = false;
        UpdateInfo();
        _staffRoomView.FollowTransition();
    }

    /// <summary>A gleam crosses the card.</summary>
    void Sweep()
    {
        // An earlier gleam still under way would pull at the same position and hide the picture
        // when it finished.
        Tweens.Kill(sweep.Rect);
        (sweep.Object.Active, sweep.Rect.AnchoredPosition) = (true, new Vector2(-SweepReach, 0));
        sweep.Rect.TweenAnchoredPositionX(SweepReach, SweepSeconds).Ease(Ease.Linear).OnDone(() => sweep.Object.Active = false);
    }
}
