namespace Zt;

/// <summary>Questionnaires and surveys.</summary>
public static partial class CoreCalls
{
    extension(CoreBase core)
    {
        public void openQuestionH5(string winId) => core.Send("openQuestionH5", winId);
        public void getQuestionWinConfig() => core.Send("getQuestionWinConfig");
        public int getQuestionResState() => core.Ask<int>("getQuestionResState");
        public void getVerForNet() => core.Send("getVerForNet");
        public void openSurveyH5(string winId) => core.Send("openSurveyH5", winId);
        public void getSurveyWinConfig() => core.Send("getSurveyWinConfig");
        public int getSurveyResState() => core.Ask<int>("getSurveyResState");
        public void getSurveyVerForNet() => core.Send("getSurveyVerForNet");
        public void OpenQuestionnaire(string url) => core.Send("openQuestionnaire", url);
    }
}
