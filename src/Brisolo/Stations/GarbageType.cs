namespace Brisolo;

/// <summary>What customers leave on a table; <see cref="Total"/> for nothing.</summary>
public enum GarbageType
{
    Garbage01,
    Garbage02,
    Garbage03,
    Total,
}
