namespace Vantrel.Statics;

/// <summary>What it takes for drawn staff to pass a level, and what that brings.</summary>
public sealed record StaffUpgradeInfo(
    int Level, int NeedExp, ECurrencyType UpgradeCostType, int UpgradeCostValue,
    float IncreaseSpeedAmount, int IncreaseCapacityAmount, int IncreaseIncomeAmount);
