/*
 * Puts small components on a bare box, a camera or a screen, lets game time run and looks at
 * place, size, animation state, particles or texts at chosen seconds. xUnit makes a new instance
 * for each test, so the box carries nothing over. ShowAnew hides and shows a thing for components
 * that have to start over.
 */
using Vantrel.Localize;
using Vantrel.Statics;

namespace Brisolo.Tests.Ui;

/// <summary>Small components that are put on a thing and then act by themselves.</summary>
public sealed class SceneAidTests
{
    readonly UiRect box = Kit.AddScreen("Screen").AddBox("Box");

    [Fact]
    public void A_swiping_hand_rests_at_its_goal_begins_again_and_starts_over_when_it_is_shown_anew()
    {
        // At 1.25 seconds the hand rests at its goal, at 1.6 it is in the first part of its way
        // again.
        box.Object.Add<UIStraightMove>(move => (move._rtf, move._startPosition, move._goalPosition) = (box, new Vector3(-100, 0, 0), new Vector3(100, 0, 0)));
        GameLoop.RunSeconds(1.25f);
        Assert.Equal(100, box.Object.LocalPosition.X);
        GameLoop.RunSeconds(0.35f);
        Assert.InRange(box.Object.LocalPosition.X, -100, -40);

        GameLoop.RunSeconds(0.6f);
        ShowAnew(box.Object);
        // Close to -100, as the move begins anew and does not go on from where it was hidden.
        Assert.InRange(box.Object.LocalPosition.X, -100, -85);
    }

    [Fact]
    public void A_bouncing_thing_swings_between_the_same_sizes_however_often_it_is_hidden()
    {
        box.Object.Add<Bounce>(static bounce => bounce._time = 0.5f);
        // Three rounds, since a component that took its present size for the base would reach 1.1
        // and then 1.21.
        for (int shown = 0; shown < 3; shown++)
        {
            GameLoop.RunSeconds(0.5f);
            Assert.Equal(1.1f, box.Object.LocalScale.X, 0.01f);
            ShowAnew(box.Object);
            Assert.Equal(1, box.Object.LocalScale.X, 0.01f);
        }
    }

    [Fact]
    public void A_switch_is_taken_back_when_its_state_is_over_so_that_the_state_plays_only_once()
    {
        Animator animator = box.Object.Add<Animator>();
        // Greets must be off when Wave ends, or Idle would lead straight back to it. Wave lasts
        // 0.5 seconds, so it is seen at 0.25 and over at 0.75.
        animator.Graph = new AnimationGraph()
            .Add(new AnimationState("Idle", 1))
            .Add(new AnimationState("Wave", 0.5f) { Loops = false })
            .Change("Idle", "Wave", 0, Condition.On("Greets"))
            .Add(new AnimationChange("Wave", "Idle", 0) { After = 1 });
        box.Object.Add<CheckAnimation>(check => (check.Animator, check.State, check.Id) = (animator, "Wave", "Greets"));

        animator.SetBool("Greets", true);
        GameLoop.RunSeconds(0.25f);
        Assert.Equal("Wave", animator.StateName);
        GameLoop.RunSeconds(0.5f);
        Assert.Equal(("Idle", false), (animator.StateName, animator.GetBool("Greets")));
    }

    [Theory]
    [InlineData(true, 2)]
    [InlineData(false, 0)]
    public void An_effect_plays_for_what_is_new_and_not_for_what_is_only_restored(bool isNew, int particles)
    {
        // Set before the component is added. A life of 5 outlasts the 0.1 seconds, so the burst of
        // 2 can still be counted.
        Common.Helper.IsPlayCreateAnimation = isNew;
        ParticleSystem effect = box.Object.Add<ParticleSystem>();
        effect.Recipe = new ParticleRecipe { Burst = 2, Life = 5 };
        box.Object.Add<PrticlePlayController>();
        GameLoop.RunSeconds(0.1f);

        Assert.Equal(particles, effect.Particles.Length);
    }

    [Fact]
    public void The_mirror_ends_with_its_component()
    {
        Camera camera = new SceneObject("Camera").Add<Camera>();
        MirrorCamera mirror = camera.Object.Add<MirrorCamera>();
        Assert.True(camera.IsMirrored);

        mirror.Enabled = false;
        // Disabling alone must undo the mirror, with no frame run in between.
        Assert.False(camera.IsMirrored);
    }

    [Fact]
    public void Labels_take_their_texts_by_their_keys_and_players_see_no_frame_rate()
    {
        Restaurant.Open();
        SceneObject screen = Kit.AddScreen("Screen").Add<FPSDisplayOnGUI>().Object;
        screen.AddText("First", "").Object.Add<StringChange>(static text => text.id = LocaleKey.Free);
        Label second = screen.AddText("Second", "");
        screen.Add<LocaleInfo>(text => (text._tmp, text._localeKey) = (second, LocaleKey.Max));
        Restaurant.RunFrames(2);

        // All labels under the screen are compared, so a frame rate written on one would make the
        // list too long.
        Assert.Equal([LocaleKey.Free.Locale(), LocaleKey.Max.Locale()], screen.GetAllInChildren<Label>().Select(static label => label.PlainText));
    }

    static void ShowAnew(SceneObject thing)
    {
        thing.Active = false;
        // Time passes while the thing is hidden, and the frame at the end lets its components act
        // on being shown.
        GameLoop.RunSeconds(0.3f);
        thing.Active = true;
        GameLoop.RunFrame();
    }
}
