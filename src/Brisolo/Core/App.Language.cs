namespace Vantrel.Core;

/// <summary>The language of the game.</summary>
public sealed partial class App
{
    const string LanguageKey = "sa_l";
    const string ChangedLanguageKey = "sa_cl";

    static SystemLanguage _language = SystemLanguage.Unknown;

    /// <summary>This release speaks traditional Chinese, whatever the device or the player asked for.</summary>
    public static SystemLanguage Language
    {
        get => _language = SystemLanguage.ChineseTraditional;
        set
        {
            if (value == _language)
                return;
            _language = value;
            Preferences.SetInt(LanguageKey, (int)value);
            IsChangedLanguage = true;
        }
    }

    public static bool IsChangedLanguage
    {
        get => Preferences.GetBool(ChangedLanguageKey);
        set => Preferences.SetBool(ChangedLanguageKey, value);
    }
}
