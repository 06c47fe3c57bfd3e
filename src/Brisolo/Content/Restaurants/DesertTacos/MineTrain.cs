/*
 * Draws a circular track and sends four vehicles round it. Build takes the middle and radius from
 * Desert and uses them for rails and wagons alike, so the train stays on its track. Chassis is the
 * shared underside, on which Engine and Wagon go on building.
 */
namespace Brisolo.Content;

/// <summary>The little train that goes round the table mountain.</summary>
static class MineTrain
{
    const float Speed = 2.2f;               // metres a second
    const float Coupled = 2.2f;             // metres from one wagon to the next
    /// <summary>
    /// Sets both the rails and the wheels, so they stay in line. A wheel reaches down to 0.33 -
    /// 0.25 = 0.08, just into the rail, whose top is at 0.1.
    /// </summary>
    const float Gauge = 0.42f;              // half of it

    static readonly Prop Engine = new(shape => Chassis(shape)
        .Paint(Adobe.Turquoise).Capsule(new(0, 0.85f, -0.1f), new(0, 0.85f, 0.55f), 0.4f)
        .Paint(Palette.Red).Box(new(0, 0.45f, -0.55f), new(1, 1.15f, 0.8f), 0.06f).Prism(new(0, 0.12f, 0.9f), 0.25f, 0.04f, (-0.5f, 0), (0.5f, 0), (0, 0.45f))
        .Paint(Palette.Glass).Box(new(0, 1.1f, -0.55f), new(1.03f, 0.34f, 0.45f))
        .Paint(Palette.Iron).Box(new(0, 1.58f, -0.55f), new(1.16f, 0.1f, 1)).Cone(new(0, 1.15f, 0.55f), 0.11f, 0.27f, 0.6f)
        .Paint(Palette.Gold).Dome(new(0, 1.2f, 0.08f), 0.15f, 0.22f).Ball(new(0, 0.9f, 0.95f), 0.13f));

    static readonly Prop GoldWagon = new(shape => Wagon(shape, Adobe.Rose, Palette.Gold));

    static readonly Prop LimeWagon = new(shape => Wagon(shape, Palette.Yellow, Palette.Leaf));

    internal static void Build(Scenery put, Vector3 middle, float radius)
    {
        // The number of sleepers grows with the radius, which keeps them about 0.63 apart. The 48
        // straight rail pieces are measured on the outer rail, 6.62 * tau / 48 = 0.87, so they
        // close there and overlap on the inner one.
        put.Draw("Track", shape => shape.At(middle, track => track
            .Paint(Palette.DarkWood).Around((int)(radius * 10), sleeper => sleeper.Box(new(0, -0.03f, radius), new(0.24f, 0.07f, 1.3f), 0))
            .Paint(Palette.DarkSteel).Around(48, rails => rails
                .Row(2, new(0, 0, 2 * Gauge), rail => rail
                    .Box(new(0, 0.04f, radius), new((radius + Gauge) * MathF.Tau / 48, 0.06f, 0.08f), 0)))), isFlat: true);
        // The starts are 0, 2.2, 4.4 and 6.6 metres along the circle, so the engine comes last in
        // the list to run in front. Equal speed and radius keep the gaps.
        foreach ((int i, Prop wagon) in new[] { GoldWagon, LimeWagon, GoldWagon, Engine }.Index())
            put.Circle(wagon, middle, radius, Speed, start: Coupled * i);
    }

    static Shape Chassis(Shape shape) => shape
        .Paint(Palette.Iron).Box(new(0, 0.3f, 0), new(0.9f, 0.16f, 1.9f))
        .Mirrored(side => side.Row(2, new(0, 0, 1), wheel => wheel.Ball(new(Gauge, 0.33f, 0), new Vector3(0.18f, 0.5f, 0.5f))));

    static void Wagon(Shape shape, Color paint, Color load) => Chassis(shape)
        .Paint(paint).Box(new(0, 0.45f, 0), new(1, 0.55f, 1.7f), 0.06f)
        .Paint(load).Mirrored(side => side.Row(4, new(0, 0, 0.37f), lump => lump.Bead(new(0.2f, 1.05f, 0), new(0.48f))));
}
