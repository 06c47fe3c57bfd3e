using System.Text.Json.Nodes;
using Brisolo.Content;
using Brisolo.OnBoarding;
using Brisolo.Scripting;
using Vantrel.Liftdeck.Analytics;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>
/// The way to the event and back: its button with the time that is left, and there the button that leads home. Whoever is
/// on the island when its week ends may stay until he leaves.
/// </summary>
public sealed class EventDoor : IFeature, ITellsState
{
    internal const string ButtonName = "EventStageButton";

    const string KEY_VISIBLE_EVENTSTAGE = "cu_rbv_kve_1000";

    Button button = null!;
    Label timeText = null!;
    SceneObject redDot = null!;
    Button eventStageExitButton = null!;

    static EventStageQuestManager Quests => GameFeatures.Get<EventStageQuestManager>();

    static int EventId => gameManager.CurrentEventStageId;

    /// <summary>The player is still there although its week is over: once he leaves, there is no way back.</summary>
    public static bool IsLastVisit => gameManager.IsEventStage() && IsWeekOver;

    static bool IsWeekOver => gameManager.GetRemainOpendEventStageTime(EventId) <= TimeSpan.Zero;

    /// <summary>The calendar is never asked on the island: it may wipe a run that is over.</summary>
    static bool IsRunning => gameManager.IsEventStage() || gameManager.StageManager.IsOpenEventStage();

    static long Minute => Calendar.UtcNow.Ticks / TimeSpan.TicksPerMinute;

    /// <summary>A star level has opened events: the first run begins, and from now on the button shows wherever the player is.</summary>
    /// <param name="isLoadReward">It was there before, and comes without an animation.</param>
    public void ActiveEventStageButton(bool isLoadReward)
    {
        BeginFirstRun();
        Refresh(popsIn: !isLoadReward);
        AnalyticsHelper.Offer(EOfferId.EventButton, EInteractionType.Seen, EventId);
    }

    public void OpenEventStageUI()
    {
        if (transitionManager.isTransitioning || CafeOpening.isOnBoarding)
            return;
        Rv.AD.CloseHutui();
        if (!Preferences.GetBool(KEY_VISIBLE_EVENTSTAGE) && gameManager.Gates.IsInvokeAnalyticsForEventStageButtonClick)
            AnalyticsHelper.Offer(EOfferId.EventButton, EInteractionType.Click, EventId);
        uiManager.PopupView.Open(EPopupView.EVENTSTAGE, EventId, isStack: true);
    }

    /// <summary>Invites the player to an event that is running, as soon as the screen is free.</summary>
    public static void ActiveEventStagePopup()
    {
        if (IsRunning)
            uiManager.Windows.OpenWhenFree<EventPopupView>(static view => view.StageId = EventId);
    }

    /// <summary>The week may have ended since the window was opened.</summary>
    public void Enter()
    {
        Refresh(popsIn: false);
        if (button.Object.Active && gameManager.StageChange(EventId))
            gameManager.FirstEventStageEnter = true;
    }

    /// <summary>Takes the player away from the event, to wherever <paramref name="go"/> leads. On his last visit he is asked first.</summary>
    internal static void Leave(Action go)
    {
        if (IsLastVisit)
            uiManager.Windows.Open<EventOverView>(question => question.Leave = go);
        else
            go();
    }

    /// <summary>The player knows of the event, whether he has opened its window or was invited.</summary>
    internal void SetFirstVisible()
    {
        Preferences.SetBool(KEY_VISIBLE_EVENTSTAGE, true);
        RefreshReddot();
    }

    void IFeature.EnterStage()
    {
        if (button == null)
            Build();

        // Only a cheat gets there without the calendar.
        if (gameManager.IsEventStage())
            BeginFirstRun();
        eventStageExitButton.Object.Active = gameManager.IsEventStage();
        eventStageExitButton.Face!.Find("Icon")!.Get<Image>()!.Picture = Pictures.Get($"Stage{gameManager.PrevMainStageId}Logo");
        Refresh(popsIn: false);
    }

    async Steps IFeature.Run()
    {
        long shown = Minute;
        Wait untilNextMinute = Wait.Until(() => Minute != shown && !gameManager.isLoading);
        while (true)
        {
            await untilNextMinute;
            shown = Minute;
            Refresh(popsIn: true);
        }
    }

    void ITellsState.TellState(JsonObject state) => state["eventOpen"] = button?.Object.Active == true;

    static void BeginFirstRun()
    {
        if (!EventCalendar.IsOpenedEventStage(EventId))
            EventCalendar.SetFirstDateOpenEventStage(EventId);
    }

    void Build()
    {
        button = uiManager.Places.Right.AddHudButton(ButtonName, "IconPineapple", OpenEventStageUI);
        (timeText, redDot) = (button.AddCaption(), button.Object.AddRedDot());
        eventStageExitButton = uiManager.Places.Right.AddHudButton("EventStageExitButton", "Stage0Logo", WorldMapManager.EventStageExit);
        eventStageExitButton.AddCaption(LocaleKey.EXIT_EVENT.Locale());
        Quests.Changed += RefreshReddot;
    }

    void Refresh(bool popsIn)
    {
        // A stage gives its levels' rewards anew before the buttons are built.
        if (button == null)
            return;
        if (IsWeekOver)
            Quests.GiveFinished();
        bool isOpen = EventCalendar.IsOpenedEventStage(EventId) && IsRunning;
        if (isOpen && popsIn && !button.Object.Active)
            uiManager.ShowBtn(button.Object.Get<UiRect>()!);
        button.Object.Active = isOpen;
        if (!isOpen)
        {
            uiManager.Windows.Close<EventPopupView>();
            return;
        }

        timeText.Text = EventTimeTexts.Short(gameManager.GetRemainOpendEventStageTime(EventId));
        RefreshReddot();
        if (uiManager.Windows.IsOpen<EventPopupView>())
            uiManager.Windows.Get<EventPopupView>()!.RefreshTimer();
    }

    void RefreshReddot() => redDot.Active = Quests.IsAnyComplete || !Preferences.GetBool(KEY_VISIBLE_EVENTSTAGE);
}
