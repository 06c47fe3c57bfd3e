/*
 * Checks how numbers and times become text for labels. Decimals, whole numbers and large amounts
 * are compared with fixed strings or with CutOnPaper, which works on the written digits instead of
 * dividing. The timer tests call UIManager for characters, some of them returned and some written
 * into a buffer that the caller passes in.
 */
using System.Globalization;
using Brisolo.Game.Helper;
using Vantrel.Statics;

namespace Brisolo.Tests.Ui;

public class NumberTests
{
    readonly Label label;

    public NumberTests()
    {
        GameLoop.Reset();
        label = new SceneObject("Label").Add<Label>();
    }

    /// <summary>
    /// Digits beyond the precision are dropped, not rounded away from zero: 12.25 gives 12.2.
    /// Trailing zeros go too, and -0.04 loses its sign along with its digits.
    /// </summary>
    [Theory]
    [InlineData(1.5, 2, "1.5")]
    [InlineData(2, 2, "2")]
    [InlineData(12.25, 1, "12.2")]
    [InlineData(-0.25, 1, "-0.2")]
    [InlineData(-0.04, 1, "0")]
    [InlineData(-3, 2, "-3")]
    [InlineData(10.05, 2, "10.05")]
    public void Decimals_are_cut_and_end_with_the_last_that_counts(double number, int precision, string text)
    {
        TMP_IntegerText.SetText(label, number, precision);
        Assert.Equal(text, label.Text);
    }

    [Fact]
    public void Whole_numbers_stand_between_their_prefix_and_postfix()
    {
        TMP_IntegerText.SetText(label, 12, "x", "%");
        Assert.Equal("x12%", label.Text);
        TMP_IntegerText.SetText(label, int.MinValue);
        Assert.Equal("-2147483648", label.Text);
        // A null label has to be accepted without an exception.
        TMP_IntegerText.SetText(null, 7, "lost");
        TMP_IntegerText.SetText(label, 0);
        Assert.Equal("0", label.Text);
    }

    [Fact]
    public void From_a_million_on_an_amount_reads_as_if_it_were_cut_on_paper()
    {
        const int Hundredth = 10_000;
        // Steps by 0.01M up to a billion and by 0.01B from there. The counter is a long, so it can
        // pass int.MaxValue and end the loop instead of overflowing.
        for (long round = 100 * Hundredth; round <= int.MaxValue; round += round < 1_000_000_000 ? Hundredth : 1000 * Hundredth)
        {
            AssertReads(round);
            // The last amount before the next hundredth of a million, such as 1,239,999, which has
            // to read 1.23M and not 1.24M.
            AssertReads(round + Hundredth - 1);
        }

        void AssertReads(long amount)
        {
            string text = CutOnPaper(amount);
            CountText.Write(amount, label);
            Assert.Equal((text, text, text), (label.Text, CountText.Of(amount), RewardHelper.GetRewardDesc(ERewardType.Money, amount, "", "")));
        }
    }

    /// <summary>
    /// Fractions of a second are cut, and minutes don't turn into hours: 6000 seconds are 100
    /// minutes.
    /// </summary>
    [Theory]
    [InlineData(0, "00m 00s", "00:00")]
    [InlineData(5.9f, "00m 05s", "00:05")]
    [InlineData(125.7f, "02m 05s", "02:05")]
    [InlineData(5999, "99m 59s", "99:59")]
    [InlineData(6000, "100m 00s", "100:00")]
    public void Short_times_count_minutes_and_seconds(float seconds, string timer, string gauge)
    {
        UIManager ui = new SceneObject("UIManager", active: false).Add<UIManager>();

        Assert.Equal(timer, new string(ui.RefreshTimerUIText(seconds)));
        Assert.Equal(gauge, new string(ui.RefreshGaugeUIText(seconds)));
    }

    /// <summary>
    /// The input is in minutes: 3000 = 2 × 1440 + 120, so 2 days and 2 hours. The half minute in
    /// 90.5 is dropped.
    /// </summary>
    [Theory]
    [InlineData(20160, "14d 00h 00m", "14d 00:00")]
    [InlineData(3000, "2d 02h 00m", "2d 02:00")]
    [InlineData(600, "10h 00m", " 10:00")]
    [InlineData(90.5f, "1h 30m", "01:30")]
    [InlineData(0, "0h 00m", "00:00")]
    public void Long_times_leave_out_what_is_over(float minutes, string timer, string gauge)
    {
        UIManager ui = new SceneObject("UIManager", active: false).Add<UIManager>();
        char[] letters = "99d 99h 99m".ToCharArray();

        ui.RefreshDayTimerUIText(letters, minutes);
        label.WriteTimer(letters);
        Assert.Equal(timer, label.Text);

        // Writes into the buffer that still holds the timer; the gauge text is shorter, so
        // leftover letters must not reach the label.
        ui.RefreshGaugeDayUIText(letters, minutes);
        label.WriteTimer(letters);
        Assert.Equal(gauge, label.Text);
    }

    /// <summary>
    /// Needs an amount of at least seven digits. 1,234,567 has six digits after the unit's point,
    /// of which "23" are kept: 1.23M. For 1,200,000 "20" is trimmed to "2", and for 1,000,000 the
    /// point goes as well.
    /// </summary>
    static string CutOnPaper(long amount)
    {
        string figures = amount.ToString(CultureInfo.InvariantCulture);
        (int after, char unit) = figures.Length > 9 ? (9, 'B') : (6, 'M');
        string decimals = figures.Substring(figures.Length - after, 2).TrimEnd('0');
        return $"{figures[..^after]}{(decimals.Length > 0 ? "." : "")}{decimals}{unit}";
    }
}
