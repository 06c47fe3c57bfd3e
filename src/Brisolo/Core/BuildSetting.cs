namespace Vantrel.BuildTools;

/// <summary>What kind of build this is. A player's build shows no developer's tools and logs errors only.</summary>
public static class BuildSetting
{
    public static bool IS_DEV => false;

    public static string VERSION => "1.0.0";

    /// <summary>The server that may have newer design tables. Without one, none is asked.</summary>
    public static string FIREBASE_URL => "";

    /// <summary>This game's folder on that server.</summary>
    public static string CODE => "";

    /// <summary>Lets everything into the log of a player's build, too.</summary>
    public static bool IS_ON_DEBUGLOG_AT_RELEASEMODE => false;
}
