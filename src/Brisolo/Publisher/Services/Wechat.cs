/*
 * Holds the login in memory as a lazily read record, and as JSON text in Secrets under Key. Reset
 * must run before UserInfo is read, since it creates the lazy value. Login either calls back at
 * once or leaves the callback waiting until one of the onWechatGetUserInfo methods gets an answer.
 * These end in Finish, which calls back after a failure too, so the caller has to look at
 * isLogined.
 */
using Zt;
using Zt.Extend;

namespace Rv;

/// <summary>Remembers a social login from one run to the next. It holds a token, so it is kept among the <see cref="Secrets"/>.</summary>
public static class Wechat
{
    const string Key = "wechat_userinfo";
    const string Mark = "@@@@ Wechat : ";

    static Lazy<WechatUserInfo?> user = null!;
    static Action? onWxLogined;

    public static WechatUserInfo? UserInfo => user.Value;

    public static bool isLogined => UserInfo is { IsComplete: true };

    /// <summary>The stored text. Writing an empty one leaves <see cref="UserInfo"/> until the next start.</summary>
    public static string strUserInfo
    {
        get
        {
            // Earlier releases kept it in the clear.
            if (Preferences.Has(Key))
                Store(Preferences.GetText(Key));
            return Secrets.GetText(Key);
        }

        set
        {
            // UserInfo is read before Store replaces the text from which it may still have to be
            // loaded.
            user = new(Parse(value) ?? UserInfo);
            Store(value);
        }
    }

    public static void Login(Action? onLogined)
    {
        onWxLogined = onLogined;
        if (isLogined)
            Finish();
        else
            Log.Info(Mark + "开始微信登录");
    }

    public static void Login_Test(Action? onLogined)
    {
        onWxLogined = onLogined;
        if (GameTest.isEnabled)
            onWechatGetUserInfo("tester", "no-real-token", "我的昵称", "Picture/IconCook");
    }

    public static void onWechatLogined(bool isLogined)
    {
        Log.Info($"{Mark}微信登录返回{isLogined}");
        if (isLogined)
            Log.Info(Mark + "开始获取微信信息");
        else
            onWechatGetUserInfo(result: false, info: null);
    }

    public static void onWechatGetUserInfo(bool result, SocialUserInfo? info)
    {
        Log.Info($"{Mark}微信信息返回 {result}");
        if (result && info != null)
            onWechatGetUserInfo(info.openid, info.accesstoken, info.nickname, info.headimgUrl);
        // Serves the refused answer; after a good one the other overload has already taken the
        // callback.
        Finish();
    }

    public static void onWechatGetUserInfo(string openId, string token, string nickName, string headerImg)
    {
        Log.Info(Mark + openId);
        var answered = new WechatUserInfo { openid = openId, accesstoken = token, nickname = nickName, headimgUrl = headerImg };
        if (answered.IsComplete)
            strUserInfo = answered.json;
        else
            user = new(value: null);
        Finish();
    }

    internal static void Reset() => (user, onWxLogined) = (new(static () => Parse(strUserInfo)), null);

    static WechatUserInfo? Parse(string text) => string.IsNullOrWhiteSpace(text) ? null : JsonRecord.Read<WechatUserInfo>(text);

    static void Store(string text)
    {
        // Written before the plain copy is deleted, so a write that throws doesn't lose the login.
        Secrets.SetText(Key, text);
        Preferences.Delete(Key);
    }

    static void Finish()
    {
        // The field is cleared first, so a callback runs once and may itself call Login without
        // its new one being wiped.
        Action? waiting = onWxLogined;
        onWxLogined = null;
        waiting?.Invoke();
    }
}
