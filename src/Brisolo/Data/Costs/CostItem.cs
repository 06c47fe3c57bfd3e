namespace Brisolo;

/// <summary>A part of a price: so many of one kind. Money counts in the stage's money units.</summary>
public readonly record struct CostItem(ItemType itemType, int itemCount);
