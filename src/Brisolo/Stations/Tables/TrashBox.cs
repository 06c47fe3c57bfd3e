namespace Brisolo;

/// <summary>Swallows empty cups.</summary>
public sealed class TrashBox : Component;
