/*
 * Shows on the map what a restaurant has earned while the player is elsewhere, and pays it out on
 * a press. Each time it is enabled it picks its face anew and marks the amount as stale. Each
 * frame then moves the ring, asks for a refresh when a unit of time is complete, and redraws the
 * amount only if it differs from the one shown. The amounts themselves are kept by
 * gameManager.Offline.
 */
using Brisolo.Content;
using Common;
using Game.Staff;
using Game.StaffRoom;
using Vantrel.Statics;
using Vantrel.Util.STM;
using Helper = Common.Helper;

namespace Brisolo;

/// <summary>The balloon with what a restaurant has earned. Its ring fills with each unit, and a press collects.</summary>
sealed class WorldMapOfflineReward : Component
{
    const float RingSize = 66;
    const float IconSize = 42;
    const float FaceSize = 64;
    const float PulseSeconds = 0.4f;
    const int FlyingNotes = 10;

    WorldMapView map = null!;
    int stageIndex;
    Image gauge = null!;
    Image icon = null!;
    Label text = null!;
    /// <summary>
    /// -1 stands for nothing shown yet, so that even an amount of 0 is drawn on the first frame.
    /// </summary>
    long amountShown = -1;
    /// <summary>
    /// Read together with the amount in ShowAmount, so it is as old as the amount on show.
    /// </summary>
    bool isFull;

    internal static WorldMapOfflineReward Build(SceneObject above, int stageIndex, WorldMapView map)
    {
        SceneObject place = above.AddBox("Reward").Sized(0, 0).Object;
        // Inactive until the pin shows it, because OnEnable already needs the stage index and the
        // icon that are set below.
        place.Active = false;
        SceneObject balloon = place.AddBalloon(208, 80).Object;
        balloon.Name = $"Stage{stageIndex + 1}RewardButton";
        return place.Add<WorldMapOfflineReward>(reward =>
        {
            (reward.map, reward.stageIndex) = (map, stageIndex);
            balloon.Add<Button>().OnClick(reward.GetStagePopupOfflineReward);
            reward.gauge = balloon.AddRing("Gauge", Inks.Green, RingSize);
            Image track = reward.gauge.Object.Parent!.Get<Image>()!;
            track.Color = Inks.Mist;
            reward.icon = track.Rect.Pin(Anchor.Left, 8).Object.AddPicture("Icon", "IconMoney");
            reward.text = balloon.AddText("Amount", "", TextSizes.Heading);
            reward.text.Shrinks = true;
            reward.text.Rect.Stretch(left: RingSize + 12, right: 12);
        });
    }

    protected override void OnEnable() => StageStaffInit();

    protected override void OnFrame()
    {
        // Whole units passed since the last connection, with the fraction as the ring's filling:
        // 0.25 is a quarter of a ring. A negative share means that the clock stands before the
        // last connection, and that asks for a refresh too.
        double share = (Calendar.UtcNow - gameManager.InstanceData[stageIndex].lastConnectTime).TotalSeconds / OfflineIncome.OFFLINE_REWARD_UNIT;
        if (!isFull && share is < 0 or >= 1)
            gameManager.Offline.StageOfflineRewardRefresh(stageIndex);
        // The share was taken before the refresh, so the remainder drops finished units: 1.25
        // fills a quarter.
        gauge.Fill = isFull ? 1 : (float)(share % 1);
        if (gameManager.Offline.ShownFor(stageIndex) != amountShown)
            ShowAmount();
    }

    /// <summary>A manager looks out of the ring; without one it shows the stage's money.</summary>
    void StageStaffInit()
    {
        // Which manager counts depends on the running staff variant. In the staff room he must
        // also be unlocked, while a drawn one only has to exist.
        StaffSkinSrc? manager = gameManager.ABStaffRoom switch
        {
            Switches.StaffDraws when StaffManager.GetManagerStaffInst(stageIndex, out StaffInst? drawn) => StaffSkinStorage.Of(drawn),
            Switches.StaffRoom when StaffRoomManager.GetManagerStaffInst(stageIndex, out StaffRoomInst? last) && last.IsUnlock =>
                StaffSkinStorage.Of(last),
            _ => null,
        };
        icon.Picture = manager?.Thumbnail ?? Helper.GetMoneySprite(EMoneyType.Basic, stageMoneyIndex: gameManager.GetStageData(stageIndex)!.money_index);
        icon.Rect.SizeDelta = new Vector2(manager != null ? FaceSize : IconSize);
        // Makes the next frame read the amount and isFull again.
        amountShown = -1;
    }

    void ShowAmount()
    {
        (amountShown, isFull) = (gameManager.Offline.ShownFor(stageIndex), gameManager.Offline.IsFull(stageIndex));
        Helper.SetCountText(amountShown, text);
        gauge.Color = isFull ? Inks.Yellow : Inks.Green;
        icon.Object.Pulse(PulseSeconds);
    }

    /// <summary>
    /// With nothing stored a press does nothing at all. With something stored but nothing
    /// collectable, the player is told that the purse is full, and the earnings stay where they
    /// are.
    /// </summary>
    void GetStagePopupOfflineReward()
    {
        if (gameManager.Offline.StoredIn(stageIndex) == 0)
            return;
        map.MoneyChange(stageIndex);
        if (gameManager.Offline.CollectableIn(stageIndex) == 0)
        {
            SimpleToastMessage.Show(LocaleKey.PURSE_FULL.Locale());
            return;
        }

        gameManager.GetStageOfflineReward(stageIndex, rate: 1);
        uiManager.MoneyEffector.Play(FlyingNotes, spreadPoint: icon.Object);
        soundManager.PlayFXWithTaptic(SoundId.GetMoney);
    }
}
