namespace Brisolo;

/// <summary>The balloons that tell what guests still wait for: one over the front of each zone's line.</summary>
public sealed class OrderBalloonManager : Singleton<OrderBalloonManager>
{
    readonly bool[] isCustomerOrderShown = new bool[(int)Zone.Total];

    /// <summary>Nothing is sold before everybody can see what was ordered.</summary>
    public bool IsActiveCustomerOrderBalloon(int zone) => isCustomerOrderShown[zone];

    /// <summary>Shows an order, or what is left of it.</summary>
    public void SetCustomerOrder(IBuyer guest, int zone) => isCustomerOrderShown[zone] = guest.FoodOrder.Count > 0;

    public void InActiveCustomerOrder(int zone) => isCustomerOrderShown[zone] = false;

    protected override void OnWake() => Singletons.orderBalloonManager = this;
}
