using Game.StaffRoom;

namespace Game.Staff;

/// <summary>Brings the unlocked staff of the staff room, or the drawn staff that has a slot, into the restaurant.</summary>
static class StaffArrivals
{
    const float SecondsToLook = 1.2f;

    /// <summary>With <paramref name="init"/> everybody is simply there; otherwise newcomers say hello, and new levels sparkle.</summary>
    internal static void Update(bool init)
    {
        if (!StaffRoomManager.IsOpen)
            return;
        foreach ((int index, Staff staff) in gameManager.CurStage.Staffs.Index())
        {
            staff.ChangeStageStaff(gameManager.StageId, index);
            bool levelUp = !init && StaffRoomManager.LevelUpStaffList.Contains(index);
            if (staff.StaffRoomInst?.IsUnlock != true)
                continue;
            if (init)
                staff.StartWork();
            else if (!staff.Object.Active)
                staff.Arrive(levelUp);
            else if (levelUp)
                staff.Sparkle();
        }

        StaffRoomManager.LevelUpStaffList.Clear();
    }

    /// <summary>The same for drawn staff. The manager has the last body, which greets as a manager does.</summary>
    internal static void UpdateFormation(bool init)
    {
        if (!StaffManager.IsOn || gameManager.IsEventStage())
            return;
        for (int slot = 0; slot < Formation.SlotCount; slot++)
        {
            Staff staff = gameManager.CurStage.Staffs[slot == Formation.ManagerSlot ? ^1 : slot];
            staff.ChangeStaff(StaffManager.Formation.At(gameManager.StageId, slot));
            if (staff.StaffInst == null || staff.Object.Active)
                continue;
            if (init)
                staff.StartWork();
            else
                staff.Arrive(levelUp: false);
        }
    }

    /// <summary>The camera goes to see the first who was unlocked during one visit to the staff room, once that is over.</summary>
    internal static void LookAt(StaffRoomInst record)
    {
        if (record.Stage != gameManager.StageId || gameManager.CurStage.Staffs.ElementAtOrDefault(record.Index) is not { } staff
            || uiManager.Windows.Get<StaffRoomView>() is not { FocusStaff: false } screen)
            return;
        screen.FocusStaff = true;
        followCamera.FocusFirst(new FocusInfo(staff.Object) { FocusTime = SecondsToLook });
    }

    internal static void SendHome()
    {
        foreach (Staff staff in gameManager.CurStage.Staffs)
            (staff.Object.Active, staff.Object.LocalPosition) = (false, staff.StartPos);
    }
}
