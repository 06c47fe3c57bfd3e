/*
 * Starts the game through the Launcher with a fixed seed and checks that loading ends between 3
 * and 4.5 seconds.
 */
namespace Brisolo.Tests;

public class StartTests
{
    [Fact]
    public void The_restaurant_opens_a_few_seconds_after_the_start()
    {
        Launcher.Start(new GameOptions { Seed = 1 });

        GameLoop.RunSeconds(3);
        Assert.True(Singletons.gameManager.isLoading);

        GameLoop.RunSeconds(1.5f);
        Assert.False(Singletons.gameManager.isLoading);
        Assert.Equal("Game", Scenes.Current?.Name);
    }
}
