namespace Brisolo;

/// <summary>How far one food of a phone order has got.</summary>
public readonly record struct OrderProgress(ItemType Food, int Held, int Ordered)
{
    public bool IsComplete => Held >= Ordered;

    public static OrderProgress Of(FoodStack heap) => new(heap.ItemType, heap.CountForData, heap.CountForData + heap.RoomFor(heap.ItemType));
}
