using Vantrel.Statics;

namespace Brisolo;

/// <summary>The table where food is packed for drivers.</summary>
public sealed class PackageTableData(string upgradableObjectDataKey) : StaffedStationData(upgradableObjectDataKey)
{
    /// <summary>Seconds to lay one food into a package.</summary>
    public LevelTable DelayLevel { get; } = new(EAbilityType.Delay_Pixed, [2], [1.5f, 1.5f, 1.5f], [1, 1, 1]);

    /// <summary>How many packages the table holds.</summary>
    public LevelTable MaxItemValueLevel { get; } = new(EAbilityType.MaxStackCount_Point, [6], [8, 8, 8], [10, 10, 10]);

    protected override IEnumerable<LevelTable> Tables => [DelayLevel, MaxItemValueLevel];
}
