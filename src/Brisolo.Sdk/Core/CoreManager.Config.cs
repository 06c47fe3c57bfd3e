namespace Zt;

/// <summary>Settings and news that come from the publisher's servers.</summary>
public sealed partial class CoreManager
{
    Action<bool>? getGameConfigCallFun;
    Action<UpdateInfo>? apkUpdateCallback;
    Action<string>? dataCallFun;
    Action<string>? _pembraCallback;
    PembraInit? _initCallback;
    Action<BoxEventType, string>? _boxCallBack;

    public delegate void PembraInit(bool ret, string? deviceID, string? installID, string? ssID, string? uuID);

    public void InitGameConfig(int version, Action<bool>? callFun)
    {
        getGameConfigCallFun = callFun;
        mInterface.InitGameConfig(version);
    }

    public void SetOnNewConfigFectched(Action<bool>? callFun) => getGameConfigCallFun = callFun;

    public void GetGameConfigCallBack(string result) => Slot.Take(ref getGameConfigCallFun)?.Invoke(result == "0");

    public void SetApkUpdateInfoCallBack(Action<UpdateInfo>? callFun) => apkUpdateCallback = callFun;

    public void ApkUpdateCallBack(string info)
    {
        Write("CoreManager ApkUpdateCallBack info = " + info);
        Slot.Take(ref apkUpdateCallback)?.Invoke(JsonRecord.Read<UpdateInfo>(info));
    }

    /// <summary>There is no call that asks for the time: the other side tells it by itself.</summary>
    public void GetServerTime(Action<string>? func) => dataCallFun = func;

    public void DataCallBack(string data) => Slot.Take(ref dataCallFun)?.Invoke(data);

    public void PembraGetAbConfig(string key, Action<string>? callback)
    {
        _pembraCallback = callback;
        mInterface.PembraGetAbConfig(key);
    }

    public void AbConfigCallBack(string abResult)
    {
        Write("AbConfigCallBack abResult: " + abResult);
        if (_pembraCallback == null)
            Write("AbConfigCallBack _pembraCallback == null 直接返回~");
        _pembraCallback?.Invoke(abResult);
    }

    public void PembraSetInitCallback(PembraInit? callback)
    {
        _initCallback = callback;
        mInterface.PembraSetInitCallback();
    }

    public void PembraInitCallBack(string ret)
    {
        Write("PembraInitCallBack ret: " + ret);
        if (Slot.Take(ref _initCallback) is not { } callback)
        {
            Write("PembraInitCallBack _initCallback == null 直接返回~");
            return;
        }

        string[] ids = ret.Split('#');
        bool isSuccess = ids.Length > 2;
        Write("PembraInitCallBack _initCallback " + (isSuccess ? "初始化成功" : "初始化失败"));
        callback(isSuccess, ids[0], ids.ElementAtOrDefault(1), ids.ElementAtOrDefault(2), ids.ElementAtOrDefault(3));
    }

    public void SetBoxCallBack(Action<BoxEventType, string>? callback) => _boxCallBack = callback;

    public void BoxRewardCallBack(string text)
    {
        Write("CoreManager BoxRewardCallBack info = " + text);
        if (text.Split('#', 2) is not [string name, string info])
            return;
        if (Enum.IsDefined(typeof(BoxEventType), name))
            _boxCallBack?.Invoke(Enum.Parse<BoxEventType>(name), info);
        else
            Log.Error("Invalid BoxEventType: " + name);
    }
}
