/*
 * Swaps a running restaurant for itself and compares the saves from before and after, then checks
 * that a refused change leaves the current restaurant and the loading flag alone.
 */
using Brisolo.Tests.Play;
using Brisolo.Tests.Save;
using Brisolo.Tests.Scripting;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Stage;

public sealed class StageSwitchTests
{
    static GameManager Game => Singletons.gameManager;

    [Fact]
    public void A_busy_restaurant_that_is_taken_down_and_put_up_again_is_as_it_was_left_and_plays_on()
    {
        Script.Run("until loading = false\ncheat BuildAllCheat 14\nautoplay 40");
        Game.SaveInstanceData();
        string left = LastSave.Read();

        // Id 0 again: the restaurant is rebuilt from its save, so any state that is not saved or
        // not restored shows up as a different text below.
        StageSwitch.Swap(0);

        Assert.Equal(left, LastSave.Read());
        Assert.Single(Scenes.FindAll<Brisolo.Stage>());
        GameFeatures.Live.OpenStage();
        Inspector inspector = Inspector.Hire();
        long earned = 0;
        Vantrel.Liftdeck.Analytics.AnalyticsHelper.Earned += (_, amount) => earned += amount;
        Players.Newcomer().PlayUntil(() => earned > 0, seconds: 60);
        Assert.Empty(inspector.Faults);
    }

    [Fact]
    public void A_restaurant_that_does_not_exist_is_refused_before_anything_is_taken_down()
    {
        Open();
        Brisolo.Stage here = Game.CurStage;

        Assert.False(Game.StageChange(77));
        Assert.False(Game.StageChange(0));

        // The refusal of 77 has to be logged as an error that names the id.
        ErrorLog.Expect("77");
        Assert.Equal((here, false), (Game.CurStage, Game.isLoading));
    }
}
