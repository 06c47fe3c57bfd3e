/*
 * Checks numbers that are drawn as rows of digit pictures. PrintImageText lays out glyph objects
 * for each number, and Read turns them back into a string to compare; the variant with fixed
 * components fills Image slots that it is given. Further tests cover what happens to glyphs when a
 * printer is destroyed, changes its theme or prints again.
 */
using Vantrel.UI;

namespace Brisolo.Tests.Ui;

public class PictureDigitTests
{
    readonly SceneObject screen;

    public PictureDigitTests()
    {
        GameLoop.Reset();
        screen = Kit.AddScreen("Screen");
    }

    /// <summary>
    /// Uses the numeric value of CharacterType as an index: 0 to 9 are the digits, 10 the comma, 11
    /// the point, 12 plus and 13 minus.
    /// </summary>
    internal static string Read(PrintImageText printer) => string.Concat(printer.Shown.Select(static glyph => "0123456789,.+-"[(int)glyph.CharacterType]));

    /// <summary>
    /// Without a sign the minus is dropped too. Floats are rounded to two decimals, so 9.996
    /// carries over to 10.00. The magnitude of long.MinValue doesn't fit in a long, so plain
    /// negation would overflow.
    /// </summary>
    [Theory]
    [InlineData(0, true, "+0")]
    [InlineData(-1234567, true, "-1,234,567")]
    [InlineData(-1234567, false, "1234567")]
    [InlineData(long.MinValue, true, "-9,223,372,036,854,775,808")]
    [InlineData(2.5f, false, "2.50")]
    [InlineData(9.996f, false, "10.00")]
    [InlineData(-1000.05f, true, "-1,000.05")]
    public void A_number_takes_the_place_of_a_longer_one_glyph_by_glyph_from_the_left(object number, bool hasSignAndCommas, string shown)
    {
        PrintImageText printer = AddPrinter();
        (printer.NeedSign, printer.NeedComma) = (hasSignAndCommas, hasSignAndCommas);
        // Printed first so that glyphs of an older number exist, which the next one has to reuse
        // or remove.
        printer.PrintText(888_888_888_888);
        if (number is float fraction)
            printer.PrintText(fraction);
        else
            printer.PrintText(Convert.ToInt64(number, provider: null));
        GameLoop.RunFrame();

        Assert.Equal(shown, Read(printer));
        // Equal lists mean that the glyphs stand in reading order from left to right and that none
        // is left over among the children.
        Assert.Equal(printer.Shown, printer.Object.GetAllInChildren<ImageTextModuleOnCanvas>().OrderBy(static glyph => glyph.Object.Position.X));
        Assert.All(printer.Shown, static glyph => Assert.Same(
            ImageTextManager.Instance.GetTargetSprite(ImageTextTheme.Theme02, glyph.CharacterType), glyph.Object.GetInChildren<Image>()!.Picture));
    }

    [Fact]
    public void Glyphs_that_went_down_with_a_printer_are_not_handed_out_again()
    {
        PrintImageText gone = AddPrinter(), other = AddPrinter();
        gone.PrintText(7777777);
        // Destroying the printer takes its seven glyphs along; the other one must still get three
        // live glyphs for 777.
        gone.Object.Destroy();
        other.PrintText(777);

        Assert.Equal(3, other.Object.GetAllInChildren<Image>().Count);
    }

    [Fact]
    public void A_printer_with_pools_of_its_own_skips_the_themes_that_it_lacks_and_keeps_its_number_without_any()
    {
        PrintImageText printer = AddPrinter();
        printer.CreateInnerObjectPool();
        printer.PrintText(42);
        // Without a theme, printing logs an error and leaves 42 standing, whereas a theme missing
        // from the printer's own pools, as below, leaves no glyphs.
        printer.Theme = ImageTextTheme.None;
        printer.PrintText(1);
        ErrorLog.Expect("Please, Set 'Image Text Theme'");
        Assert.Equal("42", Read(printer));

        printer.Theme = ImageTextTheme.Theme01;
        printer.PrintText(1);
        Assert.Empty(printer.Shown);
    }

    /// <summary>
    /// There are four slots: 507 leaves the last one inactive, a negative number turns all of them
    /// off, and one too long for them shows as 9999.
    /// </summary>
    [Theory]
    [InlineData(507, "507")]
    [InlineData(-3, "")]
    [InlineData(123456, "9999")]
    public void Fixed_slots_fill_from_the_left(int number, string shown)
    {
        Image[] slots = [.. Enumerable.Range(0, 4).Select(_ => screen.AddPicture("Slot", "IconStar"))];
        screen.Add<PrintImageTextWithFixedImageComponents>(printer => printer.PrintImages = slots).PrintWithFixedImageComponent(number);

        Assert.Equal(
            shown.Select(static digit => ImageTextManager.Instance.GetTargetSprite(ImageTextTheme.Theme01, (CharacterType)(digit - '0'))),
            slots.Where(static slot => slot.Object.Active).Select(static slot => slot.Picture));
    }

    [Fact]
    public void A_lowered_comma_stands_a_quarter_lower_until_it_is_printed_again()
    {
        PrintImageText printer = AddPrinter();
        printer.NeedComma = true;
        printer.PrintText(1000);
        // Looked up on each call, as printing again may put another glyph in second place, where
        // 1,000 and 2,000 have their comma.
        UiRect Comma() => printer.Shown[1].Object.GetInChildren<Image>()!.Rect;

        printer.Shown[1].SetProperYPos();
        Assert.Equal(-Comma().Height / 4, Comma().AnchoredPosition.Y);

        printer.PrintText(2000);
        Assert.Equal(0, Comma().AnchoredPosition.Y);
    }

    /// <summary>
    /// The theme is set while the component is being added, and a frame runs before the printer is
    /// handed out for use.
    /// </summary>
    PrintImageText AddPrinter()
    {
        PrintImageText printer = screen.AddBox("Number").Object.Add<PrintImageText>(static digits => digits.Theme = ImageTextTheme.Theme02);
        GameLoop.RunFrame();
        return printer;
    }
}
