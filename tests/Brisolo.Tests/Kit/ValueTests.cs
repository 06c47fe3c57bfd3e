/*
 * Pins down two small value holders: Observable tells its listeners about assignments, even of an
 * equal value, while BufferedValue only reports whether its value differs from the one last
 * confirmed.
 */
using Vantrel.Util;

namespace Brisolo.Tests;

public sealed class ValueTests
{
    [Fact]
    public void Listeners_hear_every_assignment_and_all_hear_a_refresh()
    {
        var count = new Observable<int>();
        List<string> heard = [];
        count.OnValueChanged.AddListener((before, now) => heard.Add($"first {before}>{now}"));
        void Gone(int before, int now) => heard.Add("gone");
        count.OnValueChanged.AddListener(Gone);
        count.OnValueChanged.RemoveListener(Gone);

        count.Value = 5;
        count.Value = 5;
        // The refresh reaches the earlier listener too, with the present value as both old and
        // new, which is why "first 5>5" is expected twice: once from the second assignment, once
        // from here.
        count.OnValueChanged.AddListener((before, now) => heard.Add($"second {before}>{now}"), willRefreshImmediately: true);

        Assert.Equal(["first 0>5", "first 5>5", "first 5>5", "second 5>5"], heard);
    }

    [Fact]
    public void Only_another_value_counts_as_a_change()
    {
        var buffered = new BufferedValue<int>(7);
        // A new buffer counts as changed until its first Confirm, even though nothing was
        // assigned.
        Assert.True(buffered.IsChanged);
        buffered.Value = buffered.Confirm();
        Assert.Equal("7, False", buffered.ToString());
        buffered.Value = 8;
        Assert.Equal("8, True", buffered.ToString());
    }
}
