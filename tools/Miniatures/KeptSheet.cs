namespace Tools;

/// <summary>The kept pictures of one group: all on one sheet, and their names in a text, where a change can be read.</summary>
static class KeptSheet
{
    const int Width = 720;               // pixels: room for a whole number of each size

    internal static void Write(string path, IReadOnlyList<Sight> sights)
    {
        SKSizeI size = sights[0].Size;
        int columns = Width / size.Width, rows = (sights.Count + columns - 1) / columns;
        // Fewer shades than a screen has: nobody sees the difference, and the file is much smaller.
        using var sheet = new SKBitmap(Width, rows * size.Height, SKColorType.Rgb565, SKAlphaType.Opaque);
        using (var canvas = new SKCanvas(sheet))
        {
            for (int i = 0; i < sights.Count; i++)
                canvas.DrawBitmap(sights[i].Picture, i % columns * size.Width, i / columns * size.Height);
        }

        File.WriteAllLines($"{path}.txt", sights.Select(static sight => sight.Name));
        using FileStream file = File.Create($"{path}.png");
        sheet.Encode(file, SKEncodedImageFormat.Png, 100);
    }

    internal static IReadOnlyList<Sight> Read(string path, SKSizeI size)
    {
        using SKBitmap sheet = SKBitmap.Decode($"{path}.png");
        int columns = Width / size.Width;
        return [.. File.ReadLines($"{path}.txt").Select((name, i) => new Sight(name, Cut(i % columns, i / columns)))];

        SKBitmap Cut(int column, int row)
        {
            var picture = new SKBitmap(size.Width, size.Height);
            using var canvas = new SKCanvas(picture);
            canvas.DrawBitmap(sheet, -column * size.Width, -row * size.Height);
            return picture;
        }
    }
}
