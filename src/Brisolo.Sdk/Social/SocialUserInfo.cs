namespace Zt;

/// <summary>Who has logged in.</summary>
public sealed class SocialUserInfo : JsonRecord
{
    public string openid = "";
    public string accesstoken = "";
    public string nickname = "";
    public string headimgUrl = "";
    public string unionid = "";

    /// <summary>The whole answer as it came, for members that have no field here.</summary>
    public string userInfo = "";

    public string GetOpenId() => openid;

    public string GetAccessToken() => accesstoken;

    public string GetNickName() => nickname;

    public string GetHeadImgUrl() => headimgUrl;

    public string GetUnionId() => unionid;

    public string GetUserInfo() => userInfo;

    public string GetValueByKey(string key) => ReadObject(userInfo)?[key]?.ToString() ?? "";
}
