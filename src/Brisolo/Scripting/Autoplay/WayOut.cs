using System.Text.RegularExpressions;

namespace Brisolo.Scripting;

/// <summary>
/// Gets the plain player through one open window. Without a habit for it he goes by the names of its controls: he takes
/// what is free and closes it. If that does not help he tries everything else in turn, but nothing that costs.
/// </summary>
sealed partial class WayOut(string window, WindowHabit? habit)
{
    const float SecondsForHabit = 30;
    const float SecondsForCloseButton = 4;      // many appear late
    const float SecondsToGiveUp = 90;
    const int PressesPerControl = 2;
    static readonly Vector2 BesideWindow = new(4, 4);

    readonly Dictionary<SceneObject, int> presses = [];
    double seconds;
    int tries;

    internal string Window => window;

    [GeneratedRegex("(Get|Claim|Ok)Button$")]
    private static partial Regex Free { get; }

    [GeneratedRegex("Close|Back|Cancel|Skip|Later")]
    private static partial Regex Closing { get; }

    [GeneratedRegex("AD|Ad(?![a-z])|Video|Jewel|Token|Buy|Price|Upgrade|Hire|Quit|Delete")]
    private static partial Regex Costly { get; }

    internal void Try(Finger finger, float secondsSinceLastTry)
    {
        seconds += secondsSinceLastTry;
        List<SceneObject> controls = Controls.Pressable();
        if (seconds > SecondsToGiveUp)
            throw new ScriptError($"There is no way out of {window}. It has: {string.Join(", ", controls.Select(static control => control.Name))}.");

        if (habit == null || seconds > SecondsForHabit)
            Guess(finger, controls.FindAll(static control => !Costly.IsMatch(control.Name) || Closing.IsMatch(control.Name)));
        else if (habit.Choose(controls) is { } chosen)
            finger.Press(chosen);
    }

    void Guess(Finger finger, List<SceneObject> harmless)
    {
        if ((Untried(Free) ?? Untried(Closing)) is { } control)
        {
            presses[control] = presses.GetValueOrDefault(control) + 1;
            finger.Press(control);
        }
        else if (seconds > SecondsForCloseButton)
        {
            TryAnything(finger, harmless);
        }

        SceneObject? Untried(Regex kind) => harmless.Find(control => kind.IsMatch(control.Name) && presses.GetValueOrDefault(control) < PressesPerControl);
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
