/*
 * Drives one game frame by frame and makes several days of play look like one. When the clock
 * reaches the day's limit, the game is quit and started again from the same folder, nine hours
 * later. Totals are what earlier days left plus what today's player, clock and log show.
 */
using Brisolo;
using Brisolo.Scripting;
using Tools;

namespace Campaign;

/// <summary>
/// The plain player, who plays in one go, or quits after some minutes and comes back the next day. Time counts only while he
/// plays.
/// </summary>
sealed class Regular : IDisposable
{
    static readonly TimeSpan Night = TimeSpan.FromHours(9);

    readonly GameOptions options;
    /// <summary>
    /// Computed as a double, because the default of int.MaxValue minutes times 60 would overflow an
    /// int.
    /// </summary>
    readonly double secondsADay;
    readonly string folder = Directory.CreateTempSubdirectory("brisolo-campaign-").FullName;
    PlainPlayer today = new(Habits.Plain);
    List<Purchase> boughtBefore = [];
    double playedBefore;
    int errorsBefore;
    int nights;

    internal Regular(GameOptions options, int stageId, int minutesADay)
    {
        (this.options, secondsADay) = (options with { DataFolder = folder }, 60.0 * minutesADay);
        ToolGame.Start(this.options, stageId);
    }

    internal double SecondsPlayed => playedBefore + Clock.Now;

    internal int Errors => errorsBefore + Log.ErrorCount;

    internal string Thought => today.Thought;

    /// <summary>With their times as in <see cref="SecondsPlayed"/>.</summary>
    internal IEnumerable<Purchase> Bought => boughtBefore.Concat(today.Bought.Select(thing => thing with { Time = playedBefore + thing.Time }));

    internal void PlayFrame()
    {
        today.Play();
        GameLoop.RunFrame();
        if (Clock.Now >= secondsADay)
            Sleep();
    }

    public void Dispose()
    {
        GameLoop.Reset();
        Directory.Delete(folder, recursive: true);
    }

    void Sleep()
    {
        today.Stop();
        DateTime morning = Calendar.UtcNow + Night;
        GameLoop.Quit();
        (boughtBefore, playedBefore, errorsBefore) = ([.. Bought], SecondsPlayed, Errors);
        // The sums above read today's purchases, clock and error count, so they must be taken
        // before the player is replaced and the game restarted.
        today = new PlainPlayer(Habits.Plain);
        // The first options are kept, so seed 1 goes on with 2, 3 and so forth.
        ToolGame.Start(options with { Date = morning, Seed = options.Seed + ++nights });
    }
}
