using Vantrel.Core;

namespace Vantrel.Localize;

/// <summary>
/// Changes the language of everything that is shown. The engine's fonts cover all of them, so the labels only
/// need their texts again.
/// </summary>
public sealed class FontManager
{
    event Action? _onFontChangeEvent;

    public static FontManager Instance { get; } = new();

    public SystemLanguage CurrentLanguage => App.Language;

    public void RegisteListener(Action listener) => _onFontChangeEvent += listener;

    public void UnregisteListener(Action listener) => _onFontChangeEvent -= listener;

    public void ChangeLanguage(SystemLanguage language)
    {
        if (language == CurrentLanguage)
            return;
        if (FontManagerSettings.SupportedLanguageInfos.All(info => info.Language != language))
        {
            Log.Error($"[FontManager.ChangeLanguage] 지원하지 않는 언어 입니다. {language}");
            return;
        }

        App.Language = language;
        LocaleHelper.OnChangeLanguage();
        _onFontChangeEvent?.Invoke();
    }
}
