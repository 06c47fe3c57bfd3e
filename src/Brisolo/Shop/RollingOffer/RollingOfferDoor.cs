using System.Text.Json.Nodes;
using Brisolo.Scripting;
using Game.Tutorial;

namespace Game.RollingOffer;

/// <summary>The way into the rolling offer: a button with the time left, which shows while the player has come far enough and a period is open.</summary>
public sealed class RollingOfferDoor : IFeature, ITellsState
{
    public const string ButtonName = "RollingOfferButton";

    readonly char[] _rollingOfferTimeArray = new char[16];
    Label timeText = null!;
    SceneObject redDot = null!;
    bool isUnlocked;
    int shownMinutes;
    (int Group, int Order) shownPlace;

    /// <summary>Null until it has first been shown.</summary>
    public UiRect? Button { get; private set; }

    bool IsShown => Button is { Object.Active: true };

    public static void Open(bool isForceOpen, Action? complete)
    {
        if (Common.Helper.ShowEnable(isForceOpen, TutorialManager.IsPlayingType(ETutorialType.RollingOffer)))
            uiManager.PopupView.Open(EPopupView.ROLLING_OFFER, isStack: true, complete: complete);
    }

    /// <summary>For the plain player: he takes the cards that are free, and stops at the first video.</summary>
    public static IEnumerable<Errand> Errands(Habits habits) => GameFeatures.Get<RollingOfferDoor>().IsShown && RollingOfferManager.IsNextFree
        ? [new Errand("open a box") { Buttons = [ButtonName, $"Box{RollingOfferManager.CurOrder}GetButton"] }]
        : [];

    /// <summary>The player has come far enough. The first period begins only now.</summary>
    public void Unlock(bool isAnimation)
    {
        isUnlocked = true;
        Refresh(isAnimation);
        Explain();
    }

    public void Lock()
    {
        isUnlocked = false;
        Refresh(isAnimation: false);
    }

    /// <summary>Writes the time on the button. There is none before the offer was first open.</summary>
    public void RefreshRollingOfferTimer(float minutes)
    {
        if (Button == null)
            return;
        TimerTexts.WriteDays(_rollingOfferTimeArray, minutes);

        // The button has room for two figures: beside days, the minutes are left to the window.
        ReadOnlySpan<char> time = _rollingOfferTimeArray;
        timeText.WriteTimer(time.Contains('d') ? time[..(time.IndexOf('h') + 1)] : time);
    }

    void IFeature.Load() => RollingOfferManager.Init();

    async Steps IFeature.Run()
    {
        while (true)
        {
            Refresh(isAnimation: true);
            await Wait.NextFrame;
        }
    }

    void ITellsState.TellState(JsonObject state) => state["rollingOffer"] = !IsShown ? null : new JsonObject
    {
        ["group"] = RollingOfferManager.CurGroup,
        ["order"] = RollingOfferManager.CurOrder,
        ["minutesLeft"] = RollingOfferManager.MinutesLeft,
    };

    void Refresh(bool isAnimation)
    {
        if (isUnlocked)
            RollingOfferManager.TimeCheck();

        bool isDue = isUnlocked && RollingOfferManager.IsOpen;
        if (isDue && !IsShown)
            Show(isAnimation);
        Button?.Object.Active = isDue;
        if (!isDue)
            return;

        if (shownMinutes != RollingOfferManager.MinutesLeft)
            RefreshRollingOfferTimer(shownMinutes = RollingOfferManager.MinutesLeft);
        if (shownPlace != (RollingOfferManager.CurGroup, RollingOfferManager.CurOrder))
            (shownPlace, redDot.Active) = ((RollingOfferManager.CurGroup, RollingOfferManager.CurOrder), RollingOfferManager.IsNextFree);
    }

    void Show(bool isAnimation)
    {
        Button ??= BuildButton();
        Button.Object.Active = true;
        if (isAnimation)
            uiManager.ShowBtn(Button);

        Explain();
    }

    /// <summary>Asked for in every restaurant: a change of stage ends the tutorials that have not had their turn.</summary>
    void Explain()
    {
        if (IsShown && RollingOfferManager.IsNextFree)
            TutorialManager.StartWhenFree(ETutorialType.RollingOffer);
    }

    UiRect BuildButton()
    {
        Button button = uiManager.Places.Right.AddHudButton(ButtonName, "IconLunchBox", static () => Open(isForceOpen: false, complete: null));
        timeText = button.AddCaption();
        redDot = button.Object.AddRedDot();
        return button.Object.Get<UiRect>()!;
    }
}
