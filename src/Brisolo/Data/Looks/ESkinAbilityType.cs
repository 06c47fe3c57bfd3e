namespace Vantrel.Statics;

/// <summary>What a skin is good for.</summary>
public enum ESkinAbilityType
{
    None,
    PlayerSpeedUp,
    PlayerCapUp,
    SinglePriceUp,
    PackagePriceUp,
    StaffSpeedUp,
    StaffCapUp,
    StaffMore,
    MachineSpeedUp,
}
