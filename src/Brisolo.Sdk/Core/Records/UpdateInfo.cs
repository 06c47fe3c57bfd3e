namespace Zt;

/// <summary>A newer version of the program, and where to get it.</summary>
public sealed class UpdateInfo : JsonRecord
{
    public string server = "";
    public string progressType = "";
    public string flag = "";
    public string downurl = "";
    public string domain = "";
    public string resultCode = "";
    public string notifyIcon = "";
    public string version = "";
    public string tips = "";
}
