/*
 * Checks how a label turns text with tags into glyphs, breaks lines, finds links and rewrites a
 * number. The tests set Text or call Write and then read Layout or PlainText. The constructor
 * fixes the size at 20, on which the expected sizes and line breaks rest.
 */
namespace Hearth.Tests;

public class TextTests
{
    readonly Label label;

    public TextTests()
    {
        label = new SceneObject("Label", new SceneObject("Canvas").Add<Canvas>().Object).Add<Label>();
        label.Size = 20;
    }

    [Fact]
    public void Tags_change_letters_until_they_are_closed()
    {
        label.Text = "a<color=#FF0000>b<size=50%>c</size></color><sprite=IconMoney>d";

        ReadOnlySpan<TextGlyph> letters = label.Layout.Glyphs;
        Assert.Equal("abcd", label.PlainText);
        // There are five glyphs for four letters, because the sprite takes a place in the layout
        // but not in PlainText. A colour of null means that no tag sets one.
        Assert.Equal([null, Color.FromHex("#FF0000"), Color.FromHex("#FF0000"), null, null], letters.ToArray().Select(letter => letter.Color));
        // 50% is taken of the label's size, which gives 10.
        Assert.Equal([20, 20, 10, 20, 20], letters.ToArray().Select(letter => letter.Size));
        Assert.Equal("IconMoney", letters[3].Sprite);
    }

    [Theory]
    [InlineData("3 < 5 > 2")]
    [InlineData("<color=blue-ish>")]
    [InlineData("<unknown>")]
    [InlineData("a <")]
    public void What_is_no_tag_is_shown_as_written(string text)
    {
        label.Text = text;
        Assert.Equal(text, label.PlainText);
    }

    /// <summary>
    /// Four full-width letters of size 20 fit into 80. The fourth would fit on the first line in
    /// both of the first two cases, and goes down only because of the rule.
    /// </summary>
    [Theory]
    [InlineData("歡迎光臨，請坐", 80, "歡迎光|臨，請坐")]            // no line begins with a comma
    [InlineData("今天吃「漢堡」", 80, "今天吃|「漢堡」")]            // or ends with an opening bracket
    [InlineData("升到 Level 12", 90, "升到 |Level 12")]             // words stay whole
    [InlineData("第一行\n第二行", 200, "第一行|第二行")]
    public void Lines_break_where_a_reader_expects_it(string text, float width, string lines)
    {
        label.Rect.Size = new Vector2(width, 200);
        label.Wraps = true;
        label.Text = text;

        // Letters on one line share their Y, so grouping by it gives back the lines in reading
        // order. The glyph of a written line break stays at the end of its line and is trimmed
        // off.
        string broken = string.Join("|", label.Layout.Glyphs.ToArray()
            .GroupBy(letter => letter.Y)
            .Select(line => string.Concat(line.Select(letter => letter.Letter.ToString())).TrimEnd('\n')));
        Assert.Equal(lines, broken);
    }

    [Fact]
    public void A_link_is_found_under_the_finger()
    {
        label.Text = "ab<link=rules>cd</link>";
        Rect text = label.Rect.ScreenRect;

        // The text is centred, so ab lies to the left of the middle and the linked cd to the
        // right.
        Assert.Null(label.LinkAt(text.Center - new Vector2(15, 0)));
        Assert.Equal("rules", label.LinkAt(text.Center + new Vector2(15, 0)));
    }

    [Fact]
    public void A_running_counter_allocates_nothing()
    {
        Span<char> digits = stackalloc char[8];
        // The first number and the read of its layout do the work that may allocate. The later
        // numbers have five digits as well.
        label.Write("10000");
        Assert.Equal(5, label.Layout.Glyphs.Length);
        long before = GC.GetAllocatedBytesForCurrentThread();

        for (int value = 10001; value < 10100; value++)
        {
            value.TryFormat(digits, out int length);
            label.Write(digits[..length]);
            // Reading the layout each time brings its cost into the measurement.
            _ = label.Layout;
        }

        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
