/*
 * Each method returns a delegate that keeps the given colours and sizes, and nothing is drawn
 * until that is called with a shape and an area. Inlaid runs another style first and sets its
 * ornaments on top. Patterned fits its grid to the area, while Inlaid and Cobbles count theirs
 * from the coordinate origin, wherever the area begins.
 */
namespace Brisolo.Content;

/// <summary>The floors that themes choose from.</summary>
public static class FloorStyles
{
    const float BoardLength = 5;            // metres

    public static FloorStyle Tiles(Color light, Color dark) => (shape, area) => shape.Tiles((light, dark), area.FromX, area.FromZ, area.ToX, area.ToZ);

    public static FloorStyle Slabs(Color color, float size) => (shape, area) => shape.Slabs(color, size, area.FromX, area.FromZ, area.ToX, area.ToZ);

    public static FloorStyle Mown(Color color) => (shape, area) => shape.Mown(color, area.FromX, area.FromZ, area.ToX, area.ToZ);

    /// <summary>Sand, snow, gravel.</summary>
    public static FloorStyle Plain(Color color) => (shape, area) => shape.Paint(color).Area(area.FromX, area.FromZ, area.ToX, area.ToZ, 0);

    /// <summary>Another floor with an ornament set into it every few metres, in these colours in turn.</summary>
    public static FloorStyle Inlaid(FloorStyle floor, (float X, float Z)[] ornament, int apart, params Color[] colors) => (shape, area) =>
    {
        const float Proud = 0.0015f;        // metres: tiles that are laid on top must cover it
        floor(shape, area);
        // Ornaments sit on multiples of apart. One on the near edge counts in x but not in z, and
        // far edges are left out: 4 apart, an area from 0 to 8 both ways gets x = 0 and 4, but
        // only z = 4.
        for (int x = (int)MathF.Ceiling(area.FromX / apart); x * apart < area.ToX; x++)
        {
            for (int z = (int)MathF.Floor(area.FromZ / apart) + 1; z * apart < area.ToZ; z++)
                shape.Paint(colors[Math.Abs(x + (3 * z)) % colors.Length]).Prism(new(x * apart, 0, z * apart), Proud, 0, ornament);
        }
    };

    /// <summary>Slabs with an ornament in the middle of each, in these colours in turn.</summary>
    public static FloorStyle Patterned(Color ground, float size, (float X, float Z)[] ornament, params Color[] colors) => (shape, area) =>
    {
        const float Proud = 0.003f;         // metres
        (Vector3 middle, Vector3 whole) = area.BoxTo(0);
        (int across, int along) = (Math.Max(1, (int)MathF.Round(whole.X / size)), Math.Max(1, (int)MathF.Round(whole.Z / size)));
        shape.Slabs(ground, size, area.FromX, area.FromZ, area.ToX, area.ToZ);
        for (int i = 0; i < across * along; i++)
        {
            (int column, int row) = (i % across, i / across);
            // The half steps aim at the middle of each cell: 5 metres at size 1.6 round to 3
            // columns, at -1.67, 0 and 1.67 from the area's middle.
            shape.Paint(colors[(column + row) % colors.Length])
                .Prism(middle + (whole * new Vector3(((column + 0.5f) / across) - 0.5f, 0, ((row + 0.5f) / along) - 0.5f)), Proud, 0, ornament);
        }
    };

    /// <summary>Stones in staggered rows. They lie on one grid for all areas, so that two may overlap without flickering.</summary>
    public static FloorStyle Cobbles(Color color, float length = 0.9f, float width = 0.6f) => (shape, area) =>
    {
        const float Joint = 0.025f;         // metres
        shape.Paint(color.Shade(0.86f)).Area(area.FromX, area.FromZ, area.ToX, area.ToZ, -0.012f);
        for (int row = (int)MathF.Floor(area.FromZ / width); row * width < area.ToZ; row++)
        {
            // Odd rows move by half a stone; the bit test gives 1 for negative odd rows too.
            float shift = (row & 1) * length / 2;
            for (int stone = (int)MathF.Floor((area.FromX - shift) / length); (stone * length) + shift < area.ToX; stone++)
            {
                (float x, float z) = ((stone * length) + shift, row * width);
                var seen = new WalkArea(Math.Max(x + Joint, area.FromX), Math.Max(z + Joint, area.FromZ),
                    Math.Min(x + length - Joint, area.ToX), Math.Min(z + width - Joint, area.ToZ));
                // At an edge, only a stone's joint may fall inside, which leaves nothing to draw.
                // The shade depends on stone and row alone, so overlapping areas agree: stone 1 in
                // row 2 gives 33 % 5 = 3, hence 1.021.
                if (seen.FromX < seen.ToX && seen.FromZ < seen.ToZ)
                    shape.Paint(color.Shade(0.955f + (0.022f * (((stone * stone * 3) + (row * row * 7) + Math.Abs(stone * row)) % 5))))
                        .Area(seen.FromX, seen.FromZ, seen.ToX, seen.ToZ, 0);
            }
        }
    };

    public static FloorStyle Planks(Color color) => (shape, area) =>
    {
        // Rounding up keeps each length within 5 metres: 12 metres become 3 lengths of 4.
        int boards = (int)MathF.Ceiling((area.ToZ - area.FromZ) / BoardLength);
        float length = (area.ToZ - area.FromZ) / boards;
        for (int i = 0; i < boards; i++)
            shape.Planks(color, area.FromX, area.FromZ + (i * length), area.ToX, area.FromZ + ((i + 1) * length));
    };
}
