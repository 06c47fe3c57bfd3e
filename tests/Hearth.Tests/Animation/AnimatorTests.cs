/*
 * Drives one Animator through a small graph and checks its state, its events and the pose it gives
 * a two-bone figure. The graph and the figure are static data shared by the tests, while the
 * constructor makes a new scene object and animator and gathers the raised events in a list. A
 * test sets parameters or plays a state, lets game time pass through GameLoop, and then reads the
 * result.
 */
namespace Hearth.Tests;

public class AnimatorTests
{
    /// <summary>
    /// Both places are given in the space of the whole figure, not from the parent bone, so the arm
    /// turns about (1, 1, 0).
    /// </summary>
    static readonly Rig Figure = new(new Bone("Body", null, Vector3.UnitY), new Bone("Arm", "Body", new Vector3(1, 1, 0)));

    /// <summary>
    /// Event times are fractions of a round: Right at 0.5 comes 0.25 seconds into Run at speed 1.
    /// The change to Cheer names no state to come from, and After = 1 leaves Cheer when its single
    /// round is done. The parameter Carry brings up the overlay of the same name.
    /// </summary>
    static readonly AnimationGraph Graph = new AnimationGraph()
        .Add(new AnimationState("Idle", 2, (_, pose) => pose.Move(0, 0, 0, 0)))
        .Add(new AnimationState("Run", 0.5f, (_, pose) => pose.Move(0, 0, 1, 0))
        {
            SpeedParameter = "MoveSpeed",
            Events = [(0, "Left"), (0.5f, "Right")],
        })
        .Add(new AnimationState("Cheer", 1) { Loops = false, Events = [(0.5f, "Jump")] })
        .Number("MoveSpeed", 1)
        .Trigger("Goal")
        .Change("Idle", "Run", 0.2f, Condition.On("Run"))
        .Change("Run", "Idle", 0.2f, Condition.Off("Run"))
        .Change(null, "Cheer", 0, Condition.On("Goal"))
        .Add(new AnimationChange("Cheer", "Idle", 0) { After = 1 })
        .Overlay("Carry", (_, pose) => pose.Turn(1, -90, 0, 0));

    readonly Animator animator;
    readonly List<string> events = [];

    public AnimatorTests()
    {
        animator = new SceneObject("Cook").Add<Animator>(one => one.Graph = Graph);
        animator.Event += events.Add;
    }

    [Fact]
    public void Parameters_are_real_data_and_lead_from_state_to_state()
    {
        Assert.Equal("Idle", animator.StateName);
        Assert.Equal(1, animator.GetFloat("MoveSpeed"));

        animator.SetBool("Run", true);
        GameLoop.RunSeconds(0.1f);
        Assert.True(animator.GetBool("Run"));
        // The fade lasts 0.2 seconds, yet after 0.1 StateName already gives the state it leads to.
        Assert.Equal("Run", animator.StateName);

        animator.SetBool("Run", false);
        GameLoop.RunSeconds(0.1f);
        Assert.Equal("Idle", animator.StateName);
    }

    [Fact]
    public void A_trigger_changes_the_state_once_and_the_state_goes_on_when_it_is_over()
    {
        animator.SetTrigger("Goal");
        GameLoop.RunSeconds(0.6f);
        Assert.Equal("Cheer", animator.StateName);
        Assert.False(animator.GetBool("Goal"));
        Assert.Equal(["Jump"], events);

        // Together with the 0.6 seconds before, this makes 1.1, which is past the one second of
        // Cheer.
        GameLoop.RunSeconds(0.5f);
        Assert.Equal("Idle", animator.StateName);
    }

    [Fact]
    public void Events_come_up_in_every_round_at_the_speed_of_the_state()
    {
        animator.SetFloat("MoveSpeed", 2);
        animator.Play("Run");
        // With this parameter off, the change from Run to Idle would end the state that Play has
        // just begun.
        animator.SetBool("Run", true);

        GameLoop.RunSeconds(0.45f);

        // 0.45 seconds at speed 2 are 0.9 seconds of a round that takes 0.5, which makes 1.8
        // rounds.
        Assert.Equal(1.8f, animator.NormalizedTime, 0.001f);
        Assert.Equal(["Left", "Right", "Left", "Right"], events);
    }

    [Fact]
    public void A_figure_that_has_done_the_same_for_a_month_still_keeps_its_beat()
    {
        animator.Play("Run");
        animator.SetBool("Run", true);
        // A single frame at this speed moves the state on by 2,592,000 seconds, or 5,184,000
        // rounds of Run. Floats of that size lie 0.5 apart, so a plain float sum of rounds could
        // no longer hold the small step of a frame.
        animator.Speed = (float)TimeSpan.FromDays(30).TotalSeconds / Clock.FrameSeconds;
        GameLoop.RunFrame();
        animator.Speed = 1;
        events.Clear();

        GameLoop.RunSeconds(5);

        // Ten rounds with two events each make 20, and one more or less may fall on the edges.
        Assert.InRange(events.Count, 19, 21);
    }

    [Fact]
    public void An_unknown_state_is_logged_and_changes_nothing()
    {
        animator.CrossFade("Fly", 0.1f);

        Assert.Equal("Idle", animator.StateName);
        ErrorLog.Expect("has no state Fly");
    }

    [Fact]
    public void Switched_off_an_animator_forgets_so_that_the_next_guest_starts_afresh()
    {
        animator.SetBool("Run", true);
        animator.SetFloat("Carry", 1);
        GameLoop.RunSeconds(0.1f);

        animator.Object.Active = false;
        animator.Object.Active = true;

        Assert.Equal("Idle", animator.StateName);
        Assert.Equal(0, animator.GetFloat("Carry"));
    }

    [Fact]
    public void A_state_can_move_the_object_itself_until_it_is_over()
    {
        var leaf = new SceneObject("Leaf", animator.Object);
        animator.Graph = new AnimationGraph()
            .Add(new AnimationState("Open", 1) { Loops = false, Act = (door, seconds) => door.Find("Leaf")!.LocalAngles = new Vector3(0, 90 * seconds, 0) });

        GameLoop.RunSeconds(1.5f);
        // The state is over after one second, so the last call of Act gets 1 and leaves 90
        // degrees.
        Assert.Equal(90, leaf.LocalAngles.Y, 0.01f);

        leaf.LocalAngles = default;
        GameLoop.RunSeconds(1);
        Assert.Equal(0, leaf.LocalAngles.Y);
    }

    [Fact]
    public void Poses_melt_from_one_state_into_the_next_and_hands_come_up_with_what_they_carry()
    {
        animator.SetBool("Run", true);
        animator.SetFloat("Carry", 1);
        GameLoop.RunSeconds(0.1f);
        // Half of the fade has passed, so the height is about halfway between 0 in Idle and 1 in
        // Run.
        Assert.InRange(Skin()[0].Translation.Y, 0.3f, 0.7f);

        GameLoop.RunSeconds(0.2f);
        Assert.Equal(1, Skin()[0].Translation.Y);
        // Seen from the arm's pivot the point is (0, -1, 0). The overlay turns it to (0, 0, 1),
        // which is (1, 1, 1) in the figure, and Run lifts it by 1.
        Assert.Equal(new Vector3(1, 2, 1), Vector3.Transform(new Vector3(1, 0, 0), Skin()[1]), Nearly);

        Matrix4x4[] Skin()
        {
            var pose = new Pose(Figure);
            var skin = new Matrix4x4[2];
            animator.Sample(pose);
            pose.WriteSkin(skin);
            return skin;
        }
    }
}
