/*
 * Registers the cars and draws them from two shared parts: Chassis makes the lower body with
 * bumpers, lamps and wheels, and Cabin puts windows and a roof on it. Most kinds only choose
 * lengths for these and then add their own details on top; Taxi starts from a whole Saloon, and
 * Van has a box body in place of a cabin. Ground is y = 0, the body's top is y = 0.8, and the
 * car's middle is z = 0, with the front at positive z.
 */
namespace Brisolo.Content;

/// <summary>Small round cars that drive forward, along z.</summary>
static class Cars
{
    /// <summary>
    /// Shared by every kind. Side details are placed from Width / 2, so they move along when it
    /// changes.
    /// </summary>
    const float Width = 1.5f;

    internal static void Define()
    {
        Models.Add("Car1", shape => Hatchback(shape, Palette.Coral));
        Models.Add("Car2", shape => Hatchback(shape, Palette.Teal));
        Models.Add("Car3", shape => Hatchback(shape, Palette.Yellow));
        Models.Add("Car4", shape => Saloon(shape, "#6FA8F0"));
        Models.Add("Car5", shape => Saloon(shape, Palette.Mint));
        Models.Add("Car6", shape => Saloon(shape, Palette.Purple));
        Models.Add("Taxi", Taxi);
        Models.Add("Van", Van);
        Models.Add("Pickup", Pickup);
        Models.Add("CarVip", shape => LongCar(shape, "#FDFBFF"));
        Models.Add("CarVipBlack", shape => LongCar(shape, "#3B3F52"));
    }

    /// <summary>
    /// The body spans z from -1.25 to 1.25, so this cabin leaves 0.15 behind it and a bonnet of
    /// 0.75 in front.
    /// </summary>
    static void Hatchback(Shape shape, Color color)
    {
        Chassis(shape, color, length: 2.5f, axle: 0.78f);
        Cabin(shape, color, from: -1.1f, to: 0.5f);
    }

    /// <summary>
    /// The cabin leaves 0.6 for the boot and 0.9 for the bonnet. Its middle is z = -0.15, where
    /// Taxi puts its roof sign.
    /// </summary>
    static void Saloon(Shape shape, Color color)
    {
        Chassis(shape, color, length: 2.9f, axle: 0.92f);
        Cabin(shape, color, from: -0.85f, to: 0.55f);
    }

    static void Taxi(Shape shape)
    {
        Saloon(shape, Palette.Yellow);
        // The checks stand 0.005 out of the body's side to stay visible. The sign's foot starts at
        // 1.27, just inside the roof that ends at 1.28; both sign boxes depend on the height and
        // middle of Saloon's cabin.
        shape.Paint(Palette.Iron)
            .Mirrored(side => side.Row(7, new(0, 0, 0.3f), square => square.Box(new((Width / 2) - 0.02f, 0.52f, 0), new(0.05f, 0.1f, 0.15f), 0)))
            .Paint(Palette.White).Box(new(0, 1.29f, -0.15f), new(0.5f, 0.16f, 0.22f), 0.04f)
            .Paint(Palette.Iron).Box(new(0, 1.27f, -0.15f), new(0.56f, 0.05f, 0.26f), 0.01f);
    }

    static void Van(Shape shape)
    {
        Chassis(shape, Palette.White, length: 2.9f, axle: 0.9f);
        // The box is 0.04 narrower than the chassis, so the coral band at full width stands out by
        // 0.02 on each side. The side windows follow without a Paint of their own and keep the
        // windscreen's glass.
        shape.Paint(Palette.White).Box(new(0, 0.62f, -0.35f), new(Width - 0.04f, 0.98f, 2.1f), 0.14f)
            .Paint(Palette.Coral).Box(new(0, 0.78f, -0.4f), new(Width, 0.22f, 1.8f), 0.05f)
            .Paint(Palette.DarkGlass, "#8FC6E8", 0.9f, 1.5f).Box(new(0, 0.92f, 0.6f), new(Width - 0.2f, 0.46f, 0.24f), 0.06f)
            .Mirrored(side => side.Box(new((Width / 2) - 0.06f, 0.98f, 0.38f), new(0.1f, 0.34f, 0.42f), 0.03f));
    }

