/*
 * Shows and hides scene objects by scale, height and alpha. Rise, Lift and Shrink start engine
 * tweens and return at once, chaining later stages through OnDone. ShowPopup, Fade and Scale are
 * steps that a caller can await, and the latter two run on Over, which calls back once a frame
 * with the share of time passed.
 */
namespace Vantrel.Util;

/// <summary>Plain ways for a thing to come and go. While the game's clock has not begun, they are over at once.</summary>
public static class Appearing
{
    const float MoveSeconds = 0.15f;
    const float PunchSeconds = 0.3f;
    const int PunchSwings = 3;
    const float FloorLift = 0.5f;       // metres
    const float FloorPunch = 0.1f;
    const float PopupFadeSeconds = 0.15f;
    const float PopupGrowSeconds = 0.25f;

    /// <summary>Grows out of the floor and wobbles.</summary>
    public static void Rise(SceneObject thing, float power)
    {
        thing.LocalScale = Vector3.One;
        // Full size is already set, so before the clock starts the thing simply stands there.
        if (Clock.Now == 0)
            return;
        // Only the height starts at 0. The tween to 1 therefore leaves width and depth alone, and
        // the wobble starts from full size.
        thing.LocalScale = new Vector3(1, 0, 1);
        thing.TweenScale(1, MoveSeconds).Ease(Ease.Linear).OnDone(() => Punch(thing, new Vector3(0, power, 0)));
    }

    /// <summary>Is lifted, wobbles and sinks back.</summary>
    public static void Lift(SceneObject floor)
    {
        if (Clock.Now == 0)
        {
            floor.LocalScale = Vector3.One;
            return;
        }

        // The last tween returns to this height, so the floor must be at rest when this is called.
        float rest = floor.LocalPosition.Y;
        // Up, wobble and down follow one another, 0.15 + 0.3 + 0.15 = 0.6 seconds in all. A floor
        // at 2 goes to 2.5 and back to 2.
        floor.TweenLocalPositionY(rest + FloorLift, MoveSeconds)
            .OnDone(() => Punch(floor, new Vector3(FloorPunch)).OnDone(() => floor.TweenLocalPositionY(rest, MoveSeconds)));
    }

    public static void Shrink(SceneObject thing)
    {
        thing.LocalScale = Clock.Now == 0 ? Vector3.Zero : Vector3.One;
        // Before the clock starts the scale is already 0, so this tween changes nothing.
        thing.TweenScale(0, MoveSeconds).Ease(Ease.Linear);
    }

    /// <summary>First the ground fades in, then the contents grow.</summary>
    public static async Steps ShowPopup(CanvasGroup? ground, SceneObject contents, Curve curve)
    {
        // Without a ground the contents grow straight away, and the popup takes 0.25 seconds
        // instead of about 0.4.
        if (ground.Exists())
            await Fade(ground, 0, 1, PopupFadeSeconds);
        await Scale(contents, curve, Vector3.Zero, Vector3.One, PopupGrowSeconds);
    }

    public static Steps Fade(CanvasGroup group, float from, float to, float seconds) =>
        Over(seconds, share => group.Alpha = float.Lerp(from, to, share));

    /// <summary>
    /// The curve is held between 0 and 1, so one that overshoots does not pass the target size. At
    /// the end the curve is not asked, and the scale is exactly the given one.
    /// </summary>
    public static Steps Scale(SceneObject thing, Curve curve, Vector3 from, Vector3 to, float seconds) =>
        Over(seconds, share => thing.LocalScale = share < 1 ? Vector3.Lerp(from, to, Math.Clamp(curve.At(share), 0, 1)) : to);

    static async Steps Over(float seconds, Action<float> show)
    {
        // The first call shows share 0 in the same frame. With 0.25 seconds and frames of 0.1 the
        // shares are 0, 0.4, 0.8 and then 1.
        for (float passed = 0; passed < seconds; passed += Clock.Delta)
        {
            show(passed / seconds);
            await Wait.NextFrame;
        }

        // Frames seldom hit the end exactly, so it is shown separately. A duration of 0 skips the
        // loop, and with it the division, and comes straight here.
        show(1);
    }

    static Tween Punch(SceneObject thing, Vector3 by) => thing.PunchScale(by, PunchSeconds, PunchSwings).Ease(Ease.Linear);
}
