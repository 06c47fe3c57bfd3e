/*
 * Supplies the built-in ladders that TotalUpgradeData falls back on for the main restaurants.
 */
namespace Vantrel.Statics;

/// <summary>The player's levels that all main restaurants share.</summary>
public sealed class PlayerTotalUpgradeData : TotalUpgradeData<PlayerTotalUpgradeData>, IUpgradeLadder
{
    const int LastLevel = 20;

    /// <summary>
    /// The second argument of Range is a count, so this gives 21 values, 2 to 22, for levels 0 to
    /// 20.
    /// </summary>
    public static int[] Capacities { get; } = [.. Enumerable.Range(2, LastLevel + 1)];

    /// <summary>
    /// Decimal keeps the 0.15 steps exact until the cast; level 20 gives 6.
    /// </summary>
    public static float[] Speeds { get; } = [.. Enumerable.Range(0, LastLevel + 1).Select(level => (float)(3 + (0.15m * level)))];

    public static int[] Costs { get; } =
    [
        60, 300, 600, 900, 2000, 3000, 4000, 5000, 6000, 8000, 12000, 15000, 18000, 21000, 24000,
        80000, 100000, 110000, 162000, 176000, 190000,
    ];

    public static int[] PriceCosts { get; } =
    [
        300, 600, 900, 2000, 3000, 4000, 5000, 6000, 8000, 12000, 15000, 18000, 21000, 24000, 27000,
        100000, 110000, 120000, 176000, 190000, 204000,
    ];
}
