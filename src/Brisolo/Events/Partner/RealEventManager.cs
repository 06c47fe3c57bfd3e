/*
 * Reads two remote settings, the draw's switch and its least version, and keeps each answer beside
 * a flag that says it has come. RealEventGates.RunAll starts the checks, while OpenIfPassed waits
 * for each flag before it reads the answer. The other half of the class works with Service and
 * keeps isInit, which Reset clears too.
 */
using Vantrel.Statics;

namespace Brisolo;

/// <summary>The partner's lucky draw, which never opens in this release: what its switch and its least version say.</summary>
public static partial class RealEventManager
{
    static readonly int[] BuiltInVersion = [1, 1, 0];

    public static IRealEventService? Service { get; set; }

    public static bool IsCheckEnableRealEvent { get; private set; }

    public static bool EnableRealEvent { get; private set; }

    public static bool IsCheckNeedUpdate { get; private set; }

    public static bool IsNeedUpdate { get; private set; }

    public static bool IsEnableRealEvent() => false;

    public static async Steps CheckEnableRealEvent()
    {
        await Wait.NextFrame;
        (EnableRealEvent, IsCheckEnableRealEvent) = (RemoteConfig.RE_USE.GetRemoteConfigValue() == "1", true);
    }

    public static async Steps CheckMinVersion()
    {
        await Wait.NextFrame;
        int[] least = [.. RemoteConfig.RE_MV.GetRemoteConfigValue().Split('.').Select(static field => int.TryParse(field, out int number) ? number : 0)];
        // Compared field by field from the left: 1.2.0 is above 1.1.0, while 1.1 has only two
        // fields and so asks for no update. A field that is no number counts as 0.
        bool isTooOld = least.Length == BuiltInVersion.Length && least.SequenceCompareTo(BuiltInVersion) > 0;
        IsNeedUpdate = isTooOld && RemoteConfig.USPATH_A.GetRemoteConfigValue() is not ("" or "0");
        // Comes after IsNeedUpdate, because whoever waits for this flag reads that answer next.
        IsCheckNeedUpdate = true;
    }

    internal static void Reset()
    {
        Service = null;
        IsCheckEnableRealEvent = EnableRealEvent = IsCheckNeedUpdate = IsNeedUpdate = isInit = false;
        Common.WebRequest.Reset();
        RealEventQuestTrigger.Reset();
    }
}
