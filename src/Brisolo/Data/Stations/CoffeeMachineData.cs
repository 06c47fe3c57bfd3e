using Vantrel.Statics;

namespace Brisolo;

/// <summary>A machine that makes food or drinks.</summary>
public sealed class CoffeeMachineData(string upgradableObjectDataKey) : StationData(upgradableObjectDataKey)
{
    /// <summary>Seconds to make one item.</summary>
    public LevelTable DelayLevel { get; } = new(EAbilityType.Delay_Pixed, [2], [1.7f, 1.7f, 1.7f], [1.4f, 1.4f, 1.4f]);

    /// <summary>How many items the machine holds.</summary>
    public LevelTable MaxValueLevel { get; } = new(EAbilityType.MaxStackCount_Point, [6], [14, 14, 14], [20, 20, 20]);

    /// <summary>The upgrade pad's pictures by grade.</summary>
    public IReadOnlyList<UpgradeSprite> UpgradeSprite { get; init; } = [];

    protected override IEnumerable<LevelTable> Tables => [DelayLevel, MaxValueLevel];
}
