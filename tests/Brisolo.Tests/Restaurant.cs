namespace Brisolo.Tests;

/// <summary>The real game, started and played without a window.</summary>
static class Restaurant
{
    public static Player Cook => Singletons.gameManager.CurStage.Player;

    /// <summary>Starts the game, from a folder of saves or anew, and lets time pass until the player may walk.</summary>
    public static void Open(string folder = "")
    {
        Launcher.Start(new GameOptions { Seed = 1, Date = new DateTime(2026, 1, 31), DataFolder = folder });
        for (int frame = 0; frame < 10 * Clock.FramesPerSecond && Singletons.gameManager is not { isLoading: false }; frame++)
            GameLoop.RunFrame(Clock.FrameSeconds);
        Assert.False(Singletons.gameManager.isLoading);
    }

    public static void PushStick(float x, float y, float seconds)
    {
        Singletons.Joystick.Hold(new Vector2(x, y));
        GameLoop.RunSeconds(seconds);
        Singletons.Joystick.Hold(null);
    }
}
