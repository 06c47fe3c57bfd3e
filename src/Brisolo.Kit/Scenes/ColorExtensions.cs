namespace Vantrel.Util;

/// <summary>Makes pictures and texts see-through.</summary>
public static class ColorExtensions
{
    public static void SetAlpha(this Graphic? graphic, float alpha)
    {
        if (graphic.Exists())
            graphic.Color = graphic.Color.WithAlpha(alpha);
    }
}
