namespace Zt;

/// <summary>The calls to the social network that a shop brings along.</summary>
public static class SocialCalls
{
    extension(SocialBase social)
    {
        public void Login(int type) => social.Send("login", type);
        public void GetUserInfo(int type) => social.Send("getUserInfo", type);
        public void Share(TextMap? attributes) => social.Send("share", AndroidBridge.DicToMap(attributes));
        public void OpenWxCustomer(string companyId, string costumerUrl) => social.Send("openWxCustomer", companyId, costumerUrl);
    }
}
