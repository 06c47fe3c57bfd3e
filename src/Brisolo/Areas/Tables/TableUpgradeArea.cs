/*
 * Sells further grades of the table that tableArea builds; prices and granted upgrades are read
 * from that pad, so a purchase here lowers the count there.
 */
using Vantrel.Statics;

namespace Brisolo;

/// <summary>Raises a dining table to its next grade.</summary>
public sealed class TableUpgradeArea : GradeArea
{
    public TableArea tableArea = null!;

    protected override PayRules Rules { get; } = new() { Hold = PayHold.WhileStanding, Stars = EStarLevelFacilityType.Table };

    public override Graded Station => tableArea.table;

    protected override CostData[] Prices => tableArea.levelCost;

    protected override int UpgradeCount
    {
        get => tableArea.upgradeCount;
        set => tableArea.upgradeCount = value;
    }
}
