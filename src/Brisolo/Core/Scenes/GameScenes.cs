using Vantrel.Core;

namespace Brisolo;

/// <summary>The scenes of the game: one to boot, one to load, one to play in. A shop that wants a login begins with a fourth.</summary>
public static class GameScenes
{
    public const int Boot = 0;
    public const int Loading = 1;
    public const int Game = 2;
    public const int Consent = 3;

    public static void Define()
    {
        Scenes.Define(Boot, "Boot", () => new SceneObject("InitializeScene").Add<InitializeScene>());
        Scenes.Define(Loading, "Loader", BuildLoader);
        Scenes.Define(Game, "Game", GameScene.Build);
        Scenes.Define(Consent, "Consent", static () => Rv.ConsentScreen.Build(isFirstLogin: true));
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
