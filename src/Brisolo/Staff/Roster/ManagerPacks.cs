namespace Game.StaffRoom;

/// <summary>Gives the staff that a pack holds, for several stages at once.</summary>
static class ManagerPacks
{
    const float SecondsBeforeShow = 0.5f;

    static UIManager Ui => Singletons.uiManager;

    internal static void Grant(Action closeOffer, params int[] stageIds)
    {
        // Give first: quitting before the show must not lose what was paid for.
        Array.ForEach(stageIds, static stageId => StaffRoomManager.StageInAppStaffUnlock(stageId, enable: true));
        Common.Helper.CheckPlayTime(SecondsBeforeShow, () =>
        {
            closeOffer();
            if (!stageIds.Contains(Singletons.gameManager.StageId))
                return;
            if (Ui.Windows.Top is StaffRoomView screen)
                screen.InAppStaffForm?.Celebrate();
            else
                StaffRoomManager.StaffUpdate(init: false);
        });
    }
}
