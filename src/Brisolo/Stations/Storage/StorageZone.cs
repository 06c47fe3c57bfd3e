namespace Brisolo;

/// <summary>The floor beside a station where the player puts down what he carries, as far as the station takes it.</summary>
public sealed class StorageZone : Component
{
    const float SecondsBetweenLooks = 0.1f;
    const float SecondsInPassing = 1;       // somebody who turns a corner or thinks for a moment has not arrived

    public FoodStock Stock { get; set; } = null!;

    /// <summary>Called when the player begins to put something down.</summary>
    public Action? Storing { get; set; }

    static Hands Load => PlayerSpot.Player.Hands;

    /// <summary>The guide leads him on with his load: taken from him here, he would be sent back for more.</summary>
    bool IsOnTheWay => GuideManager.Instance?.Delivery is { } goal && goal.Stock != Stock && goal.Stock.HasRoomForAnyOf(Load);

    protected override void OnWake() => Object.GetOrAdd<PlayerSpot>().Stay = StoreEverything;

    async Steps StoreEverything()
    {
        Player player = PlayerSpot.Player;
        double lastStep = Clock.Now;
        while (true)
        {
            if (Singletons.Joystick.Direction != Vector2.Zero)
                lastStep = Clock.Now;
            bool isPassing = IsOnTheWay && Clock.Now - lastStep < SecondsInPassing;
            if (!isPassing && Stock.NextFor(Load) is { } stack)
            {
                Storing?.Invoke();
                await stack.Claim.Do(player, stack.StoreFrom(player));
            }

            await Yielders.WaitForSeconds(SecondsBetweenLooks);
        }
    }
}
