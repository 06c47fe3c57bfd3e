namespace Brisolo;

/// <summary>A car that parks, and stays until it is sent away.</summary>
public sealed class CarParking : Car
{
    public ParkingCarType carType;

    public override ECarType CarType => ECarType.Parking;

    public override void GoHome() => objectPoolManager.PushToPool(carType, Object);
}
