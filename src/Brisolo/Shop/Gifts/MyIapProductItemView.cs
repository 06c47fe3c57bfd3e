/*
 * Offers a reward for watching a video and shows what it would bring. Build lays out the card for
 * one VideoItem, and OnEnable brings its texts and buttons up to date. From then on OnFrame keeps
 * the clock and the amounts current, and calls RefreshUi only when the clock or the button has to
 * change. BuyForVideo opens the video and leaves it to VideoItem.OnPlayed whether that has earned
 * the reward.
 */
using Rv;
using Vantrel.Statics;

namespace Brisolo.Shop.UI;

/// <summary>The card of a <see cref="VideoItem"/>. While a gift runs, its clock stands in place of its button.</summary>
public sealed class MyIapProductItemView : Component
{
    const float ButtonHeight = 72;
    const int NotesToFly = 20;

    VideoItem item = null!;
    SceneObject icon = null!;
    SceneObject videoBtnGo = null!;
    SceneObject rvGo = null!;
    SceneObject timeGo = null!;
    SecondsLabel timeText = null!;
    Label getText = null!;
    Label amounts = null!;
    int? shownMoney;

    internal static void Build(SceneObject row, VideoItem item) =>
        row.AddCard(item.Name, item.IsGift ? "CardGold" : "Card").Add<MyIapProductItemView>(card => card.Build(item));

    public void BuyForVideo() => AD.OpenVideo(item.VideoName, () =>
    {
        // One video need not be enough for a jewel pack, so the flights wait for OnPlayed to
        // return true. The refresh follows in either case, as the button's text or the gift's
        // clock may have changed.
        if (item.OnPlayed())
            ShowReward();
        RefreshUi();
    });

    public void RefreshUi()
    {
        // Clock and button are never on together, but both are off when nothing runs and no video
        // is ready. A jewel pack has no clock, as its IsRunning stays false.
        timeGo.Active = item.IsRunning;
        videoBtnGo.Active = !item.IsRunning && AD.IsVideoReady(item.VideoName);
        getText.Text = item.IsGift ? LocaleKey.SHOP_TR_FREE.Locale() : GameCtrl.inst.CurShowStr(item.Type);
        timeText.Show(item.SecondsLeft);
    }

    protected override void OnEnable()
    {
        // Forgetting the last amount forces ShowAmounts to write the label again, even if the
        // number is the same.
        shownMoney = null;
        ShowAmounts();
        RefreshUi();
        rvGo.Active = GameTest.IsVideoIconShow();
        MyGameTj.VideoShow(item.VideoName);
    }

    protected override void OnFrame()
    {
        timeText.Show(item.SecondsLeft);
        ShowAmounts();

        // A card without a video keeps asking, or it would stay without a button for as long as the store is open.
        bool isButtonBack = !videoBtnGo.Active && !item.IsRunning && AD.IsVideoReady(item.VideoName, isForUI: false);
        // The first test catches a gift that has just started or run out, the second a video that
        // has become ready.
        if (timeGo.Active != item.IsRunning || isButtonBack)
            RefreshUi();
    }

    static string AmountOf(ECurrencyType currency, int amount) => amount > 0 ? Amounts.Of(currency, amount) : "";

    /// <summary>Money that a full purse could not take is not promised.</summary>
    void ShowAmounts()
    {
        // What fits can change while the card is open, so this is asked in each frame, but the
        // label is written only for a new number.
        int money = gameManager.Wallet.WhatFits(gameManager.CurMoneyIndex, item.Money);
        if (money == shownMoney)
            return;
        shownMoney = money;
        // Either amount may be empty. A jewel pack has no money, for example, and Trim removes the
        // two spaces that would then stand in front.
        amounts.Text = $"{AmountOf(Wallet.CurrentMoney, money)}  {AmountOf(ECurrencyType.Jewel, item.Jewels)}".Trim();
    }

    void ShowReward()
    {
        if (item.Money > 0)
            uiManager.Counters.Flights.MoneyHere.Play(NotesToFly, spreadPoint: icon);
        RewardFlights.Jewels(item.Jewels, icon);
    }

    void Build(VideoItem shown)
    {
        item = shown;
        SceneObject head = Object.AddRow("Head", gap: Layouts.Gap / 2);
        icon = head.AddPicture("Icon", item.Icon, item.IsGift ? 68 : 96).Object;
        if (item.IsGift)
        {
            head.AddLabel("Title", item.TitleKey.Locale(), TextSizes.Body);
            Label effect = Object.AddText("Effect", item.EffectKey.Locale(), TextSizes.Small).Soft();
            effect.Shrinks = true;
            effect.Rect.Pin(Anchor.Center).Sized(0, TextSizes.Body).Object.Wide();
        }

        amounts = Object.AddLabel("Amounts", "", item.IsGift ? TextSizes.Body : TextSizes.Heading);

        SceneObject foot = Object.AddBox("Foot").Sized(0, ButtonHeight).Object.Wide();
        timeGo = foot.AddPanel("Time", "Slot").Rect.Stretch().Object;
        timeText = new SecondsLabel(timeGo.AddText("TimeLeft", "", TextSizes.Heading));

        Button button = foot.AddButton($"{item.Name}VideoButton", ButtonColor.Blue, 0, ButtonHeight).OnClick(BuyForVideo);
        // The video icon is found by its name beside the button's text, so this relies on Write
        // naming it Icon.
        getText = button.Write("", TextSizes.Body, "IconAd");
        (videoBtnGo, rvGo) = (button.Object.Get<UiRect>()!.Stretch().Object, getText.Object.Parent!.Find("Icon")!);
    }
}
