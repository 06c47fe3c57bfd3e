/*
 * Registers what a player earns: a bundle of notes for each MoneyLook, a jewel and a trophy, with
 * Fine passed along for each. Notes and trophy are stacked from ready solids. The jewel is built
 * face by face, with its corners worked out by a local function.
 */
namespace Brisolo.Content;

/// <summary>Notes, jewels and trophies.</summary>
static class Valuables
{
    const float Fine = 1.4f;

    internal static void Define()
    {
        // Each pass has its own look, so a drawing that runs later still uses its own colour. The
        // name is "Money" and the suffix, so suffixes must differ.
        foreach (MoneyLook look in MoneyLook.All)
            Models.Add("Money" + look.Suffix, shape => Note(shape, look.Color), Fine);
        Models.Add("Jewel", Jewel, Fine, tipsOver: true);
        Models.Add("Trophy", Trophy, Fine);
    }

    /// <summary>A bundle of notes with a paper band, long side along z.</summary>
    static void Note(Shape shape, Color color) => shape
        .Paint(color.Shade(0.82f), color, 0, 0.07f).Box(default, new(0.3f, 0.09f, 0.5f), 0.015f)
        .Paint(Color.Mix(color, Color.White, 0.75f)).Box(new(0, 0.002f, 0), new(0.306f, 0.093f, 0.12f), 0.012f)
        .Paint(Color.Mix(color, Color.White, 0.38f)).Mirrored(side => side.At(new(0, 0.091f, 0), half => half.Sheet(default, 0.2f, 0.01f)))
        .Row(2, new(0, 0, 0.33f), end => end.Lathe(new(0, 0.09f, 0), 0, (0.06f, 0.001f), (0, 0.002f)));

    static void Jewel(Shape shape)
    {
        const int Sides = 8;
        for (int i = 0; i < Sides; i++)
        {
            // Steps of three through the eighths give 0, 3, 6, 1, 4, 7, 2, 5, so neighbouring
            // sides differ clearly in tone.
            Color tone = Color.Mix("#2FA8EA", "#A6E7FF", i * 3 % Sides / (float)Sides);
            Vector3 foot = new(0, 0.02f, 0);
            (Vector3 left, Vector3 right) = (Around(i, 0.25f, 0.26f), Around(i + 1, 0.25f, 0.26f));
            (Vector3 leftTop, Vector3 rightTop) = (Around(i, 0.16f, 0.38f), Around(i + 1, 0.16f, 0.38f));
            // One side of the stone: a triangle down to the foot, a slanting band and a slice of
            // the flat top. Corners run counterclockwise seen from outside; swapping two would
            // turn the face inward.
            shape.Paint(tone).Face(foot, left, right)
                .Paint(tone.Shade(1.15f)).Face(left, leftTop, rightTop, right)
                .Paint("#D5F4FF").Face(leftTop, new(0, 0.38f, 0), rightTop);
        }

        // Side 8 comes round to side 0, which closes the stone.
        static Vector3 Around(int side, float radius, float height)
        {
            (float sin, float cos) = MathF.SinCos(MathF.Tau * side / Sides);
            return new Vector3(cos * radius, height, sin * radius);
        }
    }

    /// <summary>
    /// The profile goes up the outside, over the rim and down inside to the middle, which makes the
    /// cup hollow. The ends of the handles lie within its wall.
    /// </summary>
    static void Trophy(Shape shape) => shape
        .Paint(Palette.DarkWood).Box(default, new(0.34f, 0.12f, 0.34f))
        .Paint(Palette.Gold, "#FFE07A", 0.1f, 0.8f)
        .Lathe(new(0, 0.12f, 0), 0.01f, (0.12f, 0), (0.12f, 0.04f), (0.035f, 0.08f), (0.035f, 0.2f),
            (0.16f, 0.34f), (0.19f, 0.58f), (0.16f, 0.58f), (0.12f, 0.4f), (0, 0.34f))
        .Mirrored(side => side.Tube(0.025f, 0.1f, new(0.17f, 0.62f, 0), new(0.31f, 0.62f, 0), new(0.3f, 0.44f, 0), new(0.14f, 0.44f, 0)));
}
