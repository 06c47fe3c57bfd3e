/*
 * Covers what runs over several frames: jobs in UpdateService, tasks, tweens, waits and followers.
 * A test starts something, moves the time with GameLoop or RunFrames, and then looks at the value
 * reached and at whether the end was reported. Most of them act on one Image, whose scene object
 * is moved, turned, scaled or destroyed. Callbacks count into local variables, so a missing or
 * doubled report shows.
 */
using Vantrel.Util;

namespace Brisolo.Tests;

public sealed class JobTests
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test case, so no case meets a thing that
    /// another has moved or destroyed.
    /// </summary>
    readonly Image thing = new SceneObject("Thing").Add<Image>();

    [Fact]
    public void A_job_that_fails_or_is_removed_tells_nobody_and_stops_no_other()
    {
        List<int> done = [];
        int atOnce = UpdateService.AddJob(Steps(0), done.Add);
        int failing = UpdateService.AddJob(Steps(1, fails: true), done.Add);
        int removed = UpdateService.AddJob(Steps(2), done.Add);
        Steps twice = Steps(3);
        int key = UpdateService.AddJob(twice);
        // Adding the same steps again starts no second job: it gives the same key, and the
        // callback that comes with it is still told.
        Assert.Equal(key, UpdateService.AddJob(twice, done.Add));
        Assert.True(UpdateService.RemoveJob(removed));

        Restaurant.RunFrames(4);

        ErrorLog.Expect("Broken");
        Assert.Equal([atOnce, key], done);
        Assert.False(UpdateService.ContainsJob(failing));
    }

    [Fact]
    public void A_job_that_is_removed_and_a_task_that_is_stopped_let_go_of_what_they_hold()
    {
        int held = 0;
        int job = UpdateService.AddJob(Hold());
        var task = Rv.Task.Start(Hold());
        Restaurant.RunFrames(2);
        Assert.Equal(2, held);

        UpdateService.RemoveJob(job);
        task.Stop();
        Restaurant.RunFrames(2);
        Assert.Equal(0, held);

        // Never ends by itself, so held goes down only when removing the job or stopping the task
        // runs the finally block.
        async Steps Hold()
        {
            held++;
            try
            {
                while (true)
                    await Wait.NextFrame;
            }
            finally
            {
                held--;
            }
        }
    }

    /// <summary>
    /// The scale goes from 1 to 3 in one second. A quarter of the way is 1.5; with yoyo the way out
    /// and the way back take half a second each, so 0.75 is halfway back, at 2, and the end is 1
    /// again. After 1.1 seconds the value must be exact, the token invalid and the callback called
    /// once.
    /// </summary>
    [Theory]
    [InlineData(false, 0.25f, 1.5f)]
    [InlineData(false, 1.1f, 3)]
    [InlineData(true, 0.75f, 2)]
    [InlineData(true, 1.1f, 1)]
    public void A_tween_follows_its_clock_and_ends_exactly(bool isYoyo, float seconds, float scale)
    {
        int done = 0;
        TweenUtil.Token token = TweenUtil.TweenScale(thing, new Vector3(3), (isYoyo, 1), _ => done++);
        GameLoop.RunSeconds(seconds);
        Assert.Equal(scale, thing.Object.LocalScale.X, 0.01f);
        Assert.Equal((seconds < 1, seconds < 1 ? 0 : 1), (token.IsValid(), done));
    }

    [Fact]
    public void A_loop_in_real_time_turns_the_long_way_while_the_game_stands_still_and_ends_with_its_target()
    {
        Clock.Scale = 0;
        thing.Object.Angles = new Vector3(0, -90, 0);
        // Game time stands still, so only a tween in real time moves. Minus 90 degrees counts as
        // 270 and goes down to 0 in a second; at 1.5 seconds the second round is half done, at
        // 135. The colour tween below uses game time and stays white.
        TweenUtil.Token turning = TweenUtil.LoopRotation(thing, Vector3.Zero, new TweenUtil.Params(TweenUtil.TimeType.Real) { secDuration = 1 });
        TweenUtil.TweenColor(thing, Color.Clear, (false, 1));

        GameLoop.RunSeconds(1.5f);
        Assert.Equal(135, thing.Object.Angles.Y, 0.5f);
        Assert.Equal(Color.White, thing.Color);

        thing.Object.Destroy();
        GameLoop.RunFrame();
        Assert.False(turning.IsValid());
        // A destroyed target is treated like null, and is refused with an exception instead of
        // starting a tween.
        Assert.Contains("to is null", Assert.Throws<ArgumentException>(() => TweenUtil.TweenLookAt(thing, thing, (false, 1))).Message);
    }

    [Fact]
    public void A_tween_by_hand_or_of_a_model_ends_with_its_target_and_says_so()
    {
        ModelView model = thing.Object.Add<ModelView>();
        int writes = 0, done = 0;
        TweenUtil.TweenColor(model, Color.Clear, (false, 1), _ => done++);
        TweenUtil.TweenManual(thing, (false, 1), (_, _) => writes++, _ => done++);
        GameLoop.RunSeconds(0.5f);
        Assert.Equal(0.5f, model.Tint.A, 0.02f);

        thing.Object.Destroy();
        // Set back after the destruction, so that what is counted is writes to a thing that has
        // gone. Both tweens must end without one and still call back.
        writes = 0;
        Restaurant.RunFrames(2);
        Assert.Equal((0, 2), (writes, done));
    }

    [Theory]
    [InlineData(0.5f, PassFlag.EResult.Failed)]
    [InlineData(1.5f, PassFlag.EResult.Timeout)]
    public void A_wait_ends_with_its_result_or_its_time(float secondsUntilAnswer, PassFlag.EResult result)
    {
        var flag = new PassFlag();
        Routine wait = thing.StartRoutine(flag.Wait(timeoutSec: 1, log: null));
        GameLoop.RunSeconds(secondsUntilAnswer);
        // At 1.5 seconds the wait has already run out, and an answer would come too late. At 0.5
        // it is still open, and false makes it Failed.
        if (!wait.IsDone)
            flag.SetPassed(false);
        GameLoop.RunFrame();
        Assert.Equal((true, result), (wait.IsDone, flag.Result));
    }

    [Fact]
    public void Followers_come_a_frame_late_and_not_at_all_when_their_leader_has_gone_by_then()
    {
        var leader = new SceneObject("Leader", active: false);
        leader.Add<VisibleFollower>().Followers.Add(thing.Object);
        leader.Active = true;
        // On and off again within one frame: when the follower's turn comes, the leader has gone
        // and it must stay hidden.
        leader.Active = false;
        Restaurant.RunFrames(2);
        Assert.False(thing.Object.Active);

        leader.Active = true;
        Restaurant.RunFrames(2);
        Assert.True(thing.Object.Active);
    }

    /// <summary>
    /// The thing sits on its parent at x = 100. In the parent's space it goes from 0 to 10, so
    /// halfway is 100 + 5 = 105; in the world it goes from 100 to 10, so halfway is 55.
    /// </summary>
    [Theory]
    [InlineData(false, 105)]
    [InlineData(true, 55)]
    public void A_move_counts_in_the_parent_s_space_or_the_world_s_and_stays_where_it_is_stopped(bool isInWorld, float halfway)
    {
        thing.Object.SetParent(new SceneObject("Parent") { Position = new Vector3(100, 0, 0) }, keepWorldPose: false);
        var end = new Vector3(10, 0, 0);
        TweenUtil.Token move = isInWorld ? TweenUtil.TweenPosition(thing, end, (false, 1)) : TweenUtil.TweenLocalPosition(thing, end, (false, 1));

        GameLoop.RunSeconds(0.5f);
        Assert.True(move.Stop());
        GameLoop.RunSeconds(1);

        Assert.Equal(halfway, thing.Object.Position.X, 2f);
        // Stop says whether there was something to stop, so the second call answers false.
        Assert.False(move.Stop());
    }

    [Fact]
    public void A_thing_turns_towards_a_place_as_seen_from_where_it_stands()
    {
        // Seen from here the place lies straight along x, which is 90 degrees. Measured from the
        // origin it would be 45, so the end value shows that the thing's own position counts.
        thing.Object.Position = new Vector3(0, 0, 5);
        TweenUtil.TweenLookAt(thing, new Vector3(5, 0, 5), (false, 1));

        GameLoop.RunSeconds(0.5f);
        Assert.Equal(45, thing.Object.Angles.Y, 2f);
        GameLoop.RunSeconds(1);
        Assert.Equal(90, thing.Object.Angles.Y, 0.1f);
    }

    /// <summary>
    /// Waits once per count and can throw at the end. The waits ask for 100 seconds, yet three of
    /// them must pass within four frames: the first test relies on UpdateService taking a step a
    /// frame whatever the step waits for.
    /// </summary>
    static async Steps Steps(int count, bool fails = false)
    {
        for (int i = 0; i < count; i++)
            await Wait.RealSeconds(100);
        if (fails)
            throw new InvalidOperationException("Broken");
    }
}
