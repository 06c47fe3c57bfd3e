/*
 * Registers the cook's disguises, each with a puff below full size. Those that go through
 * AddAnimal get a Hood in the fur colour, the given side drawn with its mirror image, and the puff
 * on top; a stroke at x 0 falls on its own mirror image, which is how noses and the horn are made.
 * The others draw the whole hat themselves and hand it to AddForCook.
 */
using static Brisolo.Content.Palette;

namespace Brisolo.Content;

/// <summary>The cook's hats that make him somebody else. His own always sits on top.</summary>
public static partial class Hats
{
    /// <summary>
    /// The same shade as Outfits.Night, but held separately: the panda's hat takes this one and his
    /// clothes take that one.
    /// </summary>
    static readonly Color Black = "#34364A";

    static void DefineDisguises()
    {
        AddAnimal("Bee", Yellow, side => side.Paint(Black).Ring(new(0, 0.04f, 0), 0.32f, 0.035f).Ring(new(0, 0.17f, 0), 0.25f, 0.03f)
            .Capsule(new(0.17f, 0.2f, 0.14f), new(0.33f, 0.5f, 0.2f), 0.018f).Paint(Yellow).Ball(new(0.34f, 0.53f, 0.2f), 0.065f));
        // Each ball reaches a little further forward than the one it lies in, with fronts at 0.29,
        // 0.315 and 0.335, so all three colours show.
        AddAnimal("Frog", Leaf, side => side.Ball(new(0.22f, 0.24f, 0.16f), 0.13f)
            .Paint(White).Ball(new(0.22f, 0.26f, 0.22f), 0.095f).Paint(Black).Ball(new(0.215f, 0.27f, 0.29f), 0.045f));
        // Row draws two teeth a step apart, and the mirror makes them four. Spike is handed to
        // Along as a method and gets its place and lean from there.
        AddAnimal("Dinosaur", Teal, side => side.Ball(new(0, 0.09f, 0.25f), new Vector3(0.46f, 0.18f, 0.36f))
            .Paint(White).Row(2, new(0.1f, 0, -0.035f), tooth => tooth
                .Bead(new(0.1f, 0.01f, 0.37f), new(0.07f, 0.12f, 0.05f))).Ball(new(0.17f, 0.2f, 0.2f), 0.06f)
            .Paint(Black).Ball(new(0.175f, 0.21f, 0.245f), 0.03f)
            .Paint(Orange).Along(new(0.25f, 0.15f, -0.08f), new(0.6f, 0.6f, -0.2f), Spike).Along(new(0, 0.12f, -0.27f), new(0, 0.4f, -0.7f), Spike));
        AddAnimal("Reindeer", DarkWood, side => side.Ball(new(0.37f, 0.1f, 0.02f), new Vector3(0.22f, 0.11f, 0.08f))
            .Paint(LightWood).Tube(0.036f, 0.1f, new(0.2f, 0.18f, 0), new(0.42f, 0.34f, 0), new(0.46f, 0.62f, 0)).Ball(new(0.46f, 0.62f, 0), 0.036f)
            .Capsule(new(0.42f, 0.37f, 0), new(0.6f, 0.46f, 0), 0.032f).Capsule(new(0.44f, 0.46f, 0), new(0.33f, 0.58f, 0), 0.03f)
            .Paint(Red).Ball(new(0, 0.1f, 0.33f), 0.07f));
        AddAnimal("Panda", White, side => side.Paint(Black).Ball(new(0.3f, 0.24f, 0), new Vector3(0.26f, 0.26f, 0.14f))
            .Ball(new(0.13f, 0.13f, 0.255f), new Vector3(0.14f, 0.13f, 0.08f)).Ball(new(0, 0.05f, 0.33f), new Vector3(0.08f, 0.05f, 0.05f))
            .Paint(White).Ball(new(0.12f, 0.145f, 0.29f), 0.02f));
        AddAnimal("Fox", Orange, side => side.Along(new(0.22f, 0.14f, 0.06f), new(0.42f, 0.6f, 0.08f), ear => ear.Scale(new(1, 1, 0.6f), flat => flat
                .Cone(default, 0.16f, 0.015f, 0.36f).Paint(White).Cone(new(0, 0.05f, 0.08f), 0.09f, 0.01f, 0.22f)))
            .Paint(White).Ball(new(0.07f, 0.05f, 0.3f), new Vector3(0.22f, 0.11f, 0.14f))
            .Paint(Black).Ball(new(0, 0.08f, 0.38f), 0.035f).Ball(new(0.13f, 0.15f, 0.25f), 0.028f));
        // The ears come before any Paint and so keep the fur colour. The mane runs down the back
        // in balls about 0.16 apart in height.
        AddAnimal("Unicorn", "#CDB8F5", side => side.Along(new(0.25f, 0.15f, 0), new(0.55f, 0.6f, 0), Spike)
            .Paint(Gold).Along(new(0, 0.16f, 0.22f), new(0, 0.7f, 0.6f), horn => horn.Cone(default, 0.08f, 0.01f, 0.42f))
            .Paint(Pink).Ball(new(0, 0.18f, -0.28f), 0.13f).Ball(new(0.14f, 0.1f, 0.25f), 0.08f)
            .Paint(Sky).Ball(new(0, 0.02f, -0.35f), 0.12f).Paint(Mint).Ball(new(0, -0.14f, -0.35f), 0.1f));
        // The star lies flat across the axis that Along lays, so its face looks forwards and up.
        AddAnimal("Hero", Blue, side => side
            .Paint(Yellow).Row(3, new(0, 0.06f, -0.05f), feather => feather.Capsule(new(0.3f, 0.11f, 0.02f), new(0.52f, 0.28f, -0.06f), 0.05f, 0.03f))
            .Dye(PersonDye.Hat).Ring(new(0, 0.02f, 0), 0.32f, 0.04f)
            .Paint(Yellow).Along(new(0, 0.14f, 0.28f), new(0, 0.6f, 1), badge => badge
                .At(default, 180, star => star.Prism(default, 0.03f, 0.01f, Outline.Star(5, 0.11f, 0.055f)))));

        AddForCook("King", hat => hat
            .Paint(White).Puff(0.1f, 0.95f).Ring(new(0, 0.02f, 0), 0.32f, 0.05f).Paint(Gold).Cone(new(0, 0.03f, 0), 0.33f, 0.36f, 0.13f, 0.015f)
            .Around(8, point => point.Paint(Gold).Cone(new(0, 0.13f, 0.32f), 0.08f, 0.015f, 0.24f)
                .Paint(Red).Ball(new(0, 0.39f, 0.32f), 0.04f).Paint(Teal).Bead(new(0, 0.1f, 0.35f), new(0.07f))));
        // Only the ear pieces are mirrored; the aerial after them is drawn once, on one side.
        AddForCook("Space", hat => hat.Paint(Steel).Ball(new(0, -0.06f, -0.08f), new Vector3(0.78f, 0.76f, 0.62f)).Paint(White).Puff(0.26f, 0.55f)
            .Dye(PersonDye.Hat).Upright(new(0, -0.1f, 0.14f), visor => visor.Ring(default, 0.32f, 0.05f))
            .Mirrored(side => side.Ball(new(0.38f, -0.08f, -0.06f), new Vector3(0.14f, 0.24f, 0.24f)))
            .Paint(DarkSteel).Capsule(new(0.41f, 0, -0.06f), new(0.45f, 0.42f, -0.06f), 0.014f).Paint(Red).Ball(new(0.45f, 0.44f, -0.06f), 0.05f));
        // Three flat balls, 120 degrees apart and 0.27 from the middle, make the three-cornered
        // brim. A triangle of that size has sides 0.935 long, so at 0.92 wide they just about meet
        // at the corners. The single bone crosses its own mirror image.
        AddForCook("Pirate", hat => hat.Paint(Red).Headband().Paint(Black).Ball(new(0, 0.16f, 0), new Vector3(0.66f, 0.3f, 0.62f))
            .Around(3, side => side.Ball(new(0, 0.19f, 0.27f), new Vector3(0.92f, 0.3f, 0.12f)))
            .Paint(White).Puff(0.24f, 0.58f).Ball(new(0, 0.23f, 0.325f), new Vector3(0.12f, 0.12f, 0.05f))
            .Mirrored(side => side.Capsule(new(-0.1f, 0.11f, 0.325f), new(0.1f, 0.18f, 0.33f), 0.015f)));
        // The ears tilt about the hat's origin, so at 0.62 up they move about 0.13 sideways, one
        // to each side.
        AddForCook("Magician", hat => Brimmed(hat.Paint(Black), brim: 0.46f, height: 0.32f, top: 0.32f)
            .Dye(PersonDye.Hat).Band().Paint(White).Puff(0.24f, 0.62f)
            .Mirrored(side => side.Turn(new(0, 0, -12), ear => ear
                .Paint(White).Ball(new(0, 0.62f, 0), new Vector3(0.14f, 0.36f, 0.08f))
                .Paint(Pink).Ball(new(0, 0.63f, 0.025f), new Vector3(0.07f, 0.24f, 0.05f)))));
    }

    /// <summary>A hood with the cook's puff on top. What is drawn for one side is mirrored.</summary>
    static void AddAnimal(string name, Color fur, Action<Shape> drawSide) =>
        AddForCook(name, hat => hat.Paint(fur).Hood().Mirrored(drawSide).Paint(White).Puff(0.23f, 0.58f));

    /// <summary>
    /// Stands at the origin in the colour in hand, so the caller places it with Along and paints
    /// beforehand.
    /// </summary>
    static void Spike(Shape hat) => hat.Cone(default, 0.1f, 0.015f, 0.22f);
}
