/*
 * Goes through the restaurants of StageLayouts, halves what is owed on their pads, enters the same
 * restaurant again and compares the pads before and after.
 */
using Brisolo.Content;
using Vantrel.Util;

namespace Brisolo.Tests.Save;

public class HalfPaidTests
{
    static GameManager Game => Singletons.gameManager;

    /// <summary>With all goals reached and nothing built, every pad of a restaurant is on offer.</summary>
    [Fact]
    public void Every_pad_of_every_restaurant_still_wants_the_rest_when_the_player_is_back()
    {
        Restaurant.Enter();
        foreach (int stageId in StageLayouts.Ids)
        {
            StageSwitch.Swap(stageId);
            Game.CurInstanceData!.stageFlowIndex.Refill(Game.CurStage.StageFlows.Select(static row => row.Progresses.Length));
            StageRestorer.LevelObjectSetting();
            // Halves are rounded up, so that 5 becomes 3 and 1 stays 1: a pad that is owed money
            // does not turn into a paid one here.
            foreach (PaidArea pad in Pads().Where(static pad => pad.MoneyOwed > 0))
                pad.SetPrice(pad.curCost.ToDictionary(static part => part.Key, static part => (part.Value + 1) / 2));
            string[] halfPaid = Rests();

            // Swapping to the stage that is already current stands for leaving and coming back.
            StageSwitch.Swap(stageId);
            Assert.Equal(halfPaid, Rests());
        }

        static string[] Rests() => [.. Pads().Select(static pad => $"{Game.StageId} {pad.Object.Name}: {pad.MoneyOwed} of {pad.WholeMoneyPrice}")];
    }

    static List<PaidArea> Pads() => Game.CurStage.Object.GetAllInChildren<PaidArea>(includeHidden: true);
}
