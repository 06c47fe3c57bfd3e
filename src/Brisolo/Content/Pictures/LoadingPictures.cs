/*
 * Registers the pieces of a shop front and a set of numbered scenes, each a coloured card with
 * icons on it and a line of advice below. AddScene paints the backdrop, lets the scene's own
 * function place icons through Show, and writes the hint last. Show fetches icons by name while a
 * scene is being drawn, so those names must be defined by then.
 */
namespace Brisolo.Content;

/// <summary>What there is to look at while the game loads: the shop front, and little scenes that each teach something.</summary>
static class LoadingPictures
{
    /// <summary>
    /// Has to match the scenes added in Define, which are numbered from 1 to 8 and become Loading1
    /// to Loading8.
    /// </summary>
    internal const int Count = 8;

    const int Width = 560, Height = 372;
    const int GroundLine = 252;

    internal static void Define()
    {
        Pictures.Add("Awning", () => new Picture(144, 150, Awning));
        Pictures.Add("CounterTop", () => new Picture(96, 40, CounterTop));
        Pictures.Add("CounterFront", () => new Picture(144, 196, CounterFront));
        Pictures.Add("Dusk", () => new Picture(16, 256, pen => pen.Rect(0, 0, 16, 256).Gradient("#FF8F6B", "#FFD58A")));

        AddScene(1, "#FFE9C9", "漢堡要趁熱，快送上櫃檯！", pen => pen
            .Show("IconBurger", 280, 156, 2.3f).Show("IconStar", 120, 96, 0.7f, -14).Show("IconStar", 446, 82, 0.9f, 12));
        AddScene(2, "#D8F0FF", "收好桌邊的鈔票，才能蓋新設備！", pen => pen
            .Show("IconMoneyStack3", 180, 158, 1.7f).Show("IconMoney", 372, 96, 1.1f, 14).Show("IconMoney", 420, 186, 1.3f, -8));
        AddScene(3, "#E2F6D6", "桌子髒了沒人坐，記得清理喔！", pen => pen
            .Show("IconBroom", 190, 146, 1.8f).Show("IconTrash", 380, 158, 1.7f));
        AddScene(4, "#FFE0EA", "請個好幫手，生意自己來！", pen => pen
            .Show("IconStaff", 170, 158, 1.7f).Show("IconCook", 296, 154, 1.9f).Show("IconHeart", 424, 106, 0.9f, 12));
        AddScene(5, "#FFF0BF", "升級托盤，一次端得更多！", pen => pen
            .Show("IconCapacity", 210, 146, 2.1f).Show("IconArrowUp", 400, 136, 1.3f));
        AddScene(6, "#E6E0FF", "客人打瞌睡？走過去叫醒他！", pen => pen
            .Show("IconSad", 200, 164, 1.6f).Show("IconSleep", 316, 82, 1.1f, 4).Show("IconCoffee", 410, 176, 1.3f));
        AddScene(7, "#D6F5EC", "得來速一開張，車子排長龍！", pen => pen
            .Show("IconCar", 150, 164, 1.6f).Show("IconCar", 320, 164, 1.6f).Show("IconPackage", 462, 162, 1.4f));
        AddScene(8, "#FFE3D3", "薯條配可樂，客人笑呵呵！", pen => pen
            .Show("IconFries", 180, 154, 1.9f).Show("IconDrink", 330, 146, 2f).Show("IconHappy", 450, 86, 0.9f, 8));
    }

    /// <summary>
    /// The card is 296 high and leaves 76 below it for the hint, which is a single line. The
    /// longest has 15 full-width characters, at size 33 about 495 of the 560 available.
    /// </summary>
    static void AddScene(int number, Color color, string hint, Action<Pen> show) => Pictures.Add($"Loading{number}", () => new Picture(Width, Height, pen => pen
        .Rect(0, 0, Width, Height - 76, 30).Fill(color)
        .Inside(inside =>
        {
            // The floor runs from y 238 to 328, past the card's end at 296. Inside cuts it off
            // along the round corners.
            inside.Circle(Width / 2, GroundLine - 110, 210).Glow(Color.White.WithAlpha(0.85f), Color.White.WithAlpha(0))
                .Rect(0, GroundLine - 14, Width, 90).Fill(color.Shade(0.9f));
            show(inside);
        })
        .Text(hint, Width / 2, Height - 34, 33).Fill(Inks.Ink)));

    /// <summary>Stands an icon on the scene, with its shadow on the ground.</summary>
    static Pen Show(this Pen pen, string icon, float x, float y, float scale, float degrees = 0)
    {
        const float Half = Pictures.IconSize / 2;
        // Only upright icons get a shadow; tilted ones seem to float. The burger at y 156 with
        // scale 2.3 has its shadow at about 252.6, close to the ground line.
        if (degrees == 0)
            pen.Oval(x, y + (42 * scale), 42 * scale, 8 * scale).Fill(Inks.Ink.WithAlpha(0.13f));
        // x and y mean the icon's middle: the inner At moves it back by half its size, so that
        // turning and scaling happen around that point.
        return pen.At(x, y, degrees, scale, turned => turned.At(-Half, -Half, 0, 1, Pictures.Get(icon)!.Draw));
    }

    static void Awning(Pen pen)
    {
        // Two stripes of 72 fill the width of 144, so copies set side by side go on alternating.
        // Each ends in a half circle of radius 36, down to y 132, which leaves 18 for the shadow.
        for (int i = 0; i < 2; i++)
        {
            (Color color, int x) = (i == 0 ? Inks.Coral : Color.White, i * 72);
            pen.Path($"M{x} -10H{x + 72}V96A36 36 0 0 1 {x} 96Z").Shadow(6, 8, Inks.Shadow).Gradient(color.Shade(0.93f), color);
        }

        pen.Rect(0, -10, 144, 24).Fill(Inks.Ink.WithAlpha(0.12f));
    }

    static void CounterTop(Pen pen) => pen
        .Rect(0, 0, 96, 40).Fill("#C98B50")
        .Rect(0, 0, 96, 26).Fill("#EFC08A")
        .Rect(0, 0, 96, 6).Shine(0.35f);

    /// <summary>
    /// The coral band of 72 has 36 of cream on either side, so side by side the bands come out
    /// equally wide. The shapes are 240 high and are cut off at the picture's 196.
    /// </summary>
    static void CounterFront(Pen pen) => pen
        .Rect(0, 0, 144, 240).Fill("#FFF6E6")
        .Rect(36, 0, 72, 240).Fill(Inks.Coral)
        .Rect(0, 0, 144, 22).Gradient(Inks.Ink.WithAlpha(0.3f), Inks.Ink.WithAlpha(0));
}
