using Rv;

namespace Brisolo.Scripting;

/// <summary>
/// Plays with joystick and finger alone, and without luck of his own: one seed gives one game. He runs one errand after
/// the other, and leaves alone for a while what leads nowhere. What he knows of the game is in his <see cref="Habits"/>.
/// </summary>
public sealed class PlainPlayer(Habits habits)
{
    const int FramesPerThought = 12;
    const float SecondsPerThought = FramesPerThought * Clock.FrameSeconds;
    const float SecondsToAvoid = 15;
    const float PatienceWithPointers = 20;

    readonly Finger finger = new();
    readonly Ledger ledger = new();
    readonly Dictionary<string, double> avoidedUntil = [];
    readonly HashSet<(Window Window, string Errand)> triedBeside = [];
    Trip? trip;
    WayOut? wayOut;
    long nextThought;
    bool wantsVideo;

    public IReadOnlyList<Purchase> Bought => ledger.Bought;

    /// <summary>What he is up to, for whoever wants to know what went wrong.</summary>
    public string Thought => wayOut != null ? $"get through {wayOut.Window.Object.Name}" : trip?.Errand.Name ?? "nothing to do";

    /// <summary>No window is open, and the camera is with the cook.</summary>
    public static bool MayWalk => PlayerSpot.IsPlayerFree && Windows.Shown.Count == 0;

    static WindowStack Windows => uiManager.Windows;

    /// <summary>Does what he does before a frame.</summary>
    public void Play()
    {
        bool isFingerBusy = finger.Move();
        if (!isFingerBusy && Clock.Frame >= nextThought && gameManager is { isLoading: false })
            Think();
        if (trip != null && MayWalk)
            trip.Walk();
        else
            Feet.LetGo();
    }

    /// <summary>Takes his hands off. A press that he has begun is finished within the next frame.</summary>
    public void Stop()
    {
        while (finger.Move())
        {
        }

        Feet.LetGo();
        if (gameManager.Exists())
            ledger.Update();
    }

    void Think()
    {
        nextThought = Clock.Frame + FramesPerThought;
        ledger.Update();
        EndTrip();
        // The buttons of a window that is still coming in would move away under his finger.
        if (Windows.Top is { Motion.HasEnded: false } || (wantsVideo && Windows.Top is VideoCard))
            return;
        SceneObject[] pointedAt = [.. habits.Pointers.Select(static pointer => pointer()).OfType<SceneObject>()];
        if ((Array.Find(pointedAt, Controls.CanBePressed) ?? Gift()) is { } control)
            finger.Press(control);
        else if (Windows.Top is { } window)
            DealWith(window);
        else
            GoOn(pointedAt.Where(static thing => thing.Get<UiRect>() == null));
    }

    SceneObject? Gift() => Controls.Shown().Find(control => habits.Gifts.Contains(control.Name) && Controls.CanBePressed(control));

    void EndTrip()
    {
        if (trip is { IsDone: false, IsHopeless: true })
            avoidedUntil[trip.Errand.Name] = Clock.UnscaledNow + SecondsToAvoid;
        if (trip is { IsDone: true } or { IsHopeless: true })
            trip = null;
    }

    void DealWith(Window window)
    {
        // In a panel he buys all that he wants before he closes it.
        if (trip == null && Wanted().FirstOrDefault() is { Buttons.Length: > 0 } errand && MayTryBeside(window, errand))
            Begin(errand);
        if (trip?.PressNext(finger, ledger, window) == true)
        {
            trip.Wait(SecondsPerThought);
            return;
        }

        if (wayOut?.Window != window)
            wayOut = new WayOut(window, Array.Find(habits.Windows, habit => habit.Window.IsInstanceOfType(window)));
        wayOut.Try(finger, SecondsPerThought);
    }

    /// <summary>A button beside a sheet may do nothing while that is open. An errand of that one button would never be given up.</summary>
    bool MayTryBeside(Window window, Errand errand) => errand.Buttons.Length > 1 || triedBeside.Add((window, errand.Name));

    void GoOn(IEnumerable<SceneObject> pointedAt)
    {
        wayOut = null;
        triedBeside.Clear();
        if (!MayWalk)
            return;
        if (pointedAt.Select(Follow).FirstOrDefault(IsWorthTrying) is { } lead && lead.Name != trip?.Errand.Name)
            Begin(lead);
        else if (trip == null && Wanted().FirstOrDefault() is { } errand)
            Begin(errand);
        trip?.PressNext(finger, ledger);
    }

    Errand Follow(SceneObject place) => new("follow the arrow", place)
    {
        IsDone = () => !Array.Exists(habits.Pointers, pointer => pointer() == place),
        Patience = PatienceWithPointers,
    };

    IEnumerable<Errand> Wanted() => habits.Chores.SelectMany(chore => chore(habits)).Where(IsWorthTrying);

    bool IsWorthTrying(Errand errand) => avoidedUntil.GetValueOrDefault(errand.Name) <= Clock.UnscaledNow;

    void Begin(Errand errand)
    {
        (trip, wantsVideo) = (new Trip(errand), errand.IsForVideo);
        ledger.Watch(errand.Place);
    }
}
