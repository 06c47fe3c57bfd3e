namespace Game.Tutorial;

/// <summary>A row of the <see cref="TutorialTable"/>.</summary>
/// <param name="Key">The preference that is set once it is complete.</param>
/// <param name="Steps">By their numbers. Any later number completes it.</param>
public sealed record Tutorial(ETutorialType Type, string Key, params TutorialStep[] Steps)
{
    /// <summary>Whether it may run now, for one that belongs to a certain restaurant or level.</summary>
    public Func<bool> Applies { get; init; } = static () => true;

    /// <summary>The step that is shown in place of the one that was asked for, where some can be out of date.</summary>
    public Func<int, int> Remap { get; init; } = static step => step;

    /// <summary>Its first step points at the edge of the screen, so it needs a screen without windows.</summary>
    public bool BeginsInHud => Steps[0].IsInHud;
}
