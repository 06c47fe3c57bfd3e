namespace Hearth;

/// <summary>How a picture fills its rectangle.</summary>
public enum ImageKind
{
    /// <summary>The picture stretched over the rectangle.</summary>
    Simple,

    /// <summary>Corners keep their size, edges and middle stretch: see <see cref="Picture.Border"/>.</summary>
    Sliced,

    /// <summary>The picture again and again, at its own size.</summary>
    Tiled,

    /// <summary>Only as much of the picture as <see cref="Image.Fill"/> says.</summary>
    Filled,
}
