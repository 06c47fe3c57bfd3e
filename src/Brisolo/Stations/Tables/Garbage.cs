namespace Brisolo;

/// <summary>What customers left on a table.</summary>
public sealed class Garbage : Component
{
    public GarbageType garbageType;
}
