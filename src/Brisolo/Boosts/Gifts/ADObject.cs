namespace Brisolo;

/// <summary>The kinds of gifts on the floor.</summary>
public enum ADObject
{
    Money,
    MoveSpeed,
    Capacity,
}
