using System.Text.Json.Nodes;
using Brisolo.Scripting;
using Vantrel.Statics;

namespace Game.StaffRoom;

/// <summary>Loads and saves the roster, and brings its staff to each stage. With another staff system its file is left alone.</summary>
public sealed class StaffRoomFeature : IFeature, ITellsState
{
    bool IFeature.IsVital => true;

    static bool IsOn => gameManager.ABStaffRoom == Switches.StaffRoom;

    static void IFeature.Reset() => StaffRoomManager.Reset();

    void IFeature.Load()
    {
        if (!IsOn)
            return;
        StaffRoomManager.LoadData();
        gameManager.InstanceData.ForEach(TakeOverWorkers);
    }

    void IFeature.EnterStage() => StaffRoomManager.StaffUpdate(init: true);

    void IFeature.Save()
    {
        if (IsOn)
            StaffRoomManager.Write();
    }

    /// <summary>The level, as players see it, of everybody who is unlocked here.</summary>
    void ITellsState.TellState(JsonObject state) => state["staff"] = new JsonObject(StaffRoomManager.CurStageStaff
        .Where(static staff => staff.IsUnlock)
        .Select(static staff => KeyValuePair.Create($"Staff{staff.Index + 1}", (JsonNode?)(staff.Level + 1))));

    /// <summary>Whoever hired workers before there was a staff room finds as many staff in it.</summary>
    static void TakeOverWorkers(InstanceSaveData record)
    {
        foreach (StaffRoomInst staff in StaffRoomData.StaffOf(record.stageId).Take(record.zoneWorkerCount[(int)Zone.Zone_1]))
        {
            if (staff is { IsUnlock: false, UnlockCostType: not ECurrencyType.InApp })
                StaffRoomManager.StageStaffUnlock(staff, enable: true, newStaff: false);
        }
    }
}
