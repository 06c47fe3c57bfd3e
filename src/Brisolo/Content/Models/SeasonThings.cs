/*
 * Draws pumpkins and a Christmas tree, and stands a pair of each beside a door. Define registers
 * the models under the names that AddBeside later asks for. AddBeside places both pairs hidden and
 * hands them to a SeasonCheck as its Halloween and Christmas lists.
 */
namespace Brisolo.Content;

/// <summary>What stands beside a front door around Halloween and Christmas.</summary>
static class SeasonThings
{
    internal static void Define()
    {
        // The big pumpkin is 0.72 * 0.8 = 0.576 high. The top one starts at 0.54, so it sinks in a
        // little and swallows the stem below it.
        Models.Add("Pumpkins", shape => shape
            .At(default, big => Pumpkin(big, 0.8f))
            .At(new(0.5f, 0, 0.35f), 25, small => Pumpkin(small, 0.45f))
            .At(new(0, 0.54f, 0), -15, top => Pumpkin(top, 0.5f)));
        Models.Add("ChristmasTree", ChristmasTree);
    }

    /// <summary>Stands them on both sides of a door, <paramref name="aside"/> from its middle and <paramref name="ahead"/> before it.</summary>
    internal static void AddBeside(SceneObject door, float aside, float ahead)
    {
        // The object stays inactive until both lists are filled, so that SeasonCheck is not on an
        // active object without them.
        var season = new SceneObject("Season", door, active: false);
        season.Add<SeasonCheck>(check => (check.halloweenEnableObj, check.christmasEnableObj) = (Pair("Pumpkins"), Pair("ChristmasTree")));
        season.Active = true;

        SceneObject[] Pair(string model) => [Stand(model, -aside), Stand(model, aside)];

        SceneObject Stand(string model, float x)
        {
            SceneObject thing = Models.AddTo(season, model, isShown: false);
            thing.LocalPosition = new Vector3(x, 0, ahead);
            return thing;
        }
    }

    /// <summary>
    /// Drawn one metre wide, as a rib reaches 0.22 + 0.56 / 2 = 0.5 from the middle; the scale is
    /// therefore the width in metres.
    /// </summary>
    static void Pumpkin(Shape shape, float width) => shape.Scale(new(width), pumpkin => pumpkin
        .Paint("#F58A2E").Around(7, rib => rib.Ball(new(0, 0.36f, 0.22f), new Vector3(0.46f, 0.72f, 0.56f)))
        .Paint(Palette.DarkLeaf).Cone(new(0, 0.64f, 0), 0.08f, 0.05f, 0.22f, 0.01f)
        .Paint("#FFE98A").Mirrored(eye => eye.Bead(new(0.16f, 0.5f, 0.43f), new(0.15f, 0.17f, 0.1f)))
        .Bead(new(0, 0.3f, 0.48f), new(0.36f, 0.13f, 0.1f)));

    static void ChristmasTree(Shape shape)
    {
        Color[] baubles = [Palette.Red, Palette.Gold, Palette.White];
        shape.Paint(Palette.Red).Cone(default, 0.2f, 0.26f, 0.3f);
        // One layer per bauble colour. Feet stand at 0.3, 0.68 and 1.06, and the last tip is at
        // 1.68, behind the star. A fourth colour would add a layer up to 2.06, past the star.
        for (int layer = 0; layer < baubles.Length; layer++)
        {
            (float foot, float radius) = (0.3f + (0.38f * layer), 0.52f - (0.12f * layer));
            shape.Paint("#2F7F4C", "#5BB56B", 0.3f, 1.7f).Cone(new(0, foot, 0), radius, 0.05f, 0.62f)
                .Paint(baubles[layer]).Around(6 - layer, bauble => bauble.Ball(new(0, foot + 0.14f, 0.84f * radius), 0.07f));
        }

        shape.Paint(Palette.Yellow).Upright(new(0, 1.76f, -0.03f), star => star.Prism(default, 0.07f, 0.01f, Outline.Star(5, 0.18f, 0.09f)))
            .Paint(Palette.Sky).Box(new(0.36f, 0, 0.32f), new(0.28f, 0.24f, 0.28f))
            .Paint(Palette.White).Box(new(0.36f, 0, 0.32f), new(0.07f, 0.26f, 0.3f), 0.01f);
    }
}
