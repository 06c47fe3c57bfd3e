namespace Brisolo;

/// <summary>
/// What the guide has the player carry somewhere. Any floor on his way that would take it lets him pass, or he would be
/// sent back for more.
/// </summary>
static class LoadUnderWay
{
    const float SecondsToArrive = 1;        // somebody who turns a corner or thinks for a moment is still on his way

    /// <summary>Waits until he stops here in earnest. Who is led here, or nowhere with that load, need not wait.</summary>
    internal static async Steps LetPass(FoodStock? here = null)
    {
        for (double lastStep = Clock.Now; LeadsPast(here) && Clock.Now - lastStep < SecondsToArrive;)
        {
            if (Singletons.Joystick.Direction != Vector2.Zero)
                lastStep = Clock.Now;
            await Wait.NextFrame;
        }
    }

    static bool LeadsPast(FoodStock? here) =>
        GuideManager.Instance?.Delivery is { } goal && goal.Stock != here && goal.Stock.HasRoomForAnyOf(PlayerSpot.Player.Hands);
}
