/*
 * Holds a rectangle as corner and size, and derives corners, tests and new rectangles from them.
 * Nothing forbids a negative size; IsEmpty counts it as empty, like a size of 0.
 */
namespace Hearth;

/// <summary>An upright rectangle: its smallest corner and its size.</summary>
public readonly record struct Rect(float X, float Y, float Width, float Height)
{
    public Vector2 Min => new(X, Y);

    public Vector2 Max => new(X + Width, Y + Height);

    public Vector2 Size => new(Width, Height);

    public Vector2 Center => new(X + (Width / 2), Y + (Height / 2));

    public bool IsEmpty => Width <= 0 || Height <= 0;

    public static Rect Between(Vector2 min, Vector2 max) => new(min.X, min.Y, max.X - min.X, max.Y - min.Y);

    public bool Contains(Vector2 point) =>
        point.X >= X && point.Y >= Y && point.X <= X + Width && point.Y <= Y + Height;

    /// <summary>
    /// Strict, unlike Contains: rectangles that only share an edge don't overlap.
    /// </summary>
    public bool Overlaps(Rect other) =>
        X < other.X + other.Width && other.X < X + Width && Y < other.Y + other.Height && other.Y < Y + Height;

    /// <summary>What both rectangles cover; an empty one when they don't touch.</summary>
    public Rect Intersect(Rect other)
    {
        // The far corner is never let below this one: 0 to 2 against 5 to 6 gives 5 to 5, width 0.
        Vector2 min = Vector2.Max(Min, other.Min);
        return Between(min, Vector2.Max(min, Vector2.Min(Max, other.Max)));
    }

    public Rect Scale(float by) => new(X * by, Y * by, Width * by, Height * by);

    public Rect Grow(float by) => new(X - by, Y - by, Width + (2 * by), Height + (2 * by));
}
