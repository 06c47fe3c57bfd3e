namespace Brisolo.Scripting;

/// <summary>An errand under way: how far the plain player has got with it.</summary>
sealed class Trip(Errand errand)
{
    const float LongestWalk = 40;       // seconds

    readonly List<string> buttons = [.. errand.Buttons];
    readonly Feet? feet = errand.Place != null && Places.FloorAt(errand.Place) is { } floor ? new Feet(floor) : null;
    float secondsWalked;
    float secondsWaited;
    bool isBlocked;

    internal Errand Errand => errand;

    internal bool IsDone => (errand.Buttons.Length > 0 && buttons.Count == 0) || errand.Place?.Exists() == false || errand.IsDone();

    internal bool IsHopeless => isBlocked || secondsWalked > LongestWalk || secondsWaited > errand.Patience;

    /// <summary>One frame in which he is free to walk.</summary>
    internal void Walk()
    {
        isBlocked = errand.Place != null && feet?.Step() != true;
        if (feet is { HasArrived: false })
            secondsWalked += Clock.FrameSeconds;
        else
            Wait(Clock.FrameSeconds);
    }

    internal void Wait(float seconds) => secondsWaited += seconds;

    /// <summary>
    /// Presses the next of its buttons that can be pressed, or scrolls to it: a tab that is already chosen is passed over.
    /// False when none of them can be reached, or waited for: one that lies under the open window will not come out by itself.
    /// </summary>
    internal bool PressNext(Finger finger, Ledger ledger, Window? open = null)
    {
        if (finger.Reach(buttons) is { } pressed)
        {
            buttons.RemoveRange(0, buttons.IndexOf(pressed) + 1);
            if (buttons.Count == 0 && errand.Buys != null)
                ledger.Watch(errand.Buys);
            return true;
        }

        return buttons.Count > 0 && Controls.Shown().Exists(control => buttons.Contains(control.Name) && (open == null || control.IsWithin(open.Object)));
    }
}
