/*
 * Builds a stage one thing at a time and checks after each step that what is promised and what is
 * there agree. The first test looks at the land for sale, the second at the island's progress.
 */
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Stage;

/// <summary>What the star levels say holds at that moment.</summary>
public class PromiseTests
{
    /// <summary>One restaurant's second zone is land for sale, the other's a locked gate.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Land_lies_there_when_a_level_offers_it(int stageId)
    {
        EnterStage(stageId);
        DistrictArea[] land = Singletons.gameManager.CurStage.DistrictController!.TotalDistrictAreas;
        RepeatWhile(() => Array.Exists(land, static plot => plot.thisState != EDistrictAreaState.Expand), () =>
        {
            BuildFirst(1);
            GameLoop.RunSeconds(0.5f);
            // A plot that is unlocked but not yet expanded has to be visible, or nobody could buy
            // it.
            Assert.DoesNotContain(land, static plot => plot is { thisState: EDistrictAreaState.UnLock, Object.ActiveInHierarchy: false });
        });
    }

    [Fact]
    public void The_island_is_finished_with_the_last_thing_that_is_built()
    {
        EnterStage(StageManager.EVENT_STAGE_START_ID);
        RepeatWhile(static () => Singletons.gameManager.StageProgress < 100, static () =>
        {
            BuildFirst(1);
            GameLoop.RunSeconds(2);
            // A window left open could hold up the next purchase.
            Singletons.uiManager.Windows.Top?.Close();
            Singletons.gameManager.StageProgressCheck();
        });

        // At 100 percent nothing may be left for sale.
        Assert.Empty(PaidArea.OnOffer());
    }
}
