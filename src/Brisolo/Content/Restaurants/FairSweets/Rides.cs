/*
 * Builds the big wheel, the carousel and the teacups from two levels of motion. Each method sets a
 * wheel or floor turning with Spin and adds cabins, horses or cups to the Scenery that Spin
 * returns, so they are carried along and need only their own motion on top. Models that come in
 * each candy colour are arrays, picked by index. Fairground calls the methods with Scenery already
 * moved to the ride's place.
 */
namespace Brisolo.Content;

/// <summary>What goes round at the fair. Each is built around its own origin, and looks forward.</summary>
static class Rides
{
    const float WheelRadius = 4.4f;         // metres
    /// <summary>
    /// Comes to 6. The lowest cabin's floor is then at 6 - 4.4 - 1.25 = 0.35, which clears the
    /// stand's base, 0.25 high, by 0.1.
    /// </summary>
    const float HubHeight = WheelRadius + 1.6f;
    const float WheelSpeed = 9;             // degrees a second
    /// <summary>
    /// Sets spokes and cabins alike, so that they match. With five colours, two cabins of the same
    /// colour face each other across the wheel.
    /// </summary>
    const int Cabins = 10;
    const float FloorRadius = 3.8f;         // of the teacups' floor

    static readonly Prop WheelStand = new(shape => shape
        .Paint(Candies.Violet).Box(default, new(7, 0.25f, 2.6f), 0.08f)
        .Paint(Palette.White).Mirrored(leg => leg.Capsule(new(0, HubHeight, -0.4f), new(2.8f, 0.2f, -0.9f), 0.16f, 0.22f))
        .Capsule(new(0, HubHeight, -0.5f), new(0, HubHeight, 0), 0.3f));

    static readonly Prop Wheel = new(shape => shape.Upright(default, wheel => wheel
        .Paint(Candies.Pink).Ring(default, WheelRadius, 0.11f).Paint(Palette.Teal).Ring(default, 0.55f * WheelRadius, 0.08f)
        .Around(Cabins, spoke => spoke
            .Paint(Palette.White).Capsule(default, new(0, 0, WheelRadius), 0.07f).Capsule(new(0, 0, WheelRadius), new(0, 0.7f, WheelRadius), 0.06f)
            .Paint(Trimmings.Flame).Row(4, new(0, 0, 0.8f), bulb => bulb.Bead(new(0, 0.1f, 2.5f), new(0.24f))))
        .Paint(Palette.Yellow).Prism(default, 0.25f, 0.06f, Outline.Star(5, 1.1f, 0.55f))), detail: 1.5f);

    /// <summary>
    /// The origin is the point the cabin hangs from, which BigWheel puts on the rim; the bowl
    /// starts 1.25 below it.
    /// </summary>
    static readonly Prop[] Cabin = [.. Candies.Colors.Select(static color => new Prop(shape => shape
        .Paint(color).Lathe(new(0, -1.25f, 0), 0.04f, (0, 0), (0.4f, 0), (0.58f, 0.22f), (0.6f, 0.5f), (0.52f, 0.5f), (0, 0.3f))
        .Dome(new(0, -0.25f, 0), 0.58f, 0.3f)
        .Paint(Palette.White).Ring(new(0, -0.75f, 0), 0.57f, 0.05f).Around(4, bar => bar.Cylinder(new(0.36f, -0.75f, 0.36f), 0.03f, 0.52f, 0)), detail: 0.7f))];

    /// <summary>
    /// Eight poles stand 2.35 from the middle. Carousel repeats both numbers for the horses, so
    /// they have to change together.
    /// </summary>
    static readonly Prop Roundabout = new(shape => shape
        .Paint(Candies.Pink).Cylinder(default, 3.1f, 0.25f, 0.06f).Paint(Palette.Cream).Cylinder(default, 2.85f, 0.28f)
        .Paint(Palette.Teal).Cylinder(default, 0.7f, 3).Paint(Palette.Gold).Row(3, new(0, 0.6f, 0), band => band.Ring(new(0, 1, 0), 0.7f, 0.06f))
        .Around(8, pole => pole.Cylinder(new(0, 0.25f, 2.35f), 0.045f, 2.8f, 0))
        .Canopy(new(0, 3.05f, 0), 2.7f, 1.4f, Candies.Violet));

