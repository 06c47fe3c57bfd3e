namespace Brisolo;

/// <summary>A part of a price: a number of things of one kind. Money counts in the stage's money units.</summary>
public readonly record struct CostItem(ItemType itemType, int itemCount);
