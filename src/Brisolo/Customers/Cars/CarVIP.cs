namespace Brisolo;

/// <summary>A car whose driver is in a hurry, orders more and pays double.</summary>
public sealed class CarVIP : Car
{
    public CarVIPType carType;

    public CarVIP() => isVIP = true;

    public override ECarType CarType => ECarType.VIP;

    public override void Spawn(DriveCarCounter minCounter, Zone zone)
    {
        base.Spawn(minCounter, zone);
        VipBalloon.Instance?.Init(VipType.Car, Object);
    }

    public override void GoHome() => objectPoolManager.PushToPool(carType, Object);
}
