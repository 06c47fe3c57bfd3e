namespace Vantrel.Statics;

/// <summary>Built-in upgrades, level by level. The value of a price level is the level itself.</summary>
public interface IUpgradeLadder
{
    static abstract int[] Capacities { get; }

    static abstract float[] Speeds { get; }

    /// <summary>What a level of capacity or of speed costs.</summary>
    static abstract int[] Costs { get; }

    static abstract int[] PriceCosts { get; }
}
