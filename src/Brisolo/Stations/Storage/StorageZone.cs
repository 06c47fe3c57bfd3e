namespace Brisolo;

/// <summary>The floor beside a station where the player puts down what he carries, as far as the station takes it.</summary>
public sealed class StorageZone : Component
{
    const float SecondsBetweenLooks = 0.1f;

    public FoodStock Stock { get; set; } = null!;

    /// <summary>Called when the player begins to put something down.</summary>
    public Action? Storing { get; set; }

    protected override void OnWake() => Object.GetOrAdd<PlayerSpot>().Stay = StoreEverything;

    async Steps StoreEverything()
    {
        Player player = PlayerSpot.Player;
        while (true)
        {
            await PassingBy.WithLoad(Stock);
            if (Stock.NextFor(player.Hands) is { } stack)
            {
                Storing?.Invoke();
                await stack.Claim.Do(player, stack.StoreFrom(player));
            }

            await Yielders.WaitForSeconds(SecondsBetweenLooks);
        }
    }
}
