using Brisolo.Content;
using Vantrel.Util;

namespace Brisolo;

/// <summary>The stage that the player is in: puts it up, and sees that he stands on its floor.</summary>
public sealed class CurrentStage : IFeature
{
    /// <summary>The first stage stands in the scene from the start; the others are loaded when they are entered.</summary>
    public Stage First { get; } = GameScene.BuildStage(stageId: 0);

    public Stage Stage
    {
        get => field ?? First;
        set;
    }

    /// <summary>Where the player begins in this stage.</summary>
    public Vector3 Start => Stage.Object.ToWorld(Stage.firstPosition);

    bool IFeature.IsVital => true;

    static GameManager Game => Singletons.gameManager;

    /// <summary>Marks that the player has been in a stage.</summary>
    public static void TrySendStartLevelFirst(int stageId)
    {
        string key = $"gm_tsslf_{stageId}";
        if (!Preferences.Has(key))
            Preferences.SetInt(key, 1);
    }

    /// <summary>Puts up the stage. Its row comes first: a pad that wakes asks for its price.</summary>
    public void LoadStageObject(int stageId)
    {
        Singletons.objectPoolManager?.StageItemInit(stageId);
        Stage = stageId == 0 ? First : LoadStored(stageId) ?? ReturnToFirst(stageId);
        Stage.Object.Active = true;
    }

    public void PlayerEscape() => Stage.Player.PutAt(Start);

    void IFeature.Load() => Game.StageManager.Add(First);

    void IFeature.EnterStage()
    {
        CreateAnimations.AreOn = false;
        LoadStageObject(Game.StageId);
        Stage.CameraAngleSet();
        TrySendStartLevelFirst(Game.StageId);
    }

    /// <summary>A player who stands where no path leads back begins at the start.</summary>
    void IFeature.OpenStage()
    {
        CreateAnimations.AreOn = true;
        Player player = Stage.Player;
        if (!player.ThisAgent.IsOnSurface || !Navigation.HasCompletePath(player.Object.Position, Start, player.ThisAgent.AreaMask))
            PlayerEscape();
    }

    static Stage? LoadStored(int stageId)
    {
        Stage? stage = ObjectUtil.LoadAndInstantiate<Stage>(StageLayouts.PathOf(stageId));
        if (stage != null && Game.GetStageData(stageId) is { } row)
            stage.Init(row);
        return stage;
    }

    Stage ReturnToFirst(int missingId)
    {
        Log.Error($"Restaurant {missingId} is not there: the player comes to the first one.");
        Game.StageId = 0;
        return First;
    }
}
