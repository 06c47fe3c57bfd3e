/*
 * Passes calls on: the popup's price buttons come in here and go to CleanerCharging, while opening
 * and closing go to Windows or the button.
 */
namespace Brisolo;

/// <summary>The cleaning robots' button and popup.</summary>
public sealed partial class UIManager
{
    /// <summary>
    /// Built on first use and then kept, so later reads get the same button.
    /// </summary>
    public CleanerButton CleanerButton => field ??= CleanerButton.Build(Places.Left);

    public void OpenCleanerButton(bool showButton) => CleanerButton.Open(showButton);

    public void CloseCleanerButton() => CleanerButton.Close();

    public void CleanerUIOpen() => Windows.Open<CleanerView>();

    public void CleanerUIClose() => Windows.Close<CleanerView>();

    public void CleanerChargeAD() => CleanerCharging.ForVideo();

    public void CleanerChargeJewel() => CleanerCharging.ForJewels();

    public void CleanerChargeADReward() => CleanerCharging.LevelUpAndCharge();

    public void CleanerChargeReward(float seconds) => CleanerCharging.Add(seconds);
}
