/*
 * Builds the body meshes by pairing each upper with each lower garment: six by three make eighteen
 * parts, from PersonTeeTrousers to PersonChefSkirt. For each pair the drawing adds legs, upper,
 * face and tools to one shape. Garments choose bone and dye as they go, and a choice holds for the
 * strokes after it, so the order of lines within a garment decides its colours. Trunk gives the
 * uppers their common shape.
 */
using static Brisolo.Content.PersonRig;

namespace Brisolo.Content;

/// <summary>Bodies in their clothes, from head to foot, without hair. Each is one mesh; the wearer brings the colours.</summary>
public static class PersonBody
{
    /// <summary>
    /// These names become part names, and looks ask for them without "Person", as in Body =
    /// "TeeShorts"; a rename must reach the looks too.
    /// </summary>
    static readonly (string Name, Action<Shape> Add)[] Uppers =
    [
        ("Tee", Tee),
        ("Sweater", Sweater),
        ("Shirt", Shirt),
        ("Hoodie", Hoodie),
        ("Suit", Suit),
        ("Chef", Chef),
    ];

    static readonly (string Name, Action<Shape> Add)[] Lowers =
    [
        ("Trousers", body => Belly(body, PersonLimbs.Trousers)),
        ("Shorts", body => Belly(body, PersonLimbs.Shorts)),
        ("Skirt", Skirt),
    ];

    public static void Define()
    {
        foreach ((string upper, Action<Shape> addUpper) in Uppers)
        {
            foreach ((string lower, Action<Shape> addLower) in Lowers)
            {
                // Each pass has loop variables of its own, so the drawing keeps its own pair
                // however late it runs.
                PersonPart.Add($"Person{upper}{lower}", body =>
                {
                    addLower(body);
                    addUpper(body);
                    PersonFace.Add(body);
                    PersonLimbs.Tools(body);
                });
            }
        }
    }

    /// <summary>The trunk in its cloth: a soft pear with an open hem.</summary>
    internal static void Trunk(Shape body, float thicker = 0)
    {
        // Width and depth grow, height does not: the hoodie's 0.05 gives factors of 1.05 across
        // and 0.882 deep, so the widest radius of 0.202 becomes 0.212.
        float wide = 1 + thicker;
        body.Bone(Torso).Dye(PersonDye.Top).Scale(new Vector3(wide, 1, 0.84f * wide), slim => slim.Lathe(
            default,
            0.012f,
            (0, 0.31f), (0.196f, 0.31f), (0.202f, 0.4f), (0.2f, 0.5f), (0.186f, 0.62f), (0.163f, 0.73f), (0.125f, 0.815f), (0.07f, 0.865f), (0, 0.875f)));
    }

    static void Tee(Shape body)
    {
        Trunk(body);
        Collar(body, 0.1f, 0.022f);
        PersonLimbs.ShortSleeves(body);
    }

    static void Sweater(Shape body)
    {
        Trunk(body, 0.03f);
        // The stripe is flattened like Trunk and lies just outside it: the cloth there has a
        // radius of 0.2 times 1.03, or 0.206, and the stripe 0.21.
        body.Dye(PersonDye.Trim).Scale(new Vector3(1, 1, 0.84f), band => band
            .Cylinder(new Vector3(0, 0.505f, 0), 0.21f, 0.05f, 0.012f));
        // Without this the collar would come out in the trim colour.
        body.Dye(PersonDye.Top);
        Collar(body, 0.095f, 0.035f);
        PersonLimbs.LongSleeves(body);
    }

    static void Shirt(Shape body)
    {
        Trunk(body);
        body.Dye(PersonDye.Trim);
        Collar(body, 0.1f, 0.03f);
        // The buttons go down from 0.68 to 0.46 while moving forward from 0.148 to 0.17, because
        // the trunk bulges towards the belly.
        for (int button = 0; button < 3; button++)
            body.Ball(new Vector3(0, 0.68f - (0.11f * button), 0.148f + (0.011f * button)), 0.015f);
        PersonLimbs.ShortSleeves(body);
    }

    static void Hoodie(Shape body)
    {
        Trunk(body, 0.05f);
        body.Ball(new Vector3(0, 0.83f, -0.1f), new Vector3(0.32f, 0.17f, 0.22f));
        body.Dye(PersonDye.Trim).Mirrored(side => side.Capsule(new Vector3(0.05f, 0.77f, 0.135f), new Vector3(0.055f, 0.66f, 0.165f), 0.011f));
        body.Dye(PersonDye.Top).Box(new Vector3(0, 0.37f, 0.155f), new Vector3(0.2f, 0.12f, 0.06f), 0.025f);
        PersonLimbs.LongSleeves(body);
    }

    static void Suit(Shape body)
    {
        Trunk(body, 0.02f);
        // The cone points up the chest and widens from 0.012 to 0.085, which makes the white V of
        // the shirt; the tie lies over it.
        body.Paint(Palette.White).Along(new Vector3(0, 0.52f, 0.125f), new Vector3(0, 0.8f, 0.06f), front => front
            .Scale(new Vector3(1, 1, 0.75f), flat => flat.Cone(default, 0.012f, 0.085f, 0.27f, 0.02f)));
        body.Dye(PersonDye.Trim).Capsule(new Vector3(0, 0.76f, 0.135f), new Vector3(0, 0.6f, 0.168f), 0.014f, 0.024f);
        PersonLimbs.LongSleeves(body);
    }

    /// <summary>A double-breasted jacket with a neckerchief.</summary>
    static void Chef(Shape body)
    {
        Trunk(body, 0.02f);
        Collar(body.Dye(PersonDye.Trim), 0.1f, 0.032f);
        body.Mirrored(side => side.Capsule(new Vector3(0.01f, 0.8f, 0.125f), new Vector3(0.045f, 0.73f, 0.15f), 0.02f, 0.026f));
        body.Mirrored(side => side.Row(2, new Vector3(0, 0.1f, -0.01f), _ => side.Ball(new Vector3(0.07f, 0.6f, 0.155f), 0.014f)));
        PersonLimbs.LongSleeves(body);
    }

    static void Collar(Shape body, float radius, float thickness) =>
        body.Ring(new Vector3(0, 0.835f, 0.005f), radius, thickness);

    static void Belly(Shape body, Action<Shape> addLegs)
    {
        body.Bone(Hips).Dye(PersonDye.Bottom).Ball(HipsJoint - new Vector3(0, 0.015f, 0), new Vector3(0.36f, 0.2f, 0.29f));
        addLegs(body);
    }

    static void Skirt(Shape body)
    {
        PersonLimbs.BareLegs(body);
        // The skirt closes on the axis at 0.4, above the trunk's hem at 0.31, so its waist is
        // hidden inside the upper.
        body.Bone(Hips).Dye(PersonDye.Bottom).Scale(new Vector3(1, 1, 0.88f), skirt => skirt.Lathe(
            default, 0.012f, (0, 0.17f), (0.255f, 0.17f), (0.205f, 0.27f), (0.172f, 0.34f), (0, 0.4f)));
    }
}
