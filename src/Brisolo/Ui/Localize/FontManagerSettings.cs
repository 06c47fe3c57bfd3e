namespace Vantrel.Localize;

/// <summary>The languages that players may choose from.</summary>
public static class FontManagerSettings
{
    public static IReadOnlyList<LanguageInfo> SupportedLanguageInfos { get; } = [new(SystemLanguage.ChineseTraditional, "zh_trad")];

    /// <summary>A language and its short code: "LANGUAGE_" and the code are the key of its name.</summary>
    public sealed record LanguageInfo(SystemLanguage Language, string Code);
}
