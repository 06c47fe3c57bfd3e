using System.Collections;

namespace Brisolo;

/// <summary>The floor beside a station where the player puts down what he carries, as far as the station takes it.</summary>
public sealed class StorageZone : Component
{
    const float SecondsBetweenLooks = 0.1f;

    public FoodStock Stock { get; set; } = null!;

    /// <summary>Called when the player begins to put something down.</summary>
    public Action? Storing { get; set; }

    static Player Player => Singletons.gameManager.CurStage.Player;

    protected override void OnWake()
    {
        PlayerSpot spot = Object.GetOrAdd<PlayerSpot>();
        spot.Stay = StoreEverything;
        spot.Left = LeaveToOthers;
    }

    IEnumerator StoreEverything()
    {
        while (true)
        {
            if (NextStack() is { } stack)
                yield return StorageFood(stack);
            yield return Yielders.WaitForSeconds(SecondsBetweenLooks);
        }
    }

    /// <summary>Where the uppermost thing goes that fits anywhere.</summary>
    FoodStack? NextStack()
    {
        List<Item> carried = Player.GetItems;
        for (int i = carried.Count - 1; i >= 0; i--)
        {
            if (Stock.Of(carried[i].itemType) is { HasRoom: true } stack)
                return stack;
        }

        return null;
    }

    IEnumerator StorageFood(FoodStack stack)
    {
        while (stack.Claim.IsWorkerHere)
            yield return null;
        stack.Claim.IsPlayerHere = true;
        Storing?.Invoke();

        var run = new ItemRun(Player.CountOf(stack.ItemType), Player.GetItems.Count);
        while (stack.HasRoom && Player.TopOf(stack.ItemType) is { } item)
        {
            run.Knock();
            Player.RemoveItemReposition(item);
            stack.Catch(item, run.Seconds);
            while (!run.IsDue())
                yield return null;
        }

        stack.Claim.IsPlayerHere = false;
    }

    void LeaveToOthers()
    {
        foreach (FoodStack stack in Stock.Values)
            stack.Claim.IsPlayerHere = false;
    }
}
