namespace Brisolo;

/// <summary>The floor before a station where what it makes goes into the player's hands, as long as he can carry more.</summary>
public sealed class PickupZone : Component
{
    const float SecondsBetweenLooks = 0.1f;

    public FoodStack Stack { get; set; } = null!;

    /// <summary>Called when it is the player's turn, also when he comes with full hands.</summary>
    public Action? Taking { get; set; }

    /// <summary>Called when his hands are full and something is left.</summary>
    public Action? LeftOver { get; set; }

    /// <summary>The player stands here and is getting more.</summary>
    public bool IsHandingOut => Stack.Claim.IsPlayerHere && Stack.Count > 0 && PlayerSpot.Player.Hands.RoomFor(Stack.ItemType) > 0;

    protected override void OnWake() => Object.GetOrAdd<PlayerSpot>().Stay = TakeEverything;

    // Who empties his hands without walking away gets more.
    async Steps TakeEverything()
    {
        Player player = PlayerSpot.Player;
        while (true)
        {
            await PassingBy.WithFreeHands(this);

            // With cups in his hands he leaves the food to the workers: left standing here, he would stop the whole business.
            if (player.Hands.GoesWith(Stack.ItemType))
                await Stack.Claim.Do(player, FillHands(player));
            do
                await Yielders.WaitForSeconds(SecondsBetweenLooks);
            while (player.Hands.RoomFor(Stack.ItemType) <= 0);
        }
    }

    async Steps FillHands(Player player)
    {
        Taking?.Invoke();
        while (player.Hands.RoomFor(Stack.ItemType) > 0)
        {
            if (Stack.Count > 0)
                await Stack.HandTo(player);
            await Yielders.WaitForSeconds(SecondsBetweenLooks);
        }

        if (Stack.Count > 0)
            LeftOver?.Invoke();
    }
}
