using Brisolo.Content;

namespace Brisolo;

/// <summary>The scene in which the game is played. What stands in it is listed in <see cref="GameFeatures"/>.</summary>
static class GameScene
{
    internal static void Build()
    {
        foreach (int stageId in StageLayouts.Ids)
            Assets.Define<Template>(StageLayouts.PathOf(stageId), () => _ => BuildStage(stageId).Object);
        GameFeatures.Build();

        // A scene is taken down from its last object to its first: whoever cleans up then can tell that the game is over.
        Singletons.gameManager = new SceneObject("GameManager").Add<GameManager>();
        GameFeatures.Live.Load();
    }

    internal static void BuildCamera()
    {
        var camera = new SceneObject("Camera");
        camera.Add<Camera>();
        camera.Add<MyCamera>();
        camera.Add<FollowCamera>();
        camera.Add<AutoFrameRate>();
    }

    /// <summary>The restaurant with that id and its cook, still switched off.</summary>
    internal static Stage BuildStage(int stageId)
    {
        Stage stage = StageBuilder.Build(stageId);
        stage.Player = BuildPlayer(stage, StageLayouts.Of(stageId).FirstPosition);
        return stage;
    }

    static Player BuildPlayer(Stage stage, Place start)
    {
        var body = new SceneObject("Player", stage.Object)
        {
            LocalPosition = start.Position,
            LocalRotation = start.Rotation,
        };
        // Stations and pads know the player by the name of this object.
        NavAgent agent = People.AddFeet(body, StageBuilder.CookAreas);
        Player player = body.Add<Player>(player =>
        {
            player.ThisAgent = agent;
            player.ModelTransform = new SceneObject("Cook", body);
            player.FootFx = Effects.AddTo(new SceneObject("FootFX", body), "FootEffect1");
            player._speedUpParticle = Effects.AddTo(new SceneObject("SpeedUpFX", body), "FootEffect2");
            player.ClothChangeFx = Effects.AddTo(new SceneObject("ClothChangeFX", body), "ShineEffect");
            player.Hands = new Hands(player);
            BoostProps.AddTo(player);
            player.playerMaxObject = FullMarker.AddTo(stage.Object, default);
        });
        body.Add<PlayerMove>();
        return player;
    }
}
