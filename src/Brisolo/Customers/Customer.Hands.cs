namespace Brisolo;

/// <summary>What a customer carries. It is his until he puts it on a table or has left.</summary>
public abstract partial class Customer : ICarrier
{
    public Hands Hands { get; set; } = null!;

    /// <summary>The lowest item first.</summary>
    public List<Item> GetItems => Hands.Items;

    int ICarrier.MaxCount => int.MaxValue;

    Taker IBuyer.Hands => Hands;

    public void Deliver(ItemType item) => Order.Deliver(item, Type);
}
