using System.Globalization;
using Vantrel.Core;

namespace Vantrel.Statics;

/// <summary>Keys to the texts that players read.</summary>
public static partial class ExtensionMethod
{
    /// <summary>The text in the player's language. A key without a text stands for itself, so that nothing on screen is blank.</summary>
    public static string Locale(this string? key) => key.LocaleIn(App.Language);

    /// <summary>A text with gaps, "{0}" and on, filled with the arguments.</summary>
    public static string Locale(this string? key, params object[] args) => key.LocaleIn(App.Language, args);

    public static string LocaleIn(this string? key, SystemLanguage language, params object[] args) =>
        args.Length == 0 ? TextOf(key, language) : string.Format(CultureInfo.InvariantCulture, TextOf(key, language), args);

    static string TextOf(string? key, SystemLanguage language)
    {
        if (string.IsNullOrEmpty(key))
            return "";
        if (DataBase.Get<Locale>(key) is not { } row)
        {
            Log.Error($"<color=#FF0000>Not Found : {key}</color>");
            return key;
        }

        string text = language switch
        {
            SystemLanguage.Arabic => row.ar,
            SystemLanguage.English => row.en,
            SystemLanguage.French => row.fr,
            SystemLanguage.German => row.de,
            SystemLanguage.Indonesian => row.id_,
            SystemLanguage.Italian => row.it,
            SystemLanguage.Japanese => row.ja,
            SystemLanguage.Korean => row.ko,
            SystemLanguage.Portuguese => row.po,
            SystemLanguage.Russian => row.ru,
            SystemLanguage.Spanish => row.es,
            SystemLanguage.Thai => row.th,
            SystemLanguage.Turkish => row.tu,
            SystemLanguage.ChineseSimplified => row.zh_simp,
            SystemLanguage.ChineseTraditional => row.zh_trad,
            _ => key,
        };
        return text.Replace(@"\n", "\n", StringComparison.Ordinal);
    }
}
