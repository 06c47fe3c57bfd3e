/*
 * Starts tweens of colour, opacity and fill on anything that implements the matching interface.
 * Each channel pairs a way to read the value with a way to write it, and the extension methods
 * hand a channel and a target to TweenRuns.Begin through Start.
 */
namespace Hearth;

/// <summary>Colour, opacity and fill over time, for whatever has them.</summary>
public static class LookTweens
{
    static readonly TweenChannel Color = TweenChannel.Of<IColored>(thing => thing.Color, (thing, value) => thing.Color = value);
    /// <summary>
    /// Takes the colour afresh at each write and replaces its opacity alone, so red, green and blue
    /// keep what others have set meanwhile.
    /// </summary>
    static readonly TweenChannel ColorAlpha = TweenChannel.Of<IColored>(thing => thing.Color.A, (thing, value) => thing.Color = thing.Color.WithAlpha(value));
    static readonly TweenChannel Alpha = TweenChannel.Of<IFading>(thing => thing.Alpha, (thing, value) => thing.Alpha = value);
    static readonly TweenChannel Fill = TweenChannel.Of<IFilled>(thing => thing.Fill, (thing, value) => thing.Fill = value);

    public static Tween TweenColor(this IColored thing, Color to, float seconds) =>
        Start(thing, Color, new Vector4(to.R, to.G, to.B, to.A), seconds);

    /// <summary>Only the opacity of the colour.</summary>
    public static Tween TweenColorAlpha(this IColored thing, float to, float seconds) => Start(thing, ColorAlpha, new Vector4(to, 0, 0, 0), seconds);

    /// <summary>
    /// Single numbers travel in the first component; the other three stay 0.
    /// </summary>
    public static Tween TweenAlpha(this IFading thing, float to, float seconds) => Start(thing, Alpha, new Vector4(to, 0, 0, 0), seconds);

    public static Tween TweenFill(this IFilled thing, float to, float seconds) => Start(thing, Fill, new Vector4(to, 0, 0, 0), seconds);

    static Tween Start(object thing, TweenChannel channel, Vector4 to, float seconds) =>
        new(TweenRuns.Begin(thing, thing, channel, to, seconds));
}
