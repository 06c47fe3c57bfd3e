/*
 * Checks which callbacks a component gets, and in what order, while its object is made, switched,
 * destroyed or loaded with a scene. Diary notes each callback under the name of its object, and
 * TakeAll hands over the notes and empties them, so each check sees only what came since the last
 * one. Through Then, a test can act from inside a callback.
 */
namespace Hearth.Tests;

public class CallbackTests
{
    /// <summary>
    /// The notes are static and outlast a test, so those of an earlier one have to go first.
    /// </summary>
    public CallbackTests() => Diary.TakeAll();

    [Fact]
    public void A_component_lives_through_its_callbacks_in_order()
    {
        var cook = new SceneObject("Cook");
        cook.Add<Diary>();
        Assert.Equal("Cook wakes, Cook is enabled", Diary.TakeAll());

        GameLoop.RunFrame();
        Assert.Equal("Cook starts, Cook frame, Cook late frame", Diary.TakeAll());

        // Switching off and on again brings neither a second waking nor a second start, and the
        // frame in between leaves no note.
        cook.Active = false;
        GameLoop.RunFrame();
        cook.Active = true;
        GameLoop.RunFrame();
        Assert.Equal("Cook is disabled, Cook is enabled, Cook frame, Cook late frame", Diary.TakeAll());

        cook.Destroy();
        GameLoop.RunFrame();
        Assert.Equal("Cook is disabled, Cook is destroyed", Diary.TakeAll());
    }

    [Fact]
    public void In_a_new_scene_all_wake_before_any_starts_and_all_start_before_the_first_frame()
    {
        Scenes.Define(0, "Kitchen", () =>
        {
            new SceneObject("Cook").Add<Diary>();
            new SceneObject("Grill").Add<Diary>();
        });
        // Load only asks for the scene; it is built in the next frame. There all wake before any
        // is enabled, whereas Add on a live object does both for one component before it returns.
        Scenes.Load("Kitchen");
        Assert.Equal("", Diary.TakeAll());

        GameLoop.RunFrame();

        Assert.Equal(
            "Cook wakes, Grill wakes, Cook is enabled, Grill is enabled, Cook starts, Grill starts, " +
            "Cook frame, Grill frame, Cook late frame, Grill late frame",
            Diary.TakeAll());
    }

    [Fact]
    public void Switching_on_wakes_everything_below_before_the_call_returns()
    {
        var shop = new SceneObject("Shop", active: false);
        new SceneObject("Door", shop).Add<Diary>();
        // Light is switched off itself, so it sleeps on when the shop above it is switched on.
        new SceneObject("Light", shop, active: false).Add<Diary>();
        Assert.Equal("", Diary.TakeAll());

        shop.Active = true;

        Assert.Equal("Door wakes, Door is enabled", Diary.TakeAll());
    }

    [Fact]
    public void A_component_is_fitted_out_before_it_wakes()
    {
        string seen = "";
        // Then is set in the callback of Add; set after Add had returned, it would miss both
        // moments.
        new SceneObject("Cook").Add<Diary>(diary => diary.Then = what => seen += what + ";");
        Assert.Equal("wakes;is enabled;", seen);
    }

    [Fact]
    public void A_component_that_is_switched_off_wakes_but_gets_no_frames()
    {
        var cook = new SceneObject("Cook");
        // Waking depends on the object being active, not on the component's own switch. The start
        // is put off until the first frame after it is enabled.
        Diary diary = cook.Add<Diary>(diary => diary.Enabled = false);
        GameLoop.RunFrame();
        Assert.Equal("Cook wakes", Diary.TakeAll());

        diary.Enabled = true;
        GameLoop.RunFrame();
        Assert.Equal("Cook is enabled, Cook starts, Cook frame, Cook late frame", Diary.TakeAll());
    }

    [Fact]
    public void Who_appears_in_the_middle_of_a_frame_starts_before_the_late_frame()
    {
        var door = new SceneObject("Door").Add<Diary>();
        GameLoop.RunFrame();
        Diary.TakeAll();
        // The guest comes too late for the frame callbacks of this round, yet has to start before
        // its first late frame.
        door.Then = what =>
        {
            if (what == "frame" && Scenes.FindObject("Guest") == null)
                new SceneObject("Guest").Add<Diary>();
        };

        GameLoop.RunFrame();

        Assert.Equal("Door frame, Guest wakes, Guest is enabled, Guest starts, Door late frame, Guest late frame", Diary.TakeAll());
    }

    [Fact]
    public void What_never_woke_can_be_used_and_goes_quietly()
    {
        // The object is never active, so the diary never wakes, and its end brings neither a
        // disabling nor a destroying note.
        var plan = new SceneObject("Plan", active: false);
        Diary diary = plan.Add<Diary>();

        diary.Enabled = false;
        diary.Enabled = true;
        diary.StopAllRoutines();
        plan.Position = new Vector3(1, 2, 3);
        diary.Destroy();
        plan.Destroy();

        Assert.Equal("", Diary.TakeAll());
        Assert.False(diary.Exists());
    }

    [Theory]
    [InlineData("wakes")]
    [InlineData("is enabled")]
    [InlineData("frame")]
    [InlineData("is disabled")]
    public void A_component_may_end_its_object_in_any_callback(string moment)
    {
        // Begins switched off, so that Then and the Hat below are in place before the first
        // callback.
        var guest = new SceneObject("Guest", active: false);
        guest.Add<Diary>(diary => diary.Then = what =>
        {
            if (what == moment)
                guest.Destroy();
        });
        new SceneObject("Hat", guest).Add<Diary>();

        guest.Active = true;
        GameLoop.RunFrame();
        // For "is disabled" the end comes here, in the middle of switching off; in the other cases
        // the guest is already destroyed, and the call has to pass without harm.
        guest.Active = false;
        GameLoop.RunFrame();

        Assert.False(guest.Exists());
        // Destroying from inside a callback must not run the end twice.
        Assert.Equal(1, Diary.Entries.Count(entry => entry == "Guest is destroyed"));
    }

    [Fact]
    public void A_broken_component_is_logged_and_harms_nobody()
    {
        // Then is set once Add has returned, so waking and enabling are over and the throwing
        // begins with the first frame.
        new SceneObject("Toaster").Add<Diary>().Then = _ => throw new InvalidOperationException("It burns.");
        new SceneObject("Cook").Add<Diary>();

        GameLoop.RunFrame();

        // The late frame is the last callback of the round, so the Cook got through despite the
        // failures before it.
        Assert.Contains("Cook late frame", Diary.Entries);
        ErrorLog.Expect("Diary on Toaster, OnFrame: It burns.");
        ErrorLog.Expect("It burns.");
    }

    [Fact]
    public void Everybody_hears_of_the_focus_and_of_the_end()
    {
        Listener listener = new SceneObject("Saver").Add<Listener>();

        // Focus is passed on only when it changes, and quitting only once: five calls leave three
        // notes.
        GameLoop.SetFocus(false);
        GameLoop.SetFocus(false);
        GameLoop.SetFocus(true);
        GameLoop.Quit();
        GameLoop.Quit();

        Assert.Equal("False True quit ", listener.Heard);
    }

    sealed class Listener : Component
    {
        internal string Heard { get; private set; } = "";

        protected override void OnFocus(bool focused) => Heard += $"{focused} ";

        protected override void OnQuit() => Heard += "quit ";
    }
}
