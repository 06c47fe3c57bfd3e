/*
 * Checks the small scene scripts by putting them on bare scene objects, running a frame or a short
 * time, and reading what became of the objects. Where a script asks the phone, a connected Phone
 * supplies the answers. The last tests leave the scene: they check that a singleton is made once
 * and that the JSON records survive being written and read back.
 */
using Rv;
using Zt.Extend;

namespace Brisolo.Tests.Publisher;

/// <summary>The publisher's small scripts that a screen's objects may carry, and the records that come over the bridge.</summary>
public sealed class SceneScriptTests
{
    /// <summary>
    /// The icon needs both a ready video and the channel's switch, while the button needs only the
    /// video.
    /// </summary>
    [Theory]
    [InlineData(true, true, true)]
    [InlineData(true, false, false)]
    [InlineData(false, true, false)]
    public void Video_buttons_show_with_their_video_and_their_icons_where_the_channel_allows_them(bool isReady, bool allowsIcons, bool showsIcon)
    {
        Phone phone = Phone.Connect();
        phone.Answers["isAdReady"] = isReady;
        phone.Answers["getCustomSwitch"] = allowsIcons ? "1" : "0";
        // Parts 0 and 1 are the button and icon of the first script, parts 2 and 3 those of the
        // second, which has SetForVis off.
        SceneObject[] parts = [.. Enumerable.Range(0, 4).Select(static _ => new SceneObject("Part"))];

        new SceneObject("Panel")
            .Add<MyAdAuditSwitchV>(audit => (audit.videoAdName, audit.rvBtn, audit.rvIcon) = ("gift", [parts[0]], [parts[1]])).Object
            .Add<MyAdAuditSwitchV>(audit => (audit.SetForVis, audit.videoAdName, audit.rvBtn, audit.rvIcon) = (false, "gift", [parts[2]], [parts[3]]));
        GameLoop.RunSeconds(0.1f);

        // With SetForVis off, parts 2 and 3 stay active in all cases; the next check finds their
        // visibility in the scale instead.
        Assert.Equal([isReady, showsIcon, true, true], parts.Select(static part => part.Active));
        Assert.Equal([isReady, showsIcon], parts[2..].Select(static part => part.LocalScale == Vector3.One));
    }

    [Fact]
    public void A_purchase_button_makes_room_for_its_grey_twin()
    {
        SceneObject card = new("Card"), button = new("Buy"), greyButton = new("BuyGrey", card);
        card.Add<SetPurchaseStatus>(status => (status.PurchaseButton, status.PurchaseButtonDisable) = (button, greyButton));

        // Grey, not grey and grey again covers the change in both directions, each followed within
        // one frame.
        foreach (bool isGrey in new[] { true, false, true })
        {
            greyButton.Active = isGrey;
            GameLoop.RunFrame();
            Assert.Equal(!isGrey, button.Active);
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_frame_of_other_games_shows_where_the_channel_has_them_and_a_panel_may_close_them(bool isAllowed)
    {
        GameTest.OpenHutui = isAllowed;
        // The frame starts in the opposite state to the expected one, so the test fails if the
        // script leaves it untouched.
        var frame = new SceneObject("Frame", active: !isAllowed);
        Kit.AddScreen("Screen").Add<AdHutui>().Object.Add<HuTuiManager>(holder => holder.hutuiGo = frame);
        AD.ShowHutui();
        GameLoop.RunFrame();
        Assert.Equal((isAllowed, isAllowed), (frame.Active, AD.isHutuiOpened));

        // Adding the script is enough to close the frame; no game frame runs before the check.
        new SceneObject("Panel").Add<CloseHuTuiScript>();
        Assert.False(AD.isHutuiOpened);
    }

    [Fact]
    public void Testers_aids_follow_their_objects_and_stay_out_of_a_real_game()
    {
        List<string> lines = [];
        Log.Written += Note;
        SceneObject kept = new SceneObject("Kept").Add<MyDontDestory>().Object.Add<MyEnable>().Object.Add<MyUpdate>().Object;
        AdDebug switches = AdDebug.inst;
        GameTest.useAdDebug = true;
        GameLoop.RunFrame();
        kept.Active = false;
        // Listening ends before the checks and the scene change, so the list holds only the lines
        // of enabling, one update and disabling.
        Log.Written -= Note;

        Assert.Equal(["OnEnable Kept", $"sssssssss{Clock.Delta}", "OnDisable Kept"], lines);
        // A single frame is enough for the debug object to be gone and its flag to be cleared
        // again.
        Assert.False(switches.Exists() || GameTest.useAdDebug);
        // A change of scene shows that MyDontDestory keeps its object alive.
        Scenes.Define(7, "Next", static () => { });
        Scenes.Load(7);
        GameLoop.RunFrame();
        Assert.True(kept.Exists());

        void Note(LogLevel level, string line) => lines.Add(line);
    }

    [Fact]
    public void The_publisher_s_tune_stays_silent()
    {
        GameBgmManager music = GameBgmManager.inst;
        music.PlayOrStopMusic();
        music.PlayOrStopMusic();
        GameLoop.RunFrame();

        Assert.False(music.Object.Get<SoundSource>()!.IsPlaying);
    }

    [Fact]
    public void A_plain_object_of_the_layer_is_made_once()
    {
        Assert.Same(Ledger.inst, Ledger.inst);
        // Made counts constructor runs, so two reads of inst must have caused just one.
        Assert.Equal(1, Ledger.Made);
    }

    /// <summary>
    /// The cases are found by reflection, so a new concrete subclass of JsonRecord in that assembly
    /// is tested too. It needs a public constructor without parameters, or the test cannot create
    /// it.
    /// </summary>
    public static TheoryData<Type> Records =>
        [.. typeof(JsonRecord).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(JsonRecord)) && !type.IsAbstract)];

    [Theory]
    [MemberData(nameof(Records))]
    public void A_record_comes_over_the_bridge_whole(Type type)
    {
        object sent = Activator.CreateInstance(type)!;
        // Each writable text gets its own name with quotation marks, such as title "1", so that
        // swapped fields and faulty escaping both show.
        foreach (System.Reflection.FieldInfo field in type.GetFields().Where(static field => field.FieldType == typeof(string) && !field.IsInitOnly))
            field.SetValue(sent, $"{field.Name} \"1\"");

        // The type is only known at run time, so the generic Read is bound to it by reflection;
        // null stands for the missing instance of a static method.
        object read = typeof(JsonRecord).GetMethod(nameof(JsonRecord.Read))!.MakeGenericMethod(type).Invoke(null, [sent.ToString()])!;

        Assert.Equal(sent.ToString(), read.ToString());
        // Read-only texts, which the loop above skipped, are compared as well.
        Assert.All(type.GetFields().Where(static field => field.FieldType == typeof(string)), field => Assert.Equal(field.GetValue(sent), field.GetValue(read)));
    }

    sealed class Ledger : Rv.Singleton<Ledger>
    {
        /// <summary>
        /// The constructor is private, so only the singleton base can make the object from outside.
        /// </summary>
        Ledger() => Made++;

        internal static int Made { get; private set; }
    }
}
