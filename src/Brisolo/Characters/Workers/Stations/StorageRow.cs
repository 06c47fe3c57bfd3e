namespace Brisolo;

/// <summary>One kind of station that workers stock.</summary>
/// <param name="SharesTies">When it has as little as an earlier row, the dice decide.</param>
/// <param name="YieldsToCounters">It gets something only while it has less than every counter.</param>
public sealed record StorageRow(StationList<IStorageStation> Stations, bool SharesTies = false, bool YieldsToCounters = false);
