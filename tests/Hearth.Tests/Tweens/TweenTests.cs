/*
 * Tests single tweens: where they start and end, how they are steered by handle, target or text,
 * and what ends them early. Most tests start tweens on a crate, let GameLoop.RunSeconds play
 * frames of a sixtieth of a second, and compare the crate with the place worked out from ease and
 * time. Host and Gauge at the end supply a component for routines and a target that is no scene
 * object.
 */
namespace Hearth.Tests;

public class TweenTests
{
    const float Tolerance = 0.001f;

    readonly SceneObject crate;

    public TweenTests() => crate = new SceneObject("Crate");

    [Fact]
    public void A_tween_goes_from_where_the_thing_stands_and_slows_down_before_the_end()
    {
        crate.LocalPosition = new Vector3(1, 0, 0);
        crate.TweenLocalPosition(new Vector3(3, 0, 0), 1);

        GameLoop.RunSeconds(0.5f);
        // The default ease has covered 1 - 0.5² = 0.75 of the way at half time: 1 + 0.75 * 2 =
        // 2.5.
        Assert.Equal(2.5f, crate.LocalPosition.X, Tolerance);

        GameLoop.RunSeconds(0.5f);
        Assert.Equal(3, crate.LocalPosition.X);
    }

    [Fact]
    public void Tweens_of_single_axes_leave_the_others_alone()
    {
        // These run at the same time on one vector. A tween that wrote back the whole vector from
        // its start would undo the work of the other.
        crate.TweenLocalPositionX(1, 0.5f);
        crate.TweenLocalPositionY(2, 0.5f);
        crate.TweenScaleY(3, 0.5f);

        GameLoop.RunSeconds(1);

        Assert.Equal(new Vector3(1, 2, 0), crate.LocalPosition);
        Assert.Equal(new Vector3(1, 3, 1), crate.LocalScale);
    }

    [Fact]
    public void World_tweens_hold_while_the_parent_is_elsewhere()
    {
        // The truck is moved and turned, so a world target written straight into the local values
        // would end up elsewhere.
        crate.SetParent(new SceneObject("Truck") { LocalPosition = new Vector3(10, 0, 0), LocalAngles = new Vector3(0, 90, 0) });

        crate.TweenPosition(new Vector3(2, 1, 0), 0.2f);
        crate.TweenRotation(Quaternion.Identity, 0.2f);
        GameLoop.RunSeconds(0.3f);

        Assert.Equal(new Vector3(2, 1, 0), crate.Position, Nearly);
        Assert.Equal(Vector3.UnitZ, crate.Forward, Nearly);
    }

    [Fact]
    public void A_thing_can_turn_to_look_at_a_point_or_spin_all_the_way_round()
    {
        crate.TweenLookAt(new Vector3(5, 0, 0), 0.1f);
        GameLoop.RunSeconds(0.2f);
        Assert.Equal(90, crate.Angles.Y, Tolerance);

        // A full turn ends in the rotation it began with, so a tween between two rotations would
        // not move at all. Halfway it must be at 90 + 180 = 270.
        crate.TweenSpin(new Vector3(0, 360, 0), 1).Ease(Ease.Linear);
        GameLoop.RunSeconds(0.5f);
        Assert.Equal(270, crate.Angles.Y, 0.01f);
    }

    [Fact]
    public void Punches_and_shakes_end_where_they_began_and_jumps_and_paths_where_they_lead()
    {
        crate.PunchScale(new Vector3(0.5f), 0.5f);
        crate.ShakeRotation(new Vector3(0, 0, 20), 0.5f);
        crate.TweenJump(new Vector3(1, 0, 0), 2, 0.5f).Ease(Ease.Linear);
        GameLoop.RunSeconds(0.25f);
        // Halfway through, the jump is at its top, the height of 2.
        Assert.Equal(2, crate.Position.Y, Tolerance);
        Assert.NotEqual(Quaternion.Identity, crate.LocalRotation);

        GameLoop.RunSeconds(0.3f);
        Assert.Equal(Vector3.One, crate.LocalScale, Nearly);
        // W may be 1 or -1, as a quaternion and its negative are the same rotation.
        Assert.True(MathF.Abs(crate.LocalRotation.W) > 1 - Tolerance);

        // The jump ended at (1, 0, 0), so the path has two legs of length 2 and passes its first
        // point at half time.
        crate.TweenPath([new Vector3(1, 0, 2), new Vector3(3, 0, 2)], 1).Ease(Ease.Linear);
        GameLoop.RunSeconds(0.5f);
        Assert.Equal(new Vector3(1, 0, 2), crate.Position, Within(0.05f));
        GameLoop.RunSeconds(0.5f);
        Assert.Equal(new Vector3(3, 0, 2), crate.Position);
    }

    [Fact]
    public void Colour_opacity_and_fill_change_on_whatever_has_them()
    {
        var gauge = new Gauge();
        gauge.TweenColor(Color.Black, 0.1f);
        gauge.TweenAlpha(0.5f, 0.1f);
        gauge.TweenFill(1, 0.1f);

        GameLoop.RunSeconds(0.2f);

        Assert.Equal((Color.Black, 0.5f, 1f), (gauge.Color, gauge.Alpha, gauge.Fill));
    }

