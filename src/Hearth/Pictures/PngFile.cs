using System.Buffers.Binary;

namespace Hearth;

/// <summary>Pictures that come as files. Only their heads are read here; whoever draws them unpacks them.</summary>
public static class PngFile
{
    const int LongestSide = 4096;       // pixels: a small file can unpack to far more than there is memory

    /// <summary>The signature, and the length and name of the chunk that begins with width and height.</summary>
    static ReadOnlySpan<byte> Head => [0x89, 0x50, 0x4E, 0x47, 0x0D, 0x0A, 0x1A, 0x0A, 0, 0, 0, 13, 0x49, 0x48, 0x44, 0x52];

    /// <summary>Null for whatever is no such file, or too large.</summary>
    public static Picture? ToPicture(byte[]? file)
    {
        if (file == null || file.Length < Head.Length + (2 * sizeof(int)) || !file.AsSpan().StartsWith(Head))
            return null;

        int width = BinaryPrimitives.ReadInt32BigEndian(file.AsSpan(Head.Length));
        int height = BinaryPrimitives.ReadInt32BigEndian(file.AsSpan(Head.Length + sizeof(int)));
        return width is > 0 and <= LongestSide && height is > 0 and <= LongestSide
            ? new Picture(width, height, pen => pen.Rect(0, 0, width, height).Photo(file))
            : null;
    }
}
