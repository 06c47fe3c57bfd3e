/*
 * Forwards each call to the SDK's CoreManager or ToolManager instance and keeps no state of its
 * own. While that instance is null, the two getters give an empty string and the other calls do
 * nothing, so callers need no null check.
 */
using Zt;

namespace Rv;

/// <summary>The few services of the SDK that the game's own screens need.</summary>
public static class Platform
{
    public static string GetChannel() => CoreManager.Instance?.GetChannel() ?? "";

    public static string GetPrjid() => CoreManager.Instance?.GetPrjid() ?? "";

    public static void OpenPrivacyPolicy() => CoreManager.Instance?.OpenPrivacyPolicy();

    public static void OpenUserAgreementByWeb() => CoreManager.Instance?.OpenUserAgreementByWeb();

    public static void ShockPhone() => ToolManager.Instance?.ShockPhone();

    public static void ShockPhoneTime(long millseconds) => ToolManager.Instance?.ShockPhoneTime(millseconds);

    public static void ShowToast(string text) => ToolManager.Instance?.ShowToast(text);

    public static void ApplicationExit() => ToolManager.Instance?.ApplicationExit();
}
