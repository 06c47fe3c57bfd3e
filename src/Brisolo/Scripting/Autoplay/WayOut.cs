using System.Text.RegularExpressions;

namespace Brisolo.Scripting;

/// <summary>
/// Gets the plain player through one open window. Without a habit for it he takes what is free, going by the names of
/// its buttons, and closes it. If that does not help he tries everything else in turn, but nothing that costs.
/// </summary>
sealed partial class WayOut(Window window, WindowHabit? habit)
{
    const float SecondsForHabit = 30;
    const float SecondsForCloseButton = 4;      // it may come late, or after a show
    const float SecondsToGiveUp = 90;
    static readonly Vector2 BesideWindow = new(4, 4);

    readonly HashSet<SceneObject> taken = [];
    double seconds;
    int tries;

    internal Window Window => window;

    [GeneratedRegex("(Get|Claim)Button$")]
    private static partial Regex Free { get; }

    [GeneratedRegex("AD|Ad(?![a-z])|Video|Jewel|Token|Buy|Price|Upgrade|Hire|Quit|Delete")]
    private static partial Regex Costly { get; }

    internal void Try(Finger finger, float secondsSinceLastTry)
    {
        seconds += secondsSinceLastTry;
        List<SceneObject> controls = Controls.Pressable().FindAll(control => control.IsWithin(window.Object));
        if (seconds > SecondsToGiveUp)
            throw new ScriptError(
                $"There is no way out of {window.Object.Name}. It has: {string.Join(", ", controls.Select(static control => control.Name))}.");

        if (habit != null && seconds < SecondsForHabit)
            finger.Reach([.. habit.Choose(window)]);
        else
            Guess(finger, controls.FindAll(control => control == window.CloseButton.Object || !Costly.IsMatch(control.Name)));
    }

    void Guess(Finger finger, List<SceneObject> harmless)
    {
        if (harmless.Find(control => Free.IsMatch(control.Name) && taken.Add(control)) is { } gift)
            finger.Press(gift);
        else if (harmless.Contains(window.CloseButton.Object))
            finger.Press(window.CloseButton.Object);
        else if (seconds > SecondsForCloseButton)
            TryAnything(finger, harmless);
    }

    void TryAnything(Finger finger, List<SceneObject> harmless)
    {
        int turn = tries++ % (harmless.Count + 2);
        if (turn == 0)
            finger.Press(Key.Escape);
        else if (turn == 1)
            finger.Press(BesideWindow);
        else
            finger.Press(harmless[turn - 2]);
    }
}
