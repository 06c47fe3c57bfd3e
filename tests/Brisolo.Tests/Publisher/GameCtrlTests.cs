/*
 * Checks how GameCtrl reads the channel settings and how it counts gifts and videos. The settings
 * come from mygameconfig in a folder of the test's own, and the channel's name from what the phone
 * answers. LoadGame finishes in a later frame, so the tests run the game loop before they look at
 * the result, which shows in the static flags of GameTest.
 */
using Brisolo.Tests.Data;
using Rv;

namespace Brisolo.Tests.Publisher;

public sealed class GameCtrlTests : IDisposable
{
    readonly ContentFolder folder = new();

    public void Dispose() => folder.Dispose();

    /// <summary>
    /// A null text writes no file at all. That and broken JSON log one complaint each, an empty
    /// file none, and the start goes on in each case.
    /// </summary>
    [Theory]
    [InlineData("""{ "configs": [ { "channel": "def" } ] }""", 0)]
    [InlineData("""{ "configs": """, 1)]
    [InlineData("", 0)]
    [InlineData(null, 1)]
    public void The_start_goes_on_once_whatever_the_channel_file_holds(string? text, int complaints)
    {
        if (text != null)
            folder.Write("mygameconfig", text);
        int calls = 0;

        GameCtrl.inst.LoadGame(() => calls++);
        // The callback must not run inside LoadGame itself.
        Assert.Equal(0, calls);
        GameLoop.RunSeconds(1);

        Assert.Equal(1, calls);
        List<string> errors = ErrorLog.Take();
        Assert.Equal(complaints, errors.Count);
        Assert.All(errors, error => Assert.Contains("mygameconfig.json", error));
    }

    /// <summary>
    /// Without an entry of its own a channel falls back to "def". Names must match in case, a null
    /// entry is passed over, and of two entries for A the later one decides.
    /// </summary>
    [Theory]
    [InlineData("shop_oppo_1", """{ "channel": "def", "skipBanner": true }""", true, false)]
    [InlineData("A", """{ "channel": "def", "skipBanner": true }, { "channel": "A" }""", false, false)]
    [InlineData("A", """{ "channel": "A" }, null, { "channel": "A", "skipBanner": true, "tool": true }""", true, true)]
    [InlineData("a", """{ "channel": "A", "skipBanner": true }""", false, false)]
    [InlineData("my_baibao", "", false, true)]
    public void A_channel_gets_its_own_entry_or_the_fallback(string channel, string entries, bool skipsBanner, bool isForTesters)
    {
        Phone.Connect().Answers["getChannel"] = channel;
        folder.Write("mygameconfig", $$"""{ "configs": [ {{entries}} ] }""");

        GameCtrl.inst.LoadGame(null);
        GameLoop.RunSeconds(0.1f);

        Assert.Equal((skipsBanner, isForTesters, channel.Contains("oppo")), (GameTest.skipBanner, GameTest.isEnabled, GameTest.isOppoChanel));
    }

    [Theory]
    [InlineData("", 6, true)]
    [InlineData("0", 1, false)]
    public void The_icon_switch_is_asked_until_it_answers_and_six_times_at_most(string answer, int asks, bool isShown)
    {
        Phone phone = Phone.Connect();
        phone.Answers["getCustomSwitch"] = answer;

        GameTest.IsVideoIconShow();
        GameLoop.RunSeconds(30);

        Assert.Equal((isShown, asks), (GameTest.IsVideoIconShow(), phone.Calls.Count));
    }

    /// <summary>
    /// The second gift comes at 179 s and moves the end to 359 s. After 358 s nothing has ended,
    /// and by 363 s the event has come once, not twice.
    /// </summary>
    [Fact]
    public void A_gift_ends_once_three_minutes_after_it_was_last_given()
    {
        List<GameCtrl.GiftType> ended = [];
        GameCtrl.inst.GiftEnded += ended.Add;
        for (int time = 0; time < 2; time++)
        {
            GameCtrl.inst.SetPremiumOrGrowEndTime(GameCtrl.GiftType.growthoffer, enable: true);
            GameLoop.RunSeconds(179);
        }

        Assert.Empty(ended);
        GameLoop.RunSeconds(5);
        Assert.Equal([GameCtrl.GiftType.growthoffer], ended);
    }

    /// <summary>
    /// The count starts over after the third video, so the fourth shows as 1/3.
    /// </summary>
    [Fact]
    public void Every_third_video_earns_the_pack_of_ten_jewels()
    {
        Assert.Equal([false, false, true, false], Enumerable.Range(0, 4).Select(_ => GameCtrl.inst.WatchJewelSucc(GameCtrl.GiftType.jewel_10)).ToArray());
        Assert.Equal("1/3", GameCtrl.inst.CurShowStr(GameCtrl.GiftType.jewel_10));
    }

    [Fact]
    public void The_first_part_of_its_kind_stays()
    {
        GameCtrl first = GameCtrl.inst;
        var second = new SceneObject("Copy");
        second.Add<GameCtrl>();

        Assert.Equal("Rv.GameCtrl", first.Object.Name);
        Assert.Equal(first, GameCtrl.inst);
        Assert.True(second.IsDestroyed);
    }
}
