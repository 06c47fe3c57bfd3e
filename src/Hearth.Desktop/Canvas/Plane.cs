namespace Hearth.Desktop;

/// <summary>
/// How a canvas element lies in the picture: where its pivot is, in window pixels from the top left, and where one unit
/// to its right and one up lead. The third part is the depth.
/// </summary>
readonly struct Plane
{
    const float StillTolerance = 0.002f;
    const float SmallestDrawn = 0.5f;    // of its own size: what pops up out of nothing is not worth drawing smaller

    readonly Vector3 origin;
    readonly Vector3 right;
    readonly Vector3 up;
    readonly bool isStill;    // upright and at its own size: edges may sit on whole pixels, which looks sharpest

    internal Plane(SceneObject thing, in Matrix4x4 toPixels)
    {
        origin = Vector3.Transform(thing.Position, toPixels);
        right = Vector3.TransformNormal(thing.Right, toPixels) * thing.Scale.X;
        up = Vector3.TransformNormal(thing.Up, toPixels) * thing.Scale.Y;

        float pixels = MathF.Max(new Vector2(right.X, right.Y).Length(), new Vector2(up.X, up.Y).Length());
        isStill = MathF.Abs(right.X - Screen.Scale) < StillTolerance && MathF.Abs(up.Y + Screen.Scale) < StillTolerance;
        Sharpness = isStill ? Screen.Scale : Screen.Scale * Steps(MathF.Max(pixels / Screen.Scale, SmallestDrawn), 1);
    }

    /// <summary>Pixels for each unit at which letters and pictures are to be drawn.</summary>
    internal float Sharpness { get; }

    /// <summary>The pixel at which a point of the element lies.</summary>
    internal Vector3 At(float x, float y)
    {
        Vector3 pixel = origin + (right * x) + (up * y);
        return isStill ? new Vector3(MathF.Round(pixel.X), MathF.Round(pixel.Y), pixel.Z) : pixel;
    }

    /// <summary>From a pixel of something drawn at <see cref="Sharpness"/> to pixels of the window, down and to the right.</summary>
    internal Vector3 Across(float pixelsRight, float pixelsDown) =>
        ((right * pixelsRight) - (up * pixelsDown)) / Sharpness;

    /// <summary>The upright rectangle of pixels around a part of the element.</summary>
    internal Rect Surround(Rect part)
    {
        Vector3 middle = At(part.Center.X, part.Center.Y);
        Vector3 reach = (Vector3.Abs(right) * part.Width / 2) + (Vector3.Abs(up) * part.Height / 2);
        return new Rect(middle.X - reach.X, middle.Y - reach.Y, 2 * reach.X, 2 * reach.Y);
    }

    /// <summary>
    /// The next larger of a few scales. Something that grows and shrinks is drawn anew at each of them only, and
    /// stretched a little in between.
    /// </summary>
    internal static float Steps(float scale, int stepsToDouble) =>
        MathF.Pow(2, MathF.Ceiling((MathF.Log2(Math.Clamp(scale, 0.05f, 8)) * stepsToDouble) - 0.2f) / stepsToDouble);
}
