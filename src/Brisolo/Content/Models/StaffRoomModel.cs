/*
 * Builds the staff room as one drawn mesh plus separate models placed in it. AddTo makes the room
 * object, draws walls, floor, table and sofas with Draw, then adds the props of Things and a stool
 * for each stool seat. Seats tells where staff belong, and Draw uses the same constants for the
 * sofas, so people and furniture stay together.
 */
namespace Brisolo.Content;

/// <summary>The staff room: the corner of a room with sofas in the colour of the house, open towards the viewer.</summary>
static class StaffRoomModel
{
    const float Side = 5.6f;            // metres
    const float Half = Side / 2;
    const float WallHeight = 2.5f;
    /// <summary>
    /// Sets both the spacing in Seats and the cushions in Sofa: three seats make 2.76 metres, with
    /// people at -0.97, -0.05 and 0.87.
    /// </summary>
    const float SeatWidth = 0.92f;
    /// <summary>
    /// This is 2.2. A sofa's back reaches 0.51 behind its middle, to 2.71, and so stays clear of
    /// the wall panel at 2.77.
    /// </summary>
    const float AtWall = Half - 0.6f;
    const float SofaMiddle = -0.05f;
    const float InCorner = 1.95f;

    /// <summary>By staff index. The manager has the armchair in the corner.</summary>
    internal static readonly (float X, float Z, float Facing, bool IsStool)[] Seats =
    [
        (SofaMiddle, AtWall, 190, false),
        (AtWall, SofaMiddle + (SeatWidth / 2), 260, false),
        (-2.3f, -0.3f, 205, true),
        (SofaMiddle + SeatWidth, AtWall, 190, false),
        (AtWall, SofaMiddle - (SeatWidth / 2), 260, false),
        (SofaMiddle - SeatWidth, AtWall, 190, false),
        (-0.3f, -2.3f, 245, true),
        (InCorner, InCorner, 225, false),
    ];

    /// <summary>Things from the restaurant that make it cosy.</summary>
    static readonly (string Model, float X, float Y, float Z, float Facing)[] Things =
    [
        ("WideWindow", -0.3f, 0.15f, Half, 180), ("Clock", 1.9f, 0.1f, Half, 180), ("Poster3", Half, 0.15f, 0.9f, 270), ("WallShelf", Half, 0.2f, -0.8f, 270),
        ("Pot1", -2.3f, 0, 2.3f, 0), ("Pot2", 2.3f, 0, -2.3f, 0), ("Cat", -1.3f, 0.03f, -1.2f, 215),
        ("Coffee1", -0.45f, 0.42f, -0.1f, 0), ("CarrotCake", 0, 0.42f, -0.45f, 200),
    ];

    internal static SceneObject AddTo(SceneObject parent, Color house)
    {
        var room = new SceneObject("Room", parent);
        // Drawn for this room rather than looked up by name, since the mesh depends on the house
        // colour.
        room.Add<ModelView>(view => view.Mesh = Models.Draw(shape => Draw(shape, house), detail: 1.5f));
        foreach ((string model, float x, float y, float z, float facing) in Things)
            Place(model, new Vector3(x, y, z), facing);
        // Only stools are placed here; the other seats are already part of the mesh.
        foreach ((float x, float z, float facing, _) in Seats.Where(static seat => seat.IsStool))
            Place("BarStool", new Vector3(x, 0, z), facing);
        return room;

        void Place(string model, Vector3 place, float facing)
        {
            SceneObject thing = Models.AddTo(room, model);
            (thing.LocalPosition, thing.LocalAngles) = (place, new Vector3(0, facing, 0));
        }
    }

    static void Draw(Shape shape, Color house)
    {
        Color soft = Color.Mix(house, Palette.Cream, 0.55f);
        // Plank tops lie at height 0, and the dark base shows through their gaps of 0.01. The base
        // is shifted by 0.1 to carry the two walls behind the floor. The table top ends at 0.34 +
        // 0.08 = 0.42, the height at which Things sets the coffee and cake; the cat's 0.03 is the
        // top of the inner rug.
        shape.Paint(Palette.DarkWood).Box(new(0.1f, -0.3f, 0.1f), new(Side + 0.24f, 0.26f, Side + 0.24f), 0.06f)
            .Paint(Palette.LightWood).Row(8, new(Side / 8, 0, 0), plank => plank.Box(new(0, -0.06f, 0), new((Side / 8) - 0.01f, 0.06f, Side), 0.012f))
            .Paint(soft).Cylinder(new(-0.3f, 0, -0.3f), 1.7f, 0.02f, 0.008f).Paint(Palette.Cream).Cylinder(new(-0.3f, 0.01f, -0.3f), 1.4f, 0.02f, 0.008f)
            .Paint(Palette.Wood).Cylinder(new(-0.25f, 0, -0.25f), 0.3f, 0.36f).Paint(Palette.White).Cylinder(new(-0.25f, 0.34f, -0.25f), 0.72f, 0.08f);
        // Turned by 0 the wall stands at +z, by 90 at +x. The other two sides stay open for the
        // view.
        foreach (float facing in (ReadOnlySpan<float>)[0, 90])
        {
            shape.At(default, facing, wall => wall
                .Paint(Palette.Cream).Box(new(0, -0.05f, Half + 0.1f), new(Side + 0.1f, WallHeight + 0.2f, 0.2f), 0.02f)
                .Paint(soft).Box(new(0, 0, Half), new(Side, 1.1f, 0.06f), 0.02f)
                .Paint(house).Box(new(0, WallHeight + 0.1f, Half + 0.1f), new(Side + 0.4f, 0.12f, 0.28f), 0.04f));
        }

        // A sofa is drawn facing +z, so these turns put its back to the wall or corner. Places and
        // seat counts must match Seats.
        shape.At(new(SofaMiddle, 0, AtWall), 180, sofa => Sofa(sofa, house, seats: 3, back: 0.95f))
            .At(new(AtWall, 0, SofaMiddle), 270, sofa => Sofa(sofa, house, seats: 2, back: 0.95f))
            .At(new(InCorner, 0, InCorner), 225, chair => Sofa(chair, Palette.Gold, seats: 1, back: 1.35f));
    }

    static void Sofa(Shape shape, Color cloth, int seats, float back)
    {
        float width = seats * SeatWidth;
        // The back cushion starts at 0.25 and is shortened by as much, so back is the height of
        // its top above the floor.
        shape.Paint(cloth.Shade(0.85f)).Box(new(0, 0.04f, -0.14f), new(width, 0.26f, 0.66f), 0.06f)
            .Mirrored(side => side.Box(new((width / 2) + 0.04f, 0.04f, -0.14f), new(0.18f, 0.62f, 0.7f), 0.08f))
            .Paint(cloth).Row(seats, new(SeatWidth, 0, 0), seat => seat
                .Box(new(0, Tables.SeatHeight - 0.18f, -0.1f), new(SeatWidth - 0.02f, 0.18f, 0.6f), 0.07f)
                .Box(new(0, 0.25f, -0.4f), new(SeatWidth - 0.02f, back - 0.25f, 0.22f), 0.1f));
    }
}
