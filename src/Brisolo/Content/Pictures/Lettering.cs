using Vantrel.Localize;

namespace Brisolo.Content;

/// <summary>The languages that the game is written in, and how the letters of each look.</summary>
public static class Lettering
{
    // The styles that every language has.
    public const string Plain = nameof(Plain);
    public const string Alarm = nameof(Alarm);

    static readonly Typeface Chinese = new("Chinese", '漢')
    {
        // Each is there by itself on some system.
        Families =
        [
            "Noto Sans CJK TC", "Noto Sans TC", "Source Han Sans TC", "PingFang TC", "Microsoft JhengHei UI", "Microsoft JhengHei", "Heiti TC",
            "Noto Sans CJK SC", "PingFang SC", "Microsoft YaHei UI", "Microsoft YaHei", "WenQuanYi Zen Hei", "WenQuanYi Micro Hei",
        ],
        Languages = ["zh-Hant", "zh-Hans"],
        Advice = "On Linux, install Noto CJK.",
    };

    static readonly Typeface Latin = new("Latin", 'a') { Families = ["Noto Sans", "Segoe UI", "Helvetica Neue", "DejaVu Sans"] };

    internal static void Define()
    {
        var settings = new FontManagerSettings([new(SystemLanguage.ChineseTraditional, "zh_trad")]);
        Assets.Define(FontManagerSettings.Path, () => settings);
        Define(settings, SystemLanguage.ChineseTraditional, Chinese);
        Define(settings, SystemLanguage.English, Latin);

        // The loading screen is drawn before anybody has asked for a language.
        Typeface.Default = Chinese;
    }

    static void Define(FontManagerSettings settings, SystemLanguage language, Typeface font) => Assets.Define(settings.PathOf(language), () => new FontData(
        language, font, [new(Plain, new LetterStyle(IsBold: true)), new(Alarm, new LetterStyle(IsBold: true, "#D8402F", OutlineWidth: 6))]));
}
