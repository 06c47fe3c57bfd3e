/*
 * Shows the income of an owned restaurant, lets the player raise or double it, and leads inside.
 * BuildBelow creates all parts once, and opening fills them through two methods:
 * StagePopupOfflinePlusInit for the raise and ShowAmounts for the income, the manager and the
 * doubling. Afterwards ShowAmounts is tied to the values it depends on, while a raise refreshes
 * its own parts. Rewards of videos are given in callbacks, each of which then reports the finished
 * video to gameManager.
 */
using Game.Staff;
using Game.StaffRoom;
using Vantrel.Liftdeck.Ads;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>A restaurant that is the player's: what it earns by itself, its manager or the next raise of that, and the way in.</summary>
public sealed class StagePopup : StageSheet
{
    const float PortraitScale = 0.7f;
    const float PortraitRoom = 130;
    const int FlyingNotes = 10;

    SceneObject income = null!;
    Label stagePopupRewardSpeedText = null!, stagePopupRewardMaxText = null!;
    SceneObject managerCard = null!;
    StaffPortrait manager = null!;
    Label stageStaffLevelText = null!;
    OfferButton doubledIncome = null!;
    SceneObject stagePopupOfflinePlusButtons = null!;
    CurrencyButtonView stagePopupOfflinePlusButton = null!, stagePopupOfflinePlusADButton = null!, stagePopupOfflinePlusJewelButton = null!;

    /// <summary>
    /// A stage without data counts as using purse 0.
    /// </summary>
    int MoneyIndex => gameManager.GetStageData(StageId)?.money_index ?? 0;

    public override void FillWithSample()
    {
        base.FillWithSample();
        // Changes the stage's instance data in gameManager, not only what the popup shows.
        gameManager.InstanceData[StageId].sellPackageCount = 1;
    }

    protected override void BuildBelow(SceneObject body)
    {
        income = body.AddRowCard("Income");
        managerCard = income.AddBox("Manager").Sized(PortraitRoom, PortraitRoom).Object;
        SceneObject small = managerCard.AddBox("Small").Object;
        small.LocalScale = new Vector3(PortraitScale);
        manager = new StaffPortrait(small);
        stageStaffLevelText = managerCard.AddText("Level", "", TextSizes.Small).Rimmed(Content.Inks.Ink);
        stageStaffLevelText.Rect.Band(Anchor.Top, -6, TextSizes.Body);

        SceneObject lines = income.AddColumn("Lines", gap: Layouts.Gap / 4);
        lines.AddParagraph("Heading", LocaleKey.MAP_INCOME_AWAY.Locale(), align: Anchor.Left);
        stagePopupRewardSpeedText = AddLine(lines, "Speed", LocaleKey.MAP_INCOME.Locale(OfflineIncome.OFFLINE_REWARD_UNIT));
        stagePopupRewardMaxText = AddLine(lines, "Most", LocaleKey.MAP_INCOME_MOST.Locale());

        stagePopupOfflinePlusButtons = body.AddRowCard("Raise");
        stagePopupOfflinePlusButtons.AddParagraph("Text", LocaleKey.MAP_INCOME_RAISE.Locale(), align: Anchor.Left);
        stagePopupOfflinePlusButton = stagePopupOfflinePlusButtons.AddPriceButton("OfflinePlusBuyButton");
        stagePopupOfflinePlusADButton = stagePopupOfflinePlusButtons.AddPriceButton("OfflinePlusADButton", width: 150);
        stagePopupOfflinePlusJewelButton = stagePopupOfflinePlusButtons.AddPriceButton("OfflinePlusJewelButton", width: 130);
        doubledIncome = OfferButton.ForVideo(body, "StageRewardADButton");
        // The multiple is worked out at the press and carried through the video, so the player
        // gets what held then, even if it has changed by the time the video ends.
        doubledIncome.Button.Clicked += () => GetStageOfflineRewardAD(StageId, OfflineEarnings.TimesPaid(rate: 2));
        // These are the values that ShowAmounts is to follow. If it comes to show something that
        // depends on another changing value, that value belongs in this tuple as well.
        Follow(
            () => (OfflineEarnings.TimesPaid(rate: 1), gameManager.Offline.ShownFor(StageId), gameManager.Offline.CanBeDoubled(StageId)),
            ShowAmounts);
        body.AddButton("EnterButton", ButtonColor.Green, LocaleKey.Enter.Locale()).OnClick(Enter).Object.Wide();
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        // The raise is not among the followed values, so it is set up here and again after each
        // purchase.
        StagePopupOfflinePlusInit();
        ShowAmounts();
    }

    /// <summary>
    /// Returns only the label of the amount, since the text beside it stays as it was built.
    /// </summary>
    static Label AddLine(SceneObject lines, string name, string text)
    {
        SceneObject line = lines.AddRow(name);
        line.AddLabel("Text", text).Soft();
        line.AddSpace();
        return line.AddLabel("Amount", "", TextSizes.Heading);
    }

    /// <summary>
    /// StageId is read after Close, so closing must not reset it.
    /// </summary>
    void Enter()
    {
        Close();
        WorldMapManager.StagePopupEnter(StageId);
    }

