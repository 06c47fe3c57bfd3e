using Vantrel.Statics;

namespace Game.StaffRoom;

/// <summary>Gives the staff that a pack holds, for several stages at once.</summary>
static class ManagerPacks
{
    const float SecondsBeforeShow = 0.5f;

    /// <summary>Where nobody is sold as a product, a pack holds the manager, whom others hire for money.</summary>
    static StaffRoomInst? StaffIn(int stageId) => StaffRoomData.GetStageInAppStaff(stageId) ?? StaffRoomData.GetLastStageStaff(stageId);

    /// <summary>Only who can be had in no other way is taken back: the player may have paid for the others himself.</summary>
    internal static void SetOwned(bool isOwned, params ReadOnlySpan<int> stageIds)
    {
        foreach (int stageId in stageIds)
        {
            if (isOwned)
                StaffRoomManager.StageStaffUnlock(StaffIn(stageId), enable: true, newStaff: false);
            else
                StaffRoomManager.StageInAppStaffUnlock(stageId, enable: false);
        }
    }

    internal static void Grant(Action closeOffer, params int[] stageIds)
    {
        // Give first: quitting before the show must not lose what was paid for.
        SetOwned(isOwned: true, stageIds);
        Common.Helper.CheckPlayTime(SecondsBeforeShow, () =>
        {
            closeOffer();
            int here = gameManager.StageId;
            if (!stageIds.Contains(here) || StaffIn(here) is not { } staff)
                return;
            if (uiManager.Windows.Top is StaffRoomView screen)
                screen.GetStaffRoomForm(staff.Index)?.Celebrate();
            else
                StaffRoomManager.StaffUpdate(init: false);
        });
    }
}
