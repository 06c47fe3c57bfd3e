namespace Zt;

/// <summary>Switches and settings from afar, notifications, uploads and the log.</summary>
public static partial class CoreCalls
{
    extension(CoreBase core)
    {
        public void SetGameName(string gameName) => core.Send("setGameName", gameName);
        public bool GetAuditSwitch() => core.Ask<bool>("getAuditSwitch");
        public string GetCustomSwitch(string key) => core.Ask<string>("getCustomSwitch", key);
        public void CancleNotification(int id) => core.Send("cancleNotification", id);
        public void InitGameConfig(int version) => core.Send("initGameConfig", version);
        public string GetConfigValue(string key) => core.Ask<string>("getConfigValue", key);
        public void wordFilterUpdate() => core.Send("wordFilterUpdate");
        public string wordFilter(string sentence) => core.Ask<string>("wordFilter", sentence);
        public void setSceneName(string name) => core.Send("setSceneName", name);
        public string getAssetsFileData(string fileName) => core.Ask<string>("getAssetsFileData", fileName);
        public string getUpdateInfo() => core.Ask<string>("getUpdateInfo");
        public string getConfigPellumValue(string key) => core.Ask<string>("getConfigPellumValue", key);
        public void setNodeInfo(string nodeInfo) => core.Send("setNodeInfo", nodeInfo);
        public void setIsShowLog(bool flag) => core.Send("setLogFlag", flag);
        public void ReportAbTestAction(string action) => core.Send("reportAbTestAction", action);
        public void OpenDB() => core.Send("openDB");
        public string GetHostUrl(string host, string pro) => core.Ask<string>("getHostUrl", host, pro);
        public void SetDebug(bool isDebug) => core.Send("setDebug", isDebug);
        public void Log(string tag, string msg) => core.Send("d", tag, msg);
        public void PushSubscribe(string pushId, string pushMsg, string pushPolicy) => core.Send("pushSubscribe", pushId, pushMsg, pushPolicy);
        public void PushCancel(string pushId) => core.Send("pushCancel", pushId);
        public void PembraGetAbConfig(string key) => core.Send("pembraGetAbConfig", key);
        public void PembraSetInitCallback() => core.Send("pembraSetInitCallback");
        public void UpLoadFile(string dstPath, string srcFile) => core.Send("upLoadFile", dstPath, srcFile);
        public string GetRemoteUrl(string dstPath, string url) => core.Ask<string>("getRemoteUrl", dstPath, url);

        public void NotifyNotification(int id, string body, long fireDate, int unitInterval, TextMap? userinfo) =>
            core.Send("notifyNotification", id, body, fireDate, unitInterval, AndroidBridge.DicToMap(userinfo));
    }
}
