/*
 * Draws the shack on a small island, with a lighthouse, a jetty and boats at its edge. Store and
 * Harbour draw the building and the scenery, while the Lights delegate draws just the lamp, as a
 * separate model that can be switched. Harbour and Lights share the Lighthouse position, so the
 * light stays in its tower when that is moved.
 */
namespace Brisolo.Content;

/// <summary>The fish shack on its quay, between a lighthouse and a jetty with boats.</summary>
static class HarbourShack
{
    /// <summary>
    /// Starts at the sea's level, as it is about 6.4 metres from the middle of the land, whose
    /// radius is 5.3.
    /// </summary>
    static readonly Vector3 Lighthouse = new(5.2f, MapSea.Level, -2.4f);

    internal static Miniature Toy { get; } = new("#EBD9B4", Palette.Wood, Store, Harbour)
    {
        Land = (new Vector3(0.4f, 0, 1.8f), 5.3f),
        Lights = static shape => shape.Paint(ToyParts.Lamplight).Cylinder(Lighthouse with { Y = 3.75f }, 0.47f, 0.55f),
    };

    static void Store(Shape shape) => shape
        .Walls("#EAF4FA", Palette.Blue, new(4.4f, 1.9f, 3.4f))
        .Gable(new(0, 1.85f, -0.7f), new(4.4f, 1.3f, 3.4f), Palette.Blue, "#EAF4FA")
        .Paint(Palette.Red).Upright(new(0, 2.3f, 1.05f), wall => wall.Ring(default, 0.28f, 0.1f))
        .At(new(0, 4.15f, -0.5f), Fish);

    /// <summary>
    /// The fins are 0.24 thick and begin at z -0.12, so they lie evenly about the body's middle.
    /// </summary>
    static void Fish(Shape shape) => shape
        .Paint(Palette.Orange).Ball(default, new Vector3(2.6f, 1.6f, 1))
        .Paint(Palette.Coral).Upright(new(0, 0, -0.12f), fins => fins
            .Prism(default, 0.24f, 0.06f, Outline.Soft(0.15f, (-1, 0), (-2.1f, 0.8f), (-1.8f, 0), (-2.1f, -0.8f)))
            .Prism(default, 0.24f, 0.06f, Outline.Soft(0.15f, (0.6f, 0.5f), (-0.4f, 1.25f), (-0.6f, 0.5f))))
        .Paint(Palette.White).Ball(new(0.72f, 0.25f, 0.32f), 0.24f)
        .Paint(Palette.Navy).Ball(new(0.76f, 0.3f, 0.48f), 0.12f);

    static void Harbour(Shape shape)
    {
        shape.Paint(Palette.DarkSteel).Dome(Lighthouse, 1.6f, 0.8f).Dome(Lighthouse + new Vector3(1.2f, 0, 1), 0.8f, 0.6f);
        // Each band begins where the last one ends, in height and in radius: band 0 narrows from
        // 0.95 to 0.85, and band 1 starts at 0.85, 0.88 higher.
        for (int band = 0; band < 4; band++)
            shape.Paint(band % 2 == 0 ? Palette.Red : Palette.White)
                .Cone(Lighthouse with { Y = 0.1f + (0.88f * band) }, 0.95f - (0.1f * band), 0.85f - (0.1f * band), 0.88f, 0);
        // The glass has radius 0.44 and the light of Toy 0.47 at the same height, so the light
        // encloses it when on.
        shape.Paint(Palette.Navy).Cylinder(Lighthouse with { Y = 3.6f }, 0.8f, 0.15f)
            .Paint(Palette.Glass).Cylinder(Lighthouse with { Y = 3.75f }, 0.44f, 0.55f)
            .Paint(Palette.Red).Cone(Lighthouse with { Y = 4.3f }, 0.7f, 0.05f, 0.6f)
            .At(new(-6, 0, 0.8f), jetty => jetty
                .Paint(Palette.Wood).Row(10, new(0.52f, 0, 0), plank => plank.Box(new(0, -0.05f, 0), new(0.46f, 0.14f, 1.5f)))
                .Paint(Palette.DarkWood).Row(3, new(2.2f, 0, 0), pair => pair
                    .Row(2, new(0, 0, 1.5f), post => post.Cylinder(new(0, MapSea.Level, 0), 0.13f, 0.95f))))
            .At(new(-6.6f, MapSea.Level, -1.4f), 80, boat => boat.Scale(new(1.3f), large => MapVehicles.Sailboat(large, Palette.Red)))
            .At(new(-7.2f, MapSea.Level, 3), 250, boat => MapVehicles.Sailboat(boat, Palette.Yellow))
            .Terrace(new(3, 0, 3), Palette.Blue).Prop("Crates", new(-3, 0, 2.4f), 0.9f, 20)
            .Barrel(new(-2.4f, 0, 4.2f), 0.38f, 0.75f, Palette.Iron).Barrel(new(-3.1f, 0, 3.8f), 0.33f, 0.6f, Palette.Iron)
            .Props("Rock", 1.8f, (4.6f, 0.8f), (3, 5.4f));
    }
}
