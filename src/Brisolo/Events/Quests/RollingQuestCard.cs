/*
 * Draws the current quest of RollingQuestManager and passes the player's presses back to it. The
 * constructor builds the parts once; the manager's Run loop then calls Refresh every frame, which
 * compares the quest with what was drawn last and rewrites what has changed. A claim goes to the
 * manager, which moves on to the next quest, and a later Refresh picks that up. Progress stays
 * with the manager: shown and shownSeconds merely remember what is on the card.
 */
using Brisolo.Content;
using Rv;
using Vantrel.Statics;
using Vantrel.Util.STM;

namespace Brisolo;

/// <summary>The quest in the corner of the screen: what to do, how far it is, the time left and the prize.</summary>
sealed class RollingQuestCard
{
    internal const string ButtonName = "RollingQuestClaimButton";

    const float Width = 290;
    const float Height = 132;
    const float Margin = 12;
    const float FaceSize = 62;
    const float InfoSize = 34;
    const float TextWidth = 118;
    const float GaugeWidth = 158;
    const float PrizeWidth = 100;           // "187.19M" can be read there
    const float LineHeight = 36;
    const float PopSeconds = 0.3f;
    const float WobbleDegrees = 4;
    const float WobbleSeconds = 0.08f;      // one way

    readonly RollingQuestManager quests;
    readonly SceneObject card;
    readonly UIShake wobble;
    readonly Image face;
    readonly Label title;
    readonly Slider gauge;
    readonly Label count;
    readonly Label time;
    readonly PrizeView prize;
    readonly Button claim;
    /// <summary>
    /// Used again for every new second, so the running time needs no new string. Eight characters
    /// reach up to 99999:59.
    /// </summary>
    readonly char[] timer = new char[8];
    (int QuestId, int Count, int StageId) shown;
    int shownSeconds;

    internal RollingQuestCard(SceneObject place, RollingQuestManager quests)
    {
        this.quests = quests;
        card = place.AddPanel("RollingQuest", "PanelCream").Rect.Sized(Width, Height).Object;
        card.SiblingIndex = 0;
        card.Get<Image>()!.CatchesPresses = false;
        // It must not play on enable, because Refresh switches the card on and off; Show starts it
        // instead. The gap comes to 6 * 0.08 = 0.48 seconds.
        wobble = card.Add<UIShake>(static shake =>
            (shake.PlaysOnEnable, shake._limitValue, shake.ShakeTime, shake._pauseTimeGap) = (false, WobbleDegrees, WobbleSeconds, 6 * WobbleSeconds));
        face = card.AddPicture("RollingQuestHintButton", "IconStar", FaceSize);
        face.Rect.Pin(Anchor.TopLeft, Margin, Margin / 2);
        Image info = face.Object.AddPress(Explain).Object.AddPicture("Info", "IconInfo", InfoSize);
        info.Rect.Pin(Anchor.TopLeft, -Margin - 4, -Margin);
        face.CatchesPresses = info.CatchesPresses = true;
        title = card.AddText("Title", "", TextSizes.Small);
        title.Rect.Pin(Anchor.TopLeft, FaceSize + Margin, Margin).Sized(TextWidth, LineHeight - 4);
        title.Shrinks = true;
        time = card.AddText("TimeLeft", "", TextSizes.Small).Soft();
        time.Rect.Pin(Anchor.TopLeft, FaceSize + Margin, Margin + LineHeight - 4).Sized(TextWidth, LineHeight - 4);
        prize = PrizeView.Build(card, PrizeWidth, 96);
        prize.Rect.Pin(Anchor.Right, Margin - 4);

        gauge = card.AddGauge("Gauge");
        gauge.Object.Get<UiRect>()!.Pin(Anchor.BottomLeft, Margin, Margin + 2).Sized(GaugeWidth, LineHeight);
        count = gauge.Object.AddText("Count", "", TextSizes.Small).Rimmed(Inks.Ink);
        claim = card.AddButton(ButtonName, ButtonColor.Green, GaugeWidth, 54).OnClick(Claim);
        claim.Write(LocaleKey.Claim.Locale());
        // The claim button takes the corner and width of the gauge, so Show must keep just one of
        // the two active.
        claim.Object.Get<UiRect>()!.Pin(Anchor.BottomLeft, Margin, Margin - 2);
    }

    internal void Refresh()
    {
        // While the card is hidden, shown keeps its value, so a quest that comes back unchanged
        // appears without a new pop.
        card.Active = quests.Current != null;
        if (quests.Current is not { } quest)
            return;

        (int, int, int) now = (quest.QuestID, quests.Count, gameManager.StageId);
        // The restaurant is compared as well, so moving to another one redraws the card even when
        // quest and count are the same.
        if (shown != now)
            Show(quest);
        // Stored after Show, which still needs the old quest id to tell a new quest from progress
        // in the same one.
        shown = now;

        // Money is worth more with every level and in a doubling, and nothing to a full purse.
        if (prize.Prize != quests.Prize)
            prize.Show(quests.Prize);
        // Refresh runs every frame, but the text is written when the whole second changes.
        if (shownSeconds != quests.SecondsLeft)
            ShowTime(shownSeconds = quests.SecondsLeft);
    }

    void Show(RollingQuestData.RollingQuest quest)
    {
        // The icon is found by the distance of the kind from DELIVERY, so the sprites from
        // DeliveryIcon on must keep the order of the enum.
        face.Picture = SpriteStorage.Get(RollingQuestId.DeliveryIcon + (quest.Kind - ERollingQuestType.DELIVERY));
        (title.Text, count.Text, gauge.Value) = (quest.LocaleKey.Locale(), $"{quests.Count}/{quest.TargetValue}", (float)quests.Count / quest.TargetValue);
        prize.Show(quests.Prize);
        claim.Object.Active = quests.IsComplete;
        gauge.Object.Active = time.Object.Active = !quests.IsComplete;
        // A new quest pops the whole card up; progress in the same quest pulses its face.
        if (shown.QuestId != quest.QuestID)
            card.PopUp(PopSeconds).Id(Kit.TweenId);
        else
            face.Object.Pulse(PopSeconds);
        wobble.PlayOnce();
    }

    void ShowTime(int seconds)
    {
        // 125 seconds become 2:05.
        timer.AsSpan().TryWrite($"{seconds / 60}:{seconds % 60:00}", out int length);
        time.Write(timer.AsSpan(0, length));
    }

    void Explain() => SimpleToastMessage.Show($"ROLLING_QUEST_HINT_{quests.Current?.QuestType}".Locale());

    void Claim()
    {
        // Read before the claim, because afterwards quests.Prize already belongs to the next
        // quest.
        Prize won = quests.Prize;
        if (!quests.Claim())
            return;
        won.FlyFrom(prize.Object);
        AD.OpenPlaque(AD.AdNames.game_win);
    }
}
