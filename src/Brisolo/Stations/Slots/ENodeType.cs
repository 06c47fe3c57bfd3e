/*
 * Tells apart the kinds of station that a slot can hold.
 */
namespace Brisolo;

public enum ENodeType
{
    Machine,
    PackageTable,
    Counter,
    DriveCarCounter,
}
