/*
 * Starts tweens that write a UI element's anchored position, whole or along one axis, by pairing a
 * channel with a target vector and handing both to TweenRuns, which moves them in later frames.
 */
namespace Hearth;

/// <summary>Canvas elements on the move: seen from their anchors, so that they arrive in any window.</summary>
public static class RectTweens
{
    static readonly TweenChannel Place = TweenChannel.Of<UiRect>(
        rect => new Vector3(rect.AnchoredPosition, 0), (rect, value) => rect.AnchoredPosition = value.AsVector2());

    static readonly TweenChannel X = TweenChannel.Of<UiRect>(
        rect => rect.AnchoredPosition.X, (rect, value) => rect.AnchoredPosition = rect.AnchoredPosition with { X = value });

    static readonly TweenChannel Y = TweenChannel.Of<UiRect>(
        rect => rect.AnchoredPosition.Y, (rect, value) => rect.AnchoredPosition = rect.AnchoredPosition with { Y = value });

    public static Tween TweenAnchoredPosition(this UiRect rect, Vector2 to, float seconds) => rect.Start(Place, to, seconds);

    public static Tween TweenAnchoredPositionX(this UiRect rect, float to, float seconds) => rect.Start(X, new Vector2(to, 0), seconds);

    /// <summary>
    /// The target goes into the first slot here too, because a channel of one number reads and
    /// writes only the X of its vector.
    /// </summary>
    public static Tween TweenAnchoredPositionY(this UiRect rect, float to, float seconds) => rect.Start(Y, new Vector2(to, 0), seconds);

    /// <summary>
    /// The run belongs to rect.Object but writes to the rect, so it is found by the object.
    /// </summary>
    static Tween Start(this UiRect rect, TweenChannel channel, Vector2 to, float seconds) =>
        new(TweenRuns.Begin(rect.Object, rect, channel, new Vector4(to, 0, 0), seconds));
}
