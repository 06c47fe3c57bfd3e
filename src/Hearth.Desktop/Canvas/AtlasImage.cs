namespace Hearth.Desktop;

/// <summary>A drawn picture or letter on the graphics card: a part of a texture, with its size in pixels.</summary>
readonly record struct AtlasImage(uint Texture, Vector2 Min, Vector2 Max, Vector2 Pixels)
{
    /// <summary>All of an image, in shares of it.</summary>
    internal static readonly Rect Whole = new(0, 0, 1, 1);

    /// <summary>The place in the texture of a point given as shares of the image, from the top left.</summary>
    internal Vector2 At(float x, float y) => Min + ((Max - Min) * new Vector2(x, y));
}
