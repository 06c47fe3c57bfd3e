/*
 * Registers the costumes as parts on the torso bone, under names that begin with "Costume". Add
 * puts the hat's dye in hand before it calls a drawing, so whatever is not painted takes the
 * look's hat colour. Stripes, Tummy and Wings are shared between costumes; Tummy brings its own
 * paint, while Wings uses the one in hand.
 */
using static Brisolo.Content.Palette;
using static Brisolo.Content.PersonRig;

namespace Brisolo.Content;

/// <summary>What the cook wears over his clothes, mostly in the colour of his hat. Nothing sticks out in front, where he carries.</summary>
static class Costumes
{
    internal static void Define()
    {
        Add("Stripes", Stripes);
        Add("Sash", cloth => Hoop(cloth, 0.4f, 0.213f, 0.11f).At(new(0, 0.46f, -0.19f), bow => bow
            .Mirrored(side => side.Ball(new(0.08f, 0, 0), new Vector3(0.17f, 0.14f, 0.08f)))));
        Add("Scarf", cloth => cloth.Ring(new(0, 0.84f, 0), 0.135f, 0.06f)
            .Capsule(new(0.08f, 0.8f, 0.14f), new(0.1f, 0.56f, 0.18f), 0.045f).Capsule(new(-0.06f, 0.8f, -0.16f), new(-0.12f, 0.55f, -0.24f), 0.045f));
        // The rings ride on the cone's slope: it narrows from 0.34 to 0.11 over a height of 0.27,
        // so at 0.71, which is 0.11 up, its radius is 0.246 and the ring's 0.24.
        Add("Poncho", cloth => cloth.Scale(new(1, 1, 0.8f), flat => flat.Cone(new(0, 0.6f, 0), 0.34f, 0.11f, 0.27f, 0.015f)
            .Paint(Yellow).Ring(new(0, 0.61f, 0), 0.33f, 0.022f).Paint(White).Ring(new(0, 0.71f, 0), 0.24f, 0.018f)));
        Add("Cape", cloth => cloth.Ring(new(0, 0.83f, -0.01f), 0.13f, 0.04f).Along(new(0, 0.2f, -0.3f), new(0, 0.85f, -0.1f), cape => cape
            .Scale(new(1, 1, 0.25f), flat => flat.Cone(default, 0.38f, 0.17f, 0.67f))).Paint(Gold).Ball(new(0, 0.8f, 0.14f), 0.04f));
        // Five pairs stand 72 degrees apart. The white ball at x 0.105, z 0.145 is 36 degrees
        // round and 0.179 out, so the ten balls are evenly spaced.
        Add("Garland", cloth => cloth.At(new(0, 0.78f, 0.02f), neck => neck.Turn(new(18, 0, 0), ring => ring
            .Around(5, pair => pair.Paint(Pink).Ball(new(0, 0, 0.18f), 0.058f).Paint(White).Ball(new(0.105f, 0, 0.145f), 0.052f)))));
        Add("Tummy", Tummy);
        Add("Wings", cloth => Wings(cloth.Paint(White)));
        Add("Bee", cloth =>
        {
            Stripes(cloth);
            // Along takes its second point as a direction only; the sting is 0.18 long however far
            // off that point lies.
            cloth.Along(new(0, 0.4f, -0.14f), new(0, 0.3f, -1), sting => sting.Cone(default, 0.07f, 0.01f, 0.18f));
            Wings(cloth.Paint(Glass));
        });
        Add("Dinosaur", cloth =>
        {
            cloth.Capsule(new(0, 0.38f, -0.12f), new(0, 0.16f, -0.55f), 0.13f, 0.04f)
                .Paint(Orange).Row(3, new(0, -0.1f, -0.12f), spike => spike.Cone(new(0, 0.34f, -0.35f), 0.06f, 0.01f, 0.14f));
            Tummy(cloth);
        });
        Add("Fox", cloth =>
        {
            cloth.Capsule(new(0, 0.36f, -0.14f), new(0.1f, 0.5f, -0.42f), 0.06f, 0.15f)
                .Paint(White).Capsule(new(0.11f, 0.55f, -0.46f), new(0.16f, 0.72f, -0.55f), 0.125f, 0.04f);
            Tummy(cloth);
        });
        Add("Rockets", cloth => cloth.Mirrored(side => side
            .Paint(DarkSteel).Capsule(new(0.1f, 0.45f, -0.25f), new(0.1f, 0.72f, -0.25f), 0.095f)
            .Paint(Yellow).Cone(new(0.1f, 0.2f, -0.25f), 0.01f, 0.07f, 0.17f)
            .Paint(Blue).Ball(new(0.05f, 0.66f, 0.155f), 0.028f)));
    }

    static void Add(string name, Action<Shape> draw) => PersonPart.Add("Costume" + name, cloth => draw(cloth.Bone(Torso).Dye(PersonDye.Hat)));

    /// <summary>
    /// The innermost call draws the lowest band. The radii keep just outside PersonBody.Trunk at
    /// its plain width, which is 0.2 at height 0.5 and 0.186 at 0.62; if that profile changes,
    /// these must follow.
    /// </summary>
    static void Stripes(Shape cloth) => Hoop(Hoop(Hoop(cloth, 0.35f, 0.207f, 0.06f), 0.48f, 0.206f, 0.06f), 0.61f, 0.191f, 0.06f);

    /// <summary>A band round the trunk.</summary>
    static Shape Hoop(Shape cloth, float foot, float radius, float height) =>
        cloth.Scale(new(1, 1, 0.85f), slim => slim.Cylinder(new(0, foot, 0), radius, height, 0.008f));

    static void Tummy(Shape cloth) => cloth.Paint(Cream).Ball(new(0, 0.51f, 0.125f), new Vector3(0.28f, 0.38f, 0.15f));

    /// <summary>
    /// Each wing's ball is set off by about half its width, 0.24 of 0.5, so that it turns about its
    /// root and not its middle.
    /// </summary>
    static void Wings(Shape cloth) => cloth.Mirrored(side => side.At(new(0.04f, 0.66f, -0.2f), root => root
        .Turn(new(0, 20, 28), wing => wing.Ball(new(0.24f, 0, 0), new Vector3(0.5f, 0.24f, 0.05f)))
        .Turn(new(0, 20, -14), wing => wing.Ball(new(0.19f, 0, 0), new Vector3(0.38f, 0.18f, 0.05f)))));
}
