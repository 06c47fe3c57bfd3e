/*
 * Checks the order in which tasks, promises and timers call back. Each test sets up its callbacks
 * first, then drives the game loop by hand for some frames or seconds, and compares the shared
 * list told with the words it expects. A word that is missing, doubled or out of turn fails the
 * test.
 */
using Rv;
using Task = Rv.Task;

namespace Brisolo.Tests.Publisher;

public sealed class TimingTests
{
    readonly List<string> told = [];

    [Fact]
    public void Tasks_follow_one_another_and_nothing_follows_one_that_was_stopped()
    {
        Task first = Task.Start(Say("first", after: 1));
        Task second = first.Then(Task.Start(Say("second", after: 0.1f)));
        Task stopped = Task.Start(Say("never", after: 1)).OnStop(_ => told.Add("stopped"));
        stopped.Then(Say("nor this", after: 0));
        Task.WhenAny(5, first, second).OnComplete(_ => told.Add("both"));
        stopped.Pause();
        Restaurant.RunFrames(3);
        // Three frames are far less than the second that the first task needs, so "stopped" heads
        // the list, and "nor this" stays unsaid.
        stopped.Stop();

        GameLoop.RunSeconds(3);

        Assert.Equal(["stopped", "first", "second", "both"], told);
    }

    [Fact]
    public void A_promise_hands_its_values_down_the_chain_and_all_waits_for_the_last()
    {
        // The late promise's callback fills this in, and must have run before the call further
        // down.
        Action<object?[]> resolveLater = null!;
        var early = new Promise((resolve, _) => resolve([1]));
        var late = new Promise((resolve, _) => resolveLater = resolve);
        early.Then(values => told.Add($"early {values[0]}"), null);
        new Promise((_, reject) => reject([2])).Then(_ => told.Add("never"), values => told.Add($"rejected {values[0]}"));
        Promise.All(early, late).Then(_ => told.Add("all"), null);
        Restaurant.RunFrames(3);
        Assert.Equal(["early 1", "rejected 2"], told);

        resolveLater([]);
        Restaurant.RunFrames(3);
        Assert.Equal(["early 1", "rejected 2", "all"], told);
    }

    [Fact]
    public void Timers_loop_end_with_their_object_and_may_remove_each_other()
    {
        GameTimer timer = GameTimer.inst;
        var owner = new SceneObject("Owner");
        timer.AddUnscaleTimer(1, loops: 3, () => told.Add("real"));
        timer.AddTimer(1, () => told.Add("game time"));
        timer.AddUnscaleTimer(1, () => told.Add("bound"))!.Bind(owner);
        GameTimer.FrameTimerInfo? removed = timer.AddFrameTimer(() => told.Add("removed"));
        timer.AddFrameTimer(() => timer.RemoveFrameTimer(removed));
        // The count is 1 only between the first "real" and the next word, and "waited" itself
        // makes it 2.
        timer.WaitUtil(() => told.Count == 1, () => told.Add("waited"));
        owner.Destroy();
        Clock.Scale = 0;

        GameLoop.RunSeconds(5);

        Assert.Equal(["real", "waited", "real", "real"], told);
    }

    async Steps Say(string word, float after)
    {
        await Wait.Seconds(after);
        told.Add(word);
    }
}
