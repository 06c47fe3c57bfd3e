/*
 * Draws a robot in two states, its brush and its dock. Both states share Body and then Eyes, and
 * differ only in trim, glow and the height of the eyes. Body must come first, because the eyes are
 * set into the face that it draws.
 */
namespace Brisolo.Content;

/// <summary>The cleaning robot, awake and asleep, and the dock that it sleeps on.</summary>
static class Robots
{
    const float Fine = 1.2f;

    internal static void Define()
    {
        Models.Add("Robot", shape => Eyes(Body(shape, Palette.Teal), "#7DFFC8", height: 0.12f), Fine);
        // At 0.035 against 0.12 the eyes shrink to slits, which makes it look asleep.
        Models.Add("RobotEmpty", shape => Eyes(Body(shape, Palette.DarkSteel), Palette.Red, height: 0.035f), Fine);
        // The brush is a model of its own around the origin, so it can turn without the body.
        Models.Add("RobotBrush", shape => shape
            .Paint(Palette.Yellow).Around(5, tuft => tuft.Capsule(new(0, 0.04f, 0), new(0, 0.03f, 0.16f), 0.03f, 0.02f)));
        Models.Add("RobotDock", Dock);
    }

    /// <summary>
    /// The face reaches z = 0.36, just in front of the white body with its radius of 0.35; Eyes
    /// relies on this with its 0.355.
    /// </summary>
    static Shape Body(Shape shape, Color trim) => shape
        .Paint(trim).Cylinder(new(0, 0.05f, 0), 0.4f, 0.16f, 0.06f)
        .Paint(Palette.White).Cylinder(new(0, 0.2f, 0), 0.35f, 0.46f, 0.12f)
        .Paint(Palette.Navy).Box(new(0, 0.32f, 0.24f), new(0.44f, 0.24f, 0.24f), 0.09f)
        .Paint(trim).Ring(new(0, 0.67f, 0), 0.23f, 0.045f).Mirrored(ear => ear.Ball(new(0.36f, 0.44f, 0), 0.09f))
        .Paint(Palette.Iron).Cylinder(new(0, 0.64f, 0), 0.22f, 0.03f, 0.01f).Capsule(new(0, 0.6f, -0.28f), new(0, 0.92f, -0.32f), 0.018f)
        .Paint(Palette.Coral).Ball(new(0, 0.96f, -0.32f), 0.06f);

    static void Eyes(Shape shape, Color glow, float height) =>
        shape.Paint(glow).Mirrored(eye => eye.Ball(new Vector3(0.1f, 0.45f, 0.355f), new Vector3(0.09f, height, 0.04f)));

    /// <summary>
    /// The post's front is at z = -0.52, so a robot of radius 0.4 fits on the middle of the plate
    /// with 0.12 to spare behind it.
    /// </summary>
    static void Dock(Shape shape) => shape
        .Paint(Palette.White).Cylinder(default, 0.68f, 0.03f, 0.01f)
        .Paint(Palette.Mint).Cylinder(new(0, 0.02f, 0), 0.58f, 0.02f, 0.005f)
        .Paint(Palette.White).Box(new(0, 0, -0.62f), new(0.6f, 0.95f, 0.2f), 0.08f)
        .Paint(Palette.Teal).Box(new(0, 0.9f, -0.62f), new(0.66f, 0.14f, 0.26f), 0.06f);
}
