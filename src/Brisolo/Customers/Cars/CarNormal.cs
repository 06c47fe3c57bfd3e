namespace Brisolo;

/// <summary>A car that buys at a window.</summary>
public sealed class CarNormal : Car
{
    public CarType carType;

    public override ECarType CarType => ECarType.Normal;

    public override void GoHome() => objectPoolManager.PushToPool(carType, Object);
}
