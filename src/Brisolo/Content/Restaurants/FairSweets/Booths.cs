/*
 * Models the fair's tents, game stands, balloon cart, striker, seal and road train as props, each
 * built from simple solids. Tent, Stand and Carriage hold the shared bodies, and a prop adds
 * colours, sizes or what is on show. Paint stays in force for the solids after it, so whatever
 * follows a call to a helper has to paint again or takes over the helper's last colour. Canopy
 * extends Shape and roofs the tents here as well as the carousel in Rides.
 */
namespace Brisolo.Content;

/// <summary>The tents and stands of the showmen.</summary>
static class Booths
{
    internal static readonly Prop BigTop = new(shape => Tent(shape, Palette.Red, radius: 4.6f, wall: 2.3f));

    internal static readonly Prop VioletTent = new(shape => Tent(shape, Candies.Violet, radius: 1.8f, wall: 1.5f));

    internal static readonly Prop TealTent = new(shape => Tent(shape, Palette.Teal, radius: 1.8f, wall: 1.5f));

    /// <summary>
    /// The lower cans are 0.22 tall and the yellow one starts at 0.22, right on top of them.
    /// </summary>
    internal static readonly Prop CanAlley = new(shape => Stand(shape, Palette.Red, static can => can
        .Paint(Palette.Steel).Row(2, new(0.24f, 0, 0), foot => foot.Cylinder(default, 0.11f, 0.22f, 0))
        .Paint(Palette.Yellow).Cylinder(new(0, 0.22f, 0), 0.11f, 0.22f, 0)), detail: 0.6f);

    internal static readonly Prop DuckGallery = new(shape => Stand(shape, Palette.Blue, static duck => duck
        .Paint(Palette.Yellow).Ball(new(0, 0.13f, 0), new Vector3(0.42f, 0.26f, 0.28f)).Ball(new(0.12f, 0.32f, 0), 0.11f)
        .Paint(Palette.Orange).Bead(new(0.25f, 0.3f, 0), new(0.14f, 0.06f, 0.1f))), detail: 0.6f);

    internal static readonly Prop BearLottery = new(shape => Stand(shape, Candies.Violet, static bear => bear
        .Paint(Palette.Wood).Ball(new(0, 0.14f, 0), 0.17f).Ball(new(0, 0.38f, 0), 0.14f).Mirrored(ear => ear.Bead(new(0.11f, 0.5f, 0), new(0.12f)))
        .Paint(Palette.Cream).Bead(new(0, 0.36f, 0.13f), new(0.11f))), detail: 0.6f);

    internal static readonly Prop BalloonCart = new(shape =>
    {
        shape.Paint(Palette.Sky).Box(new(0, 0.2f, 0), new(0.9f, 0.55f, 0.6f), 0.08f).Around(2, side => side.Wheel(new(0, 0.28f, 0.33f), 0.28f, Candies.Pink));
        // Five colours at 72 degrees make one full turn, so the step depends on the length of
        // Colors. The knots switch between 0.55 and 0.75 high from one to the next.
        foreach ((int i, Color color) in Candies.Colors.Index())
            shape.At(new(0, 0.55f + (0.2f * (i % 2)), 0), knot => knot.Turn(new(16, 72 * i, 0), leaning => SugarThings.Balloon(leaning, color)));
    }, detail: 0.7f);

    /// <summary>Whoever hits hard enough rings the bell.</summary>
    internal static readonly Prop HighStriker = new(shape =>
    {
        shape.Paint(Candies.Violet).Box(default, new(1, 0.2f, 1.2f), 0.06f).Paint(Palette.Red).Dome(new(0, 0.2f, 0.25f), 0.25f, 0.16f)
            .Paint(Palette.White).Box(new(0, 0, -0.35f), new(0.5f, 2.7f, 0.12f))
            .Paint(Palette.Gold).Upright(new(0, 2.8f, -0.35f), bell => bell.Dome(default, 0.36f, 0.22f));
        // Each field is 0.34 high and starts 0.42 above the last, which leaves gaps of 0.08. The
        // fifth ends at 0.35 + 1.68 + 0.34 = 2.37 on a board of 2.7; a sixth would end at 2.79,
        // above it.
        foreach ((int i, Color color) in Candies.Colors.Index())
            shape.Paint(color).Box(new(0, 0.35f + (0.42f * i), -0.33f), new(0.36f, 0.34f, 0.12f), 0.02f);
    });

    /// <summary>It balances a ball on a drum.</summary>
    internal static readonly Prop Seal = new(shape => shape
        .Paint(Palette.Red).Cone(default, 0.6f, 0.52f, 0.5f).Paint(Palette.Gold).Ring(new(0, 0.48f, 0), 0.52f, 0.04f)
        .Paint("#7F8FB0").Capsule(new(0, 0.72f, -0.05f), new(0, 1.25f, 0.12f), 0.28f, 0.17f).Capsule(new(0, 1.25f, 0.12f), new(0, 1.46f, 0.22f), 0.16f, 0.07f)
        .Mirrored(side => side
            .Paint("#7F8FB0").Capsule(new(0.2f, 0.85f, 0.05f), new(0.44f, 0.58f, 0.2f), 0.08f).Capsule(new(0, 0.6f, -0.2f), new(0.18f, 0.6f, -0.5f), 0.08f)
            .Paint(Palette.Iron).Bead(new(0.11f, 1.32f, 0.25f), new(0.06f)))
        .Paint(Palette.Yellow).Ball(new(0, 1.78f, 0.22f), 0.26f).Paint(Candies.Pink).Ring(new(0, 1.78f, 0.22f), 0.22f, 0.06f));

