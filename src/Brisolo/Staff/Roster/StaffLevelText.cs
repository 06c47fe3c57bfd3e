using Brisolo.Content;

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
        bool burns = shade >= FirstFlame;
        (label.Text, label.Color) = burns ? (InFlames(text), Color.White) : (text, _levelTextColors[shade]);

        // The other colours may be as dark as the hat behind them.
        label.OutlineColor = burns ? Inks.Ink : Color.White;
    }

    static string InFlames(string text) => string.Concat(text.Select((letter, place) =>
    {
        Color color = Color.Mix(_levelTextColors[FirstFlame], _levelTextColors[^1], place / (text.Length - 1f));
        return $"<color=#{(int)(255 * color.R):X2}{(int)(255 * color.G):X2}{(int)(255 * color.B):X2}>{letter}</color>";
    }));
}
