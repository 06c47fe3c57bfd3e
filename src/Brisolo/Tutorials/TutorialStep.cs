namespace Game.Tutorial;

/// <summary>One thing that a tutorial asks the player to press.</summary>
/// <param name="Control">Finds what is lifted out of the dim: a button, or a card with one on it. Null while it is not there.</param>
/// <param name="TextKey">The line that says why.</param>
public sealed record TutorialStep(Func<SceneObject?> Control, string TextKey)
{
    /// <summary>Nothing is shown, while a window plays something of its own.</summary>
    public static TutorialStep Pause { get; } = new(static () => null, "");

    /// <summary>A circle on the screen in which the dim stays open, because something there is worth watching.</summary>
    public Func<(Vector2 Middle, float Width)?>? Spotlight { get; init; }

    /// <summary>Between a control and the line above it: usually badges and balloons reach beyond it.</summary>
    public float GapAbove { get; init; } = 80;

    public bool IsInHud { get; private init; }

    /// <summary>A button at the edge of the screen.</summary>
    public static TutorialStep InHud(string button, string textKey) =>
        new(() => uiManager.Places.Edges.FindDeep(button), textKey) { IsInHud = true };

    /// <summary>Something in a window, while that is open.</summary>
    public static TutorialStep In<T>(Func<T, SceneObject?> control, string textKey)
        where T : Window => new(() => uiManager.Windows.Top is T window ? control(window) : null, textKey);
}
