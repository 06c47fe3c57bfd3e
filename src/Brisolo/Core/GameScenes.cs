/*
 * Registers the recipes for the three scenes under fixed numbers. Launcher.Start calls Define
 * before it loads Boot by its number, so the scenes are known by then.
 */
using Brisolo.Content;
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
        // The builders are handed over as delegates and not called here.
        Scenes.Define(Boot, "Boot", () => new SceneObject("InitializeScene").Add<InitializeScene>());
        Scenes.Define(Loading, "Loader", BuildLoader);
        Scenes.Define(Game, "Game", BuildGame);
    }

    static void BuildLoader()
    {
        new SceneObject("App").Add<App>();
        new SceneObject("Loader").Add<Loader>();
    }

    static void BuildGame()
    {
        new SceneObject("StringManager").Add<StringManager>();
        Stage stage = BuildStage();
        new SceneObject("GameManager").Add<GameManager>(manager => manager.CurStage = stage);
    }

    static Stage BuildStage()
    {
        var place = new SceneObject("Stage01");
        var stage = place.Add<Stage>();
        StageLayout layout = FirstRestaurant.Layout;
        StageBuilder.Build(layout, place);
        stage.firstPosition = layout.FirstPosition.Position;
        // The position is local to the stage object, as the player is its child; moving the stage
        // moves the player along.
        var player = new SceneObject("Player", place) { LocalPosition = stage.firstPosition };
        stage.Player = player.Add<Player>();
        return stage;
    }
}
