/*
 * Ties the common upgrade pad to a slot: grade, prices and granted upgrades are all read through
 * _node, which must be set before any of them is used.
 */
using Vantrel.Liftdeck.Analytics;

namespace Brisolo;

/// <summary>Raises the station of a slot to its next grade.</summary>
public sealed class UpgradeArea : GradeArea
{
    public Node _node = null!;

    /// <summary>
    /// Looked up at first use, because _node is not set yet during construction, and then kept.
    /// </summary>
    protected override PayRules Rules => field ??= StationKind.Of(_node).RulesToUpgrade;

    public override Graded Station => _node;

    protected override CostData[] Prices => _node.GetUpgradableObject().levelCost;

    protected override int UpgradeCount
    {
        get => _node.upgradeCount;
        set => _node.upgradeCount = value;
    }

    public override void Upgrade(int type)
    {
        base.Upgrade(type);
        if (_node is CounterNode)
            GuideManager.Finish(GuideIndex.Hire_Cashier);
    }

    protected override void OnPaidWithJewels() => AnalyticsHelper.SendWhereToUseTutorialJewel(EWhereToUse.None);
}
