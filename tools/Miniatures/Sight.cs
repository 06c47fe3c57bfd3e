namespace Tools;

/// <summary>Something that players see, and a small picture of it.</summary>
sealed record Sight(string Name, SKBitmap Picture)
{
    const int Spot = 3;                  // pixels: an edge that lies a little beside its old place is no change of a whole spot

    internal SKSizeI Size => Picture.Info.Size;

    /// <summary>How much the most different spot has changed in red, green or blue, from 0 to 255.</summary>
    internal int ChangeFrom(Sight other)
    {
        SKColor[] now = Picture.Pixels, before = other.Picture.Pixels;
        int strongest = 0;
        for (int y = 0; y <= Picture.Height - Spot; y++)
        {
            for (int x = 0; x <= Picture.Width - Spot; x++)
                strongest = Math.Max(strongest, ChangeOfSpot((y * Picture.Width) + x));
        }

        return strongest;

        int ChangeOfSpot(int corner)
        {
            (int red, int green, int blue) = (0, 0, 0);
            for (int y = 0; y < Spot; y++)
            {
                for (int x = 0; x < Spot; x++)
                {
                    int at = corner + (y * Picture.Width) + x;
                    red += now[at].Red - before[at].Red;
                    green += now[at].Green - before[at].Green;
                    blue += now[at].Blue - before[at].Blue;
                }
            }

            return Math.Max(Math.Abs(red), Math.Max(Math.Abs(green), Math.Abs(blue))) / (Spot * Spot);
        }
    }
}
