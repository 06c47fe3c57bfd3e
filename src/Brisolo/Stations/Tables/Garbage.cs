namespace Brisolo;

/// <summary>What guests left on a table.</summary>
public sealed class Garbage : Component
{
    public GarbageType garbageType;
}
