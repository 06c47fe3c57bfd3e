using Brisolo;
using Brisolo.Scripting;
using Hearth;

namespace Measure;

/// <summary>The real game, without a window.</summary>
static class WholeGame
{
    const int MinutesToFill = 5;

    /// <summary>What every test pays.</summary>
    internal static void Start()
    {
        Launcher.Start(new GameOptions { Seed = 1, Date = new DateTime(2026, 1, 31) });
        while (Singletons.gameManager is not { isLoading: false })
            GameLoop.RunFrame();
    }

    /// <summary>With the plain player's own thinking, which is most of the bytes.</summary>
    internal static Action Frame()
    {
        Start();
        Routine building = Singletons.gameManager.BuildAllCheat();
        var player = new PlainPlayer(Habits.Plain);
        while (!building.IsDone || Clock.Now < MinutesToFill * 60)
            Play();
        return Play;

        void Play()
        {
            player.Play();
            GameLoop.RunFrame();
        }
    }
}
