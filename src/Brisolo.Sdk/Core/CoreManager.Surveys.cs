/*
 * Runs two sets of requests side by side, each with its own AnswerQueues, so that an answer about
 * questions cannot reach a survey callback. Queue lines up a callback under an action name; the
 * answer comes back as "action#info", and AnswerSurvey gives it to the oldest callback under that
 * action. OpenQuestionnaire stands apart, with a single slot and a bare "true" for success.
 */
namespace Zt;

/// <summary>Questionnaires and surveys: two services that answer in the same way.</summary>
public sealed partial class CoreManager
{
    /// <summary>
    /// The action names must equal the text before the first '#' of an answer, or its callback is
    /// not found.
    /// </summary>
    const string Closed = "close";
    const string Listed = "queryPopList";
    const string Downloaded = "downComplete";

    readonly AnswerQueues dicQuestionFunc = new();
    readonly AnswerQueues dicSurveyFunc = new();
    Action<bool>? _surveyCallback;

    public void openQuestionH5(string winId, Action<bool, string>? func) => Queue(dicQuestionFunc, Closed, func).openQuestionH5(winId);

    public void getQuestionWinConfig(Action<bool, string>? func) => Queue(dicQuestionFunc, Listed, func).getQuestionWinConfig();

    public void getVerForNet(Action<bool, string>? func) => Queue(dicQuestionFunc, Downloaded, func).getVerForNet();

    public void GetQuestionDataCallBack(string text) => AnswerSurvey(dicQuestionFunc, "Question", text);

    public void openSurveyH5(string winId, Action<bool, string>? func) => Queue(dicSurveyFunc, Closed, func).openSurveyH5(winId);

    public void getSurveyWinConfig(Action<bool, string>? func) => Queue(dicSurveyFunc, Listed, func).getSurveyWinConfig();

    public void getSurveyVerForNet(Action<bool, string>? func) => Queue(dicSurveyFunc, Downloaded, func).getSurveyVerForNet();

    public void GetSurveyDataCallBack(string text) => AnswerSurvey(dicSurveyFunc, "Survey", text);

    public void OpenQuestionnaire(string url, Action<bool>? callBack)
    {
        _surveyCallback = callBack;
        mInterface.OpenQuestionnaire(url);
    }

    public void QuestionnaireCallBack(string info)
    {
        Write("QuestionnaireCallBack info = " + info);
        Slot.Take(ref _surveyCallback)?.Invoke(info == "true");
    }

    /// <summary>Puts the callback in line, and gives the interface on which to make the call.</summary>
    CoreBase Queue(AnswerQueues queues, string action, Action<bool, string>? callback)
    {
        // A null callback is queued too, so that later answers still meet their own requests.
        queues.Add(action, callback);
        return mInterface;
    }

    void AnswerSurvey(AnswerQueues queues, string service, string text)
    {
        Write($"{service} = {text}");
        // Only the first '#' divides, so info may contain more. "close#0" is a failure and
        // "close#1" a success; other actions need at least two characters, so "queryPopList#"
        // fails and "queryPopList#[]" succeeds.
        if (text.Split('#', 2) is [string action, string info])
            queues.Answer(action, action == Closed ? info != "0" : info.Length > 1, info);
    }
}
