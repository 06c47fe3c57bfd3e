namespace Brisolo;

public sealed class Structure : Component;