    [Fact]
    public void Canvas_elements_slide_to_their_place()
    {
        UiRect panel = crate.Add<UiRect>();
        panel.TweenAnchoredPositionY(200, 0.2f);
        // The tween was started on the component, yet it counts as one of the object that carries
        // it.
        Assert.True(Tweens.IsPlaying(crate));

        GameLoop.RunSeconds(0.3f);

        Assert.Equal(new Vector2(0, 200), panel.AnchoredPosition);
    }

    [Fact]
    public void A_tween_waits_for_its_delay_and_looks_only_then_where_it_starts()
    {
        crate.TweenLocalPositionX(2, 0.5f).Delay(0.5f);
        GameLoop.RunSeconds(0.4f);
        // Moved during the delay. Had the tween noted its start when it was made, X would jump
        // back to 0 once the delay is over.
        crate.LocalPosition = new Vector3(1, 0, 0);
        GameLoop.RunSeconds(0.1f);
        Assert.Equal(1, crate.LocalPosition.X, Tolerance);

        GameLoop.RunSeconds(0.5f);
        Assert.Equal(2, crate.LocalPosition.X);
    }

    /// <summary>
    /// After 1.25 seconds the second round is a quarter done: 0.25 when it starts again, 1 - 0.25 =
    /// 0.75 when it comes back. After four rounds of one second Restart rests at the target, and
    /// BackAndForth, with an even number of rounds, at the start.
    /// </summary>
    [Theory]
    [InlineData(LoopKind.Restart, 1.25f, 0.25f)]
    [InlineData(LoopKind.BackAndForth, 1.25f, 0.75f)]
    [InlineData(LoopKind.Restart, 5, 1)]
    [InlineData(LoopKind.BackAndForth, 5, 0)]
    public void Loops_start_again_or_come_back(LoopKind kind, float after, float expected)
    {
        crate.TweenLocalPositionX(1, 1).Ease(Ease.Linear).Loop(4, kind);

        GameLoop.RunSeconds(after);

        Assert.Equal(expected, crate.LocalPosition.X, Tolerance);
    }

    [Fact]
    public void Real_time_tweens_play_on_while_the_game_stands_still()
    {
        Clock.Scale = 0;
        crate.TweenLocalPositionX(1, 0.2f);
        crate.TweenLocalPositionY(1, 0.2f).RealTime();

        GameLoop.RunSeconds(0.3f);

        Assert.Equal(new Vector3(0, 1, 0), crate.LocalPosition);
    }

    [Fact]
    public void Numbers_are_handed_over_until_the_last_one_and_then_it_is_done()
    {
        var values = new List<float>();
        int updates = 0;
        int done = 0;
        Tween count = Tweens.Float(0, 10, 0.5f, values.Add).Curve(new Curve((0, 0), (1, 1))).OnUpdate(() => updates++).OnDone(() => done++);

        GameLoop.RunSeconds(1);

        // Half a second is 30 frames with one value each. The start value isn't handed over
        // separately, and the last one is exactly 10. The other 30 frames add nothing.
        Assert.Equal(30, values.Count);
        Assert.Equal(30, updates);
        Assert.Equal(10, values[^1]);
        Assert.Equal(1, done);
        Assert.False(count.IsAlive);
    }

    [Fact]
    public void Killing_by_target_or_text_ends_the_tween_where_it_stands_and_tells_nobody()
    {
        int done = 0;
        SceneObject other = new("Other");
        crate.TweenLocalPositionX(1, 1).Ease(Ease.Linear).OnDone(() => done++);
        other.TweenLocalPositionX(1, 1).Ease(Ease.Linear).Id("MoneyEffect").OnDone(() => done++);
        GameLoop.RunSeconds(0.5f);

        // Kill neither jumps to the target nor calls OnDone, so both crates stay at 0.5 and done
        // at 0.
        Tweens.Kill(crate);
        Assert.False(Tweens.IsPlaying(crate));
        Assert.True(Tweens.IsPlaying(other));
        Tweens.Kill("MoneyEffect");
        GameLoop.RunSeconds(1);

        Assert.Equal(0.5f, crate.LocalPosition.X, Tolerance);
        Assert.Equal(0.5f, other.LocalPosition.X, Tolerance);
        Assert.Equal(0, done);
        Assert.Empty(Tweens.Playing);
    }

    [Fact]
    public void All_that_play_can_be_sorted_out_by_their_text()
    {
        crate.TweenLocalPositionX(1, 1).Id("UITween");
        crate.TweenLocalPositionY(1, 1);
        crate.TweenLocalPositionZ(1, 1).Pause();

        // Tweens are killed while Playing is being walked through, which it has to bear. The
        // paused Z tween isn't among them and so survives.
        foreach (Tween tween in Tweens.Playing)
        {
            if (tween.TextId != "UITween")
                tween.Kill();
        }

        crate.TweenLocalPositionZ(0, 0);
        // Wakes the paused Z tween, which then brings Z to 1 in spite of the tween of no length
        // before it. Y was killed before its first frame and stays at 0.
        Tweens.Play(crate);
        GameLoop.RunSeconds(1);
        Assert.Equal(new Vector3(1, 0, 1), crate.LocalPosition);
    }

