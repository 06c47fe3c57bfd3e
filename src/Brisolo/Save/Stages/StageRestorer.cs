using Brisolo.Save;
using Vantrel.BuildTools;

namespace Brisolo;

/// <summary>Makes a stage that was just put up, and everybody in it, as its record says.</summary>
public sealed class StageRestorer : IFeature
{
    bool IFeature.IsVital => true;

    public static void LevelObjectSetting()
    {
        StartAtDoorInNewVersion(gameManager.CurInstanceData!);
        StageMemory.Restore(gameManager, gameManager.CurInstanceData!);
    }

    void IFeature.EnterStage() => LevelObjectSetting();

    /// <summary>In a new version walls may stand where the player stood.</summary>
    static void StartAtDoorInNewVersion(InstanceSaveData record)
    {
        string mark = $"Player_Init_{gameManager.StageId}_{BuildSetting.VERSION}";
        if (Preferences.GetBool(mark))
            return;
        Preferences.SetBool(mark, true);
        record.playerLastPosition = record.playerLastAngle = "";
        record.playerLastZone = nameof(Zone.Zone_1);
    }
}
