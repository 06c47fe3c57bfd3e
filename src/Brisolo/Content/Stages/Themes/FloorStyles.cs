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
        for (int x = (int)MathF.Ceiling(area.FromX / apart); x * apart < area.ToX; x++)
        {
            for (int z = (int)MathF.Floor(area.FromZ / apart) + 1; z * apart < area.ToZ; z++)
                shape.Paint(colors[Math.Abs(x + (3 * z)) % colors.Length]).Prism(new(x * apart, 0, z * apart), Proud, 0, ornament);
        }
    };

    public static FloorStyle Planks(Color color) => (shape, area) =>
    {
        int boards = (int)MathF.Ceiling((area.ToZ - area.FromZ) / BoardLength);
        float length = (area.ToZ - area.FromZ) / boards;
        for (int i = 0; i < boards; i++)
            shape.Planks(color, area.FromX, area.FromZ + (i * length), area.ToX, area.FromZ + ((i + 1) * length));
    };
}
