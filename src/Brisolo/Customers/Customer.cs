namespace Brisolo;

/// <summary>A guest.</summary>
public abstract class Customer : Component;
