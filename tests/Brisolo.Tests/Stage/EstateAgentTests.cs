/*
 * Completes the last plot of the first restaurant and checks that it opens only after the agent's
 * scene, whether the player presses the button or leaves.
 */
using Brisolo.Content;
using Brisolo.Tests.Shop;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Stage;

public sealed class EstateAgentTests
{
    static GameManager Game => Singletons.gameManager;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void He_hands_over_the_last_plot_of_the_first_restaurant_which_is_not_lost_by_leaving(bool leaves)
    {
        Open();
        Offer(Game.DistrictArea[2]);
        Game.DistrictArea[2].CreateForCheat();
        RunUntil(() => Shopper.Sees("PlayButton"), seconds: 20);
        Assert.False(Game.DistrictArea[2].Opened.Active);

        // Goes to restaurant 1 and back to 0 without pressing; the plot must open all the same.
        if (leaves)
            Array.ForEach([1, 0], StageSwitch.Swap);
        else
            Shopper.Press("PlayButton");
        RunUntil(() => Game.DistrictArea[2].Opened.Active);
    }

    static void Offer(DistrictArea plot)
    {
        // Brings the land goals to the step of plot 2.
        Game.StageFlowIndex[(int)GoalRow.Land] = 2;
        plot.Object.Active = true;
    }
}
