/*
 * Draws the furniture of the rooms where upgrades are bought. Define registers each piece with its
 * drawing method, which builds it from the floor up around the middle, with the front along +z.
 * Where things repeat, as books, clothes and bars do, a loop works out place, size and colour from
 * the index. Those numbers are fitted to the frame drawn just before, so the two must be changed
 * together.
 */
namespace Brisolo.Content;

/// <summary>Desks, safes and shelves for the rooms where upgrades are bought.</summary>
static class Offices
{
    internal static void Define()
    {
        Models.Add("Desk", Desk);
        Models.Add("OfficeChair", Chair);
        Models.Add("Safe", Safe);
        Models.Add("Shelf", Shelf);
        Models.Add("Whiteboard", Whiteboard);
        Models.Add("Wardrobe", Wardrobe);
        Models.Add("Mirror", Mirror);
    }

    /// <summary>Whoever works here sits behind it and looks forward.</summary>
    static void Desk(Shape shape) => shape
        .Paint(Palette.DarkWood).Mirrored(side => side.Box(new(0.72f, 0, 0), new(0.42f, 0.7f, 0.7f), 0.03f))
        .Box(new(0, 0.15f, 0.3f), new(1.2f, 0.52f, 0.06f), 0.02f)
        .Paint(Palette.Wood).Box(new(0, 0.68f, 0), new(2, 0.08f, 0.9f), 0.03f)
        .Paint(Palette.Iron).Box(new(-0.1f, 0.76f, 0.1f), new(0.3f, 0.03f, 0.2f), 0.01f).Box(new(-0.1f, 0.78f, 0.14f), new(0.06f, 0.16f, 0.05f), 0)
        .Box(new(-0.1f, 0.9f, 0.14f), new(0.68f, 0.42f, 0.07f), 0.03f)
        .Paint(Palette.Sky).Box(new(-0.1f, 0.94f, 0.12f), new(0.6f, 0.34f, 0.07f), 0.01f)
        .Paint(Palette.White).Box(new(0.55f, 0.76f, -0.05f), new(0.3f, 0.05f, 0.4f), 0.01f)
        .Paint(Palette.Coral).Cylinder(new(0.85f, 0.76f, 0.25f), 0.07f, 0.14f, 0.02f)
        .Paint(Palette.Yellow).Capsule(new(0.84f, 0.85f, 0.25f), new(0.8f, 1.04f, 0.27f), 0.015f);

    /// <summary>
    /// The feet reach 0.02 into the body so that no gap shows. Turning the wheel by 90 degrees
    /// makes its y axis point out of the door, so heights inside it are distances from the door.
    /// Its three bars run right through the middle and look like six spokes.
    /// </summary>
    static void Safe(Shape shape) => shape
        .Paint("#5D6B85", "#7C8BA8", 0, 0.9f).Box(new(0, 0.06f, 0), new(0.9f, 0.95f, 0.8f), 0.07f)
        .Paint(Palette.Iron).Mirrored(side => side.Box(new(0.32f, 0, 0), new(0.12f, 0.08f, 0.6f), 0.01f))
        .Paint("#94A3BF").Box(new(0, 0.16f, 0.37f), new(0.7f, 0.74f, 0.07f), 0.04f)
        .Paint(Palette.Gold).At(new(0.05f, 0.56f, 0.43f), wheel => wheel.Turn(new(90, 0, 0), front => front.Ring(new(0, 0.05f, 0), 0.13f, 0.025f)
            .Around(3, spoke => spoke.Box(new(0, 0.03f, 0), new(0.03f, 0.03f, 0.24f), 0)).Cylinder(default, 0.04f, 0.08f, 0.01f)));

    static void Shelf(Shape shape)
    {
        // Row spreads the boards evenly around y = 0.95, which puts them at 0.05, 0.65, 1.25 and
        // 1.85, with their tops 0.06 higher.
        shape.Paint(Palette.Wood).Mirrored(side => side.Box(new(0.7f, 0, 0), new(0.07f, 1.9f, 0.4f), 0.02f))
            .Row(4, new(0, 0.6f, 0), board => board.Box(new(0, 0.95f, 0), new(1.4f, 0.06f, 0.4f), 0.015f));
        Color[] backs = [Palette.Coral, Palette.Blue, Palette.Yellow, Palette.Leaf, Palette.Purple, Palette.Teal];
        // Five books for each of the three lower boards; the top board stays empty.
        for (int i = 0; i < 15; i++)
        {
            float height = 0.34f + (0.04f * (i % 3));
            // The base 0.11 + 0.6 * (i / 5) is the top of a board: 0.11, 0.71 or 1.31. The term i
            // / 5 % 2 is 1 only for the middle board, whose books move 0.5 sideways. With six
            // colours, i * 7 % 6 equals i % 6, so the boards begin with colours 0, 5 and 4 and no
            // two start alike.
            shape.Paint(backs[i * 7 % backs.Length])
                .Box(new(-0.56f + (0.12f * (i % 5)) + (0.5f * (i / 5 % 2)), 0.11f + (0.6f * (i / 5)), 0.02f), new(0.1f, height, 0.28f), 0.01f);
        }
    }

