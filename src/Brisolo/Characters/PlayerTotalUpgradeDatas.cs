/*
 * Routes each lookup of the player's shared levels to one of two tables, by whether the current
 * stage is an event. The choice is made anew at every call and nothing is kept, so the same level
 * can give another figure or cost once the stage changes.
 */
using Vantrel.Statics;

namespace Brisolo;

/// <summary>The player's levels that do not belong to one restaurant. Events have a table of their own.</summary>
public static class PlayerTotalUpgradeDatas
{
    static bool IsOnEvent => gameManager.IsEventStage();

    /// <summary>
    /// The level is handed on as it comes, without a clamp like the one in Player.At.
    /// </summary>
    public static int GetPlayerUpgradeCapacity(int level) =>
        IsOnEvent ? PlayerTotalEventUpgradeData.GetPlayerUpgradeCapacity(level) : PlayerTotalUpgradeData.GetPlayerUpgradeCapacity(level);

    public static float GetPlayerUpgradeSpeed(int level) =>
        IsOnEvent ? PlayerTotalEventUpgradeData.GetPlayerUpgradeSpeed(level) : PlayerTotalUpgradeData.GetPlayerUpgradeSpeed(level);

    public static int GetPlayerUpgradePrice(int level) =>
        IsOnEvent ? PlayerTotalEventUpgradeData.GetPlayerUpgradePrice(level) : PlayerTotalUpgradeData.GetPlayerUpgradePrice(level);

    public static int GetPlayerUpgradeCapacityCost(int level) =>
        IsOnEvent ? PlayerTotalEventUpgradeData.GetPlayerUpgradeCapacityCost(level) : PlayerTotalUpgradeData.GetPlayerUpgradeCapacityCost(level);

    public static int GetPlayerUpgradeSpeedCost(int level) =>
        IsOnEvent ? PlayerTotalEventUpgradeData.GetPlayerUpgradeSpeedCost(level) : PlayerTotalUpgradeData.GetPlayerUpgradeSpeedCost(level);

    public static int GetPlayerUpgradePriceCost(int level) =>
        IsOnEvent ? PlayerTotalEventUpgradeData.GetPlayerUpgradePriceCost(level) : PlayerTotalUpgradeData.GetPlayerUpgradePriceCost(level);

    /// <summary>
    /// This limit depends on the stage too, so one read in a main restaurant must not be kept for
    /// an event.
    /// </summary>
    public static int GetMaxUpgradeCount() =>
        IsOnEvent ? PlayerTotalEventUpgradeData.GetMaxUpgradeCount() : PlayerTotalUpgradeData.GetMaxUpgradeCount();
}
