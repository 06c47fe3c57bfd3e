/*
 * Draws the lucky wheel as separate layers: the rim, the glowing lamps, the hub and the pointer
 * have fixed names, while Disc makes a new picture on each call, because it depends on the number
 * of slots. Around places the parts that repeat, with the origin at the middle of the wheel and up
 * as negative y.
 */
namespace Brisolo.Content;

/// <summary>The layers of the lucky wheel, all of one size so that they turn round one middle.</summary>
static class WheelPictures
{
    internal const int Size = 580;
    /// <summary>
    /// Must stay even, as the glowing layer has half as many. Its 12 lights lie 30 degrees apart,
    /// over every second lamp of the rim.
    /// </summary>
    internal const int Lamps = 24;

    const float Middle = Size / 2f;
    const float DiscRadius = 250;
    /// <summary>
    /// Lies between the disc's edge at 250 and the rim's at 287, so the disc leaves the lamps
    /// uncovered.
    /// </summary>
    const float LampRadius = 270;

    static readonly Color Gold = "#FFD45E";
    static readonly Color[] Usual = [Inks.Yellow, Inks.Blue, Inks.Pink, "#8FD16A", Inks.Coral, Inks.Purple, "#5FD6C8", "#FFA94D"];
    static readonly Color[] Special = ["#FFC233", "#8A5FE0", "#FF9F43", "#B58CF5"];

    internal static void Define()
    {
        Pictures.Add("WheelRim", () => new Picture(Size, Size, Rim) { Bleed = new Padding(14, 14, 8, 26) });
        Pictures.Add("WheelLamps", () => new Picture(Size, Size, pen => Around(pen, Lamps / 2, 0, static (lamp, _) => lamp
            .Circle(0, -LampRadius, 19).Glow("#FFF3B0", "#FFE06600").Circle(0, -LampRadius, 9).Fill(Color.White))));
        Pictures.Add("WheelHub", () => new Picture(128, 128, pen => pen
            .Circle(64, 64, 60).Shadow(5, 10, Inks.Shadow).Solid(Gold)
            .Circle(64, 64, 47).Solid(Inks.Red, 3))
        { Bleed = new Padding(10, 10, 6, 16) });
        Pictures.Add("WheelPointer", () => new Picture(68, 96, pen => pen
            .Path("M34 91C24 70 6 54 6 33A28 28 0 0 1 62 33C62 54 44 70 34 91Z").Shadow(5, 8, Inks.Shadow).Solid(Gold)
            .Circle(34, 33, 12).Solid(Inks.Red, 3))
        { Bleed = new Padding(8, 8, 4, 14) });
    }

    /// <summary>The first slot lies at the top.</summary>
    internal static Picture Disc(int slots, bool isSpecial) => new(Size, Size, pen =>
    {
        // A slice reaches half a slot to either side of straight up. With 8 slots that is 22.5
        // degrees, so its corners lie near 96 to the left and right and 231 up.
        Color[] colors = isSpecial ? Special : Usual;
        (float sin, float cos) = MathF.SinCos(MathF.PI / slots);
        (float x, float y) = (DiscRadius * sin, -DiscRadius * cos);
        // Invariant formatting keeps the decimal point; a decimal comma would split a number in
        // two in the path.
        string slice = FormattableString.Invariant($"M0 0L{-x} {y}A{DiscRadius} {DiscRadius} 0 0 1 {x} {y}Z");
        Around(pen, slots, 0,
            (slot, i) => slot.Path(slice).Gradient(Color.Mix(colors[i % colors.Length], Color.White, 0.3f), colors[i % colors.Length].Shade(0.9f)));
        // Half a slot of shift puts the lines on the borders between slices.
        Around(pen, slots, 0.5f, static (edge, _) => edge.Rect(-2.5f, -DiscRadius, 5, DiscRadius).Fill(Inks.Cream));
        pen.Circle(Middle, Middle, DiscRadius).Stroke(Gold, 8);
        Around(pen, slots, 0.5f, static (peg, _) => peg.Circle(0, 8 - DiscRadius, 9).Solid(Inks.Cream, 2.5f));
    });

    static void Rim(Pen pen) => Around(
        pen.Circle(Middle, Middle, Middle - 3).Shadow(10, 14, Inks.Shadow).Solid(Inks.Red, 5),
        Lamps,
        0,
        static (lamp, _) => lamp.Circle(0, -LampRadius, 8).Solid("#FFB45E", 2));

    static void Around(Pen pen, int count, float shift, Action<Pen, int> draw)
    {
        // With 8 parts and a shift of 0.5 the first turn is 22.5 degrees, the next 67.5.
        foreach (int i in Enumerable.Range(0, count))
            pen.At(Middle, Middle, (i + shift) * 360 / count, 1, turned => draw(turned, i));
    }
}
