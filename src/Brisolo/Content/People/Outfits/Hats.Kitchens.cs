/*
 * Registers the cook's hats for the kitchens and holds the pieces that his other hats share.
 * AddForCook adds "Cook" to the name and passes the drawing on to AddTilted, so heights count from
 * the brim. Puff, Headband and Hood draw in the colour in hand and return the shape, so in a chain
 * the Paint or Dye goes before the piece it is meant for.
 */
using static Brisolo.Content.Palette;

namespace Brisolo.Content;

/// <summary>The cook's hats that tell what he cooks, and where.</summary>
public static partial class Hats
{
    static void DefineForKitchens()
    {
        // The puff ends at 0.39 times 0.95, about 0.37, and the fish's body reaches down to 0.43
        // less 0.13, so it is sunk 0.07 into the puff.
        AddForCook("Fish", hat => hat.Paint(White).Puff(0, 0.95f).Paint(Navy).Headband().At(new(0, 0.43f, 0.04f), fish => fish
            .Dye(PersonDye.Hat).Ball(default, new Vector3(0.66f, 0.26f, 0.3f))
            .Ball(new(-0.37f, 0.08f, 0), new Vector3(0.2f, 0.16f, 0.1f)).Ball(new(-0.37f, -0.05f, 0), new Vector3(0.2f, 0.14f, 0.1f))
            .Paint(Sky).Ball(new(-0.03f, 0.13f, 0), new Vector3(0.26f, 0.14f, 0.05f))
            .Paint(White).Ball(new(0.19f, 0.04f, 0.1f), 0.045f).Paint(Navy).Ball(new(0.2f, 0.045f, 0.13f), 0.024f)));
        AddForCook("Painter", hat => hat.Turn(new(0, 0, -12), beret => beret
            .Dye(PersonDye.Hat).Ball(new(0, 0.14f, 0), new Vector3(0.86f, 0.3f, 0.8f)).Paint(White).Puff(0.23f, 0.55f)));
        // At size 0.85 the puff reaches 0.29 from the axis, which leaves room for the red rounds
        // that start at 0.315.
        AddForCook("Pizza", hat => hat.Paint(White).Puff(0.05f, 0.85f).Paint(Wood).Ring(new(0, 0.07f, 0), 0.52f, 0.05f)
            .Paint(Yellow).Cylinder(new(0, 0.04f, 0), 0.52f, 0.05f, 0.01f)
            .Around(7, slice => slice
                .Paint(Red).Cylinder(new(0, 0.085f, 0.39f), 0.075f, 0.02f, 0.008f).Paint(DarkLeaf).Bead(new(0.17f, 0.1f, 0.36f), new(0.07f, 0.03f, 0.1f))));
        // The ring and the ear flaps have no paint of their own and stay in the puff's white. The
        // yellow ball is smaller than the navy one but reaches 0.015 further forward, so the navy
        // shows as a rim.
        AddForCook("Goggles", hat => hat.Dye(PersonDye.Hat).Hood().Paint(White).Puff(0.22f, 0.6f).Ring(new(0, 0.02f, 0), 0.31f, 0.055f)
            .Mirrored(side => side.Ball(new(0.33f, -0.12f, 0.02f), new Vector3(0.14f, 0.24f, 0.22f))
                .Paint(Navy).Ball(new(0.1f, 0.15f, 0.26f), new Vector3(0.25f, 0.17f, 0.12f))
                .Paint(Yellow).Ball(new(0.1f, 0.155f, 0.29f), new Vector3(0.19f, 0.12f, 0.09f))));
        // The profile runs in pairs of radius and height: out from the axis, up the bowl's side,
        // and back to the axis at 0.27, which closes it.
        AddForCook("Noodles", hat => hat.Paint(Red).Lathe(default, 0.02f, (0, 0), (HeadWidth, 0), (0.42f, 0.14f), (0.45f, 0.27f), (0, 0.27f))
            .Paint("#F8DC8A").Ring(new(0, 0.28f, 0), 0.36f, 0.04f).Ring(new(0, 0.3f, 0), 0.28f, 0.04f)
            .Row(3, new(0.07f, 0, 0), noodle => noodle.Capsule(new(-0.12f, 0.3f, 0.41f), new(-0.12f, 0.14f, 0.43f), 0.025f))
            .Paint(White).Puff(0.25f, 0.62f)
            .Paint(Navy).Row(2, new(0.06f, -0.03f, 0), stick => stick.Capsule(new(0.22f, 0.3f, 0.1f), new(0.5f, 0.66f, 0.1f), 0.018f)));
        AddForCook("Fiesta", hat => hat.Paint(White).Puff(0.04f, 0.9f).Dye(PersonDye.Hat).Cylinder(new(0, 0.03f, 0), 0.56f, 0.03f, 0.012f)
            .Paint(Yellow).Ring(new(0, 0.08f, 0), 0.55f, 0.04f)
            .Paint(Red).Ring(new(0, 0.08f, 0), 0.29f, 0.04f).Around(10, bobble => bobble.Ball(new(0, 0, 0.56f), 0.035f)));
        // The dark ball is narrower than the orange one but taller and deeper, ending at 0.505
        // against 0.48, so it comes out only as a strip over the middle.
        AddForCook("Sushi", hat => hat.Paint(White).Puff(0, 1).Paint(Navy).Headband()
            .Paint("#FF8A5C").Ball(new(0, 0.37f, 0), new Vector3(0.92f, 0.22f, 0.56f))
            .Paint("#2F4A40").Ball(new(0, 0.33f, 0), new Vector3(0.2f, 0.35f, 0.72f))
            .Along(new(0.24f, 0.07f, 0.25f), new(0.6f, 0.3f, 0.8f), flower => Flower(flower.Dye(PersonDye.Hat))));
        // Layers overlap so that no gap shows: the patty starts at 0.07 on a bun 0.08 high. The
        // cheese reaches 0.47 at its corners but only 0.33 at its sides, so just the corners stick
        // out past the patty's 0.39.
        AddForCook("Burger", hat => hat.Paint(Wood).Cylinder(default, 0.35f, 0.08f).Paint(Patty).Cylinder(new(0, 0.07f, 0), 0.39f, 0.09f, 0.04f)
            .Paint(Yellow).At(new(0, 0.15f, 0), 45, cheese => cheese.Box(default, new(0.66f, 0.03f, 0.66f), 0.012f))
            .Paint(Leaf).Around(10, leaf => leaf.Ball(new(0, 0.2f, 0.3f), new Vector3(0.24f, 0.07f, 0.22f)))
            .Paint("#EDA955").Dome(new(0, 0.21f, 0), 0.38f, 0.2f)
            .Paint(White).Puff(0.36f, 0.5f).Around(8, seed => seed.Bead(new(0, 0.35f, 0.28f), new(0.04f, 0.03f, 0.07f))));
        // The two heights of the colour blend count from the origin that Brim uses, not from the
        // brim itself: the fire stands at 1.235 plus 0.34, which is 1.575.
        AddForCook("Flames", hat => hat.Paint(Iron).Puff(0, 1).Dye(PersonDye.Hat).Headband().At(new(0, 0.34f, 0), fire => fire
            .Paint(Red, Yellow, 1.55f, 1.85f).Cone(default, 0.16f, 0.01f, 0.36f).Around(5, flame => flame.Cone(new(0, -0.02f, 0.17f), 0.1f, 0.01f, 0.23f))));
        AddForCook("Floss", hat => hat.Paint("#FFB3D1").Puff(0, 1.08f).Puff(0.24f, 0.7f).Paint(Mint).Headband()
            .Paint(White).Capsule(new(0.25f, 0.05f, 0.22f), new(0.38f, 0.42f, 0.22f), 0.016f).Upright(new(0.4f, 0.48f, 0.22f), sweet => sweet
                .Paint(Teal).Ring(default, 0.11f, 0.035f).Paint(White).Ring(default, 0.06f, 0.03f).Paint(Red).Ball(default, 0.04f)));
        // Ten steps are 36 degrees each. The upper seed sits about 18 degrees round from the
        // lower, so the two rows are staggered.
        AddForCook("Strawberry", hat => hat.Paint(Red).Dome(new(0, -0.02f, 0), 0.38f, 0.38f)
            .Paint(Yellow).Around(10, seed => seed.Bead(new(0, 0.07f, 0.37f), new(0.04f, 0.06f, 0.03f)).Bead(new(0.1f, 0.19f, 0.3f), new(0.04f, 0.06f, 0.04f)))
            .Paint(Leaf).Around(6, leaf => leaf.Ball(new(0, 0.33f, 0.17f), new Vector3(0.15f, 0.07f, 0.28f))).Paint(White).Puff(0.33f, 0.5f));
        AddForCook("Pineapple", hat => hat.Dye(PersonDye.Hat).Puff(0, 1).Paint(Orange).Headband().Around(7, eye => eye.Bead(new(0, 0.27f, 0.33f), new(0.06f)))
            .Paint(DarkLeaf).Cone(new(0, 0.36f, 0), 0.08f, 0.01f, 0.34f)
            .Paint(Leaf).Around(6, leaf => leaf.Along(new(0, 0.34f, 0.04f), new(0, 0.6f, 0.24f), blade => blade.Cone(default, 0.08f, 0.01f, 0.32f))));
        AddForCook("Toadstool", hat => hat.Paint(Cream).Cylinder(default, 0.5f, 0.04f).Dye(PersonDye.Hat).Dome(new(0, 0.03f, 0), 0.53f, 0.3f)
            .Paint(White).Puff(0.28f, 0.5f)
            .Around(7, dot => dot.Along(new(0, 0.2f, 0.41f), new(0, 1, 1), spot => spot.Ball(default, new Vector3(0.17f, 0.06f, 0.17f)))));
        // Drawn outside Mirrored, the flower sits on one arm only, at 0.5, where the end ball of
        // radius 0.08 round 0.42 has its top.
        AddForCook("Cactus", hat => hat.Paint(Leaf).Dome(default, HeadWidth + 0.01f, 0.42f)
            .Mirrored(side => side.Tube(0.08f, 0.1f, new(0.25f, 0.17f, 0), new(0.47f, 0.17f, 0), new(0.47f, 0.42f, 0)).Ball(new(0.47f, 0.42f, 0), 0.08f))
            .Paint(White).Puff(0.36f, 0.5f).Around(9, thorn => thorn.Bead(new(0, 0.16f, 0.32f), new(0.025f, 0.025f, 0.1f)))
            .At(new(0.47f, 0.5f, 0), flower => Flower(flower.Dye(PersonDye.Hat))));
        // Two stars half a turn apart, so one looks forwards and one back.
        AddForCook("Golden", hat => hat.Dye(PersonDye.Hat).Puff(0, 1.1f).Paint(White).Headband()
            .Around(2, face => face.Upright(new(0, 0.6f, 0), star => star.Prism(default, 0.05f, 0.02f, Outline.Star(5, 0.22f, 0.11f))))
            .Paint(Red).Ball(new(0, 0.05f, 0.32f), 0.05f));
    }

