/*
 * Forwards to StaffDoor: the button through the instance that GameFeatures holds, the screen
 * through static calls. The NoTransition methods differ from their counterparts only in passing
 * behindDoors as false. The optional complete action is handed on as it is, null included.
 */
using Game.StaffRoom;

namespace Brisolo;

/// <summary>The staff screen and its button.</summary>
public sealed partial class UIManager
{
    public void OpenHrRoomButton(bool isLoadReward) => GameFeatures.Get<StaffDoor>().ShowButton(isShown: true, isLoadReward);

    public void CloseHrRoomButton() => GameFeatures.Get<StaffDoor>().ShowButton(isShown: false, isLoadReward: true);

    public void StaffUIOpen(bool isForceOpen, Action? complete = null) => StaffDoor.Open(isForceOpen, behindDoors: true, complete);

    public void StaffUIOpenNoTransition(bool isForceOpen, Action? complete = null) => StaffDoor.Open(isForceOpen, behindDoors: false, complete);

    public void StaffUIClose(Action? complete = null) => StaffDoor.Close(behindDoors: true, complete);

    public void StaffUICloseNoTransition(Action? complete = null) => StaffDoor.Close(behindDoors: false, complete);
}
