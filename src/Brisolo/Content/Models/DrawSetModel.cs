/*
 * Builds the whole scene under one parent object: a lamp, the theatre, the desk, rows of seats,
 * glowing bulbs and a list of ready-made models. AddTo is the entry; it turns the drawing methods
 * into meshes through Models.Draw and places them with the helpers of DrawProps. The stage lies
 * around the origin with its back wall at positive z, the seats and the desk follow towards
 * negative z, and the viewer looks along positive z. Sizes of the door and the places of folder
 * and floodlight are shared with other code.
 */
namespace Brisolo.Content;

/// <summary>
/// Where new staff is presented: a little theatre with a door in its curtain, and the desk of whoever hires in front of it.
/// It is seen along z.
/// </summary>
static class DrawSetModel
{
    internal const float Wall = 3;              // metres from the middle of the stage
    internal const float DoorWidth = 1.7f;
    internal const float DoorHeight = 2.2f;

    /// <summary>
    /// Just above the writing pad, whose top is at DeskHeight + 0.022, so that the folder doesn't
    /// sink into it.
    /// </summary>
    internal static readonly Vector3 Folder = new(0, DeskHeight + 0.03f, DeskAt - 0.1f);
    /// <summary>
    /// The lamp on the positive side. Side draws its stand at the same x and z and is mirrored, so
    /// a second one stands at x = -2.45.
    /// </summary>
    internal static readonly Vector3 Floodlight = new(2.45f, 0.35f, 2.2f);

    const float DeskAt = -32;               // so far in front that no view of the stage shows it
    const float DeskHeight = 0.8f;
    const float DeskWidth = 7.2f;               // with its depth, enough to fill a screen of any shape
    const int DeskPlanks = 20;
    const float Plank = 0.3f;
    const float FirstRow = -5.6f;
    const float RowPitch = 3;
    const float Width = 22;                     // enough for the widest screen
    const float Height = 9;
    const float Fold = 0.42f;
    const int RoundSteps = 80;

    static readonly Color Curtain = "#7A4FC4", Velvet = "#D9455B", Floor = "#4A3A7A";

    /// <summary>
    /// Facing is a turn about y in degrees, and Scale applies to all three axes. What stands on the
    /// desk is placed from DeskHeight and DeskAt, so that it follows when the desk moves; the
    /// burger hangs in front of the round sign over the door.
    /// </summary>
    static readonly (string Model, Vector3 Place, float Facing, float Scale)[] Things =
    [
        ("Pot1", new(-3.5f, 0, 1.9f), 0, 1.25f), ("Pot1", new(3.5f, 0, 1.9f), 70, 1.25f), ("Cat", new(-3.3f, 0.03f, -0.4f), 150, 1),
        ("Coffee1", new(1.2f, DeskHeight, DeskAt + 0.35f), 0, 0.8f), ("CarrotCake", new(1.25f, DeskHeight, DeskAt - 0.35f), 200, 0.8f),
        ("Pot1", new(-0.55f, DeskHeight, DeskAt + 1.45f), 0, 0.42f),
        ("Pot2", new(-1.35f, DeskHeight, DeskAt + 0.5f), 0, 0.42f), ("Burger1", new(0, DoorHeight + 0.42f, Wall - 0.35f), 0, 1.3f),
    ];

    /// <summary>
    /// Adds new objects on each call, so call it once for a set.
    /// </summary>
    internal static void AddTo(SceneObject set)
    {
        new SceneObject("Lamp", set) { LocalAngles = new Vector3(42, 20, 0) }.Add<Sun>();
        DrawProps.Add(set, "Theatre", Models.Draw(Draw, detail: 1.2f), default);
        DrawProps.Add(set, "Desk", Models.Draw(Desk, detail: 2), new Vector3(0, 0, DeskAt));
        Mesh? seats = Models.Draw(static row => row.Mirrored(Seats), detail: 1);
        // Rows go from the stage towards the desk: z = -5.6, -8.6 and so on to -23.6, seven in
        // all. The next, -26.6, is past the limit of -32 + 20 * 0.3 = -26. The rows share one mesh
        // and stand at -0.3, the top of the floor.
        for (float z = FirstRow; z > DeskAt + (DeskPlanks * Plank); z -= RowPitch)
            DrawProps.Add(set, "Seats", seats, new Vector3(0, -0.3f, z));
        // The bulbs are a mesh of their own because glow and shadow are set for a whole view.
        DrawProps.AddLight(set, "Bulbs", Models.Draw(Bulbs), default);
        foreach ((string model, Vector3 place, float facing, float scale) in Things)
        {
            SceneObject thing = Models.AddTo(set, model);
            (thing.LocalPosition, thing.LocalAngles, thing.LocalScale) = (place, new Vector3(0, facing, 0), new Vector3(scale));
        }
    }

