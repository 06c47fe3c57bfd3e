namespace Brisolo;

/// <summary>
/// A display with one pile of one food, which only the cook sells. Nobody restocks it and no guest comes by himself:
/// whoever puts one up fills its pile and its queue.
/// </summary>
public sealed class ShowCase : Component
{
    const int BalloonZone = 0;              // it borrows the first counter's balloon
    const float SecondsToPay = 0.1f;

    public MoneyArea moneyArea = null!;

    /// <summary>From the front to the back.</summary>
    public List<Customer> customerList { get; } = [];

    public FoodStack Stack { get; } = new(ItemType.Burger1, int.MaxValue);

    static OrderBalloonManager Balloons => Singletons.orderBalloonManager;

    public void SetItemCount(int count) => Stack.Fill(count);

    protected override void OnWake() => Object.GetOrAdd<PlayerSpot>().Stay = FoodSell;

    protected override void OnDisable() => Stack.Empty();

    async Steps FoodSell()
    {
        var till = new DisplayTill(this);
        var cook = new Seller { Begins = static () => GuideManager.Finish(GuideIndex.Sell_Coffee) };
        while (true)
            await till.Serve(cook);
    }

    async Steps GetFoodPrice(Customer guest)
    {
        moneyArea.AddMoneyCount(int.CreateSaturating(Prices.Boosted(guest.FoodPrice, Singletons.gameManager.CurPlayerPriceUpBoost)));
        await Yielders.WaitForSeconds(SecondsToPay);
        customerList.Remove(guest);
        guest.CheckChair();
    }

    sealed class DisplayTill(ShowCase display) : Till
    {
        protected override IBuyer? Buyer =>
            display.customerList is [{ FoodOrder.Count: > 0 } guest, ..] && Balloons.IsActiveCustomerOrderBalloon(BalloonZone) ? guest : null;

        protected override FoodStack? StackOf(ItemType item) => item == display.Stack.ItemType ? display.Stack : null;

        protected override void ShowOrder(IBuyer buyer) => Balloons.SetCustomerOrderText(buyer.FoodOrder, BalloonZone);

        protected override void Complete(IBuyer buyer)
        {
            Balloons.InActiveCustomerOrder(BalloonZone);
            if (display.IsLive)
                display.StartRoutine(display.GetFoodPrice((Customer)buyer));
        }
    }
}
