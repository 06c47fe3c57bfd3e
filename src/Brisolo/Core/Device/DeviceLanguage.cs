using System.Globalization;

namespace Brisolo;

/// <summary>The language that the player's computer is set to, which need not be the game's.</summary>
public static class DeviceLanguage
{
    static readonly string[] Variables = ["LC_ALL", "LC_MESSAGES", "LANG"];

    /// <summary>Such as "pt-BR". The program runs without the system's cultures, so the environment is asked first.</summary>
    public static string Tag =>
        Variables.Select(Environment.GetEnvironmentVariable).FirstOrDefault(static value => !string.IsNullOrEmpty(value)) is { } locale
            ? locale.Split('.', '@')[0].Replace('_', '-')
            : CultureInfo.CurrentUICulture.Name;

    public static SystemLanguage Of(string tag) => tag.Split('-') switch
    {
        ["zh", "TW" or "HK" or "MO" or "Hant", ..] => SystemLanguage.ChineseTraditional,
        ["zh", ..] => SystemLanguage.ChineseSimplified,
        ["ar", ..] => SystemLanguage.Arabic,
        ["en", ..] => SystemLanguage.English,
        ["fr", ..] => SystemLanguage.French,
        ["de", ..] => SystemLanguage.German,
        ["id", ..] => SystemLanguage.Indonesian,
        ["it", ..] => SystemLanguage.Italian,
        ["ja", ..] => SystemLanguage.Japanese,
        ["ko", ..] => SystemLanguage.Korean,
        ["pt", ..] => SystemLanguage.Portuguese,
        ["ru", ..] => SystemLanguage.Russian,
        ["es", ..] => SystemLanguage.Spanish,
        ["th", ..] => SystemLanguage.Thai,
        ["tr", ..] => SystemLanguage.Turkish,
        _ => SystemLanguage.Unknown,
    };
}
