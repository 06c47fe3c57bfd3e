using Brisolo.Content;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>Starts the game. From then on whoever called keeps it going with <see cref="GameLoop.RunFrame"/>.</summary>
public static class Launcher
{
    public static void Start(GameOptions options)
    {
        ForgetGame();
        RemoteConfig.Overrides = options.Switches;
        Calendar.StartAt(options.Date, options.UtcOffset);
        if (options.DataFolder.Length > 0)
            Storage.Folder = options.DataFolder;
        Calendar.Skip(TimeSpan.FromDays(Cheats.Day));
        if (options.Seed is { } seed)
            Dice.Seed(seed);
        GameScenes.Define();
        Scenes.Load(GameScenes.Boot);
    }

    /// <summary>As if the program had just begun and made its content known.</summary>
    public static void Reset()
    {
        ForgetGame();
        Screen.Reset();
    }

    // The screen stays as it is: the window is there before the game.
    static void ForgetGame()
    {
        GameLoop.Reset();
        GameFeatures.Reset();
        AllContent.Define();
        DataBase.Clear();
        RemoteConfig.Overrides = [];
    }
}
