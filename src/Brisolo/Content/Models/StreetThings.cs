/*
 * Registers the models of street furniture by name, each drawn around the origin with its foot at
 * height 0. Define hands Models a drawing for each name, short ones inline and longer ones as
 * methods. A colour set by Paint holds for the parts after it, so the order of the chain matters.
 * Fence takes a theme and therefore goes through ThemedModels.
 */
namespace Brisolo.Content;

/// <summary>What stands about in a street: lamps, benches, bins, fences.</summary>
static class StreetThings
{
    internal static void Define()
    {
        Models.Add("Lamp", Lamp);
        Models.Add("Bench", Bench);
        Models.Add("Bin", shape => shape
            .Paint(Palette.Leaf).Cone(default, 0.2f, 0.25f, 0.6f)
            .Paint(Palette.Iron).Cylinder(new(0, 0.6f, 0), 0.27f, 0.06f)
            .Paint(Palette.White).Box(new(0, 0.25f, 0.2f), new(0.18f, 0.18f, 0.06f)));
        // Asked for without a theme, the fence takes the colours of FirstRestaurant.Layout.Theme.
        ThemedModels.Add("Fence", Fence);
        Models.Add("Bollard", shape => shape
            .Paint(Palette.White).Cylinder(default, 0.09f, 0.55f)
            .Paint(Palette.Coral).Cylinder(new(0, 0.36f, 0), 0.1f, 0.1f));
        Models.Add("Hydrant", Hydrant);
        Models.Add("Mailbox", shape => shape
            .Paint(Palette.Iron).Cylinder(default, 0.05f, 0.6f, 0)
            .Paint(Palette.Blue).Box(new(0, 0.55f, 0), new(0.36f, 0.34f, 0.5f), 0.12f)
            .Paint(Palette.Red).Box(new(0.2f, 0.75f, -0.1f), new(0.04f, 0.24f, 0.06f), 0));
        // The white band has to be a little wider than the cone it wraps: at its lower edge the
        // cone's radius is about 0.113 and the band's 0.125, at its upper edge 0.086 against 0.09.
        Models.Add("Cone", shape => shape
            .Paint(Palette.Orange).Box(default, new(0.4f, 0.05f, 0.4f)).Cone(new(0, 0.05f, 0), 0.15f, 0.04f, 0.5f)
            .Paint(Palette.White).Cone(new(0, 0.22f, 0), 0.125f, 0.09f, 0.12f, 0));
    }

    /// <summary>
    /// The arm climbs inside the post from 2.3 to 2.7, then bends forward to z 0.5. The shade's
    /// tip, at 2.48 + 0.22 = 2.7, meets its end there.
    /// </summary>
    static void Lamp(Shape shape)
    {
        shape.Paint(Palette.Navy)
            .Lathe(default, 0.02f, (0, 0), (0.16f, 0), (0.14f, 0.12f), (0.06f, 0.3f), (0.045f, 2.4f), (0, 2.4f))
            .Tube(0.035f, 0.25f, new(0, 2.3f, 0), new(0, 2.7f, 0), new(0, 2.7f, 0.5f))
            .Lathe(new(0, 2.48f, 0.5f), 0.02f, (0.2f, 0), (0.07f, 0.2f), (0, 0.22f));
        shape.Paint("#FFF2B8").Ball(new(0, 2.47f, 0.5f), new Vector3(0.28f, 0.2f, 0.28f));
    }

    static void Bench(Shape shape)
    {
        shape.Paint(Palette.Iron).Mirrored(side => side
            .Box(new(0.6f, 0, 0), new(0.07f, 0.4f, 0.42f), 0.02f)
            .Box(new(0.6f, 0.36f, -0.22f), new(0.07f, 0.5f, 0.06f), 0.02f));
        // A row is centred on its place: the seat slats lie at z -0.16, 0 and 0.16, on legs that
        // end at 0.4, and the back slats start at 0.52 and 0.72.
        shape.Paint(Palette.Wood)
            .Row(3, new(0, 0, 0.16f), slat => slat.Box(new(0, 0.4f, 0), new(1.5f, 0.06f, 0.13f), 0.02f))
            .Row(2, new(0, 0.2f, 0), slat => slat.Box(new(0, 0.62f, -0.26f), new(1.5f, 0.15f, 0.05f), 0.02f));
    }

    /// <summary>Two metres of low fence along x.</summary>
    static void Fence(Shape shape, Theme theme) => shape.Paint(theme.Trim)
        .Row(5, new(0.4f, 0, 0), post => post.Box(default, new(0.16f, 0.6f, 0.06f)))
        .Box(new(0, 0.16f, -0.04f), new(2, 0.08f, 0.05f), 0.02f)
        .Box(new(0, 0.4f, -0.04f), new(2, 0.08f, 0.05f), 0.02f);

    static void Hydrant(Shape shape) => shape.Paint(Palette.Red)
        .Lathe(default, 0.02f, (0, 0), (0.17f, 0), (0.17f, 0.06f), (0.12f, 0.08f), (0.12f, 0.4f), (0.15f, 0.42f), (0.13f, 0.5f), (0.05f, 0.58f), (0, 0.58f))
        .Paint(Palette.Yellow).Capsule(new(-0.17f, 0.32f, 0), new(0.17f, 0.32f, 0), 0.05f);
}
