namespace Brisolo;

/// <summary>Somebody who has ordered food: a customer in a line, a driver at the window.</summary>
public interface IBuyer
{
    /// <summary>What is still missing. Empty before anything was ordered, and again when everything has arrived.</summary>
    Dictionary<ItemType, int> FoodOrder { get; }

    /// <summary>What the whole order costs, in notes of the restaurant.</summary>
    long FoodPrice { get; }

    /// <summary>Does not like to wait, and pays for it.</summary>
    bool IsVip { get; }

    /// <summary>Where the food flies to.</summary>
    Taker Hands { get; }

    /// <summary>An item has landed, so that one less is missing.</summary>
    void Deliver(ItemType item);
}
