/*
 * Shows the reward chain and keeps it up to date while the view is enabled. OnFrame asks
 * TimeRewardHelper for the current step each frame, but redraws the cards only when something they
 * depend on has changed; the countdown is written every time. Clicks go to the helper, and its
 * event brings the index of the paid step back for the flight and a redraw.
 */
using Vantrel.Statics;
using Vantrel.UIv2;
using Vantrel.Util;

namespace Brisolo.Shop.UI;

/// <summary>The day's rewards in the store: a card for each step, and below them what the player can do now.</summary>
public sealed class TimeRewardProductView : UIBase
{
    const float FootHeight = 76;

    TimeRewardProductItemView[] items = [];
    SceneObject CLS_LeftTime = null!;
    SecondsLabel timeLeft = null!;
    OfferButton forVideo = null!;
    OfferButton forJewels = null!;
    Label note = null!;
    (int Index, bool IsCooling, bool HasJewels, long Room)? shown;

    internal static TimeRewardProductView Build(SceneObject section) =>
        section.AddColumn("TimeRewards").Add<TimeRewardProductView>(static view => view.Build());

    public void Refresh()
    {
        // Read once, so that all cards are judged by the same step. The getter can itself begin a
        // new day's chain.
        TimeRerwardInfo? step = TimeRewardHelper.CurrentTimeRewardInfo;
        foreach (TimeRewardProductItemView item in items)
            item.Refresh(step);

        // This row holds the countdown and both early offers, so hiding it takes all three away.
        // The note stands in for it.
        CLS_LeftTime.Active = step is { IsOnCoolDown: true };
        note.Object.Active = !CLS_LeftTime.Active;
        bool canArrive = step is { Prize.CanArrive: true };
        // The null step is asked about first, because canArrive is false for it too and would
        // report a full purse.
        note.Text = (step == null ? LocaleKey.SHOP_TR_ALLDONE : canArrive ? LocaleKey.SHOP_TR_READY : LocaleKey.PURSE_FULL).Locale();
        // At most one of the two offers is shown, split by the same jewel test with which
        // TryGetRewardWithAds begins.
        forJewels.Show(LocaleKey.SHOP_TR_NOW.Locale(), canArrive && AdvertOrJewels.HasEnoughJewels);
        forVideo.Show(LocaleKey.SHOP_TR_NOW.Locale(), canArrive && !AdvertOrJewels.HasEnoughJewels);
    }

    protected override void OnEnable()
    {
        // The event is static and would hold on to a disabled view, so OnDisable takes the handler
        // off again.
        TimeRewardHelper.onChangeTimeRewardEvent += OnGetRewardEffect;
        // Null equals no set of values, so the OnFrame below is sure to redraw.
        shown = null;
        OnFrame();
    }

    protected override void OnDisable() => TimeRewardHelper.onChangeTimeRewardEvent -= OnGetRewardEffect;

    protected override void OnFrame()
    {
        // The end of a wait raises no event. It is noticed here, when IsOnCoolDown turns false and
        // the values differ. Index -1 stands for a finished chain.
        TimeRerwardInfo? step = TimeRewardHelper.CurrentTimeRewardInfo;
        (int, bool, bool, long) now =
            (step?.OrderIndex ?? -1, step is { IsOnCoolDown: true }, AdvertOrJewels.HasEnoughJewels, Prize.Conditions.RoomInNewest);
        if (shown != now)
            Refresh();
        shown = now;
        timeLeft.Show((float)(step?.TimeLeft.TotalSeconds ?? 0));
    }

    static void OnClickTryGet()
    {
        SimpleLoading.ShowPartsOfScreen();
        // TryGetReward answers whether or not the step was free, so the loading cover comes off
        // either way.
        TimeRewardHelper.TryGetReward(static _ => SimpleLoading.HidePartsOfScreen());
    }

    void OnGetRewardEffect(int index)
    {
        // By now the helper has moved on. The index names the step that was paid, not the current
        // one.
        items[index].OnGetRewardEffect();
        Refresh();
    }

    void Build()
    {
        SceneObject row = Object.AddRow("Steps", gap: Layouts.Gap / 2);
        items = [.. TimeRewardHelper.Chain.Select((_, index) => TimeRewardProductItemView.Build(row, index, OnClickTryGet))];

        // Countdown and note share one place, so that nothing below moves under the player's finger.
        SceneObject foot = Object.AddBox("Foot").Sized(0, FootHeight).Object.Wide().Add<RowLayout>().Object;
        note = foot.AddParagraph("Note", "").Soft();
        CLS_LeftTime = foot.AddRow("Countdown");
        SceneObject clock = CLS_LeftTime.AddRow("Clock", gap: Layouts.Gap / 2);
        clock.AddLabel("Caption", LocaleKey.SHOP_TR_TIMELEFT.Locale()).Soft();
        timeLeft = new SecondsLabel(clock.AddLabel("TimeLeft", "", TextSizes.Amount));
        forVideo = OfferButton.ForVideo(CLS_LeftTime, "TimeRewardVideoButton", FootHeight);
        forJewels = OfferButton.ForJewels(CLS_LeftTime, "TimeRewardJewelButton", GameManager.AD_JEWEL_USE_VALUE, FootHeight);
        // No callback is needed: a paid step reaches this view through onChangeTimeRewardEvent.
        foreach (OfferButton early in (OfferButton[])[forVideo, forJewels])
            early.Button.OnClick(static () => TimeRewardHelper.TryGetRewardWithAds());
    }
}
