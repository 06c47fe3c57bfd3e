using Answer = System.Action<bool, string>;

namespace Zt;

/// <summary>The account service. Every request waits in line under its action, and all answers come in one message.</summary>
public sealed partial class CoreManager
{
    readonly AnswerQueues reportUserDataCallback = new();

    public void ReportUserData(string userId, string json, Answer? callFun) => Expect("update", callFun).ReportUserData(userId, json);
    public void GetReportUserData(string userId, Answer? callFun) => Expect("getinfo", callFun).GetReportUserData(userId);
    public void GetMailConfig(string userId, Answer? callFun) => Expect("mail", callFun).GetMailConfig(userId);
    public void GetBlackConfig(string userId, Answer? callFun) => Expect("black", callFun).GetBlackConfig(userId);
    public void GetLoginNoticeConfig(Answer? callFun) => Expect("loginNotice", callFun).GetLoginNoticeConfig();
    public void GetGameNoticeConfig(Answer? callFun) => Expect("gameNotice", callFun).GetGameNoticeConfig();
    public void gameSystemGetServerTime(Answer? callFun) => Expect("getTime", callFun).gameSystemGetServerTime();
    public void gameSystemFlushAesKey(Answer? callFun) => Expect("aes", callFun).gameSystemFlushAesKey();
    public void gameSystemQuery(string loginId, Answer? callFun) => Expect("login", callFun).gameSystemQuery(loginId);

    // Android has no calls for these, so they have nothing to send; an answer would still find them.
    public void gameSystemExchangeData(Answer? callFun) => Expect("exchange", callFun);
    public void gameSystemInviteShare(Answer? callFun) => Expect("inviteShare", callFun);
    public void gameSystemInviteAward(Answer? callFun) => Expect("inviteAward", callFun);
    public void gameSystemGiftPanel(Answer? callFun) => Expect("giftPanel", callFun);
    public void gameSystemGiftShare(Answer? callFun) => Expect("giftShare", callFun);
    public void gameSystemGiftEnter(Answer? callFun) => Expect("giftEnter", callFun);
    public void gameSystemGiftAward(Answer? callFun) => Expect("giftAward", callFun);
    public void gameSystemUpdateWxInfo(Answer? callFun) => Expect("updateWxInfo", callFun);
    public void gameSystemGetRankConfig(Answer? callFun) => Expect("rankConfig", callFun);
    public void gameSystemUpdateRankScore(Answer? callFun) => Expect("rankUpScore", callFun);
    public void gameSystemGetRankList(Answer? callFun) => Expect("rankList", callFun);
    public void gameSystemLockLogin(Answer? callFun) => Expect("lock", callFun);

    public void gameSystemLogin(
        string openId, string wxName, string wxHead, int accountType, int lv, int level, int gold, TextMap? itemList, Answer? callFun) =>
        Expect("login", callFun).gameSystemLogin("", "", "", lv, level, gold, accountType, itemList, openId, wxName, wxHead);

    public void gameSystemLogin(
        string openId, string wxName, string wxHead, int accountType, int lv, int level, int gold, string itemList, bool force, Answer? callFun) =>
        Expect("login", callFun).gameSystemLogin("", "", "", lv, level, gold, accountType, itemList, openId, wxName, wxHead, force);

    public void gameSystemQuery(
        string loginId, string openId, string wxName, string wxHead, int accountType, int lv, int level, int gold, TextMap? itemList, Answer? callFun) =>
        Expect("login", callFun).gameSystemQuery(loginId, "", "", "", lv, level, gold, accountType, itemList, openId, wxName, wxHead);

    public void gameSystemQuery(
        string loginId, string openId, string wxName, string wxHead, int accountType, int lv, int level, int gold, string itemList, Answer? callFun) =>
        Expect("login", callFun).gameSystemQuery(loginId, "", "", "", lv, level, gold, accountType, itemList, openId, wxName, wxHead);

    public void gameSystemReport(string loginId, int lv, int level, int gold, TextMap? itemList, Answer? callFun) =>
        gameSystemReport(loginId, lv, level, gold, itemList, "", "", callFun);

    public void gameSystemReport(string loginId, int lv, int level, int gold, TextMap? itemList, string goldLog, string toolLog, Answer? callFun) =>
        Expect("report", callFun).gameSystemReport(loginId, lv, level, gold, itemList, goldLog, toolLog);

    public void gameSystemReport(string loginId, int lv, int level, int gold, string itemList, string goldLog, string toolLog, Answer? callFun) =>
        Expect("report", callFun).gameSystemReport(loginId, lv, level, gold, itemList, goldLog, toolLog);

    public void gameSystemBind(
        string loginId, string accountId, string verifyCode, string accountHead, string accountName, int accountType, Answer? callFun) =>
        Expect("bind", callFun).gameSystemBind(loginId, accountId, verifyCode, accountHead, accountName, accountType);

    public void ReportUserDataCallBack(string info)
    {
        if (info.Split('#', 3) is not [string action, string flag, .. string[] rest])
            return;

        // What the answer holds stays out of the log: it may be a login or a key.
        Write($"CoreManager GameParam ReportUserDataCallBack info = {action}#{flag}");
        string json = rest.FirstOrDefault("");
        if (!ToolManager.IsJson(json))
            Write("CoreManager GameParam ReportUserDataCallBack 返回的数据非json格式");
        reportUserDataCallback.Answer(action, flag != "false", json);
    }

    CoreBase Expect(string action, Answer? callFun) => Queue(reportUserDataCallback, action, callFun);
}
