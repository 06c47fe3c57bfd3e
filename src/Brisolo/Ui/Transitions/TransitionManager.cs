using Brisolo.Content;

namespace Brisolo;

/// <summary>
/// Hides a change of the screen behind sliding doors or a fade. Both play while the game stands still. A wish that comes
/// while they move is dropped.
/// </summary>
public sealed class TransitionManager : Singleton<TransitionManager>
{
    const int AbovePurses = 15;
    const float transitionTime = 0.5f;      // seconds

    SlidingDoors doors = null!;
    SlidingDoors eventDoors = null!;
    CanvasGroup fadeCanvasGroup = null!;
    Tween fading;

    /// <summary>From the moment the doors begin to shut until they are open again, and during a fade.</summary>
    public bool isTransitioning { get; private set; }

    public static TransitionManager Build(SceneObject parent) => Kit.AddScreen("Transition", AbovePurses, parent).Add<TransitionManager>();

    /// <summary>Shuts the doors, makes the change behind them and opens them again. False, and no change, during another transition.</summary>
    public bool BehindDoors(Action change, bool isEventMap = false)
    {
        if (isTransitioning)
            return false;
        StartRoutine(ShutChangeOpen(change, isEventMap));
        return true;
    }

    /// <summary>For screens that open and close either behind the doors or at once.</summary>
    public static void Pass(bool behindDoors, Action change)
    {
        if (behindDoors)
            transitionManager.BehindDoors(change);
        else
            change();
    }

    public void TransitionClose(bool isEventMap) => TransitionClose(transitionTime, isEventMap);

    public void TransitionClose(float time, bool isEventMap)
    {
        if (DoorsOf(isEventMap) is not { IsMoving: false } set)
            return;
        isTransitioning = true;
        set.Shut(time);
    }

    public void TransitionOpen(bool isEventMap) => TransitionOpen(transitionTime, isEventMap);

    public void TransitionOpen(float time, bool isEventMap)
    {
        if (DoorsOf(isEventMap) is not { IsMoving: false } set)
            return;
        isTransitioning = true;
        set.Open(time, () => isTransitioning = false);
    }

    /// <summary>The cover stays, and takes all presses, until <see cref="FadeIn"/>.</summary>
    public void FadeOut(float timer = transitionTime) => Fade(covers: true, timer);

    public void FadeIn(float timer = transitionTime) => Fade(covers: false, timer);

    protected override void OnWake()
    {
        Singletons.transitionManager = this;
        doors = new SlidingDoors(Object, "Doors", Inks.Coral, "IconBurger");
        eventDoors = new SlidingDoors(Object, "EventDoors", Palette.Teal, "IconPineapple");
        fadeCanvasGroup = Object.AddGround("Fade", Inks.Ink).Object.Add<CanvasGroup>();
        fadeCanvasGroup.Object.Active = false;
    }

    SlidingDoors DoorsOf(bool isEventMap) => isEventMap ? eventDoors : doors;

    async Steps ShutChangeOpen(Action change, bool isEventMap)
    {
        TransitionClose(isEventMap);
        await Wait.While(() => DoorsOf(isEventMap).IsMoving);
        try
        {
            change();
        }
        catch (Exception failure)
        {
            Log.Error("Behind the doors: ", failure);
        }

        await Wait.RealSeconds(transitionTime);
        TransitionOpen(isEventMap);
    }

    void Fade(bool covers, float seconds)
    {
        if (!fading.HasEnded)
            return;
        isTransitioning = fadeCanvasGroup.Object.Active = true;
        fadeCanvasGroup.Alpha = covers ? 0 : 1;
        fading = fadeCanvasGroup.TweenAlpha(covers ? 1 : 0, seconds).RealTime().Id(Kit.TweenId)
            .OnDone(() => (isTransitioning, fadeCanvasGroup.Object.Active) = (false, covers));
    }
}
