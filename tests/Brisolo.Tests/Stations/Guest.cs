namespace Brisolo.Tests.Stations;

/// <summary>Somebody who stands before a counter, wants burgers, and looks for a seat when he has them.</summary>
sealed class Guest : Customer
{
    public override long FoodPrice => Price;

    public long Price { get; set; } = 10;

    public bool HasPaid { get; private set; }

    /// <summary>Joins the line and orders.</summary>
    public static Guest At(Counter counter, int burgers)
    {
        var body = new SceneObject("Guest") { Position = counter.Line.Path[^1] };
        Guest guest = body.Add<Guest>(guest =>
        {
            guest.ThisAnimator = body.Add<Animator>();
            guest.navAgent = body.Add<NavAgent>();
            guest.ItemParent = new SceneObject("Hands", body) { LocalPosition = new Vector3(0, 0.8f, 0.4f) };
        });
        counter.Line.Members.Add(guest);
        guest.FoodOrder[ItemType.Burger1] = burgers;
        Singletons.orderBalloonManager.SetCustomerOrder(guest, counter.ZoneIndex);
        return guest;
    }

    public override void CheckChair() => HasPaid = true;
}
