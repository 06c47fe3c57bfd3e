namespace Zt;

/// <summary>What there is to know about the program and the device it runs on.</summary>
public static partial class CoreCalls
{
    extension(CoreBase core)
    {
        public string GetAppName() => core.Ask<string>("getAppName");
        public string GetChannel() => core.Ask<string>("getChannel");
        public string GetPrjid() => core.Ask<string>("getPrjid");
        public string GetAppid() => core.Ask<string>("getAppid");
        public string GetLsn() => core.Ask<string>("getLsn");
        public string GetCLsn() => core.Ask<string>("getCLsn");
        public string GetUuid() => core.Ask<string>("getUuid");
        public string GetImsi() => core.Ask<string>("getImsi");
        public string GetImei() => core.Ask<string>("getImei");
        public string GetOaid() => core.Ask<string>("getOaid");
        public string GetAndroidId() => core.Ask<string>("getAndroidId");
        public string GetAppKey() => core.Ask<string>("getAppKey");
        public int GetNetState() => core.Ask<int>("getNetState");
        public string GetScreenSafeRect() => core.Ask<string>("getScreenSafeRect");
        public bool SpecialScreenCheck() => core.Ask<bool>("checkHasCutout");
        public string GetPackageName() => core.Ask<string>("getPkgName");
        public string GetVerName() => core.Ask<string>("getVerName");
        public bool GetIsHarmonyOs() => core.Ask<int>("getIsHarmonyOs") == 1;
        public string getBuyChannel() => core.Ask<string>("getBuyChannel");
        public string getBuyUserId() => core.Ask<string>("getBuyUserId");
        public string getOpenGLVersion() => core.Ask<string>("getOpenGLVersion");
        public string getDnid() => core.Ask<string>("getDnid");
        public string getTasksActivities() => core.Ask<string>("getTasksActvitys");
        public bool IsExistModule(string moduleName) => core.Ask<bool>("isExistModule", moduleName);
        public void RequestPermission(string per) => core.Send("requestPermissions", per);
        public bool GrantedPermission(string per) => core.Ask<bool>("grantedPermission", per);
        public string GetLaunchOption() => core.Ask<string>("getLaunchOption");
        public void GetLocationInfo() => core.Send("getLocationInfo");
        public string GetCity() => core.Ask<string>("getCity");
        public string GetIp() => core.Ask<string>("getIp");
        public string GetLanguage() => core.Ask<string>("getLanguage");
        public string GetCountry() => core.Ask<string>("getCountry");
    }
}
