/*
 * Checks how the managers turn the phone's messages into callbacks and typed results. A typical
 * test sets what the phone answers to a call, registers callbacks that write a line into told,
 * sends a message by manager and method name, runs frames where time matters, and compares told
 * with the lines it wants. Comparing the whole list also shows answers that came twice, out of
 * order or to the wrong caller.
 */
using System.Reflection;
using Zt;
using Zt.Extend;

namespace Brisolo.Tests.Publisher;

public sealed class ManagerTests
{
    readonly Phone phone = Phone.Connect();
    readonly List<string> told = [];

    static CoreManager Core => CoreManager.Instance!;

    /// <summary>
    /// An answer without adResult counts as failed. Another advert's name, a null one, broken JSON
    /// or a msg of five # signs is no answer, so the sound stays paused; a msg of four # signs does
    /// not hinder one.
    /// </summary>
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
        // The same message again must find nobody waiting, so told holds one result at most.
        Phone.Send("ADManager", "VideoCallBack", answer);

        Assert.Equal(result, string.Join(' ', told));
        Assert.Equal(result == "", SoundSource.AreAllPaused);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_slot_opens_over_its_rectangle_when_it_is_ready_unless_it_was_closed_before(bool isClosed)
    {
        // This is half as wide and high as the 720 by 1280 set back below, so the rectangle of 200
        // by 100 at 20, 40 arrives as 100, 50, 10, 20.
        Screen.Resize(360, 640);
        UiRect place = Kit.AddScreen("Screen").AddBox("Slot").Pin(Anchor.TopLeft, 20, 40).Sized(200, 100);
        ADManager.Instance!.OpenYsAdWhenReady(place, "slot");
        GameLoop.RunSeconds(1.5f);
        // The slot is still waiting to become ready. Closing it must cancel the wait, so that
        // closeAd stays the last call.
        if (isClosed)
            ADManager.Instance.CloseAd("slot");
        phone.Answers["isAdReady"] = true;
        GameLoop.RunSeconds(2);
        Screen.Resize(720, 1280);

        Assert.Equal(isClosed ? """closeAd["slot"]""" : """openYsAd["slot",100,50,10,20,1]""", phone.Calls[^1]);
    }

    /// <summary>
    /// The slot, 200 by 100 in the middle of 720 by 1280, covers 260 to 460 and 590 to 690. On the
    /// half-size screen that is 130 to 230 and 295 to 345, just the clear area of the first row;
    /// one pixel less on the left or at the top makes it unsafe.
    /// </summary>
    [Theory]
    [InlineData(130, 295, true)]
    [InlineData(131, 295, false)]
    [InlineData(130, 296, false)]
    public void A_rectangle_is_safe_only_with_all_its_pixels_clear_of_the_cut_outs(int left, int top, bool isSafe)
    {
        Screen.Resize(360, 640);
        UiRect place = Kit.AddScreen("Screen").AddBox("Slot").Pin(Anchor.Center).Sized(200, 100);
        GameLoop.RunFrame();
        phone.Answers["getScreenSafeRect"] = new Zt.SafeArea { left = left, top = top, right = 230, bottom = 345 }.ToString();
        bool answer = Core.SafeAreaCheck(place);
        Screen.Resize(720, 1280);

        Assert.Equal(isSafe, answer);
    }

