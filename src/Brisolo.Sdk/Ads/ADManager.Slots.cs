/*
 * Places adverts over rectangles, and relies on the rest of the class for logging and for handing
 * out answers. OpenYsAdWhenReady starts one routine per position, which polls until the advert is
 * ready and then goes the way of OpenYsAd; ysEnumDics holds these routines so that CloseAd can
 * stop them. ShowMsgAD registers its listener in msgCallFunDt before it sends, and MsgCallBack
 * finds it there by the advert's name.
 */
namespace Zt;

/// <summary>Adverts that the other side lays over a rectangle of the game's screen.</summary>
public sealed partial class ADManager
{
    const float SecondsBetweenChecks = 1;

    readonly Listeners<ADCallback> msgCallFunDt = new();
    readonly Dictionary<string, Routine> ysEnumDics = [];

    public static string GetRectJson(UiRect rect) => JsonRecord.Write(PixelRect.Of(rect));

    public void OpenYsAdWhenReady(UiRect rect, string positionName)
    {
        // A finished wait stays in the dictionary until it is replaced or closed, so only one that
        // still runs blocks a new one.
        if (ysEnumDics.GetValueOrDefault(positionName) is { IsDone: false })
            Write("Don't open same positionName repeated!");
        else
            ysEnumDics[positionName] = StartRoutine(ExecuteWhenAdReady(rect, positionName));
    }

    public void OpenYsAd(UiRect rect, string adName) => OpenYsAd(adName, PixelRect.Of(rect));

    public void OpenYsAd(string adName, float width, float height, float x, float y, float winSizeW, float winSizeH) =>
        OpenYsAd(adName, PixelRect.Of(width, height, x, y, new(winSizeW, winSizeH)));

    public void OpenNativeAd(UiRect rect, string adName) => OpenNativeAd(adName, PixelRect.Of(rect));

    /// <summary>
    /// Goes the way of OpenNativeAd, so its message lacks the trailing 1 that OpenYsAd sends.
    /// Unlike the OpenAd that takes callbacks, it neither checks readiness nor mutes the game.
    /// </summary>
    public void OpenAd(string adName, float width, float height, float x, float y, float winSizeW, float winSizeH) =>
        OpenNativeAd(adName, PixelRect.Of(width, height, x, y, new(winSizeW, winSizeH)));

    /// <summary>A slot that is closed before it became ready never opens.</summary>
    public void CloseAd(string adName)
    {
        if (ysEnumDics.Remove(adName, out Routine wait))
            wait.Stop();
        Write("CloseAd : " + adName);
        mInterface.CloseAd(adName);
    }

    public void ShowMsgAD(string adName, UiRect showRect, UiRect[] clickRect, ADCallback callBackFun1, ADCallback? callBackFun2 = null)
    {
        Write("ADManger ShowMsgAD : " + adName);
        msgCallFunDt.Add(adName, callBackFun1);
        // The second listener joins those of OpenAd, so it is answered through VideoCallBack and
        // not through MsgCallBack.
        if (callBackFun2 != null)
            AddCallBackFun(adName, callBackFun2);
        Sound.SoundStatus();
        string json = JsonRecord.Write(new { showRect = PixelRect.Of(showRect), clickRect = clickRect.Select(PixelRect.Of) });
        Write("ADManger ShowMsgAD json : " + json);
        mInterface.ShowMsgAD(adName, json);
    }

    public void MsgCallBack(string param)
    {
        Write("ADManager MsgCallBack param = " + param);
        Answer(msgCallFunDt, param);
    }

    async Steps ExecuteWhenAdReady(UiRect rect, string positionName)
    {
        // The first check comes without a wait, so an advert that is ready already opens with no
        // delay.
        while (!this.IsAdReady(positionName))
            await Wait.Seconds(SecondsBetweenChecks);
        Write("ExecuteWhenAdReady callback");
        // The rectangle may have been destroyed during the wait, and then nothing opens.
        if (rect.Exists())
            OpenYsAd(rect, positionName);
    }

    void OpenYsAd(string adName, PixelRect place)
    {
        Write("openYsAd:" + Described(place));
        mInterface.OpenYsAd(adName, place.w, place.h, place.x, place.y);
    }

    void OpenNativeAd(string adName, PixelRect place)
    {
        SdkLog.Write("AdManager", Described(place));
        mInterface.OpenAd(adName, place.w, place.h, place.x, place.y);
    }

    static string Described(PixelRect place) => $" w: {place.w}  h:{place.h}  x:{place.x}  y:{place.y}, {Screen.WindowSize.X},{Screen.WindowSize.Y}";
}