    /// <summary>
    /// Runs on opening, whenever the followed amounts change and after a raise, so it has to set
    /// the visibility of each part both ways rather than only switch it on.
    /// </summary>
    void StagePopupIncomInit()
    {
        // Before its first sale it earns nothing, however long he stays away.
        income.Active = gameManager.GetInstanceData(StageId) is { HasSold: true };
        // Both lines are multiplied by what is paid at present, so with 2 times and a basic income
        // of 50 a unit, the speed line shows 100.
        long times = OfflineEarnings.TimesPaid(rate: 1);
        stagePopupRewardSpeedText.Text = Amounts.OfStage(StageId, times * OfflineIncome.GetOfflineRewardPlus(StageId));
        stagePopupRewardMaxText.Text = Amounts.OfStage(StageId, times * OfflineIncome.GetMaxReward(StageId));
        managerCard.Active = StaffManager.IsOn;
        if (StaffManager.IsOn)
        {
            // Without a drawn manager the level is hidden, but the portrait is still told to show
            // null, so that nobody from an earlier stage remains.
            stageStaffLevelText.Object.Active = StaffManager.GetManagerStaffInst(StageId, out StaffInst? drawn);
            stageStaffLevelText.Text = drawn?.LevelText ?? "";
            manager.Show(drawn);
        }

        // In other variants, or without a manager, the card stays as the lines above have left it.
        if (gameManager.ABStaffRoom != Switches.StaffRoom || !StaffRoomManager.GetManagerStaffInst(StageId, out StaffRoomInst? staff))
            return;
        // A locked manager is shown too, only without his level. That differs from the balloon on
        // the map, which leaves him out.
        managerCard.Active = true;
        manager.Show(staff);
        stageStaffLevelText.Object.Active = staff.IsUnlock;
        StaffRoomManager.SetLevelText(stageStaffLevelText, staff);
    }

    void ShowAmounts()
    {
        StagePopupIncomInit();
        // The label promises twice the amount on show: 150 waiting gives "×2" and 300. The offer
        // appears only if the amount can be doubled and a video is ready.
        doubledIncome.Show(
            $"×2  {Amounts.OfStage(StageId, 2 * gameManager.Offline.ShownFor(StageId))}",
            gameManager.Offline.CanBeDoubled(StageId) && AdsHelper.RewardedVideo.IsReady(EPlacement.offline_reward));
    }

    /// <summary>
    /// Takes the multiple from the press as promised instead of asking for it again.
    /// </summary>
    void GetStageOfflineRewardAD(int stageId, long promised) => AdsHelper.RewardedVideo.Show(EPlacement.offline_reward, "", _ =>
    {
        gameManager.Offline.Collect(stageId, promised);
        gameManager.CompleteRewardAd();
        uiManager.MoneyEffector.Play(FlyingNotes, spreadPoint: doubledIncome.Button.Object);
        soundManager.PlayFXWithTaptic(SoundId.GetMoney);
    });

    /// <summary>
    /// The next raise is either for money, with one button, or for a video, with jewels as the
    /// other choice. All three buttons are set whichever are visible, so none keeps the price or
    /// the action of an earlier stage. The whole row belongs to the variant with hired workers.
    /// </summary>
    void StagePopupOfflinePlusInit()
    {
        bool isForVideo = OfflineIncome.IsNextUpgradeForVideo(StageId);
        stagePopupOfflinePlusButtons.Active = gameManager.ABStaffRoom == Switches.HiredWorkers;
        stagePopupOfflinePlusButton.Object.Active = !isForVideo;
        stagePopupOfflinePlusADButton.Object.Active = stagePopupOfflinePlusJewelButton.Object.Active = isForVideo;
        // Tells the button which purse the stage uses before the price is set.
        stagePopupOfflinePlusButton.SetMoneyIndex(MoneyIndex);
        stagePopupOfflinePlusButton.Set(ECurrencyType.Money, OfflineIncome.PriceOfUpgrade(StageId), () => StageOfflinePlus(StageId));
        stagePopupOfflinePlusJewelButton.Set(ECurrencyType.Jewel, GameManager.AD_JEWEL_USE_VALUE, () => StageOfflinePlus(StageId));
        stagePopupOfflinePlusADButton.Set(ECurrencyType.AD, 0, () => StageOfflinePlusAD(StageId));
    }

    /// <summary>
    /// Shared by all three ways to raise. Afterwards the income is higher and the next raise may
    /// have another price or be for a video, so both parts are filled again.
    /// </summary>
    void StageOfflinePlus(int stageId)
    {
        OfflineIncome.StageOfflinePlus(stageId);
        soundManager.PlayFXWithTaptic(SoundId.Upgrade);
        StagePopupIncomInit();
        StagePopupOfflinePlusInit();
    }

    /// <summary>
    /// The video's callback takes the same path as the other buttons, with the stage fixed at the
    /// press.
    /// </summary>
    void StageOfflinePlusAD(int stageId) => AdsHelper.RewardedVideo.Show(EPlacement.offline_plus, "", _ =>
    {
        StageOfflinePlus(stageId);
        gameManager.CompleteRewardAd();
    });
}