    static readonly Prop[] Horse = [.. Candies.Colors.Select(static color => new Prop(shape => shape
        .Paint(Palette.White).Capsule(new(0, 0, -0.28f), new(0, 0, 0.28f), 0.21f)
        .Capsule(new(0, 0.05f, 0.3f), new(0, 0.48f, 0.44f), 0.14f).Capsule(new(0, 0.5f, 0.44f), new(0, 0.38f, 0.7f), 0.14f, 0.1f)
        .Mirrored(legs => legs
            .Capsule(new(0.1f, -0.1f, 0.3f), new(0.1f, -0.36f, 0.58f), 0.06f).Capsule(new(0.1f, -0.1f, -0.3f), new(0.1f, -0.46f, -0.5f), 0.06f))
        .Paint(color).Box(new(0, -0.04f, 0), new(0.46f, 0.28f, 0.34f), 0.1f).Capsule(new(0, 0.2f, 0.2f), new(0, 0.62f, 0.36f), 0.09f)
        .Capsule(new(0, 0.1f, -0.48f), new(0, -0.15f, -0.7f), 0.06f, 0.1f), detail: 0.6f))];

    static readonly Prop CupFloor = new(shape => shape
        .Paint(Candies.Violet).Cylinder(default, FloorRadius + 0.25f, 0.2f, 0.06f).Striped(new(0, 0.21f, 0), FloorRadius, 0, "#FFD98A", wedges: 20)
        .Paint(Palette.White).Ball(new(0, 0.9f, 0), new Vector3(1.7f, 1.4f, 1.7f)).Capsule(new(0, 0.8f, 0.7f), new(0, 1.4f, 1.2f), 0.22f, 0.11f)
        .Tube(0.09f, 0.3f, new(0, 1.3f, -0.6f), new(0, 1.3f, -1.25f), new(0, 0.6f, -1.25f), new(0, 0.6f, -0.6f))
        .Paint(Candies.Pink).Ring(new(0, 0.9f, 0), 0.82f, 0.08f).Dome(new(0, 1.5f, 0), 0.46f, 0.22f).Ball(new(0, 1.8f, 0), 0.13f), detail: 1.3f);

    /// <summary>
    /// With its handle a cup reaches 0.92 + 0.19 + 0.06 = 1.17 from its middle. Placed 2.6 out, it
    /// stays within the floor's 3.8, and neighbours, about 3.06 apart, can turn without touching.
    /// </summary>
    static readonly Prop[] Cup = [.. Candies.Colors.Select(static color => new Prop(shape => shape
        .Paint(Palette.White).Cylinder(default, 0.95f, 0.08f).Ring(new(0, 0.78f, 0), 0.78f, 0.06f).Cylinder(default, 0.22f, 0.7f)
        .Paint(color).Lathe(default, 0.03f, (0.4f, 0.05f), (0.72f, 0.35f), (0.82f, 0.78f), (0.72f, 0.78f), (0.6f, 0.4f), (0, 0.35f))
        .Upright(new(0.92f, 0.48f, 0), handle => handle.Ring(default, 0.19f, 0.06f))))];

    internal static void BigWheel(Scenery put)
    {
        put.Model(WheelStand, 0, 0);
        // One turn takes 360 / 9 = 40 seconds. The axis is z because the wheel stands upright.
        Scenery wheel = put.Spin(Wheel, new Vector3(0, HubHeight, 0), 0, new Vector3(0, 0, WheelSpeed));

        // The cabins turn back just as fast, and so they hang straight.
        foreach ((int i, (float across, float up)) in Outline.Circle(WheelRadius, Cabins).Index())
            wheel.Spin(Cabin[i % Cabin.Length], new Vector3(across, up, 0.7f), 0, new Vector3(0, 0, -WheelSpeed));
    }

    internal static void Carousel(Scenery put)
    {
        const int Horses = 8;
        Scenery floor = put.Spin(Roundabout, default, 0, new Vector3(0, 24, 0));
        // The facing grows by 45 degrees a horse, the same step as between their places: 90, 135,
        // 180 and so on.
        foreach ((int i, (float x, float z)) in Outline.Circle(2.35f, Horses).Index())
            floor.Bob(Horse[i % Horse.Length], new Vector3(x, 1, z), facing: 90 + (360 * i / Horses), swing: 0.16f);
    }

    internal static void Teacups(Scenery put)
    {
        // The floor turns at -20 and the cups on it at 70 to 118, so seen from the ground they
        // turn at 50 to 98 degrees a second.
        Scenery floor = put.Spin(CupFloor, default, 0, new Vector3(0, -20, 0));
        foreach ((int i, (float x, float z)) in Outline.Circle(FloorRadius - 1.2f, Cup.Length).Index())
            floor.Spin(Cup[i], new Vector3(x, 0.21f, z), 70 * i, new Vector3(0, 70 + (12 * i), 0));
    }
}
