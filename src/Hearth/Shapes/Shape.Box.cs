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
        int perCorner = steps + 1;
        int top = (2 * steps) + 1;

        int[] below = Ring(0);
        Cover(below);
        for (int row = 1; row <= top; row++)
        {
            int[] ring = Ring(row);
            for (int i = 0; i < ring.Length; i++)
            {
                int next = (i + 1) % ring.Length;
                Quad(below[i], below[next], ring[next], ring[i]);
            }

            below = ring;
        }

        Cover(below);
        return this;

        // Once around the box: each point is a corner of the core, pushed out along its normal.
        int[] Ring(int row)
        {
            bool isUpper = row > steps;
            float rise = (isUpper ? row - perCorner : row - steps) * MathF.PI / (2 * steps);
            var ring = new int[4 * perCorner];
            for (int i = 0; i < ring.Length; i++)
            {
                int quarter = i / perCorner;
                float around = (quarter + (i % perCorner / (float)steps)) * MathF.PI / 2;
                var normal = new Vector3(MathF.Cos(around) * MathF.Cos(rise), MathF.Sin(rise), MathF.Sin(around) * MathF.Cos(rise));
                var corner = new Vector3(quarter is 0 or 3 ? core.X : -core.X, isUpper ? core.Y : -core.Y, quarter < 2 ? core.Z : -core.Z);
                // On the flat top and bottom all points of a corner are one.
                bool isSameAgain = (row == 0 || row == top) && i % perCorner > 0;
                ring[i] = isSameAgain ? ring[i - 1] : Corner(center + corner + (normal * radius), normal);
            }

            return ring;
        }

        void Cover(int[] ring) => Quad(ring[0], ring[perCorner], ring[2 * perCorner], ring[3 * perCorner]);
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