    static void Wardrobe(Shape shape)
    {
        shape.Paint(Palette.Gold).Mirrored(side => side.Cylinder(new(0.75f, 0, 0), 0.03f, 1.6f, 0)).Capsule(new(-0.75f, 1.6f, 0), new(0.75f, 1.6f, 0), 0.03f)
            .Mirrored(side => side.Box(new(0.75f, 0, 0), new(0.08f, 0.05f, 0.6f), 0.02f));
        Color[] clothes = [Palette.Coral, Palette.Yellow, Palette.Teal, Palette.Purple, Palette.White, Palette.Pink];
        // Six pieces 0.22 apart run from x = -0.55 to 0.55, between the posts at 0.75. The angle
        // falls from 12 to -13 degrees, so that they hang at slightly different turns like clothes
        // on a real rail.
        for (int i = 0; i < clothes.Length; i++)
        {
            shape.Paint(clothes[i].Shade(0.9f), clothes[i], 0.7f, 1.4f).At(new(-0.55f + (0.22f * i), 0, 0), 12 - (5 * i), hanger => hanger
                .Box(new(0, 0.65f, 0), new(0.13f, 0.85f, 0.52f), 0.06f));
        }
    }

    /// <summary>
    /// The back is at -z, so whoever sits here looks along +z, the same way as the one behind the
    /// desk.
    /// </summary>
    static void Chair(Shape shape) => shape
        .Paint(Palette.Iron).Around(5, foot => foot.Box(new(0, 0.03f, 0.14f), new(0.06f, 0.06f, 0.26f), 0.02f)).Cylinder(default, 0.04f, 0.4f, 0)
        .Paint(Palette.Navy).Box(new(0, 0.4f, 0), new(0.5f, 0.1f, 0.48f), 0.045f).Box(new(0, 0.5f, -0.22f), new(0.46f, 0.52f, 0.09f), 0.045f);

    /// <summary>The bars rise from left to right for whoever looks at them.</summary>
    static void Whiteboard(Shape shape)
    {
        shape.Paint(Palette.DarkSteel)
            .Mirrored(side => side.Box(new(0.6f, 0, 0), new(0.06f, 1.7f, 0.06f), 0.02f).Box(new(0.6f, 0, 0), new(0.08f, 0.05f, 0.5f), 0.02f))
            .Paint(Palette.Steel).Box(new(0, 0.75f, 0.02f), new(1.4f, 0.95f, 0.06f), 0.02f)
            .Paint(Palette.White).Box(new(0, 0.8f, 0.035f), new(1.28f, 0.85f, 0.05f), 0);
        Color[] bars = [Palette.Leaf, Palette.Yellow, Palette.Coral, Palette.Blue];
        // The first bar is 0.2 high at x = 0.39, the last 0.59 high at x = -0.39. It ends at y =
        // 1.54, below the edge of the white board at 1.65, which leaves no room for a fifth bar
        // that goes on growing.
        for (int i = 0; i < bars.Length; i++)
            shape.Paint(bars[i]).Box(new(0.39f - (0.26f * i), 0.95f, 0.045f), new(0.14f, 0.2f + (0.13f * i), 0.045f), 0);
    }

    /// <summary>
    /// Inside Upright, y points forward. The glass starts within the frame, at 0.07 of its 0.08,
    /// and ends 0.01 in front of it, with a golden rim 0.09 wide all round.
    /// </summary>
    static void Mirror(Shape shape) => shape
        .Paint(Palette.Gold).Box(default, new(0.9f, 0.08f, 0.4f), 0.03f)
        .Upright(new(0, 0.9f, -0.04f), frame => frame.Prism(default, 0.08f, 0.03f, Outline.Rounded(0.84f, 1.7f, 0.4f, 5))
            .Paint("#BEE9FA").Prism(new(0, 0.07f, 0), 0.02f, 0.006f, Outline.Rounded(0.66f, 1.52f, 0.32f, 5)));
}