    internal static readonly Prop RoadTrain = new(shape =>
    {
        shape.At(new(0, 0, 3.6f), engine => Carriage(engine, Palette.Red)
            .Paint(Palette.Teal).Capsule(new(0, 1, 0), new(0, 1, 0.65f), 0.42f).Paint(Palette.Gold).Cone(new(0, 1.3f, 0.7f), 0.12f, 0.26f, 0.6f)
            .Paint(Palette.Red).Box(new(0, 0.7f, -0.55f), new(1.2f, 1, 0.9f), 0.08f)
            .Paint(Palette.White).Box(new(0, 1.68f, -0.55f), new(1.4f, 0.12f, 1.1f), 0.05f));
        // Coaches stand at 1.2, -1.2 and -3.6, each 2.4 behind the one before, counting from the
        // engine at 3.6. The bodies are 2.1 long, so 0.3 stays open between them.
        foreach ((int i, Color color) in Candies.Colors.Take(3).Index())
        {
            shape.At(new(0, 0, 1.2f - (2.4f * i)), coach => Carriage(coach, color)
                .Paint(Palette.White).Mirrored(side => side.Row(2, new(0, 0, 1.7f), post => post.Cylinder(new(0.55f, 0.8f, 0), 0.04f, 0.9f, 0)))
                .Box(new(0, 1.65f, 0), new(1.4f, 0.12f, 2.1f), 0.05f)
                .Paint(color).Row(3, new(0, 0, 0.7f), stripe => stripe.Box(new(0, 1.64f, 0), new(1.42f, 0.15f, 0.35f))));
        }
    }, detail: 0.7f);

    /// <summary>
    /// Returns the shape so that callers can go on building, with iron as the last paint.
    /// </summary>
    static Shape Carriage(Shape shape, Color color) => shape
        .Paint(color).Box(new(0, 0.25f, 0), new(1.3f, 0.6f, 2.1f), 0.12f)
        .Paint(Palette.Iron).Mirrored(side => side.Row(2, new(0, 0, 1.2f), wheel => wheel.Ball(new(0.62f, 0.27f, 0), new Vector3(0.22f, 0.54f, 0.54f))));

    /// <summary>
    /// The wall reaches 0.92 of the radius, so the roof juts out over it. Twelve stripes are 30
    /// degrees apart, and the extra 15 puts the door's middle between two of them.
    /// </summary>
    static void Tent(Shape shape, Color color, float radius, float wall)
    {
        // For BigTop this is 2.3 + 3.91 = 6.21.
        float peak = wall + (0.85f * radius);
        shape.Paint(Palette.Cream).Cylinder(default, 0.92f * radius, wall, 0)
            .Paint(color).Around(12, stripe => stripe
                .At(default, 15, between => between.Box(new(0, 0, 0.9f * radius), new(0.22f * radius, wall, 0.06f * radius), 0)))
            .Canopy(new(0, wall, 0), radius, peak - wall, color)
            .Paint("#54386B").Upright(new(0, 0, 0.9f * radius), door => door.Prism(default, 0.05f * radius, 0, Trimmings.Arch(0.45f * radius, 0.78f * wall)))
            .Paint(Palette.White).Cylinder(new(0, peak, 0), 0.04f, 0.9f, 0)
            .Paint(Palette.Yellow).Upright(new(0, peak + 0.65f, 0), flag => flag.Prism(default, 0.04f, 0, (0, -0.25f), (0.8f, 0), (0, 0.25f)));
    }

    /// <summary>
    /// The prize is drawn eight times, four on the counter at 0.85 and four on the shelf, whose top
    /// is 1.45 + 0.08 = 1.53. It has to stand on its own origin and choose its own paint, as the
    /// star's yellow is still in force.
    /// </summary>
    static void Stand(Shape shape, Color color, Action<Shape> prize) => shape
        .Paint(Palette.Cream).Box(default, new(3.2f, 0.85f, 1.8f), 0.05f).Box(new(0, 0, -0.85f), new(3.2f, 2.6f, 0.14f))
        .Paint(color).Row(5, new(0.64f, 0, 0), stripe => stripe.Box(default, new(0.32f, 0.8f, 1.84f), 0)).Box(new(0, 1.45f, -0.6f), new(3, 0.08f, 0.45f), 0.02f)
        .At(new(0, 2.7f, -0.92f), roof => roof.Scale(new(1, 1.6f, 1.6f), deep => deep.Awning(default, 3.4f, color)))
        .Paint(Palette.Yellow).Upright(new(0, 3.05f, -0.9f), star => star.Prism(default, 0.1f, 0.03f, Outline.Star(5, 0.5f, 0.24f)))
        .Row(4, new(0.72f, 0, 0), place => place.At(new(0, 0.85f, 0.45f), prize).At(new(0, 1.53f, -0.58f), prize));

    /// <summary>A striped round roof with a scalloped edge and a golden knob.</summary>
    internal static Shape Canopy(this Shape shape, Vector3 place, float radius, float height, Color color)
    {
        // An even number, so that colour and white still alternate where the circle closes.
        const int Wedges = 20;
        // The arc of one wedge at the full radius, about 1.45 for BigTop. The scallops sit at 0.97
        // of the radius, a little closer together, so they overlap and leave no gaps.
        float scallop = radius * MathF.Tau / Wedges;
        shape.Striped(place, radius, height, color, Wedges).Paint(Palette.Gold).Ball(place + new Vector3(0, height, 0), 0.1f + (0.04f * radius));
        for (int i = 0; i < Wedges; i++)
            shape.Paint(i % 2 == 0 ? color : Palette.White)
                .At(place, 360 * (i + 0.5f) / Wedges, edge => edge.Ball(new(0, -0.04f, 0.97f * radius), new Vector3(scallop, 0.6f * scallop, 0.14f)));
        return shape;
    }
}
