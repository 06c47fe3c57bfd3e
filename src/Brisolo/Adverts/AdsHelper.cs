using Vantrel.BuildTools;

namespace Vantrel.Liftdeck.Ads;

/// <summary>Where the game asks for adverts. Each kind has a file of its own.</summary>
public static partial class AdsHelper
{
    enum ELogClassName
    {
        Interstitial,
        RewardedVideo,
    }

    static void PrintLog(ELogClassName className, string funcName, string log)
    {
        if (BuildSetting.IS_DEV)
            Log.Info($"[{className}.{funcName}] {log}");
    }
}
