namespace Brisolo;

/// <summary>Cars that park.</summary>
public enum ParkingCarType
{
    Car01,
    Car02,
    Car03,
    Car04,
    Car05,
    Total,
}
