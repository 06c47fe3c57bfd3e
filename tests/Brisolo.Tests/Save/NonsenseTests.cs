namespace Brisolo.Tests.Save;

/// <summary>
/// Every stored value is spoiled, with no copy to fall back to. To be quick, each start has many spoiled values;
/// tools/nonsense-test gives each its own start, which also names the value at fault.
/// </summary>
public sealed class NonsenseTests : IDisposable
{
    const int Starts = 12;

    readonly SaveFolder folder = new();

    static GameManager Game => Singletons.gameManager;

    public void Dispose() => folder.Dispose();

    [Theory]
    [InlineData("2147483647")]
    [InlineData("-7")]
    [InlineData("[true]")]
    [InlineData("null")]
    public void Whatever_a_value_holds_the_game_starts_plays_and_saves(string nonsense)
    {
        // The present game writes the kept save anew, with all that it has learned to store since.
        folder.CopyKept("QuarterOfAnHour");
        Effort usual = Start();
        GameLoop.Quit();
        var values = new StoredValues(folder.Texts().Where(static file => !file.Key.Contains('.')).ToDictionary());

        int starts = Environment.GetEnvironmentVariable("BRISOLO_ONE_BY_ONE") == null ? Starts : values.Names.Length;
        Assert.All(Enumerable.Range(0, starts).Select(start => (start, values.Names[start])), turn =>
        {
            folder.Fill(values.Spoil(index => index % starts == turn.start, nonsense));
            Effort effort = Start();
            Assert.InRange(effort.Frames, 0, usual.Frames);
            Assert.InRange(effort.Bytes, 0, 2 * usual.Bytes);
            PlayAndSave();
            Assert.All(ErrorLog.Take(), line => Assert.Matches("^In the save, | is damaged: ", line));

            Restaurant.Enter(folder.Path);
            // Spoiled grades may reach goals whose stars bring a level, and its jewels, at this start.
            Assert.InRange(Game.Jewel, 77, 99);
            GameLoop.Quit();    // or it would still be saving when the next turn fills the folder, and take that for another game
            Assert.Empty(ErrorLog.Take());
        });
    }

    Effort Start()
    {
        long before = GC.GetAllocatedBytesForCurrentThread();
        Restaurant.Begin(folder.Path);
        return new Effort(Clock.Frame, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    static void PlayAndSave()
    {
        Assert.InRange(Game.CurInstanceData!.stageStarLevel, 0, StarLevelHelper.GetMaxStarLevel(Game.StageId) - 1);
        Assert.InRange(Restaurant.Cook.MaxCount, 1, 100);
        Assert.True(Restaurant.Cook.ThisAgent.IsOnSurface);
        Restaurant.PushStick(1, 0, seconds: 1);
        Game.Jewel = 77;
        GameLoop.Quit();
    }

    /// <summary>What a start costs, in figures that are the same on every machine.</summary>
    sealed record Effort(long Frames, long Bytes);
}
