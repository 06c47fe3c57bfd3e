/*
 * Checks three readers of outside data: the switches that time an event, the intervals between
 * adverts and spreadsheet text. The tests do not depend on one another and pass their input in as
 * text. The timer gets its time from a function, so no real clock is involved. In the advert test
 * the order of calls matters, because asking can move the count on.
 */
using Vantrel.Statics;

namespace Brisolo.Tests.Data;

public sealed class ScheduleTests
{
    [Theory]
    [InlineData("1", "2026/03/01/00/00", "2026-02-28 23:59", false, false)]
    [InlineData("1", "2026/03/01/00/00", "2026-03-01 00:00", true, true)]
    [InlineData("01", "2026/03/01/00/00", "2026-03-08 00:00", true, true)]
    [InlineData("1", "2026/03/01/00/00", "2026-03-08 00:30", false, true)]
    [InlineData("1", "2026/03/01/00/00", "2026-03-08 00:31", false, false)]
    [InlineData("2", "2026/03/01/00/00", "2026-03-02 00:00", false, false)]
    [InlineData("1", "March", "2026-02-01 00:00", false, false)]
    public void An_event_lasts_as_long_as_its_switches_say(string isOn, string start, DateTime now, bool isLive, bool isInGrace)
    {
        // The event runs from the 1st to the 8th of March, both limits included, and GRACE adds 30
        // minutes: 00:30 is still in grace, 00:31 is not. Both "1" and "01" switch it on, "2" does
        // not. A start that cannot be read logs an error and leaves the event off.
        DataBase.Parse<RemoteConfig>($$"""
            [{ "key": "" }, { "key": "ON", "value": "{{isOn}}" }, { "key": "FROM", "value": "{{start}}" },
             { "key": "UNTIL", "value": "2026/03/08/00/00" }, { "key": "GRACE", "value": 30 }]
            """);
        var timer = ActiveTimer.CreateFromRemoteConfig("ON", "FROM", "UNTIL", "GRACE", () => now);
        Assert.Equal(start == "March", ErrorLog.Take().Count > 0);

        Assert.Equal((isLive, isInGrace), (timer.IsLivePeriod, timer.IsGracePeriod));
        // Forcing makes the event live whatever its dates and switch say, and SetEnd then ends the
        // grace period as well.
        timer.ForceActive_ForCheat();
        Assert.True(timer.IsLivePeriod);
        timer.SetEnd();
        Assert.False(timer.IsGracePeriod);
    }

    [Fact]
    public void The_adverts_of_a_day_go_through_its_rows_in_order()
    {
        // Before any rows are parsed the answer is 30, and the miss is logged.
        Assert.Equal(30, InterstitialDynamicInterval.GetInterval(1, increaseCount: false));
        ErrorLog.Expect("not found list");

        new Parser().ParseStatic(nameof(InterstitialDynamicInterval), """
            [{}, { "day": 1, "order": 2, "count": 1, "interval": 45 }, { "day": 1, "order": 1, "count": 2, "interval": 60 },
                 { "day": 1, "order": 3, "count": 1, "interval": 20 }]
            """);

        // Each row serves as often as its count says, by order: 60 twice, 45 once, 20 once. The
        // fifth call is past the end and stays with the last row. Day 9 has no rows of its own and
        // uses those of day 1.
        Assert.Equal([60, 60, 45, 20, 20], Enumerable.Range(0, 5).Select(static _ => InterstitialDynamicInterval.GetInterval(9, increaseCount: true)));
        // The five calls for day 9 have not moved day 1 on.
        Assert.Equal(60, InterstitialDynamicInterval.GetInterval(1, increaseCount: false));
    }

    [Fact]
    public void A_spreadsheet_gives_numbers_where_it_can()
    {
        // Mixes all three kinds of line end. A comma in quotes does not split the cell, and the
        // quotes stay. The row with an empty first cell is left out, and a short row has only the
        // cells it was given.
        List<Dictionary<string, object>> rows = CSVReader.Read(new StringReader("name,price,heat\r\n\"a, b\",12,1.5\n,7,7\rsoup,dear\n"));

        Assert.Equal([["\"a, b\"", 12, 1.5f], ["soup", "dear"]], rows.Select(static row => row.Values.ToArray()));
        Assert.Equal(12, rows[0]["price"]);
    }
}
