namespace Zt.Extend;

/// <summary>The SDK's log, which is kept on the other side of the bridge.</summary>
static class SdkLog
{
    public static void Write(string tag, string msg) => CoreManager.Instance?.Log(tag, msg);
}
