/*
 * Works out what shows of an image at a given Fill, a share from 0 to 1. Bars are cut twice by the
 * same share, by Cut on the canvas, where y points up, and by CutPicture in the picture, where y
 * points down, so that the picture is uncovered rather than squeezed. Rings become a fan of quads
 * in PaintRound, with RimAt finding the points on the edge.
 */
namespace Hearth.Desktop;

/// <summary>Images of which only a part shows: bars that grow and rings that close.</summary>
sealed partial class ImagePainter
{
    // A fan around the middle. Each blade is a piece whose last two corners meet.
    void PaintRound(in AtlasImage drawn, in Plane plane, Color color, Rect area, Image image)
    {
        // In turns from the top. The eighths are where the rim passes a corner of the rectangle,
        // so each blade has a straight outer edge. A Fill of 0.5 gives blades that end at 0.125,
        // 0.375 and 0.5.
        ReadOnlySpan<float> stops = [0, 0.125f, 0.375f, 0.625f, 0.875f, 1];
        Quads.Corner middle = CornerAt(drawn, plane, area, 0.5f, 0.5f);
        for (int i = 0; i + 1 < stops.Length && stops[i] < image.Fill; i++)
        {
            Quads.Corner from = RimAt(drawn, plane, area, image, stops[i]);
            Quads.Corner to = RimAt(drawn, plane, area, image, MathF.Min(stops[i + 1], image.Fill));
            quads.Add(drawn.Texture, color, middle, from, to, to);
        }
    }

    static Quads.Corner RimAt(in AtlasImage drawn, in Plane plane, Rect area, Image image, float turn)
    {
        (float sin, float cos) = MathF.SinCos(turn * MathF.Tau);
        // Lengthens the direction until it meets the edge of a square of side 1. Clockwise at turn
        // 0.125, sin, cos and reach are all about 0.707, which leads to the top right corner (1,
        // 0).
        float reach = 0.5f / MathF.Max(MathF.Abs(sin), MathF.Abs(cos));
        float side = image.FillFrom == FillFrom.Clockwise ? sin : -sin;
        return CornerAt(drawn, plane, area, 0.5f + (side * reach), 0.5f - (cos * reach));
    }

    static Quads.Corner CornerAt(in AtlasImage drawn, in Plane plane, Rect area, float x, float y) =>
        new(plane.At(area.X + (area.Width * x), area.Max.Y - (area.Height * y)), drawn.At(x, y));

    static Rect Cut(Rect area, Image image) => image.Kind != ImageKind.Filled ? area : image.FillFrom switch
    {
        FillFrom.Left => area with { Width = area.Width * image.Fill },
        FillFrom.Right => area with { X = area.Max.X - (area.Width * image.Fill), Width = area.Width * image.Fill },
        FillFrom.Bottom => area with { Height = area.Height * image.Fill },
        FillFrom.Top => area with { Y = area.Max.Y - (area.Height * image.Fill), Height = area.Height * image.Fill },
        _ => area,
    };

    /// <summary>
    /// The last case serves Top, since PaintWhole hands the round fills to PaintRound before it
    /// comes here.
    /// </summary>
    static Rect CutPicture(Image image) => image.FillFrom switch
    {
        FillFrom.Left => new Rect(0, 0, image.Fill, 1),
        FillFrom.Right => new Rect(1 - image.Fill, 0, image.Fill, 1),
        FillFrom.Bottom => new Rect(0, 1 - image.Fill, 1, image.Fill),
        _ => new Rect(0, 0, 1, image.Fill),
    };
}
