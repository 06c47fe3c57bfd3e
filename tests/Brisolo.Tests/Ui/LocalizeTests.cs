/*
 * Checks how labels and strings get their text from the Locale table by key. The constructor fills
 * that table from inline JSON and makes one label for the tests to localize. A missing key is
 * logged as well, so tests that use one also state the error they expect.
 */
using Vantrel.Localize;
using Vantrel.Statics;

namespace Brisolo.Tests.Ui;

public class LocalizeTests
{
    readonly Label label;

    public LocalizeTests()
    {
        GameLoop.Reset();
        Helper.Init(new Parser());
        // JSON turns the doubled backslash into a single one before the n; making a line break of
        // that pair is left to the code under test.
        DataBase.Parse<Locale>("""
            [
              { "key": "" },
              { "key": "Share", "zh_trad": "一人\\n{0}/{1}", "en": "{0} of {1}" },
              { "key": "Quiet" }
            ]
            """);
        label = new SceneObject("Label").Add<Label>();
    }

    [Fact]
    public void Players_read_traditional_chinese_with_line_breaks_and_numbers()
    {
        label.Localize("Share", 3, 5);

        Assert.Equal("一人\n3/5", label.Text);
        Assert.Equal("", "Quiet".Locale());
    }

    [Fact]
    public void A_key_without_a_text_stands_for_itself()
    {
        label.Localize("Missing");
        Assert.Equal("Missing", label.Text);

        label.Localize("");
        Assert.Equal("Missing", label.Text);
        ErrorLog.Expect("Not Found : Missing");
    }

    [Fact]
    public void A_change_of_language_brings_back_the_first_text_of_a_label()
    {
        label.Localize("Share", 3, 5);
        label.Localize("Missing");
        // Share was set first, so its text returns with 3 and 5, although Missing was shown last.
        LocaleHelper.OnChangeLanguage();

        Assert.Equal("一人\n3/5", label.Text);
        ErrorLog.Expect("Not Found : Missing");
    }
}
