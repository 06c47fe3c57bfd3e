namespace Brisolo;

/// <summary>The staff room of each restaurant. Nobody can be hired there yet, so no restaurant has any lists.</summary>
public static class StaffRoomManager
{
    /// <summary>By stage: 1 for each place that is taken.</summary>
    public static Dictionary<int, List<int>> StaffUnlock { get; } = [];

    public static Dictionary<int, List<int>> StaffLevel { get; } = [];
}
