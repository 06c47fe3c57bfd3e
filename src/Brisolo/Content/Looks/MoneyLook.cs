namespace Brisolo.Content;

/// <summary>The notes of one purse. Their models and icons are named like the first purse's, with the suffix at the end.</summary>
public sealed record MoneyLook(string Suffix, Color Color, string Sign)
{
    /// <summary>By <see cref="MaterialId"/>. None has the blue of jewels or the pink of tokens, and those in use are no colour of wood.</summary>
    internal static readonly MoneyLook[] All =
    [
        new("", "#4FBF66", "$"),
        new("_1", "#A3C634", "€"),
        new("_2", "#27B5A8", "£"),
        new("_3", "#E5604F", "L"),
        new("_4", "#6C8BE0", "K"),
        new("_5", "#C9475F", "¥"),
        new("_6", "#D1A62C", "P"),
        new("_7", "#F2994A", "R"),
        new("_8", "#C267C9", "S"),
        new("_9", "#66718F", "M"),
        new("_1000", "#B07BF0", "$"),
    ];

    internal string NotePath { get; } = $"{Models.Folder}Money{Suffix}";

    /// <summary>A purse without a look of its own shows the first one's notes.</summary>
    internal static MoneyLook Of(int moneyIndex) => MaterialStorage.Get(MaterialStorage.IdOf(moneyIndex)) ?? All[0];
}
