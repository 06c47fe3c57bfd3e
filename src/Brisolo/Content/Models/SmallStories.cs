/*
 * Registers small props for the scene: animals, vehicles, a ball, a picnic and a parasol. Define
 * gives each a name, with the simple ones drawn in place and the rest in their own methods. A
 * drawing works by steps on one Shape, whose current paint lasts until the next Paint call, so the
 * order of parts decides their colours.
 */
namespace Brisolo.Content;

/// <summary>Things that nobody needs and everybody likes to find.</summary>
static class SmallStories
{
    internal static void Define()
    {
        Models.Add("Cat", Cat);
        Models.Add("Pigeon", Pigeon);
        Models.Add("Bicycle", Bicycle);
        // The band runs from 0.15 to 0.25, evenly about the ball's middle at 0.2. Its bulge to
        // 0.204 follows the ball and keeps the white just outside the red.
        Models.Add("Ball", shape => shape.Paint(Palette.Red).Ball(new(0, 0.2f, 0), 0.2f)
            .Paint(Palette.White).Lathe(new(0, 0.15f, 0), 0, (0.2f, 0), (0.204f, 0.05f), (0.2f, 0.1f)));
        Models.Add("Scooter", Scooter);
        Models.Add("Picnic", Picnic);
        Models.Add("Duck", shape => shape
            .Paint(Palette.White).Ball(new(0, 0.1f, 0), new Vector3(0.24f, 0.2f, 0.36f)).Ball(new(0, 0.28f, 0.14f), 0.09f)
            .Bead(new(0, 0.18f, -0.2f), new(0.1f, 0.1f, 0.14f))
            .Paint(Palette.Orange).Bead(new(0, 0.27f, 0.25f), new(0.08f, 0.04f, 0.12f)));
        // Eight copies of Wedge, 45 degrees apart, close the canopy into a ring of sixteen
        // stripes.
        Models.Add("Parasol", shape => shape
            .Paint(Palette.White).Cylinder(default, 0.035f, 2, 0).Cylinder(default, 0.24f, 0.06f)
            .Around(8, wedge => Wedge(wedge)));
    }

    /// <summary>Sits and looks forward, its tail round its feet.</summary>
    static void Cat(Shape shape) => shape
        .Paint("#E58B3C", "#F7AE62", 0, 0.5f).Ball(new(0, 0.17f, -0.04f), new Vector3(0.26f, 0.34f, 0.34f))
        .Ball(new(0, 0.42f, 0.06f), new Vector3(0.25f, 0.22f, 0.22f))
        .Mirrored(side => side.Cone(new(0.075f, 0.5f, 0.05f), 0.045f, 0.005f, 0.1f, 0).Capsule(new(0.06f, 0.05f, 0.11f), new(0.06f, 0.22f, 0.09f), 0.04f))
        .Tube(0.035f, 0.12f, new(0, 0.06f, -0.2f), new(0.22f, 0.05f, -0.16f), new(0.2f, 0.05f, 0.08f))
        .Paint("#FFF0DC").Ball(new(0, 0.39f, 0.15f), new Vector3(0.13f, 0.1f, 0.08f))
        .Mirrored(side => side.Bead(new(0.06f, 0.03f, 0.15f), new(0.08f, 0.06f, 0.08f)))
        .Paint(Palette.Iron).Mirrored(side => side.Bead(new(0.055f, 0.45f, 0.165f), new(0.03f, 0.045f, 0.02f)));

    /// <summary>
    /// The legs are 0.08 high and the body starts at 0.14 - 0.075 = 0.065, so they reach into it
    /// without a gap.
    /// </summary>
    static void Pigeon(Shape shape) => shape
        .Paint("#9AA7BD").Ball(new(0, 0.14f, 0), new Vector3(0.15f, 0.15f, 0.26f)).Bead(new(0, 0.15f, -0.17f), new(0.1f, 0.04f, 0.16f))
        .Paint("#6C8F8E").Ball(new(0, 0.25f, 0.09f), 0.055f)
        .Paint(Palette.Orange).Bead(new(0, 0.25f, 0.15f), new(0.03f, 0.03f, 0.06f)).Mirrored(side => side.Box(new(0.035f, 0, 0), new(0.02f, 0.08f, 0.02f), 0));