    static void AddForCook(string name, Action<Shape> draw) => AddTilted("Cook" + name, draw);

    /// <summary>The top of a cook's hat, in the paint that is in hand. At full size it covers the hair.</summary>
    static Shape Puff(this Shape hat, float height, float size) => hat.At(new(0, height, 0), place => place.Scale(new Vector3(size), puff => puff
        .Cone(new(0, 0.02f, 0), 0.3f, 0.27f, 0.17f, 0.02f)
        .Ball(new(0, 0.26f, 0), new Vector3(0.68f, 0.26f, 0.66f))
        .Around(7, fold => fold.Ball(new(0, 0.25f, 0.225f), new Vector3(0.26f, 0.24f, 0.2f)))));

    static Shape Headband(this Shape hat) => hat.Cone(default, 0.318f, 0.306f, 0.07f, 0.015f);

    /// <summary>
    /// The top lies at 0.28, so a small puff placed at about 0.23 grows out of it without a gap.
    /// </summary>
    static Shape Hood(this Shape hat) => hat.Dome(new(0, -0.01f, 0), HeadWidth + 0.015f, 0.29f);

    /// <summary>
    /// Lies flat with its face up, so one that should look sideways is turned with Along first. The
    /// petals take the colour in hand, and yellow is in hand afterwards.
    /// </summary>
    static void Flower(Shape hat) =>
        hat.Around(5, petal => petal.Ball(new(0, 0, 0.07f), new Vector3(0.09f, 0.04f, 0.1f))).Paint(Yellow).Ball(new(0, 0.015f, 0), 0.03f);
}
