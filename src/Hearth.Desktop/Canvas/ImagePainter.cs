/*
 * Turns an image into textured quads, which are added to the shared Quads in painting order. Paint
 * picks one way for each image, and each way asks PictureImages for a drawing at the right scale,
 * then pairs rectangles on the canvas with parts of that drawing in PaintPart. Rectangles on the
 * canvas have y pointing up, parts of a drawing have y pointing down and run from 0 to 1. The clip
 * and depth must be set on Quads beforehand, as CanvasPainter does.
 */
namespace Hearth.Desktop;

/// <summary>Draws the images of a canvas: stretched, in slices, tiled or partly filled.</summary>
sealed partial class ImagePainter(Quads quads, PictureImages pictures)
{
    const float FootShade = 0.72f;

    internal void Paint(Image image, in Plane plane, Color color)
    {
        Rect area = image.Rect.LocalRect;
        // The darker copy is painted first and lower, so that the image then covers all but a
        // strip of the height of Foot.
        if (image.Foot > 0)
            Paint(image, plane, color.Shade(FootShade), area with { Y = area.Y - image.Foot });
        Paint(image, plane, color, area);
    }

    void Paint(Image image, in Plane plane, Color color, Rect area)
    {
        if (image.Picture is not { } picture)
            PaintPart(pictures.White, plane, color, Cut(area, image), AtlasImage.Whole);
        else if (image.Kind == ImageKind.Sliced)
            PaintSlices(picture, plane, color, area);
        else if (image.Kind == ImageKind.Tiled)
            PaintTiles(picture, plane, color, area, image.TileShift);
        else
            PaintWhole(image, picture, plane, color, image.KeepsShape ? Fit(picture, area) : area);
    }

    void PaintWhole(Image image, Picture picture, in Plane plane, Color color, Rect area)
    {
        // The larger of the two stretches counts, so that the drawing has enough pixels in both
        // directions.
        float stretch = MathF.Max(area.Width / picture.Width, area.Height / picture.Height);
        // PictureImages keeps a drawing for each scale it is asked for. A stretch within 0.01 of 1
        // is therefore taken as 1, which shares the drawing that slices and tiles use.
        float scale = MathF.Abs(stretch - 1) < 0.01f ? plane.Sharpness : plane.Sharpness * Plane.Steps(stretch, 8);
        AtlasImage drawn = pictures.Get(picture, scale);
        // Only after the scale is found, which is measured without the bleed. The bleed stretches
        // along: 5 units on the left of a picture shown at double width take up 10.
        area = WithBleed(area, picture, area.Size / new Vector2(picture.Width, picture.Height));
        if (image.Kind != ImageKind.Filled || image.Fill >= 1)
            PaintPart(drawn, plane, color, area, AtlasImage.Whole);
        else if (image.FillFrom is FillFrom.Clockwise or FillFrom.CounterClockwise)
            PaintRound(drawn, plane, color, area, image);
        else
            PaintPart(drawn, plane, color, Cut(area, image), CutPicture(image));
    }

