/*
 * Registers the map's car, plane and sailboat as models to be fetched by name, and lends the
 * sailboat's drawing to scenery that wants the same boat in another colour.
 */
namespace Brisolo.Content;

/// <summary>What travels on the map, forward along z.</summary>
static class MapVehicles
{
    internal static void Define()
    {
        // The car stands 0.07 up, the height of the road's sheet in MapSea, so it rests on the
        // asphalt.
        Models.Add("MapCar", static shape => shape.Prop("Car1", new(0, 0.07f, 0), 0.95f).Prop("Burger1", new(0, 1.28f, -0.25f), 1.6f));
        Models.Add("MapAirplane", Airplane, tipsOver: true);
        Models.Add("MapSailboat", static shape => Sailboat(shape, Palette.Coral), 0.7f);
    }

    /// <summary>
    /// The hull begins at y 0, so callers place it at the sea's level. The colour is for the hull
    /// alone; deck, mast and sail keep theirs.
    /// </summary>
    internal static Shape Sailboat(Shape shape, Color color) => shape
        .Paint(color).Prism(default, 0.4f, 0.08f, Outline.Soft(0.25f, (-0.5f, -1), (0.5f, -1), (0.55f, 0.3f), (0, 1.35f), (-0.55f, 0.3f)))
        .Paint(Palette.LightWood).Sheet(new(0, 0.41f, -0.2f), 0.7f, 1.3f).Cylinder(new(0, 0.4f, 0.25f), 0.05f, 2, 0)
        .Paint(Palette.White).At(new(0, 0.65f, 0.2f), 70, mast => mast.Around(2, side => side.Upright(default, sail => sail
            .Prism(default, 0.03f, 0, (-0.85f, 0), (0.85f, 0), (0, 1.7f)))));

    /// <summary>
    /// Mirrored repeats a part on the other side of x 0, so those at x 1.6 and 0.5 are given once.
    /// </summary>
    static void Airplane(Shape shape) => shape
        .Paint(Palette.White).Capsule(new(0, 0.85f, 1), new(0, 1.05f, -1.7f), 0.62f, 0.24f)
        .Paint(Palette.DarkGlass).Ball(new(0, 1.3f, 0.65f), new Vector3(0.75f, 0.6f, 1))
        .Paint(Palette.Coral).Prism(new(0, 0.75f, 0.3f), 0.16f, 0.06f, Outline.Rounded(4.6f, 1.15f, 0.5f))
        .Prism(new(0, 1.05f, -1.6f), 0.1f, 0.04f, Outline.Rounded(1.9f, 0.6f, 0.28f))
        .Box(new(0, 1.1f, -1.65f), new(0.12f, 0.85f, 0.6f), 0.06f)
        .Ball(new(0, 0.85f, 1.55f), 0.26f)
        .Paint(Palette.Yellow).Mirrored(side => side.Cylinder(new(1.6f, 0.9f, 0.3f), 0.3f, 0.03f, 0))
        .Ball(new(0, 0.85f, 1.72f), new Vector3(1.5f, 0.2f, 0.08f))
        .Paint(Palette.Iron).Mirrored(side => side.Ball(new(0.5f, 0.26f, 0.6f), new Vector3(0.2f, 0.45f, 0.45f)));
}
