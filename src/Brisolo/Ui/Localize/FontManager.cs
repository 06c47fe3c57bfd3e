/*
 * Holds the font data of the current language and passes every change of language on. The language
 * itself lives in App.Language; the font and its styles are loaded from the path that the settings
 * give. Init picks the first language, and ChangeLanguage does the later ones: both end in
 * RefreshFontData, which also sets Typeface.Default. A change then reaches the style listeners,
 * the localized texts and the plain callbacks, in that order.
 */
using Vantrel.Core;

namespace Vantrel.Localize;

/// <summary>
/// Changes the language of everything that is shown, on the screen and in the world. Every label follows with its font;
/// one whose style must follow too has a <see cref="FontChangeListener"/>.
/// </summary>
public sealed class FontManager
{
    const string FirstLanguage = "<color=#55aaff>[FontManager.InitFirstLanguage]</color>";

    static FontManager? _instance;

    readonly FontManagerSettings settings;
    readonly HashSet<FontChangeListener> _listenerSet = [];
    FontData? _currentFontData;

    FontManager(FontManagerSettings settings) => this.settings = settings;

    event Action? _onFontChangeEvent;

    public static FontManager Instance => _instance ?? Init(FontManagerSettings.Instance, DeviceLanguage.Of(DeviceLanguage.Tag));

    public SystemLanguage CurrentLanguage => App.Language;

    public Typeface? CurrentFontAsset => _currentFontData?.FontAsset;

    /// <summary>
    /// The first style in the list; null without font data or with an empty list.
    /// </summary>
    public LetterStyle? CurrentFontDefaultMaterial => _currentFontData?.MaterialDataList is [var first, ..] ? first.Material : null;

    /// <summary>Makes the one instance. Until a language has been chosen once, that of the device is taken if the game has it.</summary>
    public static FontManager Init(FontManagerSettings settings, SystemLanguage deviceLanguage)
    {
        // Stored before the first language is set, so that code reached from there which reads
        // Instance gets this one and does not start Init again.
        FontManager manager = _instance = new FontManager(settings);
        manager.InitFirstLanguage(deviceLanguage);
        return manager;
    }

    /// <summary>
    /// Drops the listeners along with the instance; the next read of Instance builds a new one.
    /// </summary>
    public static void Reset() => _instance = null;

    public void RegisteListener(Action listener) => _onFontChangeEvent += listener;

    public void UnregisteListener(Action listener) => _onFontChangeEvent -= listener;

    public void RegisterListener(FontChangeListener listener) => _listenerSet.Add(listener);

    public void UnregisterListener(FontChangeListener listener) => _listenerSet.Remove(listener);

    public void ChangeLanguage(SystemLanguage language)
    {
        if (language == CurrentLanguage)
            return;
        if (!settings.Supports(language))
        {
            Log.Error($"[FontManager.ChangeLanguage] 지원하지 않는 언어 입니다. {language}");
            return;
        }

        Log.Info($"{FirstLanguage} 언어 변경. {CurrentLanguage} -> {language}");
        // Must come before the refresh, which looks up the font by CurrentLanguage.
        App.Language = language;
        RefreshFontData();
        foreach (FontChangeListener listener in _listenerSet)
            ApplyFont(listener);
        LocaleHelper.OnChangeLanguage();
        _onFontChangeEvent?.Invoke();
    }

    /// <summary>A language without a font gives way to English.</summary>
    public void RefreshFontData()
    {
        _currentFontData = Assets.Find<FontData>(settings.PathOf(CurrentLanguage));
        if (_currentFontData == null)
        {
            Log.Error($"[FontManager] 해당 언어를 지원하지 않습니다. 영어를 사용하도록 합니다. 언어: {CurrentLanguage}");
            // The language itself changes too, so texts written after this are English and match
            // the font.
            App.Language = SystemLanguage.English;
            _currentFontData = Assets.Find<FontData>(settings.PathOf(SystemLanguage.English));
        }

        // If English has no font either, the default stays as it was.
        Typeface.Default = CurrentFontAsset ?? Typeface.Default;
    }

    public void ApplyFont(FontChangeListener listener)
    {
        if (_currentFontData == null || listener.TMP.OrNull() is not { } label)
            return;
        label.Font = _currentFontData.FontAsset;
        // A missing style still leaves the new font on the label. If a key occurs twice, the last
        // one wins.
        if (_currentFontData.MaterialDataList.LastOrDefault(style => style.Key == listener.MaterialKey) is { } found)
            found.Material.ApplyTo(label);
        else
            Log.Warning($"<color=#55ff88>[FontManager.ApplyFont]</color> {listener.Object.Name} "
                + $"오브젝트가 필요로 하는 Material 을 찾지 못했습니다. materialName: {listener.MaterialKey}");
    }

    void InitFirstLanguage(SystemLanguage device)
    {
        bool isChosen = App.IsChangedLanguage;
        // A device language counts only while none was chosen: with English current, a supported
        // Korean device switches to Korean.
        bool isChange = !isChosen && settings.Supports(device) && device != CurrentLanguage;
        if (!isChosen)
            Log.Info($"{FirstLanguage} 수집한 언어 : {device}");
        string verdict = isChosen ? "언어 변경이력 발견." : isChange ? "언어 변경함." : settings.Supports(device) ? "현재 언어와 같은 언어." : "지원하지 않는 언어. 기본언어 사용";
        Log.Info($"{FirstLanguage} {verdict}");
        if (isChange)
            ChangeLanguage(device);
        else
            RefreshFontData();
    }
}
