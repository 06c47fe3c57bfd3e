/*
 * Opens and closes the upgrade panels, some through UpgradeHud and some straight through the
 * window stack. The three event methods open the same thing and differ only in the page they ask
 * for.
 */
namespace Brisolo;

/// <summary>The upgrade panels. Each takes the layout that the publisher's switch asks for by itself.</summary>
public sealed partial class UIManager
{
    /// <summary>
    /// Looked up on first use and then kept, so the feature has to be there by the time anything
    /// asks for it.
    /// </summary>
    public UpgradeHud Upgrades => field ??= GameFeatures.Get<UpgradeHud>();

    public bool canShowPlaque { get => Upgrades.canShowPlaque; set => Upgrades.canShowPlaque = value; }

    public void PlayPlaque(string adName) => Upgrades.PlayPlaque(adName);

    public void PlayerUpgradeUIOpen() => Windows.Open<PlayerUpgradeUI>();

    public void PlayerUpgradeUIClose() => Windows.Close<PlayerUpgradeUI>();

    public void PlayerTotalUpgradeUIOpen() => Upgrades.OpenTotal();

    public void PlayerTotalUpgradeUIClose() => Upgrades.CloseTotal();

    public void PlayerTotalEventUpgradeUIOpen(Zone zone) => Upgrades.OpenEvent(zone, onlyPage: null);

    public void PlyerEventUpgradeUIOpen(Zone zone) => Upgrades.OpenEvent(zone, PlayerTotalEventUpgradeUI.PlayerPage);

    public void WorkerEventUpgradeUIOpen(Zone zone) => Upgrades.OpenEvent(zone, PlayerTotalEventUpgradeUI.WorkerPage);

    /// <summary>
    /// The panel learns its zone through the callback, as Open itself takes no zone.
    /// </summary>
    public void HRUpgradeUIOpen(Zone zone) => Windows.Open<WorkerUpgradeUI>(panel => panel.Zone = zone);

    public void HRUpgradeUIClose() => Windows.Close<WorkerUpgradeUI>();

    public void OpenWorkUpgrade() => Upgrades.OpenWorkUpgrade();
}
