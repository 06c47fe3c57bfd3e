/*
 * Pairs requests to the social bridge with handlers and turns the text that comes back into their
 * arguments. Login, GetUserInfo and OpenWxCustomer store the handler in a field of their own, then
 * send through mInterface; the matching CallBack method later takes it and calls it. A second
 * request of the same kind replaces a handler still waiting, and an answer that finds none is
 * dropped unlogged.
 */
using System.Text.Json.Nodes;

namespace Zt;

/// <summary>Logs the player in with the social network of his shop. One request of each kind waits at a time.</summary>
public sealed class SocialManager : MonoSingleton<SocialManager, SocialBase>, SocialBase
{
    const int PlainLogin = 1;
    const string Succeeded = "#true";

    /// <summary>
    /// The order decides: with both oppo and vivo installed the result is 12. With no module found,
    /// or no CoreManager, it is PlainLogin, 1.
    /// </summary>
    static readonly (string Module, int Type)[] LoginTypes =
        [("xiaomi", 11), ("oppo", 12), ("vivo", 7), ("huawei", 10), ("commonlogin", 9), ("honor", 14)];

    Action<bool>? _loginCallFun;
    Action<bool, SocialUserInfo>? _getUserInfoCallFun;
    Action<int, string>? _wxConsumerCallFun;

    /// <summary>The kind of login of the first social module that is installed.</summary>
    public static int GetLoginType() => LoginTypes
        .Where(login => CoreManager.Instance?.IsExistModule("com.Orbeth.social:" + login.Module) == true)
        .Select(login => login.Type).FirstOrDefault(PlainLogin);

    public void Login(int loginType, Action<bool>? callFun)
    {
        _loginCallFun = callFun;
        mInterface.Login(loginType);
    }

    public void LoginCallBack(string result)
    {
        if (Slot.Take(ref _loginCallFun) is not { } callback)
            return;
        Write("Social LoginCallBack result = " + result);
        callback(result == "true");
    }

    public void GetUserInfo(int loginType, Action<bool, SocialUserInfo>? callFun)
    {
        _getUserInfoCallFun = callFun;
        mInterface.GetUserInfo(loginType);
    }

    public void GetUserInfoCallBack(string result)
    {
        if (Slot.Take(ref _getUserInfoCallFun) is not { } callback)
            return;
        // The outcome is the tail of the text: {"openid":"a"}#true succeeds with {"openid":"a"},
        // while any other ending is a failure and leaves json empty.
        bool isSuccess = result.EndsWith(Succeeded, StringComparison.Ordinal);
        string json = isSuccess ? result[..^Succeeded.Length] : "";
        Write($"Social result = {WithoutToken(json)}#{(isSuccess ? "true" : "false")}");
        SocialUserInfo user = JsonRecord.Read<SocialUserInfo>(json);
        // Set after the reading, so the raw text wins over a member named userInfo.
        user.userInfo = json;
        callback(isSuccess, user);
    }

    public void OpenWxCustomer(string companyId, string costumerUrl, Action<int, string>? callFun)
    {
        _wxConsumerCallFun = callFun;
        mInterface.OpenWxCustomer(companyId, costumerUrl);
    }

    public void WxConsumerCallBack(string result)
    {
        // Looks without taking, since the handler is given up only for a well-formed answer: 3#a#b
        // gives code 3 and text a#b, while x#a leaves it waiting.
        if (_wxConsumerCallFun == null)
            return;
        Write("Social WxConsumerCallBack result = " + result);
        if (result.Split('#', 2) is [string number, string text] && int.TryParse(number, out int code))
            Slot.Take(ref _wxConsumerCallFun)?.Invoke(code, text);
    }

    protected override SocialBase init() => new SocialAndroid();

    static string WithoutToken(string json)
    {
        if (JsonRecord.ReadObject(json) is not JsonObject user)
            return "";
        user[nameof(SocialUserInfo.accesstoken)] = "***";
        return JsonRecord.Write(user);
    }

    static void Write(string line) => SdkLog.Write("Social", line);
}
