using System.Globalization;

namespace Zt;

/// <summary>What the device is asked to do: grant permissions, notify, upload, open a web game.</summary>
public sealed partial class CoreManager
{
    readonly Listeners<Action<int, string>> _pushCallBack = new();
    readonly Listeners<Action<bool, string>> _upLoadFileCallback = new();
    Action<bool, Permission>? requestPermissionCallBack;
    Action<OpenState, string>? openWebGLGameCallback;

    public void RequestPermission(string[] per, Action<bool, Permission>? func)
    {
        string names = string.Join('#', per);
        Write("CoreManager RequestPermission per = " + names);
        requestPermissionCallBack = func;
        mInterface.RequestPermission(names);
    }

    public void RequestPermissionsCallBack(string ret)
    {
        Write("RequestPermissionsCallBack ret: " + ret);
        if (string.IsNullOrWhiteSpace(ret))
            return;
        Permission answer = JsonRecord.Read<Permission>(ret);
        Slot.Take(ref requestPermissionCallBack)?.Invoke(answer.status == 0, answer);
    }

    public void PushSubscribe(int pushId, PushBody pushBody, PushPolicy pushPolicy, Action<int, string> callBack)
    {
        Write("PushSubscribe pushId = " + pushId);
        _pushCallBack.Add("subscribe", callBack);
        mInterface.PushSubscribe(pushId.ToString(CultureInfo.InvariantCulture), Escaped("body", pushBody), Escaped("policy", pushPolicy));
    }

    public void PushCancel(int pushId, Action<int, string> callBack)
    {
        _pushCallBack.Add("cancel", callBack);
        Write("PushCancel pushId = " + pushId);
        mInterface.PushCancel(pushId.ToString(CultureInfo.InvariantCulture));
    }

    public void PushCallBack(string info)
    {
        Write("PushCallBack info = " + info);
        if (info.Split('#', 3) is [string kind, string number, string message] && int.TryParse(number, out int code))
            _pushCallBack.Take(kind)?.Invoke(code, message);
    }

    public void UpLoadFile(string dstPath, string srcFile, Action<bool, string>? callFun)
    {
        if (callFun != null)
            _upLoadFileCallback.Add(dstPath, callFun);
        mInterface.UpLoadFile(dstPath, srcFile);
    }

    public void UploadFileCallBack(string info)
    {
        Write("CoreManager UploadFileCallBack info = " + info);
        if (info.Split('#', 2) is [string flag, string dstPath])
            _upLoadFileCallback.Take(dstPath)?.Invoke(flag != "false", dstPath);
    }

    public void OpenWebGLGame(string url, Action<OpenState, string>? callback)
    {
        openWebGLGameCallback = callback;
        mInterface.OpenWebGLGame(url);
    }

    public void OnOpenWebGLGameCallBack(string text)
    {
        Write("CoreManager OnOpenWebGLGameCallBack info = " + text);
        if (text.Split('#', 2) is [string number, string info] && int.TryParse(number, out int state))
            openWebGLGameCallback?.Invoke((OpenState)state, info);
    }

    // The other side pastes these between the quotes of its own JSON.
    string Escaped(string name, JsonRecord record)
    {
        string text = JsonRecord.Write(record.ToString())[1..^1];
        Write($"PushSubscribe {name} = {text}");
        return text;
    }
}
