/*
 * Draws the hair styles and registers them as person parts. All but Cloud and Wreath begin with
 * Cap, directly or through Fringed, and then add locks, sides, balls or curls to it. Places on the
 * head are two angles: right goes round it from the middle of the face, up reaches 90 at the
 * crown. Other shapes are placed by coordinates, some of them counted from HeadMiddle.
 */
using static Brisolo.Content.PersonRig;

namespace Brisolo.Content;

/// <summary>Hair to put on. All of it grows from one cap that sits a little behind the head, so that the hairline comes by itself.</summary>
public static class Hairs
{
    /// <summary>Flat enough to wear a hat over it.</summary>
    public static readonly string[] UnderHats = ["Crew", "Short", "Parted", "Bob", "Long", "Plaits"];

    /// <summary>
    /// Static fields are set from top to bottom, so UnderHats has to stay above this one, or the
    /// spread would meet null. Every name here needs its Add in Define.
    /// </summary>
    public static readonly string[] All = [.. UnderHats, "Bowl", "Ponytail", "Bun", "TwinBuns", "Curls", "Cloud", "Quiff", "Spikes", "Wreath"];

    static readonly Color Ribbon = Palette.Coral;

    public static void Define()
    {
        Add("Crew", hair => Cap(hair, 0.02f));
        Add("Short", hair =>
        {
            Cap(hair, 0.04f);
            Lock(hair, -16, 42, 30, 0.3f, 0.13f);
            Lock(hair, 14, 46, -20, 0.26f, 0.12f);
        });
        Add("Parted", hair =>
        {
            Cap(hair, 0.045f);
            Lock(hair, -20, 41, 24, 0.3f, 0.15f);
            Lock(hair, 22, 38, -34, 0.24f, 0.13f);
            Sides(hair, 1.1f, 0.24f);
        });
        Add("Bob", hair =>
        {
            Fringed(hair);
            Sides(hair, 1.03f, 0.42f);
            hair.Ball(HeadMiddle + new Vector3(0, -0.09f, -0.14f), new Vector3(0.56f, 0.42f, 0.36f));
        });
        Add("Long", hair =>
        {
            Cap(hair, 0.045f);
            Lock(hair, -22, 42, 28, 0.3f, 0.14f);
            Lock(hair, 22, 42, -28, 0.3f, 0.14f);
            Sides(hair, 0.98f, 0.5f);
            hair.Ball(HeadMiddle + new Vector3(0, -0.2f, -0.15f), new Vector3(0.5f, 0.62f, 0.28f));
        });
        Add("Plaits", hair =>
        {
            Fringed(hair);
            // The plaits hang from beside the jaw down to 0.78, but belong to the head bone and so
            // turn with the head.
            hair.Mirrored(side => Beads(side, new Vector3(0.27f, 0.99f, -0.03f), new Vector3(0.3f, 0.78f, 0.03f), 0.062f));
        });
        Add("Bowl", hair =>
        {
            Fringed(hair);
            Sides(hair, 1.13f, 0.3f);
            hair.Ball(HeadMiddle + new Vector3(0, 0, -0.09f), new Vector3(0.62f, 0.42f, 0.46f));
        });
        Add("Ponytail", hair =>
        {
            Cap(hair, 0.04f);
            Lock(hair, -18, 44, 26, 0.3f, 0.12f);
            hair.Capsule(new Vector3(0, 1.3f, -0.28f), new Vector3(0, 1.0f, -0.4f), 0.1f, 0.05f);
            // The ribbon comes last because its paint holds for whatever is drawn after it; before
            // the tail it would colour that too.
            hair.Paint(Ribbon).Ball(new Vector3(0, 1.31f, -0.25f), new Vector3(0.13f, 0.13f, 0.08f));
        });
        Add("Bun", hair =>
        {
            Cap(hair, 0.04f);
            Lock(hair, -20, 43, 28, 0.3f, 0.12f);
            Lock(hair, 20, 43, -28, 0.3f, 0.12f);
            hair.Ball(new Vector3(0, 1.45f, -0.07f), 0.125f);
        });
        Add("TwinBuns", hair =>
        {
            Fringed(hair);
            hair.Mirrored(side => side.Ball(new Vector3(0.22f, 1.36f, -0.06f), 0.115f));
        });
        Add("Curls", hair =>
        {
            Cap(hair, 0.03f);
            // Number 25, the last, ends up at 90 - 21 * 5 = -15 degrees, a little below the middle
            // of the head.
            for (int i = 0; i < 26; i++)
                Curl(hair, i);
        });
        Add("Cloud", hair => hair.Ball(HeadMiddle + new Vector3(0, 0.15f, -0.1f), new Vector3(0.8f, 0.66f, 0.68f)));
        Add("Quiff", hair =>
        {
            Cap(hair, 0.035f);
            hair.Capsule(new Vector3(-0.13f, 1.36f, 0.13f), new Vector3(0.13f, 1.4f, 0.15f), 0.09f, 0.075f);
            hair.Ball(new Vector3(0, 1.38f, 0), new Vector3(0.4f, 0.16f, 0.36f));
        });
        Add("Spikes", hair =>
        {
            Cap(hair, 0.035f);
            // The entries near 150 and 180 stand at the back of the head, the others in front, at
            // the sides and near the crown.
            foreach ((float right, float up) in new[] { (-40f, 45f), (0, 50), (40, 45), (-62, 68), (62, 68), (0, 78), (150, 55), (-150, 55), (180, 35) })
                PersonFace.OnFace(hair, right, up, -0.02f, spike => spike
                    .Along(default, new Vector3(0, 0.05f, 0.1f), tip => tip.Cone(default, 0.1f, 0.02f, 0.15f, 0.02f)));
        });
        Add("Wreath", hair => hair.Ball(HeadMiddle + new Vector3(0, -0.03f, -0.07f), new Vector3(0.62f, 0.3f, 0.5f)));
    }

