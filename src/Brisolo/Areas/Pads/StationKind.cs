/*
 * Turns a slot's class into the star type, guide step and report names from which the PayRules of
 * its pads are made.
 */
using Vantrel.Statics;

namespace Brisolo;

/// <summary>How the pads of each kind of station differ.</summary>
sealed record StationKind(EStarLevelFacilityType Stars, GuideIndex Step, string Creation, string Upgrade)
{
    /// <summary>
    /// With 2, a payment that leaves 1 or 0 units owed flies even within 0.05 seconds of the last
    /// flight.
    /// </summary>
    const int AllFlyBelow = 2;

    public PayRules RulesToBuild => new() { AllFlyBelow = AllFlyBelow, Stars = Stars, Guide = [Step], Report = Creation };

    /// <summary>
    /// WhileStanding keeps other pads waiting after the payment too, until the player steps off.
    /// </summary>
    public PayRules RulesToUpgrade => new() { Hold = PayHold.WhileStanding, Stars = Stars, Report = Upgrade };

    /// <summary>
    /// The doubled braces leave {0} in the text, which EndVisit fills with the stage id.
    /// </summary>
    public static StationKind Of(Node slot) => slot switch
    {
        CoffeeMachineNode machine => new(
            EStarLevelFacilityType.Machine,
            GuideIndex.Create_Coffee_Machine,
            $"Create_Machine_{machine.MachineType}_Stage_{{0}}",
            $"Upgrade_Machine_{machine.MachineType}_Stage_{{0}}"),
        PackageTableNode =>
            new(EStarLevelFacilityType.PackageTable, GuideIndex.Create_PackageTable, "Create_PackageTable_Stage_{0}", "Upgrade_PackageTable_Stage_{0}"),
        CounterNode => new(EStarLevelFacilityType.Counter, GuideIndex.Create_Counter, "Create_Counter_Stage_{0}", "Upgrade_Counter_Stage_{0}"),
        DriveCarCounterNode =>
            new(EStarLevelFacilityType.DriveThru, GuideIndex.Create_DriveThru, "Create_DriveCounter_Stage_{0}", "Upgrade_Drive_Counter_Stage_{0}"),
        _ => throw new ArgumentException($"{slot.Object.Name} needs a row in {nameof(StationKind)}."),
    };
}
