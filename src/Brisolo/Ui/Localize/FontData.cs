namespace Vantrel.Localize;

/// <summary>The font of a language, and the styles that labels ask for by key. The first style is the usual one.</summary>
public sealed record FontData(SystemLanguage Language, Typeface FontAsset, IReadOnlyList<FontData.MaterialData> MaterialDataList)
{
    public sealed record MaterialData(string Key, LetterStyle Material);
}
