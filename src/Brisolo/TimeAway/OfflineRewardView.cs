/*
 * Offers the income stored for the current stage: once for nothing, or twice for a video or
 * jewels. Build wires the three buttons, and ShowAmounts fills them in from OfflineEarnings, on
 * opening and again when the followed values change. No amount is kept here. Whichever button is
 * used, payment goes through Collect, which has OfflineEarnings pay the purse and then closes the
 * window.
 */
using Rv;
using Vantrel.Liftdeck.Ads;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>What the restaurant has earned while the player was away: once for nothing, twice for a video or jewels.</summary>
public sealed class OfflineRewardView : Window
{
    const float BagSize = 190;
    const float AmountSize = 64;
    const int FlyingNotes = 10;

    Image bag = null!;
    Image[] notes = [];
    Label offlineRewardText = null!;
    Label note = null!;
    OfferButton offlineRewardADBtn = null!, offlineRewardJewelBtn = null!, offlineRewardGetButton = null!;

    /// <summary>
    /// Only whole parts are paid, so a nearly full purse counts as full: with TimesPaid at 6 and
    /// room for 5, 5 / 6 gives 0 and the window stays shut.
    /// </summary>
    public override bool CanOpen => gameManager.Offline.CollectableIn(gameManager.StageId) > 0;

    /// <summary>Nobody is asked to spend jewels on doubling the income of a moment.</summary>
    static bool IsWorthJewels => gameManager.CurStageOfflineReward
        >= (long)gameManager.OfflineMinMinutes * OfflineIncome.OFFLINE_REWARD_MAX_UNIT * OfflineIncome.GetOfflineRewardPlus(gameManager.StageId);

    protected override void Build()
    {
        SceneObject body = AddFrame(LocaleKey.OFFLINE_TITLE.Locale(), "RibbonBlue", hasCross: false, width: 560);
        Frame!.AddCelebration();
        body.AddParagraph("Text", LocaleKey.OFFLINE_TEXT.Locale());
        SceneObject card = body.AddCard("Earnings", "CardGold");
        SceneObject heap = card.AddBox("Heap").Sized(BagSize, BagSize).Object;
        heap.AddPicture("Light", "Glow", 1.2f * BagSize);
        notes = [AddNotes(heap, side: -1), AddNotes(heap, side: 1)];
        bag = heap.AddPicture("Bag", "IconMoneyBag", BagSize);
        offlineRewardText = card.AddLabel("Amount", "", AmountSize);
        note = body.AddParagraph("Note", "", TextSizes.Small).Soft();

        offlineRewardADBtn = OfferButton.ForVideo(body, "OfflineRewardADButton");
        offlineRewardADBtn.Button.Clicked += GetOfflineRewardAD;
        offlineRewardJewelBtn = OfferButton.ForJewels(body, "OfflineRewardJewelButton", GameManager.AD_JEWEL_USE_VALUE);
        offlineRewardJewelBtn.Button.Clicked += GetOfflineRewardJewel;
        offlineRewardGetButton = OfferButton.FreeAndLate(body, "OfflineRewardGetButton");
        // With no cross on the frame, the free button is the close button too, so leaving this way
        // collects the single amount.
        CloseButton = offlineRewardGetButton.Button.OnClick(() => Collect(OfflineEarnings.TimesPaid(rate: 1)));
        Follow(static () => (gameManager.Offline.ShownFor(gameManager.StageId), Prize.Conditions), ShowAmounts);
    }

    protected override void OnOpen()
    {
        bag.Picture = Common.Helper.GetMoneySprite(Common.EMoneyType.Offline);
        Array.ForEach(notes, static stack => stack.Picture = Common.Helper.GetMoneySprite(Common.EMoneyType.PhoneOrderButton));
        ShowAmounts();
        GameCtrl.inst.CanOnLineTime_B = false;

        // On the HUD, because this window is switched off while a screen lies over it.
        uiManager.StartRoutine(HudButtons.WaitOpenCloseButton(CloseButton.Object, offshow: false));
    }

    protected override void OnClose() => GameCtrl.inst.CanOnLineTime_B = true;

    static Image AddNotes(SceneObject heap, int side)
    {
        Image stack = heap.AddPicture("Notes", "IconMoneyStack3", 0.6f * BagSize);
        stack.Rect.Pin(Anchor.Center, side * 0.6f * BagSize, -0.16f * BagSize);
        return stack;
    }

    /// <summary>
    /// The free button names what fits, not what waits. With 100 stored, paid 3 times, and room for
    /// 200, shown is 300, but 200 / 3 gives 66 whole parts, so fitting is 198 and the note tells of
    /// the full purse.
    /// </summary>
    void ShowAmounts()
    {
        long shown = gameManager.Offline.ShownFor(gameManager.StageId), fitting = gameManager.Offline.CollectableIn(gameManager.StageId);
        Common.Helper.SetCountText(shown, offlineRewardText);
        note.Text = fitting < shown
            ? LocaleKey.PURSE_FULL.Locale()
            : LocaleKey.OFFLINE_LIMIT.Locale(OfflineIncome.MostMinutes / 60);
        // TimesPaid grows in step with the rate, so twice the shown amount is what rate 2 pays;
        // canBeDoubled holds only if all of it fits.
        string doubled = $"×2  {Amounts.Of(ECurrencyType.Money, 2 * shown)}";
        bool canBeDoubled = gameManager.Offline.CanBeDoubled(gameManager.StageId);
        offlineRewardADBtn.Show(doubled, canBeDoubled && AdsHelper.RewardedVideo.IsReady(EPlacement.offline_reward));
        offlineRewardJewelBtn.Show(doubled, canBeDoubled && IsWorthJewels && AdvertOrJewels.HasEnoughJewels);
        offlineRewardGetButton.Show($"{LocaleKey.Get.Locale()}  {Amounts.Of(ECurrencyType.Money, fitting)}");
    }

    void GetOfflineRewardAD()
    {
        // Taken before the video starts, so that the callback pays by the multipliers that held at
        // the click.
        long promised = OfflineEarnings.TimesPaid(rate: 2);
        AdsHelper.RewardedVideo.Show(EPlacement.offline_reward, "", _ =>
        {
            if (!IsOpen)
                return;
            Collect(promised);
            gameManager.CompleteRewardAd();
        });
    }

    void GetOfflineRewardJewel()
    {
        // IsOpen is asked first: once the window is closed, a late click must not use up jewels.
        if (IsOpen && gameManager.UseJewelSkipAD())
            Collect(OfflineEarnings.TimesPaid(rate: 2));
    }

    /// <summary>
    /// What fits is worked out anew at this moment; any stored rest stays for a later visit.
    /// </summary>
    void Collect(long timesPaid)
    {
        gameManager.Offline.Collect(gameManager.StageId, timesPaid);
        Close();
        uiManager.ShowEarning(FlyingNotes);
    }
}
