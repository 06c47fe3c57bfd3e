/*
 * Checks how the font manager picks a language, restyles labels and falls back when a font or a
 * language is missing. Launcher.Reset clears the way before each test, as manager, default
 * typeface and toast are reached through static members. Missing things are logged as errors,
 * which a test has to claim with ErrorLog.Expect.
 */
using Brisolo.Content;
using Vantrel.Core;
using Vantrel.Localize;
using Vantrel.Util.STM;

namespace Brisolo.Tests.Ui;

public sealed class FontTests
{
    /// <summary>
    /// The first entry is the language used when the device's own is not in the list.
    /// </summary>
    static readonly FontManagerSettings TwoLanguages = new([new(SystemLanguage.ChineseTraditional, "zh_trad"), new(SystemLanguage.Korean, "ko")]);

    public FontTests() => Launcher.Reset();

    [Theory]
    [InlineData("ko-KR", true)]
    [InlineData("zh-TW", false)]
    [InlineData("fr", false)]
    [InlineData("", false)]
    public void The_first_start_takes_the_language_of_the_device_if_the_game_has_it(string device, bool isChanged)
    {
        FontManager fonts = FontManager.Init(TwoLanguages, DeviceLanguage.Of(device));

        // Only Korean counts as a change, since the others end up at the first entry; both
        // languages are drawn with the font named Chinese.
        Assert.Equal((isChanged, "Chinese"), (App.IsChangedLanguage, fonts.CurrentFontAsset?.Name));
    }

    [Fact]
    public void A_change_of_language_gives_listening_labels_font_and_style_anew_and_a_language_that_the_game_lacks_changes_nothing()
    {
        FontManager fonts = FontManager.Init(TwoLanguages, SystemLanguage.Unknown);
        Label sign = Kit.AddScreen("Screen").AddText("Sign", "MAX");
        // Marks the label as made for the current language, so its style stays as it is, with an
        // outline of 0, until the language really changes.
        FontChangeListener.AddTo(sign, Lettering.Alarm).AuthoredLanguage = fonts.CurrentLanguage;
        int changes = 0;
        fonts.RegisteListener(() => changes++);
        GameLoop.RunFrame();

        fonts.ChangeLanguage(SystemLanguage.Thai);
        ErrorLog.Expect("Thai");
        Assert.Equal((0, 0), (changes, sign.OutlineWidth));

        fonts.ChangeLanguage(SystemLanguage.Korean);
        Assert.Equal((1, 6), (changes, sign.OutlineWidth));
    }

    [Fact]
    public void A_language_without_a_font_is_written_in_the_english_one()
    {
        Typeface usual = Typeface.Default;
        Assets.Define("Spare/FontData_English", static () => Assets.Get<FontData>("Fonts/FontData_English")!);
        Label label = Kit.AddScreen("Screen").AddText("Text", "Hello");

        // The Spare folder has only the English font, so the one for Chinese is missing and the
        // English one has to step in.
        FontManager.Init(TwoLanguages with { ResourceFolderName = "Spare" }, SystemLanguage.Unknown);
        string drawnWith = label.Font.Name;
        // Put back before the checks, because a failed one would leave the spare font to later
        // tests.
        Typeface.Default = usual;

        ErrorLog.Expect("ChineseTraditional");
        Assert.Equal("Latin", drawnWith);
    }

    [Fact]
    public void The_toast_keeps_the_font_that_it_was_given_before_its_first_message()
    {
        var font = new Typeface("Fancy", 'a');

        // The font comes before there is any message to carry it, so it must be kept until Show
        // builds the label.
        SimpleToastMessage.SetFont(font, new LetterStyle(IsBold: false));
        SimpleToastMessage.Show("Hello");

        Label message = Scenes.FindObject("Notice")!.GetInChildren<Label>()!;
        Assert.Equal((font, false), (message.Font, message.IsBold));
    }
}
