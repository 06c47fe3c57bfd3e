/*
 * Carries a login between Wechat and its stored text, and counts as complete with openid and
 * accesstoken, even without a nickname or picture.
 */
using System.Text.Json.Serialization;
using Zt.Extend;

namespace Rv;

/// <summary>What is kept of a social login.</summary>
public sealed class WechatUserInfo : JsonRecord
{
    public string openid = "";
    public string accesstoken = "";
    public string nickname = "";
    public string headimgUrl = "";

    [JsonIgnore]
    public string json => ToString();

    internal bool IsComplete => !string.IsNullOrWhiteSpace(openid) && !string.IsNullOrWhiteSpace(accesstoken);
}