    static void Bicycle(Shape shape)
    {
        // The quarter turn about z makes local x point up: a hub at x 0.32 ends up 0.32 above the
        // ground. The wheels stand at z -0.525 and 0.525.
        shape.Row(2, new(0, 0, 1.05f), wheel => wheel.Turn(new(0, 0, 90), upright => upright
            .Paint(Palette.Iron).Ring(new(0.32f, 0, 0), 0.3f, 0.03f)
            .Paint(Palette.Steel).At(new(0.32f, 0, 0), hub => hub.Around(4, spoke => spoke.Box(new(0, 0, 0.14f), new(0.012f, 0.012f, 0.28f), 0)))));
        // The tubes meet at shared points, such as the pedals at (0.34, -0.05) in y and z. Their
        // outer ends at z -0.52 and 0.52 must follow the wheels if the step between those changes.
        shape.Paint(Palette.Teal)
            .Capsule(new(0, 0.32f, -0.52f), new(0, 0.34f, -0.05f), 0.028f).Capsule(new(0, 0.32f, -0.52f), new(0, 0.68f, -0.2f), 0.028f)
            .Capsule(new(0, 0.34f, -0.05f), new(0, 0.72f, -0.22f), 0.028f).Capsule(new(0, 0.34f, -0.05f), new(0, 0.7f, 0.38f), 0.028f)
            .Capsule(new(0, 0.66f, -0.2f), new(0, 0.74f, 0.36f), 0.028f).Capsule(new(0, 0.32f, 0.52f), new(0, 0.86f, 0.34f), 0.028f)
            .Paint(Palette.DarkWood).Box(new(0, 0.74f, -0.24f), new(0.14f, 0.06f, 0.26f), 0.025f)
            .Capsule(new(-0.24f, 0.88f, 0.3f), new(0.24f, 0.88f, 0.3f), 0.025f)
            .Paint("#D9B27A").Box(new(0, 0.62f, 0.56f), new(0.3f, 0.22f, 0.24f), 0.03f)
            .Paint(Palette.Pink).Bead(new(-0.06f, 0.88f, 0.56f), new(0.13f, 0.1f, 0.13f))
            .Paint(Palette.Yellow).Bead(new(0.07f, 0.88f, 0.52f), new(0.13f, 0.1f, 0.13f));
    }

    static void Scooter(Shape shape)
    {
        // As the turn makes x the height, 0.2 lifts the hub by the wheel's radius. The -0.05 is
        // half the width of 0.1 and centres the tyre under the body.
        shape.Row(2, new(0, 0, 1), wheel => wheel
            .Turn(new(0, 0, 90), upright => upright.Paint(Palette.Iron).Cylinder(new(0.2f, -0.05f, 0), 0.2f, 0.1f, 0.02f)));
        shape.Paint(Palette.Mint).Box(new(0, 0.18f, 0.02f), new(0.32f, 0.1f, 0.7f), 0.04f)
            .Box(new(0, 0.2f, -0.38f), new(0.36f, 0.42f, 0.56f), 0.12f)
            .Box(new(0, 0.24f, 0.36f), new(0.4f, 0.62f, 0.12f), 0.05f)
            .Paint(Palette.DarkWood).Box(new(0, 0.6f, -0.32f), new(0.3f, 0.1f, 0.56f), 0.045f)
            .Paint(Palette.Steel).Capsule(new(-0.3f, 0.95f, 0.32f), new(0.3f, 0.95f, 0.32f), 0.03f)
            .Paint("#FFF3B0").Bead(new(0, 0.78f, 0.45f), new(0.17f, 0.17f, 0.1f))
            .Paint(Palette.Coral).Box(new(0, 0.56f, -0.66f), new(0.46f, 0.4f, 0.4f), 0.04f)
            .Paint(Palette.Steel).Box(new(0, 0.56f, -0.6f), new(0.3f, 0.06f, 0.4f), 0.02f);
    }

    static void Picnic(Shape shape)
    {
        for (int i = 0; i < 16; i++)
        {
            // Subtracting 1.5 centres four columns: x runs from -0.675 to 0.675, and with squares
            // of 0.45 the cloth is 1.8 wide.
            float x = ((i % 4) - 1.5f) * 0.45f;
            float z = ((i / 4) - 1.5f) * 0.45f;
            // Column plus row decides the colour, so a new row starts with the other one: squares
            // 3 and 4 are both white. The parity of i alone would give stripes. The height 0.012
            // keeps the cloth off the ground.
            shape.Paint(((i % 4) + (i / 4)) % 2 == 0 ? Palette.Red : Palette.White).Sheet(new(x, 0.012f, z), 0.45f, 0.45f);
        }

        // The handle starts at 0.26, inside the basket that ends at 0.28, so its ends don't show.
        shape.Paint(Palette.Wood).Box(new(0.4f, 0, 0.35f), new(0.55f, 0.28f, 0.4f), 0.05f)
            .Tube(0.025f, 0.15f, new(0.16f, 0.26f, 0.35f), new(0.16f, 0.52f, 0.35f), new(0.64f, 0.52f, 0.35f), new(0.64f, 0.26f, 0.35f))
            .Paint(Palette.White).Cylinder(new(-0.35f, 0.01f, 0.1f), 0.16f, 0.03f, 0.01f).Cylinder(new(0.05f, 0.01f, -0.4f), 0.16f, 0.03f, 0.01f)
            .Paint(Palette.Leaf).Cone(new(-0.5f, 0.01f, -0.4f), 0.07f, 0.03f, 0.3f, 0.02f);
    }

    static void Wedge(Shape shape)
    {
        // The rim points lie at about -17, 7 and 29 degrees from z. The outer two must stay 45
        // degrees apart, because the neighbouring copy begins where this one ends.
        shape.Paint(Palette.Coral).Face(new(0, 2.2f, 0), new(-0.3f, 1.75f, 1), new(0.12f, 1.75f, 1.03f))
            .Paint(Palette.White).Face(new(0, 2.2f, 0), new(0.12f, 1.75f, 1.03f), new(0.5f, 1.75f, 0.92f));
    }
}
