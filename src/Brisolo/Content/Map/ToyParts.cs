namespace Brisolo.Content;

/// <summary>What the miniatures are put together from.</summary>
static class ToyParts
{
    const float Front = 1;      // the z of every store's front wall

    internal static readonly Color Lamplight = "#FFE08A";

    /// <summary>One of the game's own models, at another size.</summary>
    internal static Shape Prop(this Shape shape, string model, Vector3 place, float scale = 1, float yaw = 0) =>
        shape.At(place, yaw, there => there.Scale(new(scale), sized => sized.Add(Models.Get(model)!)));

    internal static Shape Props(this Shape shape, string model, float scale, params (float X, float Z)[] places) =>
        shape.Each(part => part.Prop(model, default, scale), places);

    /// <summary>The part at each of the places, turned and sized a little differently every time.</summary>
    internal static Shape Each(this Shape shape, Action<Shape> part, params (float X, float Z)[] places)
    {
        for (int i = 0; i < places.Length; i++)
        {
            var size = new Vector3(1 - (0.12f * (i % 3)));
            shape.At(new(places[i].X, 0, places[i].Z), 47 * i, there => there.Scale(size, part));
        }

        return shape;
    }

    /// <summary>A flat piece of ground with round corners.</summary>
    internal static Shape Patch(this Shape shape, Vector3 place, float width, float depth, float corner) =>
        shape.Prism(place, 0.02f, 0, Outline.Rounded(width, depth, corner));

    /// <summary>The walls of a store, with the doorway and windows in the front and the side that shows.</summary>
    internal static Shape Walls(this Shape shape, Color wall, Color trim, Vector3 size, Color? panes = null)
    {
        float middle = Front - (size.Z / 2), window = (size.X / 2) - 1.1f;
        return shape
            .Paint(wall).Box(new(0, 0, middle), size, 0.1f)
            .Paint(trim).Box(new(0, 0, middle), new(size.X + 0.1f, 0.35f, size.Z + 0.1f), 0.05f)
            .Box(new(0, 0, Front), new(1.15f, 1.55f, 0.12f))
            .Paint("#4B3A45").Box(new(0, 0, Front), new(0.86f, 1.38f, 0.14f), 0)
            .Mirrored(half => half
                .At(new(0.8f + (window / 2), 0, Front), pane => Window(pane, window))
                .At(new(size.X / 2, 0, middle), 90, side => side.Row(2, new(size.Z / 2.3f, 0, 0), pane => Window(pane, size.Z / 3.4f))));

        void Window(Shape pane, float width) => pane
            .Paint(Palette.White).Box(new(0, 0.55f, 0), new(width + 0.14f, 0.95f, 0.1f))
            .Paint(panes ?? Palette.Glass).Box(new(0, 0.62f, 0), new(width, 0.81f, 0.14f), 0);
    }

    /// <summary>A roof whose gable looks forward.</summary>
    internal static Shape Gable(this Shape shape, Vector3 place, Vector3 size, Color roof, Color gable)
    {
        float half = size.X / 2, slope = MathF.Sqrt((half * half) + (size.Y * size.Y)) + 0.35f;
        float tilt = float.RadiansToDegrees(MathF.Atan2(size.Y, half));
        return shape.Paint(gable)
            .Upright(place - new Vector3(0, 0, size.Z / 2), wall => wall.Prism(default, size.Z, 0, (-half, 0), (half, 0), (0, size.Y)))
            .Paint(roof).At(place + new Vector3(0, size.Y, 0), ridge => ridge
                .Capsule(new(0, 0.14f, -0.2f - (size.Z / 2)), new(0, 0.14f, 0.2f + (size.Z / 2)), 0.17f)
                .Mirrored(side => side.Turn(new(0, 0, -tilt), board => board.Box(new(slope / 2, 0, 0), new(slope, 0.24f, size.Z + 0.6f), 0.1f))));
    }

    /// <summary>A roof that slopes to all four sides, and flattens towards its eaves.</summary>
    internal static Shape Pagoda(this Shape shape, Vector3 place, Vector3 size) => shape.At(place, roof => roof.Around(2, half =>
    {
        (float Share, float Height)[] steps = [(0.5f, 0), (0.5f, 0.12f), (0.34f, 0.42f), (0.17f, 1), (0, 1.01f)];
        for (int i = 1; i < steps.Length; i++)
        {
            half.Face(Corner(i - 1, -1, 1), Corner(i - 1, 1, 1), Corner(i, 1, 1), Corner(i, -1, 1))
                .Face(Corner(i - 1, 1, 1), Corner(i - 1, 1, -1), Corner(i, 1, -1), Corner(i, 1, 1));
        }

        Vector3 Corner(int step, int x, int z) => size * new Vector3(x * steps[step].Share, steps[step].Height, z * steps[step].Share);
    }));

    /// <summary>A cone in wedges of a colour and white: a tent, a parasol.</summary>
    internal static Shape Striped(this Shape shape, Vector3 place, float radius, float height, Color color, int wedges = 12) => shape.At(place, cone =>
    {
        for (int i = 0; i < wedges; i++)
            cone.Paint(i % 2 == 0 ? color : Palette.White).Face(Rim(i), Rim(i + 1), new(0, height, 0));

        Vector3 Rim(int i) => new(radius * MathF.Sin(MathF.Tau * i / wedges), 0, radius * MathF.Cos(MathF.Tau * i / wedges));
    });

    /// <summary>A table for two under a parasol.</summary>
    internal static Shape Terrace(this Shape shape, Vector3 place, Color color) => shape.At(place, table => table
        .Paint(Palette.White).Cone(default, 0.15f, 0.45f, 0.5f).Cylinder(default, 0.04f, 1.5f, 0)
        .Paint(color).Mirrored(side => side.Cylinder(new(0.72f, 0, 0.1f), 0.2f, 0.32f))
        .Striped(new(0, 1.3f, 0), 0.95f, 0.42f, color));

    /// <summary><paramref name="count"/> parts along a line that hangs between two points.</summary>
    internal static Shape Garland(this Shape shape, Vector3 from, Vector3 to, int count, Action<Shape, int> part)
    {
        for (int i = 0; i < count; i++)
        {
            (int index, float share) = (i, (i + 0.5f) / count);
            shape.At(Vector3.Lerp(from, to, share) - new Vector3(0, 1.6f * share * (1 - share), 0), there => part(there, index));
        }

        return shape;
    }

    internal static Shape Pond(this Shape shape, Vector3 place, float width, float depth, Color rim, Color water) => shape
        .Paint(rim).Prism(place, 0.1f, 0.04f, Outline.Rounded(width, depth, 0.45f * MathF.Min(width, depth)))
        .Paint(water).Patch(place + new Vector3(0, 0.1f, 0), width - 0.4f, depth - 0.4f, 0.45f * (MathF.Min(width, depth) - 0.4f));

    /// <summary>Rows of small windows on a wall that looks forward. Some stay dark, so that it looks lived in.</summary>
    internal static Shape Panes(this Shape shape, Vector3 foot, int columns, int rows, int darkEvery = 0)
    {
        for (int i = 0; i < columns * rows; i++)
        {
            if (darkEvery == 0 || i % darkEvery != 1)
                shape.Box(foot + new Vector3(0.62f * ((i % columns) - ((columns - 1) / 2f)), 0.75f * (i / columns), 0), new(0.34f, 0.44f, 0.08f), 0);
        }

        return shape;
    }
}
