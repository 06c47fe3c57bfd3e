namespace Brisolo;

/// <summary>Where the cook changes clothes.</summary>
public sealed class SkinRoom : Component;
