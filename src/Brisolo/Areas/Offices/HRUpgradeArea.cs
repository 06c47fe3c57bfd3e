namespace Brisolo;

/// <summary>The staff office. It opens the panel of its zone's hired workers or, where the game has staff, the staff's screen.</summary>
public sealed class HRUpgradeArea : Office
{
    bool _enterStaffUI;

    public Zone Zone { get; set; }

    /// <summary>The looks of the room, by <see cref="GameManager.ABStaffRoom"/>.</summary>
    public SceneObject[] HrRoomObjects { get; set; } = [];

    /// <summary>Where new staff appears.</summary>
    public SceneObject StaffSpawnTransform { get; set; } = null!;

    public override void OpenUI()
    {
        if (Game.IsEventStage())
            Ui.WorkerEventUpgradeUIOpen(Zone);
        else
            Ui.HRUpgradeUIOpen(Zone);
    }

    public override void CloseUI()
    {
        Ui.PlayerTotalUpgradeUIClose();
        Ui.HRUpgradeUIClose();
    }

    /// <summary>Unless it is forced, once for each visit: whoever closes the screen wants to walk away.</summary>
    public void StaffUIOpenNoTransition(bool forceOpen)
    {
        if (Game.isLoading || Game.StageChangeWait || !(forceOpen || (PlayerSpot.IsPlayerFree && !_enterStaffUI)))
            return;
        _enterStaffUI = true;
        VirtualJoystick.Instance?.JoystickClear();
        Ui.StaffUIOpenNoTransition(forceOpen);
    }

    protected override void OnStart()
    {
        SceneObject? look = HrRoomObjects.ElementAtOrDefault(Game.IsStaffHired ? 0 : Game.ABStaffRoom) ?? HrRoomObjects.FirstOrDefault();
        Array.ForEach(HrRoomObjects, other => other.Active = other == look);
    }

    protected override void Welcome(bool isJustBuilt)
    {
        // Drawn staff is known by the second restaurant: a new office need not show it again.
        if (Game.IsStaffHired)
            OpenUI();
        else if (Game.ABStaffRoom > 0 && !(isJustBuilt && Game.ABStaffRoom == Switches.StaffDraws && Game.StageId != 0))
            StaffUIOpenNoTransition(forceOpen: isJustBuilt);
    }

    protected override void SeeOff()
    {
        CloseUI();
        _enterStaffUI = false;
    }
}
