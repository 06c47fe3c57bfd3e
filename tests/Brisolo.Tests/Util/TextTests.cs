/*
 * Pins down the text forms that numbers, names and stored data are turned into. Numbers are also
 * read back, which shows what the short form loses. Stored files depend on some of these forms, so
 * an expected value here cannot be changed without touching what is already saved.
 */
using Vantrel.Util;

namespace Brisolo.Tests.Util;

public class TextTests
{
    /// <summary>
    /// Each unit stands for another factor of 1000, and digits are cut, not rounded: 999999999
    /// becomes 999B and not 1.00C, and reads back as 999000000.
    /// </summary>
    [Theory]
    [InlineData("999", "999", "999")]
    [InlineData("1000", "1.00A", "1000")]
    [InlineData("12345", "12.3A", "12300")]
    [InlineData("999999999", "999B", "999000000")]
    [InlineData("1000000000", "1.00C", "1000000000")]
    public void Large_numbers_are_cut_to_three_digits_and_a_unit(string value, string text, string readBack)
    {
        Assert.Equal(text, BigInteger.Parse(value).ToUnitString());
        Assert.Equal(BigInteger.Parse(readBack), BigIntegerUtil.ParseFromUnitString(text));
    }

    [Fact]
    public void Units_go_on_after_Z()
    {
        // Z is the 26th unit; after it the letters double, so 1000 to the power of 27 is AA.
        Assert.Equal("1.00Z", BigInteger.Pow(1000, 26).ToUnitString());
        Assert.Equal("1.00AA", BigInteger.Pow(1000, 27).ToUnitString());
        Assert.Equal(BigInteger.Pow(1000, 27), BigIntegerUtil.ParseFromUnitString("1.00AA"));
    }

    /// <summary>
    /// Four digits without a unit are refused too, since the short form would write 1234 as 1.23A.
    /// </summary>
    [Theory]
    [InlineData("A1")]
    [InlineData("1234")]
    [InlineData("-1")]
    [InlineData("")]
    public void What_is_no_unit_text_is_worth_nothing(string text) => Assert.Equal(0, BigIntegerUtil.ParseFromUnitString(text));

    [Fact]
    public void Texts_are_changed_as_stored_files_expect_them()
    {
        Assert.Equal("d41d8cd98f00b204e9800998ecf8427e", "".Md5Sum());
        // The 24 characters hold 16 bytes, two for each of the 8 letters, so the text is not coded
        // as UTF-8.
        Assert.Equal("VQBzAGUAcgBEAGEAdABhAA==", "UserData".EncodeToBase64());
        Assert.Equal("UserData", "VQBzAGUAcgBEAGEAdABhAA==".DecodeFromBase64());
        Assert.Equal("StageData", "stage_data".ConvertClassString());
        // An underscore vanishes between words but stays at the very start; the letter after it is
        // raised in both cases.
        Assert.Equal("_A", "_a".ConvertClassString());
        Assert.Equal("ABTest", "AB_test".ConvertClassString());
        Assert.Equal("abc...", "abcdef".Short(3));
        Assert.Equal(@"\u00e9a\u000a", "éa\n".UTF8());
        // A null answer drops the letter.
        Assert.Equal("b", "ab".ReplaceChar(letter => letter == 'a' ? null : letter));
    }
}
