namespace Brisolo;

/// <summary>The machines, and the stations that show what these make.</summary>
public sealed partial class Stage
{
    /// <summary>By zone.</summary>
    readonly List<StageMachines> _stageMachineList = new(2);

    /// <summary>The places on the menu for which a machine stands: nobody orders anything else.</summary>
    public EFoodTypeFlag GetActiveMachineTypes()
    {
        var made = EFoodTypeFlag.None;
        foreach (StageMachines zone in _stageMachineList)
        {
            foreach (CoffeeMachine machine in zone.MachineList)
            {
                if (machine.Object.ActiveInHierarchy)
                    made |= GetEFoodTypeFlag(machine.IngredientType);
            }
        }

        return made;
    }

    /// <summary>Machines tell the stations of their zone, and those that serve both zones, when they begin to cook.</summary>
    void RegisterEvent()
    {
        foreach (StageObjects things in StageObjects)
        {
            var zone = new StageMachines();
            _stageMachineList.Add(zone);
            zone.MachineList.AddRange(things.nodes.OfType<CoffeeMachineNode>().Select(slot => slot.coffeeMachine));
            zone.ChangeableAppearance.AddRange(things.nodes.Select(StationThatChanges).OfType<IChangeableAppearance>());
            foreach (CoffeeMachine machine in zone.MachineList)
            {
                foreach (IChangeableAppearance station in zone.ChangeableAppearance)
                    machine.EnableMachineAppearEvent += station.ChangeAppearance;
                if (kioskArea != null)
                    machine.EnableMachineEvent += kioskArea.kiosk.FoodParentSet;
                if (takeOutTableArea != null)
                    machine.EnableMachineEvent += takeOutTableArea.takeOutTable.FoodParentSet;
            }
        }
    }

    static IChangeableAppearance? StationThatChanges(Node node) => node switch
    {
        CounterNode slot => slot.counter,
        PackageTableNode slot => slot.packageTable,
        _ => null,
    };
}
