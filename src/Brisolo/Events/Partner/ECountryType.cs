namespace Common;

/// <summary>Where the player is, as far as the partner's lucky draw cares.</summary>
public enum ECountryType
{
    NONE = -1,
    Unknown = 0,
    US = 1,
}
