namespace Brisolo;

/// <summary>One line of a <see cref="SelfServiceStation"/>, with a till of its own: two customers can be served at once.</summary>
public sealed class SelfServiceLine(SelfServiceStation station, int index) : Till
{
    const float GuestSpacing = 1.2f;        // metres
    const float sellTimer = 0.25f;          // seconds for each item

    static readonly Seller Nobody = new() { SecondsPerItem = static () => sellTimer, IsFirstAtOnce = true };

    public SelfServiceStation Station => station;

    public WaitingLine<Customer> Guests { get; } = new(GuestSpacing);

    /// <summary>What the customer in front still wants.</summary>
    public OrderBalloon Balloon => station.BalloonOf(index);

    protected override IBuyer? Buyer => Guests.Front is { FoodOrder.Count: > 0 } guest && Balloon.IsShown ? guest : null;

    internal async Steps WorkerSell()
    {
        while (true)
        {
            await Serve(Nobody);
            await Wait.NextFrame;
        }
    }

    protected override FoodStack? StackOf(ItemType item) => station.ForSale(item);

    protected override void ShowOrder(IBuyer buyer) => Balloon.Write(buyer.FoodOrder);

    protected override void Complete(IBuyer buyer)
    {
        Balloon.Hide();
        station.moneyArea.Earn(buyer.FoodPrice);
    }
}
