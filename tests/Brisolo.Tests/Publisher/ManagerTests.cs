using System.Reflection;
using Zt;
using Zt.Extend;

namespace Brisolo.Tests.Publisher;

public sealed class ManagerTests
{
    readonly Phone phone = Phone.Connect();
    readonly List<string> told = [];

    static CoreManager Core => CoreManager.Instance!;

    [Theory]
    [InlineData("""{"adName":"a","adResult":0}""", "Success")]
    [InlineData("""{"adName":"a"}""", "Failed")]
    [InlineData("""{"adName":"a","adResult":7,"msg":"####"}""", "NotReady")]
    [InlineData("""{"adName":"a","adResult":0,"msg":"#####"}""", "")]
    [InlineData("""{"adName":"b","adResult":0}""", "")]
    [InlineData("""{"adName":null}""", "")]
    [InlineData("{", "")]
    public void An_advert_is_answered_once_and_the_game_is_silent_until_then(string answer, string result)
    {
        phone.Answers["isAdReady"] = true;
        ADManager.Instance!.OpenAd("a", (result, _) => told.Add(result.ToString()));

        Phone.Send("ADManager", "VideoCallBack", answer);
        Phone.Send("ADManager", "VideoCallBack", answer);

        Assert.Equal(result, string.Join(' ', told));
        Assert.Equal(result == "", SoundSource.AreAllPaused);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_slot_opens_over_its_rectangle_when_it_is_ready_unless_it_was_closed_before(bool isClosed)
    {
        Screen.Resize(360, 640);
        UiRect place = Kit.AddScreen("Screen").AddBox("Slot").Pin(Anchor.TopLeft, 20, 40).Sized(200, 100);
        ADManager.Instance!.OpenYsAdWhenReady(place, "slot");
        GameLoop.RunSeconds(1.5f);
        if (isClosed)
            ADManager.Instance.CloseAd("slot");
        phone.Answers["isAdReady"] = true;
        GameLoop.RunSeconds(2);
        Screen.Resize(720, 1280);

        Assert.Equal(isClosed ? """closeAd["slot"]""" : """openYsAd["slot",100,50,10,20,1]""", phone.Calls[^1]);
    }

    [Fact]
    public void Queued_requests_are_answered_in_their_order_and_broken_answers_are_dropped()
    {
        Core.openQuestionH5("a", (isSuccess, _) => told.Add($"a {isSuccess}"));
        Core.openQuestionH5("b", (isSuccess, _) => told.Add($"b {isSuccess}"));
        Core.gameSystemQuery("id", (isSuccess, json) => told.Add($"login {isSuccess} {json}"));
        foreach (string message in typeof(CoreManager).GetMethods().Select(method => method.Name).Where(name => name.EndsWith("CallBack") && !name.StartsWith("Set")))
            Phone.Send("CoreManager", message, "close");

        Phone.Send("CoreManager", "GetQuestionDataCallBack", "close#1");
        Phone.Send("CoreManager", "ReportUserDataCallBack", "login#false#{}");
        Phone.Send("CoreManager", "GetQuestionDataCallBack", "close#0");

        Assert.Equal(["a True", "login False {}", "b False"], told);
    }

    [Fact]
    public void The_stand_in_answers_every_request_that_reaches_it_in_a_later_frame()
    {
        MethodInfo[] requests = [.. typeof(CoreManager).GetMethods().Concat(typeof(SocialManager).GetMethods()).Where(WaitsForYesOrNo)];

        // Some make no call at all, and only listen.
        MethodInfo[] sent = Array.FindAll(requests, request =>
        {
            phone.Calls.Clear();
            Ask(request);
            return phone.Calls.Count > 0;
        });
        Launcher.Reset();

        Assert.NotEmpty(sent);
        Assert.All(sent, request =>
        {
            told.Clear();
            Ask(request);
            Assert.Empty(told);
            GameLoop.RunFrame();
            Assert.Equal([request.Name], told);
        });

        static bool WaitsForYesOrNo(MethodInfo method) =>
            method.GetParameters() is [.., { ParameterType: var last }] && (last == typeof(Action<bool>) || last == typeof(Action<bool, string>));
    }

    [Fact]
    public void Answers_are_read_into_their_records()
    {
        phone.Answers["getLaunchOption"] = """{"a":"1","b":"2",odd}""";
        phone.Answers["getChannel"] = "shop";
        phone.Answers["getAssetsFileData"] = "<root><other><key>no</key></other><shop/><shop><key>yes</key></shop></root>";
        phone.Answers["getScreenSafeRect"] = """{"top":40}""";

        Assert.Equal(new Dictionary<string, string> { ["a"] = "1", ["b"] = "2" }, Core.GetLaunchOption());
        Assert.Equal("yes", Core.getGameConfigXmlByKey("key"));
        Assert.Equal("""{"left":0,"top":40,"right":0,"bottom":0}""", Core.GetScreenSafeRect().ToString());
    }

    [Fact]
    public void A_login_s_token_reaches_the_caller_and_not_the_log()
    {
        SocialManager.Instance!.GetUserInfo(1, (isSuccess, user) => told.Add($"{isSuccess} {user.accesstoken} {user.GetValueByKey("city")}"));

        Phone.Send("SocialManager", "GetUserInfoCallBack", """{"accesstoken":"secret","city":"Oslo"}#true""");

        Assert.Equal(["True secret Oslo"], told);
        Assert.DoesNotContain("secret", Assert.Single(phone.LogLines));
    }

    [Fact]
    public void Statistics_stay_valid_json_whatever_their_texts_hold()
    {
        const string Quoted = "a\",\"b\":\"c";
        TjManager.Instance!.SetCommonParameter(new Dictionary<string, string> { ["key"] = Quoted });
        TjManager.Instance.SetTjActivityProgress("[1]");

        Assert.Equal([Phone.Written("setCommonParameter", """{"key":"a\",\"b\":\"c"}"""), Phone.Written("setTjParameter", """{"activities":[1]}""")], phone.Calls);
    }

    [Fact]
    public void A_timer_task_fires_as_often_as_it_was_told_and_is_dropped_when_it_is_due_again()
    {
        TimerTask.AddTask(3, left => told.Add($"{left} left at {(int)Clock.Now}"), "owner", rTimes: 2);
        Assert.Equal("Core", Core.mTag);

        GameLoop.RunSeconds(8);
        Assert.True(TimerTask.HaveTargetTask("owner"));
        GameLoop.RunSeconds(2);

        Assert.Equal(["1 left at 3", "0 left at 6"], told);
        Assert.False(TimerTask.HaveTargetTask("owner"));
    }

    void Ask(MethodInfo request) => request.Invoke(
        request.DeclaringType == typeof(CoreManager) ? Core : SocialManager.Instance,
        [.. request.GetParameters().Select(parameter => Sample(request, parameter))]);

    object? Sample(MethodInfo request, ParameterInfo parameter) => parameter.ParameterType switch
    {
        Type type when type == typeof(Action<bool>) => new Action<bool>(_ => told.Add(request.Name)),
        Type type when type == typeof(Action<bool, string>) => new Action<bool, string>((_, _) => told.Add(request.Name)),
        Type type when type == typeof(string) => "text",
        _ => null,
    };
}
