/*
 * Checks the small looping motions of interface parts by stepping frames and reading the object's
 * transform and colour. One test asks a UIShake to play once and looks for rest on both sides of
 * it. The other runs each listed motion, switches its object off and on, and expects the same
 * course from the start.
 */
namespace Brisolo.Tests.Ui;

public sealed class MotionTests
{
    [Fact]
    public void What_wobbles_only_when_asked_rests_before_and_after()
    {
        SceneObject card = Kit.AddScreen("Screen").AddBox("Card").Object;
        // With PlaysOnEnable off, nothing but PlayOnce may start the wobble, so the angle has to
        // stay 0 until then.
        UIShake wobble = card.Add<UIShake>(static shake => (shake.PlaysOnEnable, shake.ShakeTime, shake._pauseTimeGap) = (false, 0.1f, 0.4f));
        Restaurant.RunFrames(6);
        Assert.Equal(0, card.LocalAngles.Z);

        wobble.PlayOnce();
        Restaurant.RunFrames(6);
        Assert.InRange(card.LocalAngles.Z, 5, wobble._limitValue);

        GameLoop.RunSeconds(1);
        Assert.Equal(0, card.LocalAngles.Z);
    }

    [Theory]
    [InlineData(nameof(UIDeltaMove))]
    [InlineData(nameof(UIImageFade))]
    [InlineData(nameof(UIJump))]
    [InlineData(nameof(UIRotation))]
    [InlineData(nameof(UIScaleGroup))]
    [InlineData(nameof(UISkate))]
    [InlineData(nameof(UIMove))]
    [InlineData(nameof(UIShake))]
    public void An_idle_motion_begins_anew_whenever_its_thing_appears(string motion)
    {
        Image image = Kit.AddScreen("Screen").AddBox("Thing").Object.Add<Image>();
        SceneObject thing = image.Object;
        _ = motion switch
        {
            nameof(UIDeltaMove) => thing.Add<UIDeltaMove>(),
            nameof(UIImageFade) => thing.Add<UIImageFade>(),
            nameof(UIJump) => thing.Add<UIJump>(),
            nameof(UIRotation) => thing.Add<UIRotation>(),
            nameof(UIScaleGroup) => thing.Add<UIScaleGroup>(group => group._transform = [thing]),
            nameof(UISkate) => thing.Add<UISkate>(),
            nameof(UIMove) => thing.Add<UIMove>(static move => move._limitValue = new Vector3(40, 0, 0)),
            _ => (Component)thing.Add<UIShake>(),
        };

        string early = After(10), later = After(15);
        thing.Active = false;
        // Time spent inactive must not move the thing: 30 frames later it still reads as it did
        // when it was switched off.
        Assert.Equal(later, After(30));
        thing.Active = true;

        // Guards the next check: a motion that never moved would pass it without having begun
        // anew.
        Assert.NotEqual(early, later);
        Assert.Equal(early, After(10));

        string After(int frames)
        {
            Restaurant.RunFrames(frames);
            // Joins what the motions can change, position, turn, size and alpha, into one text;
            // rounding hides tiny differences between two runs.
            return $"{thing.LocalPosition:0.0} {thing.LocalAngles.Z:0.0} {thing.LocalScale:0.000} {image.Color.A:0.00}";
        }
    }
}
