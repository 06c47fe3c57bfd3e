namespace Brisolo;

/// <summary>Cars whose drivers pay more.</summary>
public enum CarVIPType
{
    CarVIP01,
    CarVIP02,
    Total,
}
