namespace Brisolo;

/// <summary>The kinds of station that have grades and looks.</summary>
public enum EUpgradeObjectView
{
    MACHINE,
    COUNTER,
    DRIVETHUCOUNTER,
    PACKAGETABLE,
    TABLE,
    Total,
}
