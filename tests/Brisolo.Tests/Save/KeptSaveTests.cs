/*
 * Loads copies of kept save folders and checks that the player loses nothing. The theory starts
 * the game on a copy, quits, starts again, lists the belongings restaurant by restaurant and hands
 * the lines to PinnedLines under the folder's name. The two facts check chosen figures of one
 * folder each.
 */
using System.Text.Json.Nodes;
using Brisolo.Scripting;

namespace Brisolo.Tests.Save;

/// <summary>Folders that earlier versions of the game left behind. They are never changed: players have the same ones.</summary>
public sealed class KeptSaveTests : IDisposable
{
    readonly SaveFolder folder = new();

    /// <summary>
    /// A folder added under Kept becomes a test case by itself, named after the folder.
    /// </summary>
    public static TheoryData<string> All => [.. Directory.GetDirectories(SaveFolder.Kept).Select(static kept => Path.GetFileName(kept))];

    public void Dispose() => folder.Dispose();

    [Theory]
    [MemberData(nameof(All))]
    public void Whatever_a_player_owned_in_an_earlier_version_is_his_in_this_one_and_stays_so(string name)
    {
        folder.CopyKept(name);
        Restaurant.Enter(folder.Path);
        // The second start reads what this version has written, so that a loss in saving shows as
        // well as one in loading.
        GameLoop.Quit();
        Restaurant.Enter(folder.Path);

        List<string> owned = [.. Belongings.OnHim(), .. Belongings.Here()];
        // Held in a local because the filter below runs while the loop swaps stages, and the
        // current number changes with each swap.
        int here = Singletons.gameManager.StageId;
        foreach (InstanceSaveData other in Singletons.gameManager.InstanceData.Where(record => record.stageProgress > 0 && record.stageId != here))
        {
            StageSwitch.Swap(other.stageId);
            owned.AddRange(Belongings.Here());
        }

        // A new station brings new goals, also to rows that were complete.
        PinnedLines.Check(name, [.. owned.Where(static line => !line.Contains(" flow[", StringComparison.Ordinal))]);
    }

    [Fact]
    public void The_first_quarter_of_an_hour_loads_with_its_money_stars_and_goals()
    {
        folder.CopyKept("QuarterOfAnHour");
        Restaurant.Enter(folder.Path);

        GameManager game = Singletons.gameManager;
        Assert.Equal((5720, 18), (game.Money, game.Jewel));
        Assert.Equal((5, 76), (game.CurInstanceData!.stageStarLevel, game.CurInstanceData.stageStarExp));
        // Zip ends with the shorter list, so rows beyond these nine are not compared.
        AssertReached([6, 4, 4, 4, 2, 6, 1, 0, 0]);
    }

    [Fact]
    public void A_finished_restaurant_and_half_of_the_next_load_with_their_staff_and_outfits()
    {
        folder.CopyKept("TwoRestaurants");
        Restaurant.Enter(folder.Path);

        GameManager game = Singletons.gameManager;
        Assert.Equal((1, 4654, 60), (game.StageId, game.Money, game.Jewel));
        AssertReached([6, 5, 7, 5, 4, 7, 6, 6, 1]);
        Assert.Equal(100, game.GetInstanceData(0)!.stageProgress);
        JsonObject state = GameState.Read();
        Assert.Equal((6, 3), ((int)state["workers"]!, (int)state["skinsOwned"]!));
    }

    /// <summary>The goals of each row, or more: a new one may be reached already.</summary>
    static void AssertReached(int[] goals) =>
        Assert.All(goals.Zip(Singletons.gameManager.StageFlowIndex), static row => Assert.True(row.Second >= row.First, $"{row}"));
}
