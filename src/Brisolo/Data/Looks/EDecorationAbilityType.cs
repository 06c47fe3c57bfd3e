namespace Vantrel.Statics;

/// <summary>What a decoration is good for.</summary>
public enum EDecorationAbilityType
{
    None,
    SinglePriceUp,
    StaffMore,
}
