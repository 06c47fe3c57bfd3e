/*
 * Measures waits in frames. FramesOf starts a routine on a cook, runs the loop frame by frame and
 * counts until the routine is done. At 60 frames a second half a second takes 30 frames, and the
 * ranges allow one more for rounding. A result of 100 means that the wait had not ended when the
 * count was given up.
 */
using Vantrel.Util;

namespace Brisolo.Tests.Util;

public class WaitTests
{
    readonly Cook cook;

    public WaitTests()
    {
        GameLoop.Reset();
        cook = new SceneObject("Cook").Add<Cook>();
    }

    [Fact]
    public void A_wait_with_nothing_to_wait_for_costs_no_frame() =>
        Assert.Equal(0, FramesOf(CoroutineUtil.WaitForSeconds(0), CoroutineUtil.WaitUntil(() => true), CoroutineUtil.WaitWhile(null)));

    [Fact]
    public void Only_game_time_stands_still_with_the_game()
    {
        // With the scale at 0 game time stops, so the wait in game time runs into the limit of 100
        // while the other two end as usual.
        Clock.Scale = 0;

        Assert.InRange(FramesOf(CoroutineUtil.WaitForSecondsUnscaled(0.5)), 30, 31);
        Assert.InRange(FramesOf(CoroutineUtil.WaitForSecondsRealtime(0.5)), 30, 31);
        Assert.Equal(100, FramesOf(CoroutineUtil.WaitForSeconds(0.5)));
    }

    [Fact]
    public void Nobody_is_asked_while_the_time_alone_decides()
    {
        int asked = 0;
        // The condition is first asked when the half second is over, about frame 30, and then once
        // a frame. The third answer comes two frames later, at 32 or 33.
        int frames = FramesOf(CoroutineUtil.WaitForSecondsAndUntil(0.5, () => ++asked == 3));

        Assert.Equal(3, asked);
        Assert.InRange(frames, 32, 33);
        Assert.InRange(FramesOf(CoroutineUtil.WaitForSecondsOrUntil(0.5, () => false)), 30, 31);
        Assert.Equal(0, FramesOf(CoroutineUtil.WaitForSecondsOrWhile(5, () => false)));
    }

    [Fact]
    public void A_signal_is_kept_for_the_first_who_waits()
    {
        var waiter = new CoroutineWaiter();
        waiter.Signal();

        Assert.Equal(0, FramesOf(waiter.Wait()));
        // The first wait has used up the signal, so the second one ends by its timeout.
        Assert.InRange(FramesOf(waiter.Wait(timeoutSec: 0.5f)), 30, 31);
    }

    [Fact]
    public void A_slot_holds_one_routine_at_a_time()
    {
        Routine? slot = null;
        cook.SwapCoroutine(ref slot, CoroutineUtil.WaitForSeconds(9));
        // Kept aside, because the next swap overwrites the slot.
        Routine first = slot!.Value;
        cook.SwapCoroutine(ref slot, CoroutineUtil.WaitForSeconds(9));

        // No frame has run, so the first routine was stopped by the swap and did not end by
        // itself.
        Assert.True(first.IsDone);
        Assert.False(slot!.Value.IsDone);

        cook.ReleaseCoroutine(ref slot);
        Assert.Null(slot);
    }

    /// <summary>How long a routine takes that waits for these one after the other; 100 when it never ends.</summary>
    int FramesOf(params Steps[] waits)
    {
        Routine routine = cook.StartRoutine(WaitForAll());
        int frames = 0;
        // The limit keeps a wait that never ends from hanging the test.
        for (; !routine.IsDone && frames < 100; frames++)
            GameLoop.RunFrame();
        return frames;

        async Steps WaitForAll()
        {
            foreach (Steps wait in waits)
                await wait;
        }
    }

    /// <summary>
    /// Exists to have a component that routines can be started on.
    /// </summary>
    sealed class Cook : Component;
}
