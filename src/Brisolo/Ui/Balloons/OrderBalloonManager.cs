namespace Brisolo;

/// <summary>The balloons of each zone: what the first customer in the line still wants, and that he finds no seat.</summary>
public sealed class OrderBalloonManager : Singleton<OrderBalloonManager>, IFeature
{
    const float NoSeatSize = 64;
    const int KioskLines = 2;

    readonly OrderBalloon[] orders = new OrderBalloon[(int)Zone.Total];
    readonly HeadBalloon[] noSeats = new HeadBalloon[(int)Zone.Total];
    ZoneLockBalloonView zoneLock = null!;
    ExpandConditionBalloonView expandCondition = null!;
    DirectionBalloonView direction = null!;

    /// <summary>The same at other stations: for each line at the kiosk, for who takes a bag along, and for the driver at each zone's window.</summary>
    public OrderBalloon[] KioskOrders { get; } = new OrderBalloon[KioskLines];

    public OrderBalloon TakeOutOrder { get; private set; } = null!;

    public OrderBalloon[] CarOrders { get; } = new OrderBalloon[(int)Zone.Total];

    /// <summary>For who has ordered by phone in each zone.</summary>
    public SpecialOrderBalloonView[] SpecialOrders { get; } = new SpecialOrderBalloonView[(int)Zone.Total];

    /// <summary>Nothing is sold before everybody can see what was ordered.</summary>
    public bool IsActiveCustomerOrderBalloon(int zone) => orders[zone].IsShown;

    /// <summary>Shows what somebody wants.</summary>
    public void SetOrderBalloon(Dictionary<ItemType, int> order, Vector3 guest, Counter counter) =>
        orders[counter.ZoneIndex].ShowOver(guest, order, counter.Object);

    /// <summary>Shows what is left of it.</summary>
    public void SetCustomerOrderText(Dictionary<ItemType, int> order, int zone) => orders[zone].Write(order);

    public void InActiveCustomerOrder(int zone) => orders[zone].Hide();

    public bool IsActiveCarOrderBalloon(Zone zone) => CarOrders[(int)zone].IsShown;

    public void ActiveCarOrder(Dictionary<ItemType, int> order, Vector3 car, DriveCarCounter window) =>
        CarOrders[(int)window.Zone].ShowOver(car, order, window.Object);

    public void SetCarOrderText(Dictionary<ItemType, int> order, Zone zone) => CarOrders[(int)zone].Write(order);

    public void InActiveCarOrder(Zone zone) => CarOrders[(int)zone].Hide();

    public bool IsActiveNoSeatBalloon(int zone) => noSeats[zone].IsShown;

    public void ActiveNoSeatBalloon(Vector3 guest, int zone) => noSeats[zone].ShowOver(guest);

    public void InActiveNoSeatBalloon(int zone) => noSeats[zone].Hide();

    /// <summary>Tells the cook how many stars the land asks for on which he stands.</summary>
    public void ActiveZoneLockBalloon(SceneObject cook, int level) => zoneLock.Open(cook, level);

    public void InActiveZoneLockBalloon() => zoneLock.Hide();

    public void ActiveExpandConditionBalloon(bool isLock, SceneObject target, Zone zone) =>
        ActiveOpenExpandConditionBalloon(isLock, target, gameManager.StageId, zone);

    public void ActiveOpenExpandConditionBalloon(bool isLock, SceneObject target, int stageId, Zone zone) =>
        expandCondition.Open(isLock, target, stageId, zone);

    public void InActiveExpandConditionBalloon() => expandCondition.Hide();

    public void ActiveDirectionBalloon(DirectionCharacterType type, SceneObject speaker) => direction.Open(type, speaker);

    public void InActiveDirectionBalloon() => direction.Hide();

    void IFeature.LeaveStage()
    {
        foreach (SceneObject balloon in Object.Children)
            balloon.Active = false;
    }

    protected override void OnWake()
    {
        Singletons.orderBalloonManager = this;
        zoneLock = new ZoneLockBalloonView(Object, "ZoneLockBalloon");
        expandCondition = new ExpandConditionBalloonView(Object, "ExpandConditionBalloon");
        direction = new DirectionBalloonView(Object, "DirectionBalloon");
        TakeOutOrder = new OrderBalloon(Object, "TakeOutBalloon", leansLeft: true);
        for (int line = 0; line < KioskLines; line++)
            KioskOrders[line] = new OrderBalloon(Object, $"KioskBalloon{line + 1}", leansLeft: line > 0);
        for (int zone = 0; zone < orders.Length; zone++)
        {
            orders[zone] = new OrderBalloon(Object, $"OrderBalloon{zone + 1}");
            CarOrders[zone] = new OrderBalloon(Object, $"CarBalloon{zone + 1}");
            SpecialOrders[zone] = new SpecialOrderBalloonView(Object, $"SpecialOrderBalloon{zone + 1}");
            noSeats[zone] = new HeadBalloon(Object, $"NoSeatBalloon{zone + 1}", NoSeatSize, NoSeatSize, "IconNoSeat");
        }
    }
}