    [Fact]
    public void A_paused_tween_goes_on_where_it_stood_and_a_restarted_one_from_the_start()
    {
        Tween slide = crate.TweenLocalPositionX(1, 1).Ease(Ease.Linear);
        GameLoop.RunSeconds(0.5f);
        slide.Pause();
        GameLoop.RunSeconds(0.5f);
        Assert.Equal(0.5f, crate.LocalPosition.X, Tolerance);
        Assert.False(Tweens.IsPlaying(crate));

        slide.Play();
        GameLoop.RunSeconds(0.25f);
        Assert.Equal(0.75f, crate.LocalPosition.X, Tolerance);

        slide.Restart();
        // Restart puts the crate back at once, without waiting for a frame.
        Assert.Equal(0, crate.LocalPosition.X);
        GameLoop.RunSeconds(0.25f);
        Assert.Equal(0.25f, crate.LocalPosition.X, Tolerance);
    }

    [Fact]
    public void A_tween_that_stays_can_play_again_after_its_end()
    {
        int done = 0;
        // Stay keeps the tween alive after its end, so that it can be restarted by text or handle.
        // Pause keeps it from starting by itself, so done is still 0 after the first second.
        Tween timer = Tweens.Float(0, 1, 0.5f, _ => { }).Id("GuideTimer").Stay().Pause().OnDone(() => done++);
        GameLoop.RunSeconds(1);
        Assert.Equal(0, done);

        Tweens.Restart("GuideTimer");
        GameLoop.RunSeconds(1);
        Assert.True(timer is { HasEnded: true, IsAlive: true });

        timer.Restart();
        GameLoop.RunSeconds(1);
        Assert.Equal(2, done);
    }

    [Fact]
    public void A_tween_ends_quietly_with_its_target()
    {
        int done = 0;
        Tween slide = crate.TweenLocalPositionX(1, 0.5f).OnDone(() => done++);
        // A tween of plain numbers has no target of its own; For ties it to the crate, so it ends
        // with the crate and, like the other, without OnDone.
        Tween count = Tweens.Float(0, 1, 0.5f, _ => { }).For(crate).OnDone(() => done++);

        crate.Destroy();
        GameLoop.RunSeconds(1);

        Assert.False(slide.IsAlive || count.IsAlive);
        Assert.Equal(0, done);
    }

    [Fact]
    public void An_old_handle_never_steers_the_next_tween()
    {
        Tween old = crate.TweenLocalPositionX(1, 0.1f);
        GameLoop.RunSeconds(0.2f);
        crate.TweenLocalPositionX(2, 0.1f);

        // The first tween is over, so its handle has to be without effect even if the second uses
        // the same memory. Otherwise X would stay at 1.
        old.Kill();
        old.Pause();
        GameLoop.RunSeconds(0.2f);

        Assert.Equal(2, crate.LocalPosition.X);
    }

    [Fact]
    public void A_broken_callback_ends_only_its_own_tween()
    {
        // The exception must end up in the error log and not stop the frame, or the crate's tween
        // would never reach 1.
        Tweens.Float(0, 1, 0.5f, _ => throw new InvalidOperationException("This is part of the test."));
        crate.TweenLocalPositionX(1, 0.5f);

        GameLoop.RunSeconds(1);

        Assert.Equal(1, crate.LocalPosition.X);
        ErrorLog.Expect("This is part of the test.");
    }

    [Fact]
    public void A_routine_waits_for_a_tween_and_goes_on_in_the_frame_of_its_end()
    {
        var host = crate.Add<Host>();
        long arrived = 0;
        host.StartRoutine(Walk());

        GameLoop.RunSeconds(1);

        // Half a second is 30 frames. A routine that went on one frame after the tween's end would
        // note 31.
        Assert.Equal(30, arrived);

        async Steps Walk()
        {
            await crate.TweenLocalPositionX(1, 0.5f).UntilDone;
            arrived = Clock.Frame;
        }
    }

    [Fact]
    public void Thousands_of_tweens_cost_no_memory_once_there_were_as_many()
    {
        // The first rounds let the stores grow to 2000 tweens and run the code once, so that the
        // third can be measured by itself.
        PlayMany();
        PlayMany();

        long before = GC.GetAllocatedBytesForCurrentThread();
        PlayMany();

        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());

        void PlayMany()
        {
            for (int i = 0; i < 2000; i++)
                crate.TweenLocalPositionX(i, 0.1f);
            // Twice the length of the tweens, so all of them are over and can be used again in the
            // next round.
            GameLoop.RunSeconds(0.2f);
        }
    }

    sealed class Host : Component;

    /// <summary>
    /// Neither a component nor a scene object: the colour, alpha and fill tweens need no more than
    /// these interfaces.
    /// </summary>
    sealed class Gauge : IColored, IFading, IFilled
    {
        public Color Color { get; set; } = Color.White;

        public float Alpha { get; set; } = 1;

        public float Fill { get; set; }
    }
}
