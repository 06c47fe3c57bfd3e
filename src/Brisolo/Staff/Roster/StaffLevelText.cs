namespace Game.StaffRoom;

/// <summary>A staff member's level in words. Its colour changes with every third level, and ends in flames.</summary>
static class StaffLevelText
{
    const int TopLevel = 30;
    const int LevelsPerColor = 3;
    const int FirstFlame = 9;

    static readonly Color[] _levelTextColors =
        ["#5A5A5A", "#AF9530", "#15B720", "#20C5BA", "#406EED", "#A848D9", "#ED31D3", "#FF8629", "#EA4A4A", "#FF7003", "#FFBB02"];

    internal static void Write(Label? label, int level)
    {
        if (label == null)
            return;
        string text = level < TopLevel ? $"LV.{level + 1}" : "LV.MAX";
        int shade = Math.Max(0, level - 1) / LevelsPerColor;
        (label.Text, label.Color) = shade < FirstFlame ? (text, _levelTextColors[shade]) : (InFlames(text), Color.White);
    }

    static string InFlames(string text) => string.Concat(text.Select((letter, place) =>
    {
        Color color = Color.Mix(_levelTextColors[FirstFlame], _levelTextColors[^1], place / (text.Length - 1f));
        return $"<color=#{(int)(255 * color.R):X2}{(int)(255 * color.G):X2}{(int)(255 * color.B):X2}>{letter}</color>";
    }));
}
