using Brisolo.Content;
using Vantrel.Util;

namespace Brisolo;

/// <summary>The stage that the player is in: puts it up, and sees that he stands on its floor.</summary>
public sealed class CurrentStage : IFeature
{
    /// <summary>Only this one stands in the scene.</summary>
    public Stage Stage { get; private set; } = null!;

    /// <summary>Where the player begins in this stage.</summary>
    public Vector3 Start => Stage.Object.ToWorld(Stage.firstPosition);

    bool IFeature.IsVital => true;

    /// <summary>Marks that the player has been in a stage.</summary>
    public static void TrySendStartLevelFirst(int stageId)
    {
        string key = $"gm_tsslf_{stageId}";
        if (!Preferences.Has(key))
            Preferences.SetInt(key, 1);
    }

    /// <summary>Builds the stage, still switched off. It gets its row first: a pad that wakes asks for its price.</summary>
    public void LoadStageObject(int stageId)
    {
        if (!StageLayouts.Has(stageId))
        {
            Log.Error($"Restaurant {stageId} is not there: the player comes to the first one.");
            gameManager.StageId = stageId = 0;
        }

        Stage = ObjectUtil.LoadAndInstantiate<Stage>(StageLayouts.PathOf(stageId))!;
        if (gameManager.GetStageData(stageId) is { } row)
            Stage.Init(row);
    }

    public void PlayerEscape() => Stage.Player.PutAt(Start);

    void IFeature.Load() => LoadStageObject(gameManager.StageId);

    void IFeature.EnterStage()
    {
        CreateAnimations.AreOn = false;
        if (!Stage.Exists())
            LoadStageObject(gameManager.StageId);
        objectPoolManager.StageItemInit(gameManager.StageId);
        Stage.Object.Active = true;
        Stage.CameraAngleSet();
        TrySendStartLevelFirst(gameManager.StageId);
    }

    /// <summary>A player who stands where no path leads back begins at the start.</summary>
    void IFeature.OpenStage()
    {
        CreateAnimations.AreOn = true;
        Player player = Stage.Player;
        if (!player.ThisAgent.IsOnSurface || !Common.Helper.CheckPath(player.ThisAgent, Start))
            PlayerEscape();
    }

    // Switched off first: stations and people give back what they hold while everything is still there.
    void IFeature.LeaveStage()
    {
        followCamera.CancelVisits();
        Stage.Object.Active = false;
        objectPoolManager.PushAll();
        Stage.Object.Destroy();
    }
}
