using Vantrel.Statics;

namespace Brisolo;

/// <summary>What a counter and its cashier can do at each level.</summary>
public sealed class CounterData(string upgradableObjectDataKey) : StaffedStationData(upgradableObjectDataKey)
{
    /// <summary>Seconds that the cashier takes for one item.</summary>
    public LevelTable WorkerSellTimerLevel { get; } = new(EAbilityType.Delay_Pixed, [1.3f], [0.9f, 0.9f, 0.9f], [0.5f, 0.5f, 0.5f]);

    protected override IEnumerable<LevelTable> Tables => [WorkerSellTimerLevel];
}