    /// <summary>
    /// Bone and dye are set here for all styles, so a drawing names a colour only where it is not
    /// hair, like the ribbon.
    /// </summary>
    static void Add(string name, Action<Shape> draw) =>
        PersonPart.Add("Hair" + name, hair => draw(hair.Bone(Head).Dye(PersonDye.Hair)), fineness: 1.4f);

    /// <summary>
    /// The centre stays where it is, so a thicker cap also brings the hairline further down the
    /// forehead.
    /// </summary>
    static void Cap(Shape hair, float thickness) => hair.Ball(
        HeadMiddle + new Vector3(0, 0.045f, -0.05f),
        PersonFace.HeadSize + new Vector3(thickness, thickness, thickness));

    static void Fringed(Shape hair)
    {
        Cap(hair, 0.045f);
        // Four upright locks, 22 degrees apart and the same on both sides of the middle.
        foreach (float right in new[] { -33f, -11, 11, 33 })
            Lock(hair, right, 37, 0, 0.17f, 0.2f);
    }

    /// <summary>A flat strand on the forehead, turned like the hand of a clock.</summary>
    static void Lock(Shape hair, float right, float up, float tilt, float width, float height) =>
        PersonFace.OnFace(hair, right, up, -0.012f, place => place.Turn(new Vector3(0, 0, tilt), strand =>
            strand.Ball(default, new Vector3(width, height, 0.09f))));

    /// <summary>
    /// The middle is a height from the same zero as HeadMiddle, not an offset from it.
    /// </summary>
    static void Sides(Shape hair, float middle, float height) =>
        hair.Mirrored(side => side.Ball(new Vector3(0.262f, middle, -0.03f), new Vector3(0.16f, height, 0.36f)));

    static void Beads(Shape hair, Vector3 from, Vector3 to, float radius)
    {
        // Dividing by 3f puts the first of the four beads exactly at the start and the last at the
        // end; whole numbers would leave three at the start. Each is 8% of the first radius
        // smaller than the one before, so 0.062 shrinks to about 0.047.
        for (int i = 0; i < 4; i++)
            hair.Ball(Vector3.Lerp(from, to, i / 3f), radius * (1 - (0.08f * i)));
    }

    /// <summary>One of many curls, spread evenly over the part of the head that hair covers.</summary>
    static void Curl(Shape hair, int number)
    {
        const float GoldenAngle = 137.5f;
        // The root keeps the curls equally dense: they move away from the crown ever more slowly,
        // while the golden angle keeps them from lining up.
        float up = 90 - (21 * MathF.Sqrt(number));
        float right = number * GoldenAngle % 360;
        // The "or" belongs to the pattern, so both halves of it need the low height as well.
        // Number 8 lies at about 30.6 up and 1100 % 360 = 20 right, over the face, and is left
        // out; number 9 at 27 up and 157.5 right is at the back and stays.
        bool isOverFace = up < 36 && right is < 68 or > 292;
        if (!isOverFace)
            PersonFace.OnFace(hair, right, up, 0.015f, curl => curl.Ball(default, 0.085f));
    }
}
