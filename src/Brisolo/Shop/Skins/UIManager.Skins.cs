/*
 * Passes the calls for the skin screen and its button on to SkinDoor and keeps no state of its
 * own.
 */
namespace Brisolo;

/// <summary>The skin screen and its button.</summary>
public sealed partial class UIManager
{
    public void OpenSkinButtonUI(bool isAnimation) => GameFeatures.Get<SkinDoor>().ShowButton(isShown: true, isAnimation);

    public void CloseSkinButton() => GameFeatures.Get<SkinDoor>().ShowButton(isShown: false);

    /// <summary>
    /// If ShowEnable refuses, nothing opens and the callback never runs.
    /// </summary>
    public void SkinShopOpen(bool isForceOpen, Action? complete = null) => SkinDoor.Open(isForceOpen, behindDoors: true, complete);

    public void SkinShopOpenNoTransition(bool isForceOpen, Action? complete = null) => SkinDoor.Open(isForceOpen, behindDoors: false, complete);

    /// <summary>
    /// The callback runs after both the shop and the skin room have been told to close.
    /// </summary>
    public void SkinShopClose(Action? complete = null) => SkinDoor.Close(behindDoors: true, complete);

    public void SkinShopCloseNoTransition(Action? complete = null) => SkinDoor.Close(behindDoors: false, complete);
}
