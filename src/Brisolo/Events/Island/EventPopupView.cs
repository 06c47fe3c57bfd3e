/*
 * Presents the current event with a row for each quest, the time left and a button to enter. Build
 * creates the rows once; while the window is open, the quest manager's Changed event refreshes
 * them, and EventDoor calls RefreshTimer for the time. OnOpen and OnClose must stay a pair, as
 * they attach and detach that event and switch the currency display.
 */
using Vantrel.Statics;

namespace Brisolo;

/// <summary>Tells of the event and its quests, pays their rewards, and leads there.</summary>
public sealed class EventPopupView : Window
{
    const float RowGap = 8;

    EventStageQuestFormView[] rows = [];
    Label _timeText = null!;
    Label _greetingText = null!;
    Button BTN_StageEnter = null!;

    static EventStageQuestManager Quests => GameFeatures.Get<EventStageQuestManager>();

    /// <summary>
    /// Also the stem of the keys for the description and the greeting, so an event needs all three
    /// texts.
    /// </summary>
    static string NameKey => $"Cafe_Name{gameManager.CurrentEventStageId}";

    public override bool CanOpen => !OnBoarding.CafeOpening.isOnBoarding;

    public void RefreshTimer() => _timeText.Text = EventTimeTexts.Long(gameManager.GetRemainOpendEventStageTime(gameManager.CurrentEventStageId));

    protected override void Build()
    {
        SceneObject body = AddFrame(NameKey.Locale(), "RibbonRed");
        SceneObject head = body.AddRow("Head");
        head.AddPicture("Logo", $"EventStage{gameManager.GetStageIndex(gameManager.CurrentEventStageId)}Logo", 104);
        SceneObject about = head.AddColumn("About", gap: 4);
        about.AddParagraph("Description", $"{NameKey}_DESC".Locale(), align: Anchor.Left);
        SceneObject time = about.AddRow("Time", Anchor.Left, RowGap);
        time.AddPicture("Clock", "IconClock", 36);
        _timeText = time.AddLabel("Left", "").Soft();

        SceneObject list = body.AddColumn("Quests", gap: RowGap);
        rows = [.. Quests.Quests.Select(quest => EventStageQuestFormView.AddTo(list, quest))];
        _greetingText = body.AddParagraph("Greeting", $"{NameKey}_Greeting".Locale(), TextSizes.Heading);
        // Enter checks again that the event is open, since it may have ended while this window was
        // showing.
        BTN_StageEnter = body.AddButton("EnterEventButton", ButtonColor.Green, LocaleKey.ENTER_EVENT.Locale())
            .OnClick(static () => gameManager.EventDoor.Enter());
        // What a money reward would bring can change without any quest changing, so the rows
        // follow the prize conditions too.
        Follow(static () => Prize.Conditions, Refresh);
    }

    protected override void OnOpen()
    {
        // The greeting is for a player already at the event; anyone else gets the button that
        // leads there.
        _greetingText.Object.Active = gameManager.IsEventStage();
        BTN_StageEnter.Object.Active = !gameManager.IsEventStage();
        uiManager.ActiveCurrencyAtEventPopup(isOpen: true);
        gameManager.EventDoor.SetFirstVisible();
        // Removing first keeps a single subscription even if the window is opened again without
        // having been closed; removing an absent handler does nothing.
        Quests.Changed -= Refresh;
        Quests.Changed += Refresh;
        Refresh();
        RefreshTimer();
    }

    protected override void OnClose()
    {
        Quests.Changed -= Refresh;
        uiManager.ActiveCurrencyAtEventPopup(isOpen: false);
    }

    void Refresh() => Array.ForEach(rows, static row => row.Refresh());
}