    void PaintSlices(Picture picture, in Plane plane, Color color, Rect area)
    {
        AtlasImage drawn = pictures.Get(picture, plane.Sharpness);
        (Padding bleed, Vector2 sheet) = (picture.Bleed, picture.SheetSize);
        // The slices are cut from the whole sheet, so their borders are counted from its edge and
        // include the bleed.
        var border = new Padding(
            picture.Border.Left + bleed.Left, picture.Border.Right + bleed.Right, picture.Border.Top + bleed.Top, picture.Border.Bottom + bleed.Bottom);
        area = WithBleed(area, picture, Vector2.One);
        // Borders that don't fit shrink together: 20 and 20 in a width of 30 give 0.75, so 15 each
        // and no middle. The 0.01 keeps a picture without borders from dividing by zero.
        Vector2 squeeze = Vector2.Min(Vector2.One, area.Size / Vector2.Max(border.Size, new Vector2(0.01f)));
        ReadOnlySpan<float> x = [area.X, area.X + (border.Left * squeeze.X), area.Max.X - (border.Right * squeeze.X), area.Max.X];
        // From the top down, to match v and the rows below.
        ReadOnlySpan<float> y = [area.Max.Y, area.Max.Y - (border.Top * squeeze.Y), area.Y + (border.Bottom * squeeze.Y), area.Y];
        ReadOnlySpan<float> u = [0, border.Left / sheet.X, 1 - (border.Right / sheet.X), 1];
        ReadOnlySpan<float> v = [0, border.Top / sheet.Y, 1 - (border.Bottom / sheet.Y), 1];
        for (int row = 0; row < 3; row++)
        {
            for (int column = 0; column < 3; column++)
            {
                var place = new Rect(x[column], y[row + 1], x[column + 1] - x[column], y[row] - y[row + 1]);
                if (!place.IsEmpty)
                    PaintPart(drawn, plane, color, place, new Rect(u[column], v[row], u[column + 1] - u[column], v[row + 1] - v[row]));
            }
        }
    }

    void PaintTiles(Picture picture, in Plane plane, Color color, Rect area, Vector2 shift)
    {
        AtlasImage drawn = pictures.Get(picture, plane.Sharpness);
        (Vector2 sheet, Vector2 tile) = (picture.SheetSize, new Vector2(picture.Width, picture.Height));
        Vector2 tilesIn = shift with { Y = -shift.Y };
        // Only the fraction of the shift matters, and the first tile starts at or before the edge,
        // so no gap is left: with tiles 40 wide, shifts of 0.25 and 1.25 both start at -10.
        Vector2 first = (new Vector2(MathF.Floor(tilesIn.X), MathF.Floor(tilesIn.Y)) - tilesIn) * tile;
        for (float top = first.Y; top < area.Height; top += tile.Y)
        {
            for (float left = first.X; left < area.Width; left += tile.X)
            {
                // Measured from the top left of the area with y pointing down; tiles that stick
                // out are cut here.
                Rect seen = new Rect(left, top, tile.X, tile.Y).Intersect(area with { X = 0, Y = 0 });
                // Where the visible piece begins in the sheet. The bleed is stepped over, so that
                // tiles meet edge to edge; a tile that starts at -10 is read from 10 units past
                // the bleed.
                Vector2 corner = new Vector2(picture.Bleed.Left - left, picture.Bleed.Top - top) + seen.Min;
                var place = new Rect(area.X + seen.X, area.Max.Y - seen.Max.Y, seen.Width, seen.Height);
                PaintPart(drawn, plane, color, place, Rect.Between(corner / sheet, (corner + seen.Size) / sheet));
            }
        }
    }

    /// <summary>
    /// The corners go top left, top right, bottom left, bottom right, the order in which letters
    /// and particles are added too.
    /// </summary>
    void PaintPart(in AtlasImage drawn, in Plane plane, Color color, Rect place, Rect part) => quads.Add(
        drawn,
        color,
        plane.At(place.X, place.Max.Y),
        plane.At(place.Max.X, place.Max.Y),
        plane.At(place.X, place.Y),
        plane.At(place.Max.X, place.Y),
        part);

    // The drawing covers more than its rectangle where it has a shadow.
    static Rect WithBleed(Rect area, Picture picture, Vector2 stretch)
    {
        Padding bleed = picture.Bleed;
        Vector2 corner = area.Min - (new Vector2(bleed.Left, bleed.Bottom) * stretch);
        return Rect.Between(corner, corner + area.Size + (bleed.Size * stretch));
    }

    static Rect Fit(Picture picture, Rect area)
    {
        // The smaller ratio lets both sides fit: a picture of 100 by 50 in an area of 200 by 200
        // becomes 200 by 100, with 50 left free above and below.
        Vector2 size = new Vector2(picture.Width, picture.Height) * MathF.Min(area.Width / picture.Width, area.Height / picture.Height);
        return new Rect(area.Center.X - (size.X / 2), area.Center.Y - (size.Y / 2), size.X, size.Y);
    }
}
