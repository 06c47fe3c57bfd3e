/*
 * Turns a station into the data by which the look panel treats it: its kind, the type its stars
 * are counted by, the placement of its video and its lines of ability text. The node's type picks
 * the case. The ability lines keep the getters of that station's own data, so a gain is worked out
 * only when its text is asked for.
 */
using Vantrel.Liftdeck.Ads;
using Vantrel.Statics;
using static Brisolo.AbilityLine;

namespace Brisolo;

/// <summary>All in which the kinds of station differ when a look is chosen for one.</summary>
public sealed record Facility(EUpgradeObjectView Kind, EStarLevelFacilityType Stars, EPlacement Video, params AbilityLine[] Abilities)
{
    /// <summary>
    /// Looks count from 0, so 0 and 1 are basic and 2 is the first premium one.
    /// </summary>
    const int BasicLooks = 2;

    /// <summary>
    /// LookChoice calls this as it is made, so a station type without a case here throws before any
    /// panel opens.
    /// </summary>
    public static Facility Of(Graded station) => station switch
    {
        CoffeeMachineNode { coffeeMachine: var machine } => new(
            EUpgradeObjectView.MACHINE, EStarLevelFacilityType.Machine, EPlacement.up_machine,
            FasterBy(machine.GetDelayLevel), Plus(LocaleKey.UPGRADE_ABILITY_CAPACITY, machine.GetMaxValueLevel)),
        CounterNode { counterData: var counter } => new(
            EUpgradeObjectView.COUNTER, EStarLevelFacilityType.Counter, EPlacement.up_counter,
            FasterBy(counter.WorkerSellTimerLevel.At)),
        DriveCarCounterNode { driveCarCounterData: var window } => new(
            EUpgradeObjectView.DRIVETHUCOUNTER, EStarLevelFacilityType.DriveThru, EPlacement.up_dthru,
            Plus(LocaleKey.UPGRADE_ABILITY_PRICE, window.SellPriceLevel.At)),
        PackageTableNode { packageTableData: var packing } => new(
            EUpgradeObjectView.PACKAGETABLE, EStarLevelFacilityType.PackageTable, EPlacement.up_pktable,
            FasterBy(packing.DelayLevel.At), Plus(LocaleKey.UPGRADE_ABILITY_CAPACITY, packing.MaxItemValueLevel.At)),
        Table table => new(
            EUpgradeObjectView.TABLE, EStarLevelFacilityType.Table, EPlacement.up_table,
            FasterBy(table.FoodEatTimerLevel.At), Plus(LocaleKey.UPGRADE_ABILITY_PRICE, table.TipPriceIncreaseLevel.At, "%")),
        _ => throw new ArgumentException($"{station.Object.Name} is no kind of station that has looks."),
    };

    public static bool IsPremium(int look) => look >= BasicLooks;

    /// <summary>The stars that a grade in this look is worth.</summary>
    public int StarsOf(int look) => StarLevelHelper.GetExp(Stars, isBasic: !IsPremium(look));
}