    /// <summary>
    /// The curtain over the door is drawn here and the rest in Side, once for each half. Its five
    /// folds lie at x = -0.84 to 0.84, and Side goes on at 1.26 with the same pitch, so the folds
    /// run through without a seam. The sign is turned by 180 degrees to face the viewer, who looks
    /// along z.
    /// </summary>
    static void Draw(Shape shape) => shape
        .Paint(Floor).Box(new(0, -0.5f, -17), new(Width, 0.2f, 48))
        .Paint(Palette.Gold).Prism(new(0, -0.3f, 1.6f), 0.22f, 0.04f, Outline.Circle(4.62f, RoundSteps))
        .Paint(Palette.Wood).Prism(new(0, -0.1f, 1.6f), 0.1f, 0.03f, Outline.Circle(4.5f, RoundSteps))
        .Paint(Palette.LightWood).Prism(new(0, -0.08f, 1.6f), 0.1f, 0.01f, Outline.Circle(4.15f, RoundSteps))
        .Paint(Palette.Cream).Prism(new(0, 0, -0.7f), 0.035f, 0.008f, Outline.Star(5, 1.35f, 0.65f))
        .Paint(Curtain.Shade(0.7f)).Box(new(0, DoorHeight, Wall + 0.15f), new(DoorWidth + 0.4f, Height - DoorHeight, 0.2f))
        .Paint(Curtain.Shade(1.05f), Curtain.Shade(0.55f), 2, 6).Row(5, new(Fold, 0, 0), static fold => fold
            .Cylinder(new(0, DoorHeight + 0.1f, Wall + 0.15f), Fold * 0.56f, Height - DoorHeight))
        .Paint(Palette.Gold).Box(new(0, DoorHeight, Wall - 0.12f), new(DoorWidth + 0.7f, 0.35f, 0.5f), 0.08f)
        .At(new(0, DoorHeight + 0.72f, Wall - 0.12f), 180, static turned => turned.Upright(default, Sign))
        .Mirrored(Side);

    /// <summary>
    /// The coral disc is thicker but smaller than the gold one, which leaves a gold rim of 0.09.
    /// </summary>
    static void Sign(Shape sign) => sign
        .Paint(Palette.Gold).Prism(default, 0.05f, 0.02f, Outline.Circle(0.68f, RoundSteps))
        .Paint(Palette.Coral).Prism(default, 0.08f, 0.02f, Outline.Circle(0.59f, RoundSteps));

    /// <summary>
    /// One half of the stage at positive x; Mirrored makes the other, so nothing here may be meant
    /// for one side alone.
    /// </summary>
    static void Side(Shape side)
    {
        // The wall fills the space from the door to the edge: centred at 5.925 and 10.15 wide, it
        // runs from 0.85 to 11. The Paint at the end of this chain holds for the folds of the loop
        // below.
        side.Paint(Curtain.Shade(0.7f)).Box(new((Width + DoorWidth) / 4, -0.3f, Wall + 0.15f), new((Width - DoorWidth) / 2, Height, 0.2f))
            .Paint(Curtain.Shade(1.05f), Curtain.Shade(0.55f), 2, 6);
        // A fold's radius is 0.56 of the pitch, more than half, so that neighbours overlap and
        // close the curtain.
        for (float x = 3 * Fold; x < Width / 2; x += Fold)
            side.Cylinder(new(x, -0.3f, Wall + 0.15f), Fold * 0.56f, Height);
        side.Paint(Velvet, Velvet.Shade(0.6f), 2, 6);
        // The outer curtain comes nearer to the viewer the farther it is from the middle: z is 2.5
        // at x = 4.3 and would be 1.5 at x = 8.3.
        for (float x = 4.3f; x < Width / 2; x += 1.2f * Fold)
            side.Cylinder(new(x, -0.3f, Wall - 0.5f - (0.25f * (x - 4.3f))), Fold * 0.7f, Height);
        // Post of the door: 0.34 wide around x = 1.02, so its inner edge is at 0.85, flush with
        // the opening.
        side.Paint(Palette.Gold).Box(new((DoorWidth / 2) + 0.17f, 0, Wall - 0.12f), new(0.34f, DoorHeight + 0.1f, 0.44f), 0.07f)
            .Paint(Palette.Iron).Cylinder(Floodlight with { Y = 0 }, 0.24f, 0.1f).Cone(Floodlight with { Y = 0.08f }, 0.14f, 0.24f, 0.34f);
        foreach ((float x, float y, float size)
            in (ReadOnlySpan<(float, float, float)>)[(1.75f, 2.9f, 0.3f), (2.6f, 2.2f, 0.22f), (3.3f, 3.2f, 0.34f), (2.3f, 4, 0.2f), (1.1f, 4.6f, 0.26f)])
            side.Paint(Palette.Yellow).At(new(x, y, Wall - 0.12f), 180, turned => turned
                .Upright(default, star => star.Prism(default, 0.06f, 0.02f, Outline.Star(5, size, size / 2))));
    }

