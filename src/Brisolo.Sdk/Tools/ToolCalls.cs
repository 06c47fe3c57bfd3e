/*
 * Forwards each tool call through Send under a quoted name, which is what the receiver gets and so
 * must survive a renaming of the method.
 */
namespace Zt;

/// <summary>The calls for small services of the device.</summary>
public static class ToolCalls
{
    extension(ToolBase tools)
    {
        public void ShockPhone() => tools.Send("shockPhone");
        public void ShockPhoneTime(long millseconds) => tools.Send("shockPhoneTime", millseconds);
        public void ApplicationExit() => tools.Send("applicationExit");
        public void SetKeyEnable() => tools.Send("setKeyEnable");
        public void ShowToast(string str) => tools.Send("showToast", str);
    }
}
