namespace Zt;

/// <summary>A device's address, and where that lies.</summary>
public sealed class LocationInfo : JsonRecord
{
    public string ip = "";
    public Location? location;
}
