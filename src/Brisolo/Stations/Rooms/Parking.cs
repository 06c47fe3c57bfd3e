namespace Brisolo;

/// <summary>The car park. Every car overstays, and pays only when the cook gives it a ticket.</summary>
public sealed class Parking : Amenity
{
    const int PRICE_RATE = 6;               // times the price of a food
    const int maxCarCount = 3;              // in the line

    /// <summary>For each space: the way from the front of the line into it, and the way out. No car drives to a way's first point.</summary>
    public Vector3[][] parkingPath = [];
    public Vector3[][] driveOutPath = [];

    /// <summary>The cars that wait for a space, and their way in.</summary>
    public WaitingLine<Car> Line { get; } = new(DriveCarSpawner.carSize);

    /// <summary>The cars that drive in or out, or want to. There is room for one: they take turns.</summary>
    public Claim Aisle { get; } = new();

    public bool isCarMax => Line.Members.Count >= maxCarCount;

    protected override long Price => PRICE_RATE * Order.UnitPrice(stageItem, withDecorations: false);

    /// <summary>A car has reached the space that it claimed. It stays until its <see cref="CarMovement.outPathStart"/> is set.</summary>
    public void UseParking(Car car, int index) => ((ParkingEnforcement)Points[index]).Park(car);
}
