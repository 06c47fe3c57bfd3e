namespace Brisolo.Content;

/// <summary>
/// An upgrade that the player can't pay yet keeps its price to itself until he comes near. A busy restaurant has many of
/// them, and those that he can afford should stand out.
/// </summary>
public sealed class QuietSign : Component
{
    const float Near = 3;                   // metres
    const float QuietSize = 0.7f;
    const float ChangeSeconds = 0.2f;

    PaidArea pad = null!;
    SceneObject price = null!;
    Vector3 wholeSize;
    float loudness = 1;

    bool IsOfInterest =>
        gameManager.Money >= pad.MoneyOwed || FollowCamera.Player is not { } cook || Vector3.Distance(cook.Position, Object.Position) < Near;

    public static void AddTo(PaidArea pad, SceneObject price) =>
        pad.costObject.Add<QuietSign>(sign => (sign.pad, sign.price, sign.wholeSize) = (pad, price, pad.costObject.LocalScale));

    protected override void OnFrame()
    {
        float next = Math.Clamp(loudness + ((IsOfInterest ? Clock.Delta : -Clock.Delta) / ChangeSeconds), 0, 1);
        if (next == loudness)
            return;
        loudness = next;
        Object.LocalScale = wholeSize * float.Lerp(QuietSize, 1, loudness);
        price.LocalScale = new Vector3(loudness);
    }
}
