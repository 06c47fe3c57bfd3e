using Zt;

namespace Rv;

/// <summary>The publisher's switches: which adverts there are on this channel, and whether the testers' tools show.</summary>
public static class GameTest
{
    const string vlogo = "vlogo";
    const int RequestTimes = 5;             // after the first
    const float SecondsBetweenRequests = 3;

    static readonly string[] TestProjectIds = ["90001", "90002", "90003", "90004"];

    static int CurRequsetTimes;

    /// <summary>The game runs for testers.</summary>
    public static bool isEnabled { get; set; }

    /// <summary>Every video counts as watched, without being shown.</summary>
    public static bool isSkipVideoAd { get; set; }

    public static bool isSkipPlaqueAd { get; set; }

    public static bool skipBanner { get; set; }

    public static bool skipLoadmsg { get; set; }

    public static bool isOppoChanel { get; set; }

    public static bool isXiaomiChanel { get; set; }

    /// <summary>Other games of the publisher may be advertised.</summary>
    public static bool OpenHutui { get; set; } = true;

    public static bool MoreGame { get; set; }

    public static bool useAdDebug { get; set; }

    public static bool debugNoAd { get; set; }

    /// <summary>What skipped videos say when asked whether they may be played again.</summary>
    public static bool debugPlayAgain { get; set; }

    public static bool OppoVideoIconShow { get; private set; } = true;

    public static void CheckTestProjectId(string projectId)
    {
        isEnabled |= TestProjectIds.Contains(projectId);
        Log.Info($"Project {projectId}, for testers: {isEnabled}");
    }

    /// <summary>Whether video buttons carry their icon. They do until the publisher says otherwise.</summary>
    public static bool IsVideoIconShow()
    {
        if (CurRequsetTimes == 0)
            GetOppoVideoStatus();
        return OppoVideoIconShow;
    }

    public static void GetOppoVideoStatus()
    {
        CurRequsetTimes++;
        string? answer = CoreManager.Instance?.GetCustomSwitch(vlogo);
        if (answer is "0" or "1")
        {
            OppoVideoIconShow = answer == "1";
            Log.Info("====获取成功，===>" + answer);
        }
        else if (CurRequsetTimes <= RequestTimes)
        {
            Task.Start(AskAgainLater());
        }
    }

    public static void MySetActive(SceneObject? thing, bool vis)
    {
        if (!thing.Exists())
            Log.Error("====空空空");
        else if (thing.ActiveInHierarchy != vis)
            thing.Active = vis;
    }

    /// <summary>Deletes all saves and leaves the game.</summary>
    public static void ResetGameData()
    {
        Storage.Erase();
        Platform.ApplicationExit();
    }

    internal static void ChanelSetting(string channel)
    {
        Log.Trace("=Platform.GetChannel()" + channel);
        isOppoChanel = channel.Contains("oppo", StringComparison.Ordinal);
        isXiaomiChanel = channel.Contains("xiaomi", StringComparison.Ordinal) || channel == "xmyy";
    }

    /// <summary>The channel file can only turn switches on.</summary>
    internal static void Apply(string channel, ChannelConfig config)
    {
        isEnabled |= config.tool || channel.Contains("baibao", StringComparison.Ordinal);
        isSkipVideoAd |= config.skipAd;
        isSkipPlaqueAd |= config.skipPlaqueAd;
        skipBanner |= config.skipBanner;
        skipLoadmsg |= config.skipLoadmsg;
        MoreGame |= config.moregame;
        OpenHutui |= config.oppoHutui;
    }

    internal static void Reset()
    {
        isEnabled = isSkipVideoAd = isSkipPlaqueAd = skipBanner = skipLoadmsg = isOppoChanel = isXiaomiChanel = false;
        MoreGame = useAdDebug = debugNoAd = debugPlayAgain = false;
        OpenHutui = OppoVideoIconShow = true;
        CurRequsetTimes = 0;
    }

    static async Steps AskAgainLater()
    {
        await Wait.Seconds(SecondsBetweenRequests);
        GetOppoVideoStatus();
    }
}
