/*
 * Turns a finished stay into text: one row for the table of all stays, and on request four tables
 * about its income, piles, errands and purchases. It only reads the stay, and returns strings for
 * the caller to print.
 */
using Curve = Brisolo.Tables.Curve;

namespace Campaign;

/// <summary>A stay in words.</summary>
static class Report
{
    const int MinutesInRow = 5;

    /// <summary>
    /// Each title is as wide as its column in the row below, unit included: progress takes ten
    /// places, eight for the number and two for the percent sign. Change both together.
    /// </summary>
    internal const string Heading = "seed  restaurant  minutes  progress  stars  purchases  longest wait  at the start  longest rest     most money";

    internal static string Line(int seed, Stay stay, string[] misses) =>
        $"{seed,4}{stay.StageId,12}{stay.Minutes,9:0.0}{stay.Progress,8} %{stay.StarLevel + 1,7}{stay.Bought.Length,11}"
        + $"{stay.LongestWait().Seconds,12:0} s{stay.LongestWait(Pace.EarlyMinutes).Seconds,12:0} s"
        + $"{stay.LongestRest().Minutes,10:0.0} min{stay.MostMoney,15:N0}  {string.Join("; ", misses)}";

    internal static string Details(Stay stay) => string.Join('\n', [
        "\nminute  progress  units a minute  by the curve  tables taken",
        .. Income(stay),
        "\npile                         units",
        .. stay.Takings.OrderByDescending(static pile => pile.Value).Select(static pile => $"{pile.Key,-24}{pile.Value,10}"),
        "\nerrand                             seconds",
        .. stay.Doings.OrderByDescending(static doing => doing.Value).Select(static doing => $"{doing.Key,-32}{doing.Value,10:0}"),
        "\nminute     units  purchase",
        .. stay.Bought.Select(thing => $"{thing.Time / 60,6:0.0}{thing.Price / stay.MoneyUnit,10}  {thing.Name}"),
        "",
    ]);

    /// <summary>Goals are spread evenly over the curve, so the progress tells the place on it.</summary>
    static IEnumerable<string> Income(Stay stay) => stay.Moments.Chunk(60 * MinutesInRow).Select((moments, row) =>
    {
        // There is one moment a second, so a full row averages 300 of them. The last row may be
        // shorter: 120 moments in the third row are labelled minute 12, from 10 + 2.
        double progress = moments.Average(static moment => moment.Progress);
        // Average money a second, times 60, in units: 2 a second with a unit of 10 makes 12 units
        // a minute.
        double earned = 60 * moments.Average(static moment => moment.Earned) / stay.MoneyUnit;
        return $"{(row * MinutesInRow) + (moments.Length / 60.0),6:0}{progress,8:0} %{earned,16:0}{Curve.Income(progress / 100, 1),14}"
            + $"{moments.Average(static moment => moment.TablesTaken),8:0.0} of {moments[^1].Tables,2}";
    });
}