    /// <summary>
    /// Six seats around x = 3.3, from 0.925 to 5.675. Mirrored makes twelve, with an aisle of 0.93
    /// between the two halves. Backs and gold plates are on the negative z side, since the seats
    /// face the stage.
    /// </summary>
    static void Seats(Shape side) => side.Row(6, new(0.95f, 0, 0), static seat => seat
        .Paint(Velvet.Shade(0.5f)).Box(new(3.3f, 0, 0), new(0.92f, 0.42f, 0.7f), 0.1f)
        .Paint(Velvet.Shade(0.35f), Velvet.Shade(0.85f), 0, 0.8f).Box(new(3.3f, 0, -0.35f), new(0.74f, 0.85f, 0.44f), 0.21f)
        .Paint(Palette.Gold).Ball(new(3.3f, 0.56f, -0.57f), new Vector3(0.16f, 0.1f, 0.04f)));

    static void Bulbs(Shape shape)
    {
        // The seven bulbs over the door end at x = 1.02, above those on the posts. The posts have
        // theirs from y = 0.255 to 2.005, one step below the upper row, so no corner bulb is
        // doubled. The ring of 40 at radius 4.33 runs along the stage's rim, between its outlines
        // of 4.15 and 4.5.
        shape.Paint("#FFF3B8").Row(7, new(0.34f, 0, 0), static bulb => bulb.Ball(new(0, DoorHeight + 0.17f, Wall - 0.38f), 0.065f))
            .Mirrored(static side => side.Row(6, new(0, 0.35f, 0), static bulb => bulb.Ball(new((DoorWidth / 2) + 0.17f, 1.13f, Wall - 0.35f), 0.065f)))
            .At(new(0, 0.02f, 1.6f), static stage => stage.Around(40, static bulb => bulb.Ball(new(4.33f, 0, 0), 0.075f)));
    }

    /// <summary>
    /// The body ends at 0.785, between the underside (0.75) and the top (0.8) of the planks, so
    /// dark wood shows in the gaps of 0.006 between them. Pad, bell and stamp all start at
    /// DeskHeight. The two capsules at the end are a pen: they share a point, and the second
    /// narrows to the tip.
    /// </summary>
    static void Desk(Shape shape) => shape
        .Paint(Palette.DarkWood).Box(new(0, -0.3f, 0), new(DeskWidth + 0.12f, DeskHeight + 0.285f, (DeskPlanks * Plank) + 0.12f), 0.05f)
        .Paint(Palette.Wood).Row(DeskPlanks, new(0, 0, Plank), static plank => plank
            .Box(new(0, DeskHeight - 0.05f, 0), new(DeskWidth, 0.05f, 0.98f * Plank), 0.012f))
        .Paint(Palette.Gold).Prism(new(0, DeskHeight, 0.02f), 0.012f, 0.005f, Outline.Rounded(1.6f, 1.55f, 0.14f))
        .Paint(Curtain).Prism(new(0, DeskHeight, 0.02f), 0.022f, 0.005f, Outline.Rounded(1.53f, 1.48f, 0.11f))
        .At(new(-1.05f, DeskHeight, -0.05f), static bell => bell
            .Paint(Palette.Iron).Cylinder(default, 0.16f, 0.035f, 0.012f)
            .Paint(Palette.Gold).Dome(new(0, 0.03f, 0), 0.14f, 0.12f).Ball(new(0, 0.17f, 0), 0.028f))
        .At(new(-1.45f, DeskHeight, -0.3f), static stamp => stamp
            .Paint(Palette.Red).Cylinder(default, 0.11f, 0.05f, 0.015f)
            .Paint(Palette.LightWood).Cone(new(0, 0.05f, 0), 0.07f, 0.035f, 0.12f, 0.01f).Ball(new(0, 0.2f, 0), 0.065f))
        .Paint(Palette.Teal).Capsule(new(-1.2f, DeskHeight + 0.025f, -0.68f), new(-0.9f, DeskHeight + 0.025f, -0.42f), 0.025f)
        .Paint(Palette.Gold).Capsule(new(-1.2f, DeskHeight + 0.025f, -0.68f), new(-1.26f, DeskHeight + 0.02f, -0.732f), 0.022f, 0.006f);
}
