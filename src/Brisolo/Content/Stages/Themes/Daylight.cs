namespace Brisolo.Content;

/// <summary>The light over a restaurant; see <see cref="Hearth.Sun"/>.</summary>
/// <param name="Backdrop">What is seen where nothing stands.</param>
public sealed record Daylight(Color Sun, float Strength, Color Sky, Color Ground, Color Backdrop)
{
    public static readonly Daylight Noon = new(new(1, 0.93f, 0.80f), 1.08f, new(0.70f, 0.745f, 0.95f), new(0.72f, 0.55f, 0.45f), "#8FD16A");

    /// <summary>Weak, since snow is nearly white by itself, and with blue shadows.</summary>
    public static readonly Daylight Winter = new(new(1, 0.97f, 0.93f), 0.85f, new(0.68f, 0.80f, 1), new(0.70f, 0.75f, 0.88f), "#E6F0FA");

    public static readonly Daylight Evening = new(new(1, 0.74f, 0.50f), 1.1f, new(0.66f, 0.58f, 0.85f), new(0.75f, 0.48f, 0.40f), "#E8A06B");

    /// <summary>Still bright enough to play in: dark grounds under pale floors make the night.</summary>
    public static readonly Daylight Night = new(new(1, 0.80f, 0.58f), 0.66f, new(0.36f, 0.42f, 0.88f), new(0.50f, 0.34f, 0.42f), "#1B2142");
}
