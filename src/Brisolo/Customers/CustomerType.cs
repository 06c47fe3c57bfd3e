/*
 * Tells the object pools which ordinary customers to hand out or count.
 */
namespace Brisolo;

/// <summary>Ordinary customers.</summary>
public enum CustomerType
{
    Customer,
    Total,
}
