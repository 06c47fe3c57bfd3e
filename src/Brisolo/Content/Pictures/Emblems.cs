namespace Brisolo.Content;

/// <summary>The signs of the restaurants: a round board in the colour of the house, with what it is known for.</summary>
static class Emblems
{
    static readonly (Color Color, string Dish)[] Houses =
    [
        (Inks.Coral, "IconBurger"), ("#3FAEE8", "IconBurger"), ("#F0A83A", "IconChicken"), (Inks.Pink, "IconShake"), ("#A9744C", "IconCoffee"),
        ("#8FC8F0", "IconDonut"), ("#4B6FC2", "IconDonut"), ("#6DBB58", "IconCake"), ("#7A5BC7", "IconDonut"), ("#7FD3D0", "IconCoffee"),
    ];

    internal static void Define()
    {
        for (int i = 0; i < Houses.Length; i++)
        {
            (Color color, string dish) = Houses[i];
            Pictures.AddIcon($"Stage{i}Logo", pen => Board(pen, color, dish));
        }

        Pictures.AddIcon("EventStage0Logo", pen => Board(pen, Inks.Yellow, "IconJuice"));
        Pictures.AddIcon("EventStage0Reward", pen => Board(pen, Inks.Yellow, "IconGift"));
        Pictures.AddIcon("StageComingsoon", pen => Board(pen, Inks.Grey, null));
    }

    internal static Color ColorOf(int stageIndex, bool isEvent) => isEvent ? Inks.Yellow : Houses[stageIndex].Color;

    static void Board(Pen pen, Color color, string? dish)
    {
        pen.Circle(48, 48, 43).Solid(color, 5)
            .Circle(48, 48, 34).Fill(Inks.Cream).Stroke(color.Shade(0.85f), 3);
        if (dish == null)
            pen.Text("?", 48, 48, 50).Fill(Inks.SoftInk);
        else
            pen.At(20, 20, 0, 0.58f, Pictures.Get(dish)!.Draw);
    }
}
