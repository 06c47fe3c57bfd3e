namespace Brisolo;

/// <summary>
/// Whoever clears a table takes all its cups. The player does so by standing beside it; once he has begun, he goes on
/// until the last cup even if he walks away.
/// </summary>
public sealed partial class Table
{
    const float ClearingReach = 1.2f;       // metres from the middle

    /// <summary>Who clears the table, or is on the way to it.</summary>
    public Claim Cleaning { get; } = new();

    /// <summary>Customers may sit down here.</summary>
    public bool IsClean => !garbage.Exists() && !customerSleep;

    public bool NeedsCleaning => garbage.Exists() && !customerSleep;

    /// <summary>Where somebody stops to clear it. The floor nearest to the middle may lie on the far side: he stays on his own.</summary>
    public Vector3 PlaceBeside(Vector3 from)
    {
        Vector3 outwards = from - Object.Position;
        return Object.Position + (outwards * (ClearingReach / Math.Max(outwards.Length(), ClearingReach)));
    }

    /// <summary>Sends the cups to somebody's hands or into the robot. Run it under <see cref="Cleaning"/>.</summary>
    public async Steps ClearInto(Taker taker, bool isPlayer = false)
    {
        await Transfer.All(this, taker, new ItemRun(cupCount) { IsHeard = isPlayer, IsFelt = isPlayer });

        // A mess may have been restored without any cups.
        if (cupCount == 0)
            Clean();
    }

    async Steps WaitForCups()
    {
        Player player = PlayerSpot.Player;
        while (true)
        {
            if (NeedsCleaning && !Cleaning.IsBusy && player.Hands.GoesWith(ItemType.EmptyCup))
            {
                GuideManager.Finish(GuideIndex.Clean_Table);
                StartRoutine(Cleaning.Do(player, ClearInto(player.Hands, isPlayer: true)));
            }

            await Wait.NextFrame;
        }
    }
}
