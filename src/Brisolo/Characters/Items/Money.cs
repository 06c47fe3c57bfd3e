namespace Brisolo;

/// <summary>A note. What it is worth depends on the restaurant in which it is picked up.</summary>
public sealed class Money : Item;
