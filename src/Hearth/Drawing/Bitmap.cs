namespace Hearth;

/// <summary>A picture as plain pixels, row by row from the top.</summary>
public sealed class Bitmap(int width, int height, Color[] pixels)
{
    public int Width { get; private set; } = width;

    public int Height { get; private set; } = height;

    public Color[] Pixels { get; private set; } = pixels;

    public void Replace(int newWidth, int newHeight, Color[] newPixels) => (Width, Height, Pixels) = (newWidth, newHeight, newPixels);
}
