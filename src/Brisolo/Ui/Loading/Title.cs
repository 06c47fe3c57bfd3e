/*
 * Draws the game's name as one picture per letter, with a ribbon under it, and sets both moving.
 * Build has BuildLetters measure, place and colour the letters; each passes to Drop, and when its
 * fall ends to Hop, which loops. One delay per letter, its index times BetweenLetters, runs
 * through both and makes the wave.
 */
namespace Brisolo;

/// <summary>The name of the game. Its letters drop in one by one and keep hopping now and then.</summary>
static class Title
{
    const string Name = "Brisolo";
    const string Subtitle = "美味小館，開張囉！";
    const float LetterSize = 150;
    const float Rim = 11;
    const float Gap = 7;
    const float BetweenLetters = 0.07f;      // seconds

    /// <summary>
    /// Read by letter index, so a longer Name needs more colours.
    /// </summary>
    static readonly Color[] Colors = ["#FF6B57", "#FFB52E", "#58C04A", "#3FAEF0", "#A27BEA", "#FF7FB2", "#FF6B57"];

    internal static void Build(SceneObject screen)
    {
        UiRect title = screen.AddBox("Title").Pin(Anchor.Top, 0, 146).Sized(680, 250);
        BuildLetters(title.Object);
        SceneObject ribbon = title.Object.AddPanel("Ribbon", "RibbonRed").Rect.Pin(Anchor.Bottom, 0, -6).Sized(430, 84).Object;
        Label words = ribbon.AddText("Subtitle", Subtitle, 34).Rimmed("#A83236");
        words.Rect.Stretch(bottom: 14);
        // 7 * 0.07 = 0.49 seconds, just after the last letter sets off at 0.42.
        ribbon.PopUp(0.4f).Delay(Name.Length * BetweenLetters);
    }

    static void BuildLetters(SceneObject title)
    {
        float[] widths = [.. Name.Select(letter => TextMetrics.Current.Advance(Typeface.Default, new(letter), isBold: true) * LetterSize)];
        // Half the row's width to the left, its 6 gaps included, which centres the row.
        float x = -(widths.Sum() + (Gap * (Name.Length - 1))) / 2;
        for (int i = 0; i < Name.Length; i++)
        {
            Image letter = new SceneObject($"Letter{i + 1}", title).Add<Image>();
            letter.Picture = Letter(Name[i].ToString(), Colors[i], (int)widths[i]);
            letter.TakePictureSize();
            letter.Rect.Pin(Anchor.Top, x + (widths[i] / 2));
            x += widths[i] + Gap;
            Drop(letter.Object, i * BetweenLetters);
        }
    }

    static Picture Letter(string letter, Color color, int width) => new(width, (int)LetterSize, pen => pen
        .Text(letter, width / 2f, LetterSize / 2, LetterSize)
        .Shadow(9, 0, "#B8402E70").Stroke("#FFFFFF", 2 * Rim)
        .Gradient(Color.Mix(color, Color.White, 0.18f), color))
    { Bleed = new Padding(16, 16, 8, 24) };

    static void Drop(SceneObject letter, float after)
    {
        // Read before the lift, or the letter would land 420 too high.
        float rest = letter.LocalPosition.Y;
        letter.LocalPosition += new Vector3(0, 420, 0);
        letter.TweenLocalPositionY(rest, 0.6f).Ease(Ease.OutBounce).Delay(after).OnDone(() => Hop(letter, rest, after));
    }

    static void Hop(SceneObject letter, float rest, float after)
    {
        // The waits cancel out the delay: each round lasts 0.8 + 0.16 + 0.34 + 1.2 = 2.5 seconds,
        // so the letters stay in step.
        Tween hop = Tweens.Sequence().Wait(0.8f + after)
            .Then(letter.TweenLocalPositionY(rest + 22, 0.16f))
            .Then(letter.TweenLocalPositionY(rest, 0.34f).Ease(Ease.OutBounce))
            .Wait(1.2f - after);
        hop.For(letter).Loop();
    }
}
