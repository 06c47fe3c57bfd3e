/*
 * Tests sequences of tweens on one crate: order of steps, loops, the way back and the end.
 * Callbacks add words to the story list, which shows what happened and in which order.
 */
namespace Hearth.Tests;

public class SequenceTests
{
    readonly SceneObject crate;
    readonly List<string> story = [];

    public SequenceTests() => crate = new SceneObject("Crate");

    [Fact]
    public void Steps_come_one_after_the_other_or_together()
    {
        // X and Z start together and the longer one ends the step at 0.2. The wait lasts until 0.4
        // and Y moves until 0.6, so at 0.35 Y is still 0.
        Tweens.Sequence()
            .Then(crate.TweenLocalPositionX(1, 0.2f).OnDone(() => story.Add("right")))
            .With(crate.TweenLocalPositionZ(1, 0.1f).OnDone(() => story.Add("forward")))
            .Wait(0.2f)
            .Call(() => story.Add("look"))
            .Then(crate.TweenLocalPositionY(1, 0.2f).OnDone(() => story.Add("up")))
            .OnDone(() => story.Add("end"));

        GameLoop.RunSeconds(0.35f);
        Assert.Equal(new Vector3(1, 0, 1), crate.LocalPosition);
        GameLoop.RunSeconds(0.3f);

        Assert.Equal(Vector3.One, crate.LocalPosition);
        Assert.Equal(["forward", "right", "look", "up", "end"], story);
    }

    [Fact]
    public void A_looping_sequence_puts_everything_back_before_the_next_round()
    {
        Tween round = Tweens.Sequence()
            .Then(crate.TweenLocalPositionX(1, 0.2f))
            .Then(crate.TweenLocalPositionY(1, 0.2f))
            .Call(() => story.Add("round"))
            .Loop();

        // A round takes 0.4 seconds, so this is 0.1 into the second: X is halfway in time, 0.75
        // with the default ease, and Y is back at 0. By 1.3 seconds three rounds are complete.
        GameLoop.RunSeconds(0.5f);
        Assert.Equal(0.75f, crate.LocalPosition.X, 0.001f);
        Assert.Equal(0, crate.LocalPosition.Y);
        GameLoop.RunSeconds(0.8f);
        Assert.Equal(3, story.Count);

        round.Kill();
        GameLoop.RunSeconds(1);
        Assert.Equal(3, story.Count);
        Assert.False(Tweens.IsPlaying(crate));
    }

    [Fact]
    public void A_sequence_can_run_there_and_back()
    {
        Tweens.Sequence()
            .Then(crate.TweenLocalPositionX(1, 0.5f).Ease(Ease.Linear))
            .Then(crate.TweenLocalPositionX(3, 0.5f).Ease(Ease.Linear))
            .Loop(2, LoopKind.BackAndForth);

        // The way back began at 1, so 0.25 seconds of it undo half of the step from 3 to 1,
        // leaving 2.
        GameLoop.RunSeconds(1.25f);
        Assert.Equal(2, crate.LocalPosition.X, 0.01f);
        GameLoop.RunSeconds(0.75f);
        Assert.Equal(0, crate.LocalPosition.X, 0.01f);
    }

    [Fact]
    public void A_sequence_ends_when_nothing_is_left_to_move()
    {
        // An endless loop has no end of its own, so it must die with its last target.
        Tween loop = Tweens.Sequence().Then(crate.TweenLocalPositionX(1, 0.2f)).Loop();

        crate.Destroy();
        GameLoop.RunSeconds(0.1f);

        Assert.False(loop.IsAlive);
    }
}
