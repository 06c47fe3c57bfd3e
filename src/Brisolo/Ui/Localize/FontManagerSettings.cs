namespace Vantrel.Localize;

/// <summary>The languages that players may choose from, and where their fonts are. The game defines it as an asset at <see cref="Path"/>.</summary>
public sealed record FontManagerSettings(IReadOnlyList<FontManagerSettings.LanguageInfo> SupportedLanguageInfos)
{
    public const string Path = "FontManagerSettings";

    public static FontManagerSettings Instance => Assets.Get<FontManagerSettings>(Path) ?? new([]);

    public string ResourceFolderName { get; init; } = "Fonts";

    public string FontDataPrefix { get; init; } = "FontData_";

    /// <summary>Where the <see cref="FontData"/> of a language lies.</summary>
    public string PathOf(SystemLanguage language) => $"{ResourceFolderName}/{FontDataPrefix}{language}";

    /// <summary>Settings that name no language leave English.</summary>
    public bool Supports(SystemLanguage language) =>
        SupportedLanguageInfos.Count == 0 ? language == SystemLanguage.English : SupportedLanguageInfos.Any(info => info.Language == language);

    /// <summary>A language and its short code: "LANGUAGE_" and the code are the key of its name.</summary>
    public sealed record LanguageInfo(SystemLanguage Language, string Code);
}
