using Zt.Extend;

namespace Rv;

/// <summary>Roughly where the player is, as the service in the channel file tells by his address.</summary>
public static class Location
{
    /// <summary>The last answer; a request that fails leaves it as it was.</summary>
    public static LocationInfo? info { get; private set; }

    public static void GetLocationInfo()
    {
        ChannelConfig channel = GameCtrl.inst.channelConfig;
        GameCtrl.inst.LoadWebText($"{channel.locationUrl}/location/ip?ak={Uri.EscapeDataString(channel.locationKey)}&coor=bd09ll", onGetText);
    }

    public static void onGetText(string text)
    {
        Log.Info("GetLocationInfo response: " + text);
        if (JsonRecord.ReadObject(text) != null)
            info = JsonRecord.Read<LocationInfo>(text);
    }

    public sealed class LocationInfo : JsonRecord
    {
        public string address = "";
        public LocationContent content = new();
        public int status;
    }

    public sealed class LocationContent
    {
        public string address = "";
        public LocationAddressDetail address_detail = new();
        public LocationPoint point = new();
    }

    public sealed class LocationAddressDetail
    {
        public string city = "";
        public int city_code;
        public string district = "";
        public string province = "";
        public string street = "";
        public string street_number = "";
    }

    public sealed class LocationPoint
    {
        public string x = "";
        public string y = "";
    }
}
