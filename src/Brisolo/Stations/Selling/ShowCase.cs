namespace Brisolo;

/// <summary>
/// A display with one pile of one food, which only the cook sells, into a money pile of its own. Nobody carries food or
/// sends guests here: see <see cref="ShowCaseWing"/>.
/// </summary>
public sealed class ShowCase : Component
{
    const int BalloonZone = 0;              // it borrows the first counter's balloon
    const int MostShown = 6;
    const float SecondsToPay = 0.1f;

    public MoneyArea moneyArea = null!;

    /// <summary>From the front to the back. A guest leaves it by himself, on the way to his seat.</summary>
    public List<Customer> customerList { get; set; } = [];

    public FoodStack Stack { get; } = new(ItemType.Burger1, MostShown) { Grid = new ItemGrid(raw: 1, col: 3) };

    /// <summary>Of the plate on which the cook stands to sell.</summary>
    public Animator sellBoardAnimator { get; set; } = null!;

    static OrderBalloonManager Balloons => Singletons.orderBalloonManager;

    public void SetItemCount(int count) => Stack.Fill(count);

    protected override void OnWake() => Object.GetOrAdd<PlayerSpot>().Stay = FoodSell;

    protected override void OnDisable() => Stack.Empty();

    async Steps FoodSell()
    {
        var till = new DisplayTill(this);
        var cook = new Seller { Hands = static () => PlayerSpot.Player.ThisAnimator, Begins = static () => GuideManager.Finish(GuideIndex.Sell_Coffee) };
        try
        {
            sellBoardAnimator.SetBool("On", true);
            while (true)
                await till.Serve(cook);
        }
        finally
        {
            sellBoardAnimator.SetBool("On", false);
        }
    }

    async Steps GetFoodPrice(Customer guest)
    {
        moneyArea.AddMoneyCount(int.CreateSaturating(Prices.Boosted(guest.FoodPrice, Singletons.gameManager.CurPlayerPriceUpBoost)));
        await Yielders.WaitForSeconds(SecondsToPay);
        guest.CheckChair();
    }

    sealed class DisplayTill(ShowCase display) : Till
    {
        protected override IBuyer? Buyer =>
            display.customerList is [{ IsTableCustomer: false, FoodOrder.Count: > 0 } guest, ..] && Balloons.IsActiveCustomerOrderBalloon(BalloonZone) ? guest : null;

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
