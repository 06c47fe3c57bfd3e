/*
 * Coordinates are text too: a JSON number there makes the whole read fall back to defaults.
 */
namespace Zt;

/// <summary>Where a device is.</summary>
public sealed class Location : JsonRecord
{
    public string city = "";
    public string country_code = "";
    public string country_name = "";
    public string latitude = "";
    public string longitude = "";
    public string province = "";
}
