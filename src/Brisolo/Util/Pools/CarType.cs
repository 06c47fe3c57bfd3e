namespace Brisolo;

/// <summary>Cars that come to the drive-through window.</summary>
public enum CarType
{
    Car01,
    Car02,
    Car03,
    Car04,
    Car05,
    EventCar01,
    EventCar02,
    EventCar03,
    Total,
}
