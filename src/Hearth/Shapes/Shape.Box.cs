namespace Hearth;

/// <summary>Boxes and flat sheets.</summary>
public sealed partial class Shape
{
    const float SmallBevel = 0.06f;   // up to here one slanted strip, shaded round, looks as good as a curve

    public Shape Box(Vector3 place, Vector3 size, float bevel = 0.03f)
    {
        Vector3 half = size / 2;
        float radius = Math.Min(bevel, Math.Min(half.X, Math.Min(half.Y, half.Z)));
        Vector3 core = half - new Vector3(radius);
        Vector3 center = place + new Vector3(0, half.Y, 0);
        int steps = radius * FrameScale <= SmallBevel ? 1 : 2;
        int columns = 4 * (steps + 1);

        // Rings of corners from the bottom to the top; each is a corner of the core, pushed out along its normal.
        int[] below = [];
        for (int row = 0; row < 2 * (steps + 1); row++)
        {
            bool isUpper = row > steps;
            float rise = ((isUpper ? row - steps - 1 : row - steps) * MathF.PI) / (2 * steps);
            var ring = new int[columns];
            for (int column = 0; column < columns; column++)
            {
                int quarter = column / (steps + 1);
                float around = (quarter + ((column % (steps + 1)) / (float)steps)) * MathF.PI / 2;
                var normal = new Vector3(MathF.Cos(around) * MathF.Cos(rise), MathF.Sin(rise), MathF.Sin(around) * MathF.Cos(rise));
                var corner = new Vector3(quarter is 0 or 3 ? core.X : -core.X, isUpper ? core.Y : -core.Y, quarter < 2 ? core.Z : -core.Z);
                bool isPole = row == 0 || row == (2 * steps) + 1;
                ring[column] = isPole && column % (steps + 1) > 0 ? ring[column - 1] : Corner(center + corner + (normal * radius), normal);
            }

            for (int column = 0; column < columns && row > 0; column++)
            {
                int next = (column + 1) % columns;
                Quad(below[column], below[next], ring[next], ring[column]);
            }

            if (row == 0 || row == (2 * steps) + 1)
                Quad(ring[0], ring[steps + 1], ring[2 * (steps + 1)], ring[3 * (steps + 1)]);
            below = ring;
        }

        return this;
    }

    /// <summary>The roundest thing that a dozen triangles can make: a seed, a button, a blossom.</summary>
    public Shape Bead(Vector3 center, Vector3 size)
    {
        const int Sides = 6;
        Vector3 half = size / 2;
        int top = Corner(center + (half * Vector3.UnitY), Vector3.UnitY);
        int bottom = Corner(center - (half * Vector3.UnitY), -Vector3.UnitY);
        int[] ring = [.. Enumerable.Range(0, Sides).Select(side =>
        {
            (float sin, float cos) = MathF.SinCos(MathF.Tau * side / Sides);
            var outwards = new Vector3(cos, 0, sin);
            return Corner(center + (half * outwards), outwards);
        })];
        for (int side = 0; side < Sides; side++)
        {
            int next = ring[(side + 1) % Sides];
            Triangle(top, ring[side], next);
            Triangle(bottom, ring[side], next);
        }

        return this;
    }

    /// <summary>A thin sheet that lies flat: a tile, a mat, a line on the road.</summary>
    public Shape Sheet(Vector3 place, float width, float depth)
    {
        var x = new Vector3(width / 2, 0, 0);
        var z = new Vector3(0, 0, depth / 2);
        Quad(
            Corner(place - x - z, Vector3.UnitY),
            Corner(place - x + z, Vector3.UnitY),
            Corner(place + x + z, Vector3.UnitY),
            Corner(place + x - z, Vector3.UnitY));
        return this;
    }
}
