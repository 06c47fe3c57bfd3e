/*
 * Registers the painted spaces, arrows, meter lamp and sign of a car park, and holds the measures
 * of its layout. Meter and Dial are shared by two models, the space with its meter and the lamp on
 * top of it, so both must be placed at the same origin to fit together. Arrow and LetterP set no
 * colour and lie flat; their callers paint first, then turn, flatten or stand them up.
 */
namespace Brisolo.Content;

/// <summary>What a car park is furnished with.</summary>
static class CarParks
{
    internal const int Spaces = 3;
    internal const float SpaceWidth = 2.8f;     // metres, with the strip on which the cook stands

    // The way through, from the park's middle: cars come in along z, drive along the aisle, and leave along z.
    internal const float Entry = -2.6f;
    internal const float Exit = 3.7f;
    /// <summary>
    /// This one is a z, while Entry and Exit are x: the arrows stand at (Entry, 4.7), (0.6, Aisle)
    /// and (Exit, 4.7) in x and z.
    /// </summary>
    internal const float Aisle = 1.7f;
    internal const float DriveWidth = 2.4f;

    /// <summary>
    /// Half a space's width to the left is x = -1.4, which is 0.4 outside the painted area that
    /// ends at x = -1.
    /// </summary>
    static readonly Vector3 Meter = new(-SpaceWidth / 2, 0, 0.9f);
    /// <summary>
    /// Relative to the meter's foot. Space replaces the z by 0.12, so that the face stands 0.01 out
    /// of the box, whose front is at 0.13.
    /// </summary>
    static readonly Vector3 Dial = new(0, 1.12f, 0);

    internal static void Define()
    {
        Models.Add("ParkingSpace", Space);
        Models.Add("ParkingArrows", shape => shape.Paint("#E9E6DF")
            .At(new(Entry, 0, 4.7f), 180, Arrow).At(new(0.6f, 0, Aisle), 90, Arrow).At(new(Exit, 0, 4.7f), Arrow));
        // A model of its own, so that it can be shown apart from the meter. Its base comes to y =
        // 1.12 + 0.16 = 1.28, just inside the box that ends at 1.3.
        Models.Add("OverdueLamp", shape => shape.Paint(Palette.Red).Dome(Meter + Dial + new Vector3(0, 0.16f, 0), 0.15f, 0.2f));
        Models.Add("ParkingSign", shape => shape
            .Paint(Palette.Steel).Cylinder(default, 0.045f, 1.5f, 0)
            .Upright(new(0, 1.75f, 0.04f), face => face
                .Paint(Palette.White).Prism(default, 0.05f, 0.015f, Outline.Rounded(0.86f, 0.86f, 0.16f))
                .Paint(Palette.Blue).Prism(default, 0.06f, 0.01f, Outline.Rounded(0.76f, 0.76f, 0.12f))
                .Paint(Palette.White).At(new(0, 0.06f, 0), letter => LetterP(letter, 0.25f))));
    }

    /// <summary>It is entered from the front.</summary>
    static void Space(Shape shape) => shape
        .Paint(Palette.White).Prism(default, 0.008f, 0, Outline.Rounded(2, 3.1f, 0.2f))
        .Paint("#5F8FC9").Prism(default, 0.012f, 0, Outline.Rounded(1.82f, 2.92f, 0.14f))
        .Paint(Palette.White).Scale(new(1, 0.15f, 1), flat => flat.At(default, 180, letter => LetterP(letter, 0.55f)))
        .Paint(Palette.Yellow).Box(new(0, 0, -1.32f), new(1.2f, 0.12f, 0.16f), 0.04f)
        .At(Meter, meter => meter
            .Paint(Palette.Navy).Cylinder(default, 0.14f, 0.08f).Cylinder(default, 0.05f, 0.9f, 0)
            .Paint(Palette.Teal).Box(new(0, 0.82f, 0), new(0.38f, 0.48f, 0.26f), 0.1f)
            .Paint(Palette.White).Upright(Dial with { Z = 0.12f }, face => face.Cylinder(default, 0.12f, 0.02f, 0)
                .Paint(Palette.Red).Capsule(new(0, 0.02f, 0), new(0.05f, 0.02f, 0.07f), 0.014f)));

    /// <summary>
    /// Raised by 0.006 so that its underside does not coincide with the ground at y = 0.
    /// </summary>
    static void Arrow(Shape shape) => shape.Prism(new(0, 0.006f, 0), 0.01f, 0, Outline.Arrow(0.9f, 1.5f, 0.3f));

    /// <summary>It lies flat, its top forward.</summary>
    static void LetterP(Shape shape, float size) => shape.Scale(new Vector3(size), letter => letter
        .Capsule(new(-0.5f, 0, -1), new(-0.5f, 0, 1), 0.17f)
        .Tube(0.17f, 0.5f, new(-0.5f, 0, 1), new(0.65f, 0, 1), new(0.65f, 0, -0.1f), new(-0.5f, 0, -0.1f)));
}