    static void Pickup(Shape shape)
    {
        Chassis(shape, Palette.Leaf, length: 3, axle: 0.95f);
        Cabin(shape, Palette.Leaf, from: -0.25f, to: 0.75f);
        // The load bed lies behind the cabin, which starts at z = -0.25. The inner Row steps in x
        // and z at once, so the three fruits in each crate lie on a diagonal, at 1.05 just over
        // the crate's rim at 1.04.
        shape.Paint(Palette.DarkLeaf).Box(new(0, 0.74f, -0.9f), new(Width - 0.3f, 0.06f, 1), 0.01f)
            .Paint(Palette.Leaf).Mirrored(side => side.Box(new((Width / 2) - 0.1f, 0.7f, -0.9f), new(0.14f, 0.22f, 1.1f), 0.05f))
            .Box(new(0, 0.7f, -1.4f), new(Width - 0.1f, 0.22f, 0.12f), 0.05f)
            .Paint(Palette.Clay).Row(2, new(0.5f, 0, 0), crate => crate.Box(new(0, 0.78f, -0.85f), new(0.42f, 0.26f, 0.5f), 0.03f))
            .Paint(Palette.Red)
            .Row(2, new(0.5f, 0, 0), crate => crate.Row(3, new(0.1f, 0, 0.13f), fruit => fruit.Bead(new(0, 1.05f, -0.85f), new(0.17f, 0.14f, 0.17f))));
    }

    static void LongCar(Shape shape, Color color)
    {
        Chassis(shape, color, length: 3.3f, axle: 1.1f);
        Cabin(shape, color, from: -1.25f, to: 0.65f);
        shape.Paint(Palette.Gold).Box(new(0, 0.5f, 0), new(Width + 0.03f, 0.06f, 3), 0.02f)
            .Box(new(0, 0.42f, 1.64f), new(0.5f, 0.18f, 0.05f), 0.02f)
            .At(new(0, 0.84f, 1.4f), crown => crown.Around(4, point => point.Cone(new(0, 0, 0.05f), 0.03f, 0.005f, 0.12f, 0)));
    }

    static void Chassis(Shape shape, Color color, float length, float axle)
    {
        // Lamps are placed from the ends so that they stand out at any length. With length 2.5,
        // end is 1.25: headlights reach z = 1.26 and rear lamps z = -1.27.
        float end = length / 2;
        shape.Paint(color.Shade(0.84f), color, 0.2f, 0.6f).Box(new(0, 0.2f, 0), new(Width, 0.6f, length), 0.2f)
            .Paint(Palette.White).Box(new(0, 0.22f, 0), new(Width - 0.16f, 0.14f, length + 0.08f), 0.06f)
            .Paint("#FFF6C2").Mirrored(side => side.Box(new(0.5f, 0.42f, end - 0.04f), new(0.28f, 0.2f, 0.1f), 0.05f))
            .Paint(Palette.Red).Mirrored(side => side.Box(new(0.52f, 0.42f, 0.03f - end), new(0.26f, 0.15f, 0.1f), 0.04f));
        // Row puts a wheel at z = -axle and at z = axle, and Mirrored repeats both on the other
        // side. The turn by -90 degrees points the cylinder's height outwards along x, so the
        // hubcap's y of 0.175 lies just outside the tyre's 0.17. Radius and height are both 0.27,
        // which makes the wheel touch the ground.
        shape.Mirrored(side => side.Row(2, new(0, 0, 2 * axle), wheel => wheel
            .At(new((Width / 2) - 0.12f, 0.27f, 0), hub => hub.Turn(new(0, 0, -90), round => round
                .Paint("#3A3F4C").Cylinder(default, 0.27f, 0.17f, 0.04f)
                .Paint(Palette.Steel).Lathe(new(0, 0.175f, 0), 0, (0.14f, 0), (0, 0.02f))))));
    }

    // Windows are one band that is darker below; the roof sits on it like a cap.
    static void Cabin(Shape shape, Color color, float from, float to)
    {
        // Box takes a middle and a size, so the two ends are converted: -1.1 and 0.5 give a middle
        // of -0.3 and a length of 1.6. The value of from must be the smaller one.
        float middle = (from + to) / 2;
        float length = to - from;
        // The glass starts at 0.66, inside the body that ends at 0.8, and runs up to 1.22 into the
        // roof, which starts at 1.12, so neither joint can gap.
        shape.Paint(Palette.DarkGlass, "#9AD0EF", 0.75f, 1.2f).Box(new(0, 0.66f, middle), new(Width - 0.18f, 0.56f, length), 0.15f)
            .Paint(color).Box(new(0, 1.12f, middle), new(Width - 0.24f, 0.16f, length - 0.14f), 0.08f)
            .Mirrored(side => side.Box(new((Width / 2) - 0.12f, 0.7f, middle - 0.05f), new(0.06f, 0.48f, 0.1f), 0.02f));
    }
}
