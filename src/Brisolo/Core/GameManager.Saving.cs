using System.Collections;
using Brisolo.Save;

namespace Brisolo;

/// <summary>
/// Saving. The living restaurant is the truth while the game runs; a save copies it into its record and writes that.
/// Whoever changes something worth keeping saves at once; after a quiet minute the game does it by itself.
/// </summary>
public sealed partial class GameManager
{
    const double QuietSeconds = 60;

    double saveInstanceDataTime;

    /// <summary>The player is on his way to another restaurant: nothing here is fit to be copied.</summary>
    public bool StageChangeWait { get; private set; }

    /// <summary>Writes the purses and this restaurant.</summary>
    public void SaveInstanceData(bool forcedSave = false)
    {
        if (!maySave || CurInstanceData is not { } record)
            return;
        saveInstanceDataTime = Clock.Now;
        if (!StageChangeWait || forcedSave)
            CopyTo(record);
        record.Save();
    }

    void CopyTo(InstanceSaveData record)
    {
        record.stageFlowIndex.Clear();
        record.stageFlowIndex.AddRange(StageFlowIndex);
        record.stageProgress = StageProgress;
        ZoneProgressIndex.CopyTo(record.zoneProgressIndex, 0);
        ZoneWorkerCount.CopyTo(record.zoneWorkerCount, 0);
        ZoneWorkerMaxCountLevel.CopyTo(record.zoneWorkerMaxCountLevel, 0);
        ZoneWorkerMoveSpeedLevel.CopyTo(record.zoneWorkerMoveSpeedLevel, 0);
        ZoneActiveTableCount.CopyTo(record.zoneActiveTableCount, 0);
        StageMemory.Keep(this, record);
        CopyPlayerTo(record);
    }

    void CopyPlayerTo(InstanceSaveData record)
    {
        Player player = CurStage.Player;
        record.playerLastPosition = PlaceForm.Write(player.Object.Position);
        record.playerLastAngle = PlaceForm.Write(player.Object.Angles);
        record.playerLastZone = player.Zone.ToString();
        record.playerMaxCountLevel = PlayerMaxCountLevel;
        record.playerMoveSpeedLevel = PlayerMoveSpeedLevel;
        record.playerPriceUpLevel = PlayerPriceUpLevel;
        record.playerItems.Clear();
        record.playerItems.AddRange(player.GetItems.Where(item => item.Exists() && item.Object.Active).Select(item => item.itemType));
        record.playerItemCount.Clear();
        foreach ((ItemType kind, int count) in ItemCount)
            record.playerItemCount.Add(kind, count);
    }

    IEnumerator SaveCoroutine()
    {
        saveInstanceDataTime = Clock.Now;
        while (true)
        {
            if (Clock.Now > saveInstanceDataTime + QuietSeconds)
                SaveInstanceData();
            yield return Yielders.WaitForSeconds(1);
        }
    }
}
