/*
 * Answers requests with a message that tells of failure, so that waiting callbacks are released.
 * StandIn passes on each method it has no case for; Of chooses the manager, the message and the
 * text, and Java.SendMessage delivers them. A method that is not listed gets no message. Each text
 * has to suit the parsing in the callback that receives it, or that callback may go on waiting.
 */
namespace Zt;

/// <summary>How the stand-in says no to requests that need a phone or a server, so that nobody waits for their answers.</summary>
static class Refusals
{
    public static void Send(string method, object?[] args)
    {
        if (Of(method, args) is var (manager, message, text))
            Java.SendMessage(manager, message, text);
    }

    /// <summary>
    /// The texts follow their readers. AuthCertifyCallBack wants numbers in the first and third
    /// parts, hence "-1##-1". AnswerSurvey takes "0" as failure for "close", but for other actions
    /// an info shorter than two characters, hence "close#0" beside "queryPopList#". The empty text
    /// for the account makes AccountLevelCallBack fail both of its callbacks. "upLoadFile" reads
    /// args[0], so it must come with an argument.
    /// </summary>
    static (string Manager, string Message, string Text)? Of(string method, object?[] args) => method switch
    {
        "login" => Social(nameof(SocialManager.LoginCallBack), "false"),
        "getUserInfo" => Social(nameof(SocialManager.GetUserInfoCallBack), "false"),
        "openWxCustomer" => Social(nameof(SocialManager.WxConsumerCallBack), "-1#"),
        "certification" => Core(nameof(CoreManager.AuthCertifyCallBack), "-1##-1"),
        "OpenWebGLGame" => Core(nameof(CoreManager.OnOpenWebGLGameCallBack), $"{(int)OpenState.Fail}#"),
        "requestPermissions" => Core(nameof(CoreManager.RequestPermissionsCallBack), "{}"),
        "openQuestionnaire" => Core(nameof(CoreManager.QuestionnaireCallBack), "false"),
        "getAccountLevel" or "getAccountInfo" => Core(nameof(CoreManager.AccountLevelCallBack), ""),
        "openQuestionH5" => Core(nameof(CoreManager.GetQuestionDataCallBack), "close#0"),
        "getQuestionWinConfig" => Core(nameof(CoreManager.GetQuestionDataCallBack), "queryPopList#"),
        "getVerForNet" => Core(nameof(CoreManager.GetQuestionDataCallBack), "downComplete#"),
        "openSurveyH5" => Core(nameof(CoreManager.GetSurveyDataCallBack), "close#0"),
        "getSurveyWinConfig" => Core(nameof(CoreManager.GetSurveyDataCallBack), "queryPopList#"),
        "getSurveyVerForNet" => Core(nameof(CoreManager.GetSurveyDataCallBack), "downComplete#"),
        "pushSubscribe" => Core(nameof(CoreManager.PushCallBack), "subscribe#-1#"),
        "pushCancel" => Core(nameof(CoreManager.PushCallBack), "cancel#-1#"),
        "pembraSetInitCallback" => Core(nameof(CoreManager.PembraInitCallBack), "#"),
        "upLoadFile" => Core(nameof(CoreManager.UploadFileCallBack), $"false#{args[0]}"),
        "reportUserData" => Account("update"),
        "getReportUserData" => Account("getinfo"),
        "gameSystemLogin" or "gameSystemQuery" => Account("login"),
        "gameSystemReport" => Account("report"),
        "gameSystemBind" => Account("bind"),
        "gameSystemServerTime" => Account("getTime"),
        "gameSystemFlushAesKey" => Account("aes"),
        "getMailConfig" => Account("mail"),
        "getBlackConfig" => Account("black"),
        "getLoginNoticeConfig" => Account("loginNotice"),
        "getGameNoticeConfig" => Account("gameNotice"),
        _ => null,
    };

    /// <summary>
    /// The type's name serves as the address, because MonoSingleton puts each manager it creates on
    /// an object of that name.
    /// </summary>
    static (string, string, string) Social(string message, string text) => (nameof(SocialManager), message, text);

    static (string, string, string) Core(string message, string text) => (nameof(CoreManager), message, text);

    /// <summary>
    /// "login" becomes "login#false#{}": the action, the outcome and an empty JSON object.
    /// </summary>
    static (string, string, string) Account(string action) => Core(nameof(CoreManager.ReportUserDataCallBack), action + "#false#{}");
}
