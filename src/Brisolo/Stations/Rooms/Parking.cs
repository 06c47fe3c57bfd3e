namespace Brisolo;

/// <summary>Where guests leave their cars while they eat.</summary>
public sealed class Parking : Component
{
    public MoneyArea moneyArea = null!;

    /// <summary>For each space: the way from the front of the line into it, and the way out. No car drives to a way's first point.</summary>
    public Vector3[][] parkingPath = [];
    public Vector3[][] driveOutPath = [];

    /// <summary>For each space: a car has claimed it.</summary>
    public bool[] isParkingUsed = [];

    public int maxCarCount = 3;

    /// <summary>The cars that wait for a space, and their way in.</summary>
    public WaitingLine<Car> Line { get; } = new(DriveCarSpawner.carSize);

    public bool isCarMax => Line.Members.Count >= maxCarCount;

    /// <summary>A free space; negative when there is none.</summary>
    public int GetParkingUseableIndex() => Array.IndexOf(isParkingUsed, false);

    /// <summary>A car has reached the space that it claimed. It stays until its <see cref="CarMovement.outPathStart"/> is set.</summary>
    public void UseParking(Car car, int index) => car.StopParticle();
}
