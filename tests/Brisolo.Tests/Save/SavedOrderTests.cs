/*
 * Turns the lists of each stage into lines of text, one per list, and compares them with lines
 * kept from before. Lists writes them from the running game and the stage's layout; the test then
 * looks for each kept line among them. Stage 0 has its lines in Pinned, and the others are read by
 * PinnedInFile. The stages come from StageLayouts.Ids, so a new one is tested without any change
 * here.
 */
using System.Runtime.CompilerServices;
using Brisolo.Content;

namespace Brisolo.Tests.Save;

/// <summary>
/// Saves know stations and goals only by their place in a list. A list may grow at its end; any other change would give
/// what a player has bought to another station.
/// </summary>
public class SavedOrderTests
{
    /// <summary>
    /// Add names only at the end of a line. Altering or reordering what is there would make the
    /// test pass while existing saves point to the wrong station.
    /// </summary>
    static readonly Dictionary<int, string> Pinned = new()
    {
        [0] = """
            slots 0: Machine1, Counter1, Machine2, PackageTable, DriveWindow
            tables 0: Table1, Table2, Table3, Table4, Table5, Table6
            piles 0: MoneyPile, Counter1Money, DriveWindowMoney, Table1Money, Table2Money, Table3Money, Table4Money, Table5Money, Table6Money, Gift1Money, Gift2Money, Gift3Money, RestRoomMoney, DrinkBarMoney, CarParkMoney, KioskMoney, TakeOutTableMoney
            slots 1: Counter2, Machine3, Machine4
            tables 1: Table7, Table8, Table9, Table10, Table11, Table12
            piles 1: Counter2Money, Table7Money, Table8Money, Table9Money, Table10Money, Table11Money, Table12Money, GoodsTableMoney
            plots: Plot1Open, Plot2Open, Plot3Open
            goals 0: Table1, Machine1, Counter1, Table2, Counter1+1 Plot1, done
            goals 1: StaffOffice PlayerOffice, Table3, Machine1+1, done, DrinkBar, RestRoom, CarPark
            goals 2: Machine2, Machine2+1, Counter1+2, Machine1+2, Machine2+2, done
            goals 3: Table4, Table5, Table6, done, Zone2
            goals 4: Plot2, Plot3, done
            goals 5: Table1+1, Table2+1, Table3+1, Table4+1, Table5+1, Table6+1, Table1+2, Table2+2, Table3+2, Table4+2, Table5+2, Table6+2, done
            goals 6: PackageTable DriveWindow, DriveWindow+1, PackageTable+1, Kiosk, TakeOutTable, DriveWindow+2, PackageTable+2, done
            goals 7: Counter2, Machine3, Table7 Table8, Counter2+1, Table9 Machine4, Machine3+1, Table10 GoodsTable, Machine4+1, Table11 SkinRoom, Table12 Counter2+2, Machine3+2, Machine4+2, done
            goals 8: Table7+1, Table8+1, Table9+1, Table10+1, Table11+1, Table12+1, Table7+2, Table8+2, Table9+2, Table10+2, Table11+2, Table12+2, done
            """,
    };

    public static TheoryData<int> All => [.. StageLayouts.Ids];

    [Theory]
    [MemberData(nameof(All))]
    public void The_lists_that_saves_depend_on_only_grow_at_their_ends(int stageId)
    {
        Restaurant.EnterStage(stageId);
        string[] lists = [.. Lists(Singletons.gameManager, StageLayouts.Of(stageId))];

        // PinnedInFile is called only for a stage without an entry in Pinned. The comma added to
        // both sides makes the last name count as a whole: "plots: Plot1," does not match "plots:
        // Plot10," but does match "plots: Plot1, Plot2,". A list without a pinned line passes.
        foreach (string pinned in Pinned.GetValueOrDefault(stageId)?.Split('\n') ?? PinnedInFile(stageId, lists))
            Assert.True(lists.Any(list => $"{list},".StartsWith($"{pinned},", StringComparison.Ordinal)),
                $"Saves expect\n{pinned}\nbut find\n{string.Join('\n', lists)}");
    }

    /// <summary>The later restaurants have a file each. A new one gets it from its first run, which fails so that it is committed.</summary>
    static string[] PinnedInFile(int stageId, string[] lists, [CallerFilePath] string here = "")
    {
        // The compiler fills in the path of this source file, so the pinned file lands beside the
        // sources, where it can be committed, and not in the build output.
        string file = Path.Combine(Path.GetDirectoryName(here)!, "Pinned", StageLayouts.NameOf(stageId) + ".txt");
        if (File.Exists(file))
            return File.ReadAllLines(file);
        // An empty list ends with the space after its colon and is left out. Pinned as "plots: "
        // it would be compared as "plots: ," and fail as soon as the list got its first name.
        File.WriteAllLines(file, lists.Where(list => !list.EndsWith(' ')));
        throw new InvalidOperationException($"The lists are pinned now: commit {file}.");
    }

    static IEnumerable<string> Lists(GameManager game, StageLayout layout)
    {
        for (int zone = 0; zone < layout.Zones.Length; zone++)
        {
            yield return Line($"slots {zone}", game.ZoneNodes[zone].Select(slot => slot.createObject.Name));
            yield return Line($"tables {zone}", game.ZoneTables[zone].Select(table => table.Object.Name));
            yield return Line($"piles {zone}", game.ZoneMoneyAreas[zone].Select(pile => pile.Object.Name));
        }

        yield return Line("plots", game.DistrictArea.Select(plot => plot.Opened.Name));
        // A goal that gives nothing is written as "done" and not skipped, because it takes up a
        // place in the row that the later goals are counted from.
        foreach ((int row, Wish[] goals) in layout.Wishes.Goals().Index())
            yield return Line($"goals {row}", goals.Select(goal => goal.Gives == "" ? "done" : goal.Gives));

        static string Line(string list, IEnumerable<string> names) => $"{list}: {string.Join(", ", names)}";
    }
}
