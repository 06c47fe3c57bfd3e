using Vantrel.Statics;

namespace Brisolo;

/// <summary>The window for drivers.</summary>
public sealed class DriveCarCounterData(string upgradableObjectDataKey) : StaffedStationData(upgradableObjectDataKey)
{
    /// <summary>Seconds that the cashier takes for one package.</summary>
    public float WorkerSellTimer { get; init; } = 1.5f;

    /// <summary>What each car pays more here.</summary>
    public LevelTable SellPriceLevel { get; } = new(EAbilityType.IncreaseSellPrice_Point, [0], [10, 10, 10], [20, 20, 20]);

    protected override IEnumerable<LevelTable> Tables => [SellPriceLevel];
}
