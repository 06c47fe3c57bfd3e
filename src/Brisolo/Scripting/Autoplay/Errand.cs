namespace Brisolo.Scripting;

/// <summary>One thing that the plain player sets out to do: go somewhere and stay, press some controls, or both.</summary>
/// <param name="Why">A few words, for whoever wants to know what he was up to.</param>
/// <param name="Place">Where he stands for it; none for what is done on the screen alone.</param>
public sealed record Errand(string Why, SceneObject? Place = null)
{
    /// <summary>Whether it is done, or needed no more. An errand with buttons also ends with the last of them.</summary>
    public Func<bool> IsDone { get; init; } = static () => false;

    /// <summary>The names of controls that he presses in this order, as they appear. He scrolls to them if need be.</summary>
    public string[] Buttons { get; init; } = [];

    /// <summary>Seconds that he waits there before he gives up and does other things for a while.</summary>
    public float Patience { get; init; } = 8;

    /// <summary>What the last button buys.</summary>
    public Offer? Buys { get; init; }

    /// <summary>He sits through the video that comes of it. Any other he cancels.</summary>
    public bool IsForVideo { get; init; }

    public string Name => Place == null ? Why : $"{Why} at {Place.Name}";
}
