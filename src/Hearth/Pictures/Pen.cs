namespace Hearth;

/// <summary>
/// Draws a picture: name a shape, then say how it is painted, as in <c>pen.Circle(50, 50, 40).Fill("#FF7A59").Stroke("#A83236", 4)</c>.
/// The last shape stays until the next is named. Places count from the top left.
/// </summary>
public abstract class Pen
{
    public abstract Pen Rect(float x, float y, float width, float height, float radius = 0);

    public abstract Pen Oval(float x, float y, float radiusX, float radiusY);

    /// <summary>A shape in the path language of SVG.</summary>
    public abstract Pen Path(string svg);

    /// <summary>A star, or a regular polygon when both radii are the same; the first point is up.</summary>
    public abstract Pen Star(float x, float y, int points, float outerRadius, float innerRadius, float rounding = 0);

    public abstract Pen Text(string text, float x, float y, float size);

    public abstract Pen Fill(Color color);

    /// <summary>Fills the shape with the picture in a PNG file, stretched over its bounds. A broken file leaves it empty.</summary>
    public abstract Pen Photo(byte[] png);

    /// <summary>Fills from one colour at the top to another at the bottom; at an angle when degrees are given.</summary>
    public abstract Pen Gradient(Color from, Color to, float degrees = 0);

    /// <summary>Fills from the middle outwards.</summary>
    public abstract Pen Glow(Color middle, Color rim);

    public abstract Pen Stroke(Color color, float width);

    /// <summary>The shape's own soft shadow, to be drawn before the shape.</summary>
    public abstract Pen Shadow(float down, float blur, Color color);

    /// <summary>Draws only inside the shape: shine, stripes, shade.</summary>
    public abstract Pen Inside(Action<Pen> draw);

    /// <summary>Draws moved, then turned by degrees, then scaled.</summary>
    public abstract Pen At(float x, float y, float degrees, float scale, Action<Pen> draw);

    public Pen Circle(float x, float y, float radius) => Oval(x, y, radius, radius);
}
