namespace Brisolo;

/// <summary>
/// Floors that the player only passes while the guide leads him elsewhere. One that took what he is to carry there, or filled
/// hands that must be free there, would have him led in circles. Each waits until he stops in earnest.
/// </summary>
static class PassingBy
{
    const float SecondsToArrive = 1;        // somebody who turns a corner or thinks for a moment is still on his way

    static GuideManager? Guide => GuideManager.Instance.OrNull();

    /// <summary>For whoever takes things from him, into that stock if he has one.</summary>
    internal static async Steps WithLoad(FoodStock? taker = null)
    {
        for (double lastStep = Clock.Now; IsExpectedElsewhere(taker) && !HasStopped(ref lastStep);)
            await Wait.NextFrame;
    }

    /// <summary>For whoever gives him something.</summary>
    internal static async Steps WithFreeHands(PickupZone giver)
    {
        for (double lastStep = Clock.Now; Guide is { NeedsFreeHands: true } guide && guide.Target != giver.Object && !HasStopped(ref lastStep);)
            await Wait.NextFrame;
    }

    static bool IsExpectedElsewhere(FoodStock? taker) =>
        Guide?.Delivery is { } goal && goal.Stock != taker && goal.Stock.HasRoomForAnyOf(PlayerSpot.Player.Hands);

    static bool HasStopped(ref double lastStep)
    {
        if (Singletons.Joystick.Direction != Vector2.Zero)
            lastStep = Clock.Now;
        return Clock.Now - lastStep >= SecondsToArrive;
    }
}
