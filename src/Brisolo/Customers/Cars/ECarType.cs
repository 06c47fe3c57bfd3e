namespace Brisolo;

/// <summary>What a car comes for.</summary>
public enum ECarType
{
    Normal,
    VIP,
    Parking,
    Total,
}
