namespace Brisolo;

/// <summary>Somebody who has ordered food: a guest in a line, a driver at the window.</summary>
public interface IBuyer
{
    /// <summary>What is still missing. Empty before anything was ordered, and again when everything has arrived.</summary>
    Dictionary<ItemType, int> FoodOrder { get; }

    /// <summary>What the whole order costs, in notes of the restaurant.</summary>
    long FoodPrice { get; }

    /// <summary>Does not like to wait, and pays for it.</summary>
    bool IsVip { get; }

    /// <summary>Where the next item reaches them, when others that high together are on their way already.</summary>
    Vector3 HandsAbove(float heightComing);

    /// <summary>Takes an item that has arrived, so that one less is missing. False when it is not wanted any more.</summary>
    bool Receive(Item item);
}
