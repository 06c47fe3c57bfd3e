namespace Brisolo.Content;

/// <summary>The light over a restaurant; see <see cref="Hearth.Sun"/>.</summary>
/// <param name="Backdrop">What is seen where nothing stands.</param>
public sealed record Daylight(Color Sun, float Strength, Color Sky, Color Ground, Color Backdrop)
{
    public static readonly Daylight Noon = new(new(1, 0.93f, 0.80f), 1.08f, new(0.70f, 0.745f, 0.95f), new(0.72f, 0.55f, 0.45f), "#8FD16A");

    /// <summary>Weak, since snow is nearly white by itself, and with blue shadows.</summary>
    public static readonly Daylight Winter = new(new(1, 0.97f, 0.93f), 0.85f, new(0.68f, 0.80f, 1), new(0.70f, 0.75f, 0.88f), "#E6F0FA");

    /// <summary>Only a blue moon: all warmth comes from the rooms and from props with a <see cref="Bulb"/>.</summary>
    public static readonly Daylight Night =
        new(new(0.5f, 0.62f, 1), 0.17f, new(0.17f, 0.21f, 0.46f), new(0.2f, 0.16f, 0.3f), "#141936") { Rooms = new(0.48f, 0.33f, 0.16f) };

    /// <summary>The lamplight in halls and on bought plots; none by day.</summary>
    public Color? Rooms { get; init; }
}
