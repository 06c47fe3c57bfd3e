namespace Brisolo.Content;

/// <summary>The signs of the restaurants: a round board in the colour of the house, with what it is known for.</summary>
static class Emblems
{
    const int EventId = StageManager.EVENT_STAGE_START_ID;

    internal static void Define()
    {
        for (int stageId = 0; stageId < Menu.MainCount; stageId++)
            Define($"Stage{stageId}", stageId);
        Define("EventStage0", EventId);
        Pictures.AddIcon("EventStage0Reward", pen => Board(pen, Inks.Yellow, Pictures.Get("IconGift")!.Draw));
        Pictures.AddIcon("StageComingsoon", pen => Board(pen, Inks.Grey, null));
    }

    /// <summary>The name of the same icon with a restaurant's sign in its corner. It is made when it is first wanted.</summary>
    internal static string Signed(string icon, int stageId)
    {
        string name = $"{icon}Of{stageId}";
        if (!Assets.Has<Picture>(Pictures.Folder + name))
            Pictures.Add(name, Draw);
        return name;

        Picture Draw()
        {
            Picture plain = Pictures.Get(icon)!;
            var signed = new Picture(plain.Width, plain.Height, pen =>
            {
                plain.Draw(pen);
                pen.At(39, 39, 0, 0.6f, sign => Logo(sign, StageLayouts.ThemeOf(stageId)));
            });
            return plain.IsGrey ? signed.InGrey() : signed;
        }
    }

    internal static Color ColorOf(int stageIndex, bool isEvent) => StageLayouts.ThemeOf(isEvent ? EventId + stageIndex : stageIndex).Main;

    static void Define(string name, int stageId)
    {
        Pictures.AddIcon(name + "Logo", pen => Logo(pen, StageLayouts.ThemeOf(stageId)));
        Pictures.AddIcon(name + "Pin", pen => Pin(pen, StageLayouts.ThemeOf(stageId)));
    }

    static void Logo(Pen pen, Theme theme) => Board(pen, theme.Main, theme.Emblem);

    /// <summary>The logo on a point, for the map.</summary>
    static void Pin(Pen pen, Theme theme) => pen
        .Path("M24 62L48 92 72 62Z").Solid(theme.Main)
        .At(9.6f, 0, 0, 0.8f, logo => Logo(logo, theme));

    static void Board(Pen pen, Color color, Action<Pen>? dish)
    {
        pen.Circle(48, 48, 43).Solid(color, 5)
            .Circle(48, 48, 34).Fill(Inks.Cream).Stroke(color.Shade(0.85f), 3);
        if (dish == null)
            pen.Text("?", 48, 48, 50).Fill(Inks.SoftInk);
        else
            pen.At(20, 20, 0, 0.58f, dish);
    }
}
