/*
 * Sends advert requests through mInterface and routes the answers, which come back later as text.
 * OpenAd checks readiness, registers its listeners under the advert's name and only then sends, so
 * that even an immediate answer finds them. VideoCallBack and AdStart look a listener up by the
 * name in the text, while clicks and splash news go to a single delegate each. Muting and its end
 * are tied to the listener: OpenAd mutes for one, and Answer restores the sound when it finds one.
 */
namespace Zt;

public delegate void ADCallback(ADResult result, ADParam? param);

public delegate void AdStartCallback(bool playEnable, string adName);

public delegate void CoolSplashDelegate(CoolSplash status, string info);

/// <summary>Opens adverts by the name of their position, and hands each answer to whoever waits for that position.</summary>
public sealed partial class ADManager : MonoSingleton<ADManager, ADBase>, ADBase
{
    const string Banner = "banner";
    const int MostPartsOfVideoAnswer = 5;

    readonly Listeners<ADCallback> callFunDt = new();
    readonly Listeners<AdStartCallback> callOnShowFunDt = new();
    Action<string>? adClickFun;
    CoolSplashDelegate? coolSplashCallBack;

    /// <summary>The game is silent until <paramref name="callBackFun"/> is answered. What is not ready is answered at once.</summary>
    public void OpenAd(string adName, ADCallback? callBackFun = null, AdStartCallback? adStartFun = null)
    {
        Write("OpenAd : " + adName);
        // A banner is sent even when it is not ready. For other adverts that are not ready,
        // adStartFun is not called and nothing is registered.
        if (!this.IsAdReady(adName) && adName != Banner)
        {
            callBackFun?.Invoke(ADResult.NotReady, null);
            return;
        }

        if (callBackFun != null)
        {
            // Without a callback the game is not muted, because Answer returns before SoundOpen
            // when it finds no listener.
            if (!SoundSource.AreAllPaused)
                Sound.SoundMute();
            AddCallBackFun(adName, callBackFun);
        }

        if (adStartFun != null)
            AddPlayCallBackFun(adName, adStartFun);
        mInterface.OpenAd(adName);
    }

    public void AddCallBackFun(string positionName, ADCallback callBackFun) => callFunDt.Add(positionName, Required(callBackFun));

    public void AddPlayCallBackFun(string positionName, AdStartCallback callBackFun) => callOnShowFunDt.Add(positionName, Required(callBackFun));

    public int GetBannerHeight() => mInterface.GetBannerHeight(Banner);

    public void SetWakeAdFlag(bool isHide) => mInterface.SetHideAdFlag(isHide);

    public bool GetWakeAdFlag() => mInterface.GetHideAdFlag();

    /// <summary>
    /// There is room for one listener: a second registration replaces the first.
    /// </summary>
    public void RegisterAdClickedCallFun(Action<string> action) => adClickFun = action;

    public void UnRegisterAdClickedCallFun() => adClickFun = null;

    public void SetCoolSplashCallBack(CoolSplashDelegate? func) => coolSplashCallBack = func;

    public void VideoCallBack(string param)
    {
        Write("VideoCallBack param = " + param);
        // The parts are only counted, and the text goes on whole. Four '#' make five parts and
        // pass; with five '#' the answer is ignored.
        if (param.Split('#').Length <= MostPartsOfVideoAnswer)
            Answer(callFunDt, param);
    }

    public void AdStart(string param)
    {
        Write("AdStart param = " + param);
        // Cuts at the first '#' only, so "true#a#b" means true for the advert "a#b". Text without
        // '#' does not match and is ignored.
        if (param.Split('#', 2) is [string playEnable, string adName])
            callOnShowFunDt.Take(adName)?.Invoke(playEnable == "true", adName);
    }

    public void AdClicked(string positionName) => adClickFun?.Invoke(positionName);

    /// <summary>
    /// The numbers and OpenFail need a '#' after them: "1#abc" gives Error with "abc", but "1"
    /// alone matches nothing. Show, Loading and OpenSuccess match with or without more text, which
    /// is dropped.
    /// </summary>
    public void CoolSplashCallBack(string param)
    {
        Write("ADManager CoolSplashCallBack param = " + param);
        (CoolSplash, string)? news = param.Split('#', 2) switch
        {
            ["0", string text] => (CoolSplash.Show, text),
            ["1", string text] => (CoolSplash.Error, text),
            ["2", string text] => (CoolSplash.Close, text),
            ["OpenFail", string text] => (CoolSplash.OpenFail, text),
            ["Show", ..] => (CoolSplash.Show, ""),
            ["Loading", ..] => (CoolSplash.Loading, ""),
            ["OpenSuccess", ..] => (CoolSplash.OpenSuccess, ""),
            _ => null,
        };
        // The pattern fails on null, so unknown news reaches nobody.
        if (news is var (status, info))
            coolSplashCallBack?.Invoke(status, info);
    }

    protected override ADBase init() => new ADAndroid();

    static void Answer(Listeners<ADCallback> waiting, string json)
    {
        ADParam record = JsonRecord.Read<ADParam>(json);
        Write("positionName = " + record.adName);
        if (waiting.Take(record.adName ?? "") is not { } callback)
            return;
        Write("ecpm = " + record.ecpm);
        // The sound comes back before the callback runs, so a callback that changes the sound has
        // the last word.
        Sound.SoundOpen();
        callback(record.GetResult(), record);
        Write("openType = " + record.openType);
    }

    static T Required<T>(T? callback) => callback ?? throw new ArgumentException("AddCallBackFun callBackFun is null !");

    static void Write(string line) => SdkLog.Write("ADManger", line);
}
