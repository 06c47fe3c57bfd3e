namespace Brisolo;

/// <summary>One space of the car park. Once its car has overstayed, the cook writes a ticket at the meter, and the car leaves.</summary>
public sealed class ParkingEnforcement : ServicePoint
{
    const float PARKING_TIME = 60;          // seconds
    const float SecondsToSettle = 0.5f;
    const float SecondsToWrite = 1;

    /// <summary>Closes the space to walkers while a car stands in it.</summary>
    public NavObstacle block = null!;

    /// <summary>The red lamp of the meter.</summary>
    public SceneObject overdueLamp = null!;

    public override bool NeedsCook => IsUsedUp;

    public void Park(Car car) => StartRoutine(ParkingCar(car));

    protected override void OnDisable()
    {
        if (Visitor is Car { IsLive: true } car)
            car.GoHome();
        Vacate();
    }

    protected override async Steps Renew()
    {
        await Work(ObjectGaugeType.Enforcement, SecondsToWrite);
        var car = (Car)Visitor!;
        car.PlayParticle();
        car.movement.outPathStart = true;
        Vacate();
        SetUseCount(0);
        amenity.Earn();
        new ItemRun(1).Knock();
    }

    protected override void Refresh()
    {
        base.Refresh();
        overdueLamp.Active = IsUsedUp;
    }

    async Steps ParkingCar(Car car)
    {
        block.Enabled = true;
        car.Object.TweenRotation(fixture.Rotation, SecondsToSettle);
        await Yielders.WaitForSeconds(SecondsToSettle);
        car.StopParticle();
        using (new RunningGauge(ObjectGaugeType.Parking, fixture, PARKING_TIME))
            await Yielders.WaitForSeconds(PARKING_TIME);
        CountUse();
    }

    void Vacate() => (Visitor, block.Enabled) = (null, false);
}
