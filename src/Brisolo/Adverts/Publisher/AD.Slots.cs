using Zt;

namespace Rv;

/// <summary>
/// The two adverts that lie over a part of the screen: the publisher's other games (hutui), and the message, which has
/// a high and a low place. Each shows only where the scene marks a place for it.
/// </summary>
public static partial class AD
{
    static int hutuiDeepWillRestore;

    public static bool isHutuiOpened { get; private set; }

    public static bool isLoadMsgOpened { get; private set; }

    /// <summary>The message stands in its high place.</summary>
    public static bool isShowingH { get; private set; }

    public static void ShowHutui()
    {
        if (!GameTest.OpenHutui || hutuiDeepWillRestore > 0)
            return;
        if (Scenes.Find<AdHutui>() is { } place)
            place.OpenHutuiRect();
        else
            HideHutui(willRestore: false);
    }

    public static void HideHutui(bool willRestore)
    {
        if (!GameTest.OpenHutui)
            return;
        hutuiDeepWillRestore = willRestore ? hutuiDeepWillRestore + 1 : 0;
        CloseHutui();
    }

    public static void CloseHutui()
    {
        if (!GameTest.OpenHutui || !isHutuiOpened)
            return;
        isHutuiOpened = false;
        Log.Info("=========> AD CloseHutui");
        CloseAD(AdNames.Hutui);
    }

    public static void OpenHutuiRect(UiRect rect)
    {
        Log.Info("OpenHutuiRect");
        isHutuiOpened = true;
        ADManager.Instance?.OpenYsAdWhenReady(rect, AdNames.Hutui);
    }

    public static void ShowLoadMsgH() => ShowLoadMsg(isHigh: true);

    public static void ShowLoadMsgL() => ShowLoadMsg(isHigh: false);

    public static void ShowLoadMsg(bool isHigh)
    {
        if (GameTest.skipLoadmsg || (isHigh ? Scenes.Find<AdLoadMsgH>() : (AdLoadMsg?)Scenes.Find<AdLoadMsgL>()) is not { } place)
            return;
        place.OpenLoadMsgRect();
        (isLoadMsgOpened, isShowingH) = (true, isHigh);
    }

    public static void OpenLoadMsgRect(UiRect rect)
    {
        Log.Info("打开loadmsg====》");
        ADManager.Instance?.OpenYsAdWhenReady(rect, AdNames.LoadMsg);
    }

    public static void CloseLoadMsg()
    {
        if (GameTest.skipLoadmsg || !isLoadMsgOpened)
            return;
        Log.Info("=========> AD CloseLoadMsg");
        CloseAD(AdNames.LoadMsg);
        isLoadMsgOpened = false;
    }

    static void ResetSlots() => (hutuiDeepWillRestore, isHutuiOpened, isLoadMsgOpened, isShowingH) = (0, false, false, false);
}
