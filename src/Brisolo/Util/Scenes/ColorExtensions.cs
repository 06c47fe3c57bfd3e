/*
 * Changes only a graphic's alpha, and leaves alone one that fails Exists.
 */
namespace Vantrel.Util;

public static class ColorExtensions
{
    public static void SetAlpha(this Graphic? graphic, float alpha)
    {
        if (graphic.Exists())
            graphic.Color = graphic.Color.WithAlpha(alpha);
    }
}
