namespace Vantrel.Statics;

/// <summary>Built-in upgrades, level by level. A price level is worth its own number.</summary>
public interface IUpgradeLadder
{
    static abstract int[] Capacities { get; }

    static abstract float[] Speeds { get; }

    /// <summary>What a level of capacity or of speed costs.</summary>
    static abstract int[] Costs { get; }

    static abstract int[] PriceCosts { get; }
}
