/*
 * Builds a dining table below the pad that pays for it, along with a second pad for its upgrades.
 * Table dresses the pad first, then builds the table, links the two both ways and adds the upgrade
 * pad. Tables of the first day are marked as created at once and pass through ShowBuilt, which
 * needs the body and collider from the dressing.
 */
namespace Brisolo.Content;

/// <summary>Dining tables. The pad goes on working once the table stands: it offers the upgrades.</summary>
sealed partial class Furnisher
{
    const float TableUpgradeWidth = 1.1f;
    static readonly Vector3 CornerOfTable = new(-1.5f, 0, -1.5f);

    public TableArea Table(string name, string design)
    {
        // ThingFinder relies on these endings: it looks for Pad to find the place, and for Upgrade
        // below it.
        SceneObject thing = Stand(name + "Pad", name);
        return thing.Add<TableArea>(pad =>
        {
            PadBuilder.Dress(pad);
            pad._upgradableObjectDataKey = KeyOf(design);
            pad.table = TableBuilder.Build(thing, name);
            pad.table.tablearea = pad;
            pad.table.AreaUpgradableObjectDataKey = pad._upgradableObjectDataKey;
            pad._appearAnimator = AppearLook.Of(pad.table.Object);
            pad.tableUpgradeArea = AddPad<TableUpgradeArea>(thing, name + "Upgrade", CornerOfTable, upgrade =>
            {
                PadBuilder.DressUpgrade(upgrade, TableUpgradeWidth);
                upgrade.tableArea = pad;
            });
            pad.isCreated = StandsFromStart(name);
            if (pad.isCreated)
            {
                pad.table.grade = 0;
                ShowBuilt(pad, pad.table.Object);
            }
        });
    }

    /// <summary>Nobody needs to pay for what stands there from the first day.</summary>
    static void ShowBuilt(PaidArea pad, SceneObject built)
    {
        // Only the pad's body and collider go off, not its object: the table hangs below that and
        // would vanish with it.
        pad.thisTransform.Active = false;
        pad.createCollider.Enabled = false;
        built.Active = true;
    }
}
