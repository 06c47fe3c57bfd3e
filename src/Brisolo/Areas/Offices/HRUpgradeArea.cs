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
        if (gameManager.IsEventStage())
            uiManager.WorkerEventUpgradeUIOpen(Zone);
        else
            uiManager.HRUpgradeUIOpen(Zone);
    }

    public override void CloseUI()
    {
        uiManager.PlayerTotalUpgradeUIClose();
        uiManager.HRUpgradeUIClose();
    }

    /// <summary>Unless it is forced, once for each visit: whoever closes the screen wants to walk away.</summary>
    public void StaffUIOpenNoTransition(bool forceOpen)
    {
        if (TryEnter(forceOpen))
            uiManager.StaffUIOpenNoTransition(forceOpen);
    }

    /// <summary>The same behind closing doors.</summary>
    public void StaffUIOpen(bool forceOpen)
    {
        if (TryEnter(forceOpen))
            uiManager.StaffUIOpen(forceOpen);
    }

    protected override void OnStart()
    {
        SceneObject? look = HrRoomObjects.ElementAtOrDefault(gameManager.IsStaffHired ? 0 : gameManager.ABStaffRoom) ?? HrRoomObjects.FirstOrDefault();
        Array.ForEach(HrRoomObjects, other => other.Active = other == look);
    }

    protected override void Welcome(bool isJustBuilt)
    {
        // Drawn staff is known by the second restaurant: a new office need not show it again.
        if (gameManager.IsStaffHired)
            OpenUI();
        else if (gameManager.ABStaffRoom > 0 && !(isJustBuilt && gameManager.ABStaffRoom == Switches.StaffDraws && gameManager.StageId != 0))
            StaffUIOpenNoTransition(forceOpen: isJustBuilt);
    }

    protected override void SeeOff()
    {
        CloseUI();
        _enterStaffUI = false;
    }

    bool TryEnter(bool isForced)
    {
        if (gameManager.isLoading || gameManager.StageChangeWait || !(isForced || (PlayerSpot.IsPlayerFree && !_enterStaffUI)))
            return false;
        _enterStaffUI = true;
        VirtualJoystick.Instance?.JoystickClear();
        return true;
    }
}
