/*
 * Tests that countdowns and offline time follow the time that has really passed, not the hour a
 * local clock shows. LeaveAt starts a game at a date with its offset, sets three waits going,
 * notes them and quits; Start opens the same folder at another date. AssertHalfAnHourHasPassed
 * then compares old and new waits, so the two dates have to lie MinutesAway apart.
 */
using System.Text.RegularExpressions;
using Brisolo.Shop;
using Brisolo.Tests.Save;
using Vantrel.Util;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.TimeAway;

/// <summary>The player closes his game, and opens it where the clocks say something else.</summary>
public sealed partial class TimeZoneTests : IDisposable
{
    const int MinutesAway = 30;
    const string RecordsFile = "SQBuAHMAdABhAG4AYwBlAFMAYQB2AGUARABhAHQAYQA=";

    readonly SaveFolder folder = new();

    static GameManager Game => Singletons.gameManager;

    public void Dispose() => folder.Dispose();

    /// <summary>
    /// Each pair is half an hour apart in universal time. In the third, 02:45+02:00 is 00:45 and
    /// 02:15+01:00 is 01:15, although the local clock has gone back by thirty minutes.
    /// </summary>
    [Theory]
    [InlineData("2026-02-01T20:00:00+09:00", "2026-02-01T03:30:00-08:00")]
    [InlineData("2026-02-01T03:00:00-08:00", "2026-02-01T20:30:00+09:00")]
    [InlineData("2026-10-25T02:45:00+02:00", "2026-10-25T02:15:00+01:00")]
    [InlineData("2026-03-29T01:45:00+01:00", "2026-03-29T03:15:00+02:00")]
    public void No_time_zone_moves_a_wait(string leaves, string comesBack)
    {
        TimeSpan[] before = LeaveAt(leaves);

        Start(comesBack);

        AssertHalfAnHourHasPassed(before);
    }

    [Fact]
    public void A_save_without_offsets_counts_as_written_here_and_travels_from_then_on()
    {
        TimeSpan[] before = LeaveAt("2026-02-01T20:00:00+09:00");
        folder.Fill(folder.Texts().Where(static file => !file.Key.Contains('.')).ToDictionary(static file => file.Key, WithoutOffsets));

        Start("2026-02-01T20:30:00+09:00");
        AssertHalfAnHourHasPassed(before);

        // The waits are noted anew and saved by this game. 20:30+09:00 is 11:30 in universal time
        // and 04:00-08:00 is 12:00, again half an hour.
        before = Waits();
        GameLoop.Quit();
        Start("2026-02-01T04:00:00-08:00");
        AssertHalfAnHourHasPassed(before);
    }

    static void AssertHalfAnHourHasPassed(TimeSpan[] before)
    {
        Assert.All(Waits().Zip(before), static wait => Assert.Equal(MinutesAway, (wait.Second - wait.First).TotalMinutes, 0.1));
        Assert.Equal(MinutesAway * 60, Game.Offline.OfflineSeconds, 10.0);
    }

    static TimeSpan[] Waits() =>
    [
        TimeRewardHelper.CurrentTimeRewardInfo!.TimeLeft,
        Game.GetRemainOpendEventStageTime(StageManager.EVENT_STAGE_START_ID),
        GameFeatures.Get<NoAdsTime>().Left,
    ];

    /// <summary>
    /// One file holds its text in Base64, so the pattern would find nothing there without decoding
    /// it first.
    /// </summary>
    static string WithoutOffsets(KeyValuePair<string, string> file) => file.Key == RecordsFile
        ? Offset().Replace(file.Value.DecodeFromBase64(), "").EncodeToBase64()
        : Offset().Replace(file.Value, "");

    /// <summary>
    /// Takes the comma along, so that the entries before and after still join up.
    /// </summary>
    [GeneratedRegex("""\s*"\w+_Offset": ?"-?\d+",""")]
    private static partial Regex Offset();

    TimeSpan[] LeaveAt(string date)
    {
        Start(date);
        SellOne();
        while (TimeRewardHelper.CurrentTimeRewardInfo!.OrderIndex < 3)
            TimeRewardHelper.TryGetRewardWithAds();
        Game.StageManager.IsOpenEventStage();
        // Sixty minutes last through both half hours of the longer test.
        GameFeatures.Get<NoAdsTime>().Extend(minutes: 60);
        TimeSpan[] waits = Waits();
        GameLoop.Quit();
        return waits;
    }

    void Start(string date)
    {
        Launcher.Start(new GameOptions { Seed = 1, DataFolder = folder.Path }.With("--date", date));
        RunUntil(static () => Singletons.gameManager.OrNull() is { IsEndRestore: true }, seconds: 10);
        Game.Jewel = 20;
    }
}
