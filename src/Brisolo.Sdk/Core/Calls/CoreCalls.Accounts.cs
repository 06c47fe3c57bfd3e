namespace Zt;

/// <summary>The player's account with the publisher, and proof of who he is.</summary>
public static partial class CoreCalls
{
    extension(CoreBase core)
    {
        public void CloseAccount() => core.Send("closeAccount");
        public void ReportUserData(string openId, string json) => core.Send("reportUserData", json);
        public void GetReportUserData(string openId) => core.Send("getReportUserData");
        public void gameSystemQuery(string loginId) => core.gameSystemQuery(loginId, "", "", "", 0, 0, 0, 0, (TextMap?)null, "", "", "");
        public void gameSystemFlushAesKey() => core.Send("gameSystemFlushAesKey");
        public void gameSystemGetServerTime() => core.Send("gameSystemServerTime");
        public void SetLoginId(string accountId) => core.Send("setAccountId", accountId);
        public void GetMailConfig(string userId) => core.Send("getMailConfig", userId);
        public void GetBlackConfig(string userId) => core.Send("getBlackConfig", userId);
        public void SetAuthForceClose(bool isForce) => core.Send("setAuthForceClose", isForce);
        public int GetAuthState() => core.Ask<int>("authState");
        public void AuthCertify(string name, string cardId) => core.Send("certification", name, cardId);
        public void GameHolidays() => core.Send("gameHolidays");
        public bool IdentityCardVerification(string cardId) => core.Ask<bool>("identityCardVerification", cardId);
        public void GetLoginNoticeConfig() => core.Send("getLoginNoticeConfig");
        public void GetGameNoticeConfig() => core.Send("getGameNoticeConfig");
        public void GetAccountLevel() => core.Send("getAccountLevel");
        public void GetAccountInfo() => core.Send("getAccountInfo");

        public void SumbitRankData(string userId, int level, int score, int usedCoins, int leftCoins) =>
            core.Send("sumbitRankData", userId, level, score, usedCoins, leftCoins);

        public void gameSystemLogin(
            string pwd, string email, string userName, int lv, int level, int gold, int accountType,
            string itemList, string wxId, string wxName, string wxHead, bool force) =>
            core.Send("gameSystemLogin", pwd, email, userName, lv, level, gold, accountType, itemList, wxId, wxName, wxHead);

        public void gameSystemLogin(
            string pwd, string email, string userName, int lv, int level, int gold, int accountType,
            TextMap? itemList, string wxId, string wxName, string wxHead) =>
            core.Send("gameSystemLogin", pwd, email, userName, lv, level, gold, accountType, AndroidBridge.DicToMap(itemList), wxId, wxName, wxHead);

        public void gameSystemQuery(
            string loginId, string pwd, string email, string userName, int lv, int level, int gold, int accountType,
            TextMap? itemList, string wxId, string wxName, string wxHead) =>
            core.Send("gameSystemQuery", loginId, pwd, email, userName, lv, level, gold, accountType, AndroidBridge.DicToMap(itemList), wxId, wxName, wxHead);

        public void gameSystemQuery(
            string loginId, string pwd, string email, string userName, int lv, int level, int gold, int accountType,
            string itemList, string wxId, string wxName, string wxHead) =>
            core.Send("gameSystemQuery", loginId, pwd, email, userName, lv, level, gold, accountType, itemList, wxId, wxName, wxHead);

        public void gameSystemReport(string loginId, int lv, int level, int gold, TextMap? itemList, string goldLog, string toolLog) =>
            core.Send("gameSystemReport", loginId, lv, level, gold, AndroidBridge.DicToMap(itemList), goldLog, toolLog);

        public void gameSystemReport(string loginId, int lv, int level, int gold, string itemList, string goldLog, string toolLog) =>
            core.Send("gameSystemReport", loginId, lv, level, gold, itemList, goldLog, toolLog);

        public void gameSystemBind(string loginId, string accountId, string verifyCode, string accountHead, string accountName, int accountType) =>
            core.Send("gameSystemBind", loginId, accountId, verifyCode, accountHead, accountName, accountType);

        public void setGameSystemUrl(string url, string version)
        {
            string folder = url.EndsWith('/') ? url : url + "/";
            core.Send("setGameSystemUrl", string.CompareOrdinal(version, "2") <= 0 ? [folder] : [folder, version]);
        }
    }
}
