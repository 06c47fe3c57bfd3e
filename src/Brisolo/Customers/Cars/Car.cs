namespace Brisolo;

/// <summary>A car that comes to buy boxes at a window, or to park. How it drives is up to its <see cref="CarMovement"/>.</summary>
public abstract class Car : Component, IBuyer
{
    public CarMovement movement = null!;

    /// <summary>What a driver shows who has to wait.</summary>
    public ParticleSystem[] waitBalloon = [];

    public ParticleBalloon smoke = null!;

    /// <summary>Orders more and pays more. It belongs to the model, and never changes.</summary>
    public bool isVIP;

    /// <summary>Where it is going: one of the two.</summary>
    public DriveCarCounter? targetCounter;
    public Parking? targetParking;

    /// <summary>The space that it has claimed in the car park.</summary>
    public int parkingIndex;

    public abstract ECarType CarType { get; }

    public bool IsParking => CarType == ECarType.Parking;

    /// <summary>Of its window.</summary>
    public Zone Zone { get; private set; }

    /// <summary>Metres a second.</summary>
    public float Speed { get; set; } = 6;

    public CarOrder Order { get; } = new();

    /// <summary>The driver's window: what flies in there is gone.</summary>
    public Taker Hands { get; set; } = null!;

    public Dictionary<ItemType, int> FoodOrder => Order.Missing;

    public long FoodPrice => Order.FoodPrice;

    public bool HasAnyFoodOrder => FoodOrder.Count > 0;

    bool IBuyer.IsVip => isVIP;

    /// <summary>The line of the place where it is going, whether it still stands in it or not.</summary>
    public WaitingLine<Car>? Line => targetCounter?.Line ?? targetParking?.Line;

    /// <summary>Sets out for the end of a window's line.</summary>
    public virtual void Spawn(DriveCarCounter minCounter, Zone zone)
    {
        LeaveLine();
        (targetCounter, targetParking, Zone) = (minCounter, null, zone);
        SetOut();
    }

    /// <summary>Sets out for the end of the car park's line.</summary>
    public void SpawnParking(Parking parking)
    {
        LeaveLine();
        (targetCounter, targetParking) = (null, parking);
        SetOut();
    }

    public void LeaveLine() => Line?.Members.Remove(this);

    /// <summary>The engine runs, and smokes.</summary>
    public void PlayParticle() => smoke.Play();

    public void StopParticle() => smoke.Stop();

    /// <summary>Orders at the window, for everybody to see.</summary>
    public void FoodOrderSet()
    {
        Order.Place(Zone, isVIP);
        orderBalloonManager.ActiveCarOrder(FoodOrder, Object.Position, targetCounter!);
    }

    public void Deliver(ItemType item) => Order.Deliver(item);

    /// <summary>Goes back to the pool of its model.</summary>
    public abstract void GoHome();

    protected override void OnDisable()
    {
        if (HasAnyFoodOrder)
            orderBalloonManager.OrNull()?.InActiveCarOrder(Zone);
        LeaveLine();
        Order.Clear();
        (targetCounter, targetParking, parkingIndex) = (null, null, 0);
    }

    void SetOut()
    {
        Line!.Members.Add(this);
        PlayParticle();
        movement.WaveStart();
    }
}