    /// <summary>
    /// An empty wanted text means that nobody is told. Where the rest is free text only the first
    /// separator counts, so 1#no#fill gives no#fill, while PembraInitCallBack takes a#b#c#d fully
    /// apart and reports a failure when only two parts come.
    /// </summary>
    [Theory]
    [InlineData("ADManager", "AdStart", "true#a", "True a")]
    [InlineData("ADManager", "AdStart", "yes#a", "False a")]
    [InlineData("ADManager", "AdStart", "true", "")]
    [InlineData("ADManager", "MsgCallBack", """{"adName":"m","adResult":0}""", "Success")]
    [InlineData("ADManager", "CoolSplashCallBack", "1#no#fill", "Error no#fill")]
    [InlineData("ADManager", "CoolSplashCallBack", "OpenFail", "")]
    [InlineData("CoreManager", "PembraInitCallBack", "a#b#c#d", "True abcd")]
    [InlineData("CoreManager", "PembraInitCallBack", "a#b", "False ab")]
    [InlineData("CoreManager", "BoxRewardCallBack", "BoxReward#5", "BoxReward 5")]
    [InlineData("CoreManager", "AccountLevelCallBack", "7", "True 7")]
    [InlineData("CoreManager", "AccountLevelCallBack", "", "False -1")]
    [InlineData("CoreManager", "PushCallBack", "subscribe#3#a#b", "3 a#b")]
    [InlineData("CoreManager", "PushCallBack", "subscribe#x#a", "")]
    public void A_message_is_taken_apart_for_whoever_waits_for_it(string manager, string message, string text, string wanted)
    {
        // The listeners are all registered in each case, so a message that reached the wrong one
        // would show in told.
        ADManager ads = ADManager.Instance!;
        ads.AddPlayCallBackFun("a", (plays, name) => told.Add($"{plays} {name}"));
        ads.ShowMsgAD("m", Kit.AddScreen("Screen").AddBox("Slot"), [], (result, _) => told.Add($"{result}"));
        ads.SetCoolSplashCallBack((status, info) => told.Add($"{status} {info}"));
        Core.PembraSetInitCallback((isSuccess, a, b, c, d) => told.Add($"{isSuccess} {a}{b}{c}{d}"));
        Core.SetBoxCallBack((kind, info) => told.Add($"{kind} {info}"));
        Core.GetAccountLevel((isSuccess, level) => told.Add($"{isSuccess} {level}"));
        Core.PushSubscribe(1, new PushBody(), new PushPolicy(), (code, info) => told.Add($"{code} {info}"));

        Phone.Send(manager, message, text);

        Assert.Equal(wanted, string.Join('|', told));
    }

    /// <summary>
    /// The lazy answer is still false 3 s after the phone became ready and is true by 5.1 s. The
    /// change back to false comes after the unsubscription and must not be told.
    /// </summary>
    [Fact]
    public void A_subscriber_hears_each_change_of_a_video_s_readiness_once_and_the_lazy_answer_lags_behind()
    {
        Rv.SubscribeInfo subscription =
            Rv.AD.SubscribeVideoReady("a", loop: true, interval: 0, delay: 0.1f, ignoreTimeScale: true, isReady => told.Add($"{isReady}"));
        Assert.False(Rv.AD.IsVideoReady_Lazy("a", isForUI: false));
        phone.Answers["isAdReady"] = true;
        GameLoop.RunSeconds(3);
        Assert.False(Rv.AD.IsVideoReady_Lazy("a", isForUI: false));
        GameLoop.RunSeconds(2.1f);
        Assert.True(Rv.AD.IsVideoReady_Lazy("a", isForUI: false));

        Rv.AD.UnsubscribeVideoReady(subscription);
        phone.Answers["isAdReady"] = false;
        GameLoop.RunSeconds(2);
        Assert.Equal(["True"], told);
    }

    [Fact]
    public void Of_two_timers_in_a_scene_the_first_stays_and_a_destroyed_one_is_made_anew()
    {
        Rv.GameTimer first = Rv.GameTimer.inst;
        SceneObject copy = new SceneObject("Copy").Add<Rv.GameTimer>().Object;
        GameLoop.RunFrame();
        Assert.Equal((first, false), (Rv.GameTimer.inst, copy.Exists()));

        // Once the old timer is gone, inst gives a new one named after its type, so a reference
        // kept from before no longer equals it.
        first.Object.Destroy();
        GameLoop.RunFrame();
        Assert.Equal(("Rv.GameTimer", false), (Rv.GameTimer.inst.Object.Name, Rv.GameTimer.inst == first));
    }

