using Vantrel.Core;

namespace Brisolo;

/// <summary>The three scenes of the game: one to boot, one to load, one to play in.</summary>
public static class GameScenes
{
    public const int Boot = 0;
    public const int Loading = 1;
    public const int Game = 2;

    public static void Define()
    {
        Scenes.Define(Boot, "Boot", () => new SceneObject("InitializeScene").Add<InitializeScene>());
        Scenes.Define(Loading, "Loader", BuildLoader);
        Scenes.Define(Game, "Game", GameScene.Build);
    }

    static void BuildLoader()
    {
        var app = new SceneObject("App");
        app.Add<App>();
        app.Add<AppInfomation>();
        app.Add<Vantrel.Core.Manager>();
        new SceneObject("Loader").Add<Loader>();
    }
}
