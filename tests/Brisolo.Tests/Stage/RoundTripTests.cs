/*
 * Plays in two restaurants, switches between them and kills the game at each distinct state that
 * the switch leaves on disk. The test first records the folder's texts frame by frame during one
 * switch, then starts the game from each of these copies. Whichever restaurant it starts in, the
 * other one's record and the overall achievements must be as they were left. GoTo makes a full
 * switch and checks the records on the way; Work keeps a restaurant busy beforehand.
 */
using Brisolo.Tests.Play;
using Brisolo.Tests.Save;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Stage;

/// <summary>Two restaurants, both busy.</summary>
public sealed class RoundTripTests : IDisposable
{
    /// <summary>
    /// Frames that are watched; the switch has to be over within them, which is checked after the
    /// loop.
    /// </summary>
    const int Moments = 100;

    readonly SaveFolder folder = new();

    static GameManager Game => Singletons.gameManager;

    public void Dispose() => folder.Dispose();

    [Fact]
    public void Both_are_found_as_they_were_left_also_after_a_kill_at_any_moment_of_the_switch()
    {
        Begin(folder.Path);
        Work();
        // The record of restaurant 0 as it was left, the measure for the rest of the test.
        string first = GoTo(1);
        Work();
        RunUntil(() => WindowStack.IsScreenFree, seconds: 20);

        // What a kill leaves is what lies in the folder after that frame. Most frames leave the same.
        List<Dictionary<string, string>> disks = [];
        Game.SaveInstanceData();
        RunFrames(1);
        string achieved = Achieved();
        string? second = null;
        Assert.True(Game.StageChange(0));
        for (int frame = 0; frame < Moments; frame++)
        {
            RunFrames(1);
            // In the first frame in restaurant 0 the record of 1 is complete, and that of 0 must
            // not have changed yet.
            if (Game.StageId == 0 && second == null)
            {
                second = LastSave.Record(1);
                Assert.Equal(first, LastSave.Record(0));
            }

            // Writes what is still pending, so that the folder shows this very frame.
            Storage.Flush();
            if (folder.Texts() is var disk && !disks.Exists(known => known.SequenceEqual(disk)))
                disks.Add(disk);
        }

        Assert.False(Game.isLoading);
        GoTo(1);
        HashSet<int> startedIn = [];
        foreach (Dictionary<string, string> disk in disks)
        {
            folder.Fill(disk);
            Enter(folder.Path);
            startedIn.Add(Game.StageId);
            Assert.Equal(achieved, Achieved());
            // 1 - StageId is the other restaurant: a start in 0 checks the record of 1, a start in
            // 1 that of 0.
            Assert.Equal(Game.StageId == 0 ? second : first, LastSave.Record(1 - Game.StageId));
        }

        // Both starts must occur, or the copies would not span the moment of the switch.
        Assert.Equal([0, 1], startedIn.Order());
    }

    static void Work()
    {
        Routine building = Game.BuildAllCheat(7);
        Players.Newcomer().PlayUntil(() => building.IsDone, seconds: 120);
        // At least twenty more seconds of play, and then on until no window is open.
        double end = Clock.Now + 20;
        Players.Newcomer().PlayUntil(() => Clock.Now > end && Singletons.uiManager.Windows.Shown.Count == 0, seconds: 60);
    }

    static string Achieved() =>
        string.Join(' ', Game.InstanceData.Take(2).Select(static record => $"{record.stageStarLevel}/{record.stageStarExp}/{record.stageFlowIndex.Sum()}"))
        + $" {Game.GetMoney(0)} {Game.Jewel}";

    /// <summary>Gives the restaurant that was left, as it was saved. The one that is entered must be as it was saved before.</summary>
    static string GoTo(int stageId)
    {
        (int from, string kept) = (Game.StageId, LastSave.Record(stageId));
        Assert.True(Game.StageChange(stageId));
        Game.StageOpenings.StageOpen(stageId);
        Assert.False(Game.StageChange(from), "A switch during a switch is refused.");
        RunUntil(() => Game.StageId == stageId);
        // An empty record means that the restaurant was never entered, so there is nothing to
        // compare.
        if (kept != "{}")
            Assert.Equal(kept, LastSave.Record(stageId));
        RunUntil(() => !Game.isLoading);
        return LastSave.Record(from);
    }
}
