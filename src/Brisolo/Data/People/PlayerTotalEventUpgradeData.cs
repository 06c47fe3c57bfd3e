namespace Vantrel.Statics;

/// <summary>The player's levels in a restaurant that is open for an event only.</summary>
public sealed class PlayerTotalEventUpgradeData : TotalUpgradeData<PlayerTotalEventUpgradeData>, IUpgradeLadder
{
    public static int[] Capacities { get; } = [2, 5, 8, 11, 14, 17];

    public static float[] Speeds { get; } = [3, 3.5f, 4, 4.5f, 5, 5.5f];

    public static int[] Costs { get; } = [60, 110, 180, 300, 500, 1000];

    public static int[] PriceCosts { get; } = [110, 180, 300, 500, 1000, 1400];
}
