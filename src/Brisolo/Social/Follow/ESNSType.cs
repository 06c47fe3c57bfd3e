namespace Brisolo.SNSFollow;

/// <summary>The networks on which the game can be followed. The numbers are stored.</summary>
public enum ESNSType
{
    Unknown = -1,
    Youtube,
    Tiktok,
    Instagram,
}