    [Fact]
    public void Queued_requests_are_answered_in_their_order_and_broken_answers_are_dropped()
    {
        Core.openQuestionH5("a", (isSuccess, _) => told.Add($"a {isSuccess}"));
        Core.openQuestionH5("b", (isSuccess, _) => told.Add($"b {isSuccess}"));
        Core.gameSystemQuery("id", (isSuccess, json) => told.Add($"login {isSuccess} {json}"));
        // Sends a text with too few parts to the public callbacks of CoreManager; names that start
        // with Set are left out, since those register a callback. None may tell anything or use up
        // a waiting request, or the answers below would reach the wrong caller.
        foreach (string message
            in typeof(CoreManager).GetMethods().Select(method => method.Name).Where(name => name.EndsWith("CallBack") && !name.StartsWith("Set")))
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

        // Assert.All would pass on an empty array, so this makes sure that something is checked.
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

    /// <summary>
    /// The stray word odd is dropped and the whole pairs are kept. The key is looked up under shop,
    /// the channel the phone answers: the empty first shop and the key under other are passed over.
    /// Sides left out of the rectangle are 0.
    /// </summary>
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

    /// <summary>
    /// The quotes in the value are escaped, so it cannot pass for a second entry b. The activities
    /// are JSON already and go in as an array, not as a quoted text.
    /// </summary>
    [Fact]
    public void Statistics_stay_valid_json_whatever_their_texts_hold()
    {
        const string Quoted = "a\",\"b\":\"c";
        TjManager.Instance!.SetCommonParameter(new Dictionary<string, string> { ["key"] = Quoted });
        TjManager.Instance.SetTjActivityProgress("[1]");

        Assert.Equal([Phone.Written("setCommonParameter", """{"key":"a\",\"b\":\"c"}"""), Phone.Written("setTjParameter", """{"activities":[1]}""")], phone.Calls);
    }

    /// <summary>
    /// The task is due every 3 s and may fire twice, so it fires at 3 and 6 but is still held at 8.
    /// It is dropped when it comes due at 9; until then HaveTargetTask is true for a task with no
    /// firing left.
    /// </summary>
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

    /// <summary>
    /// A blank update text still tells the caller, with no version. AuthCertifyCallBack carries the
    /// code first and the age third. WxConsumerCallBack is split at its first # only, and a text
    /// without one is ignored.
    /// </summary>
    [Theory]
    [InlineData("CoreManager", "ApkUpdateCallBack", """{"version":"2.1","unknown":1}""", "update 2.1")]
    [InlineData("CoreManager", "ApkUpdateCallBack", " ", "update ")]
    [InlineData("CoreManager", "AuthCertifyCallBack", "0#ok#18", "0 18")]
    [InlineData("CoreManager", "AccountLevelCallBack", """{"level":4}""", "True 4")]
    [InlineData("SocialManager", "WxConsumerCallBack", "2#busy#later", "2 busy#later")]
    [InlineData("SocialManager", "WxConsumerCallBack", "busy", "")]
    public void News_of_updates_and_accounts_is_told_once(string manager, string message, string text, string wanted)
    {
        Core.SetApkUpdateInfoCallBack(update => told.Add($"update {update.version}"));
        Core.AuthCertify("Cook", "1", (code, _, age) => told.Add($"{code} {age}"));
        Core.GetAccountInfo((isSuccess, account) => told.Add($"{isSuccess} {account?["level"]}"));
        SocialManager.Instance!.OpenWxCustomer("shop", "page", (code, info) => told.Add($"{code} {info}"));

        Phone.Send(manager, message, text);
        Phone.Send(manager, message, text);

        Assert.Equal(wanted, string.Join('|', told));
    }

    /// <summary>
    /// Reading goes down into a nested record and a list of records. Texts that the JSON lacks stay
    /// empty, and a missing list is an empty list, not null.
    /// </summary>
    [Fact]
    public void Records_within_records_are_read_and_what_they_lack_keeps_its_default()
    {
        PushConfig config = Zt.Extend.JsonRecord.Read<PushConfig>("""{"gameConfig":{"cash":"5"},"iconList":[{"gameName":"Tea Time"}]}""");

        Assert.True(config is { gameConfig: { cash: "5", config: "" }, iconList: [{ gameName: "Tea Time", icon: "" }], bannerList: [] });
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_game_s_own_exit_panel_shows_only_where_the_publisher_has_no_dialog(bool hasDialog)
    {
        phone.Answers["isSupportExit"] = hasDialog;
        // It starts inactive, so it is active below only if ShowExitPanel switched it on.
        var panel = new SceneObject("ExitPanel", Kit.AddScreen("Screen").AddBox("Dialogs").Object, active: false);

        PayManager.Instance!.ShowExitPanel();

        Assert.Equal((!hasDialog, hasDialog), (panel.Active, phone.Calls.Contains("openExitGame[]")));
    }

    void Ask(MethodInfo request) => request.Invoke(
        request.DeclaringType == typeof(CoreManager) ? Core : SocialManager.Instance,
        [.. request.GetParameters().Select(parameter => Sample(request, parameter))]);

    /// <summary>
    /// Reflection turns a null for a value type into its default, so a number arrives as 0. The
    /// callbacks note the request's name, which tells whose answer came.
    /// </summary>
    object? Sample(MethodInfo request, ParameterInfo parameter) => parameter.ParameterType switch
    {
        Type type when type == typeof(Action<bool>) => new Action<bool>(_ => told.Add(request.Name)),
        Type type when type == typeof(Action<bool, string>) => new Action<bool, string>((_, _) => told.Add(request.Name)),
        Type type when type == typeof(string) => "text",
        _ => null,
    };
}
