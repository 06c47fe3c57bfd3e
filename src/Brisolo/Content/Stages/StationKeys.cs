namespace Brisolo.Content;

/// <summary>
/// The name under which the tables know a station. It follows from the station's kind, zone and number: the first
/// table of the second zone is "Expand_Table_1", whatever the plan calls it.
/// </summary>
public static class StationKeys
{
    /// <summary>Without the restaurant's number, which <see cref="Vantrel.Statics.StageObjectKeys.Of"/> adds.</summary>
    public static string NameOf(StageLayout layout, StationPlan station) => NameOf(station, layout.ZoneOf(station), layout.NumberInZone(station));

    internal static string NameOf(StationPlan station, Zone standsIn, int numberInZone)
    {
        string zone = standsIn == Zone.Zone_1 ? "" : "Expand_";
        return station.Kind switch
        {
            "Machine" => $"{zone}CoffeeMachine_{numberInZone}",
            "Table" => $"{zone}Table_{numberInZone}",
            "Counter" => $"{zone}Counter",
            "Plot" => $"District_{station.Name[station.Kind.Length..]}",
            "DriveWindow" => "DriveThru",
            "StaffOffice" => "HR",
            "PlayerOffice" => "PlayerUpgrade",
            "DrinkBar" => "SelfDrink",
            "CarPark" => "Parking",
            "Zone" => "ExpandStage",
            _ => station.Kind,
        };
    }
}
