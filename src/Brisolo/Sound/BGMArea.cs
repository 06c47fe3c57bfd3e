namespace Brisolo;

/// <summary>A zone of a restaurant: whoever walks in is there from now on, and hears its music, once customers are served there.</summary>
public sealed class BGMArea : Component
{
    public Zone Zone { get; set; }

    static Player Player => gameManager.CurStage.Player;

    protected override void OnTriggerEnter(Volume other)
    {
        if (IsPlayer(other) && Player.Zone != Zone)
            StartRoutine(ZoneChange());
    }

    protected override void OnTriggerLeave(Volume other)
    {
        if (!IsPlayer(other))
            return;
        StopRoutine(nameof(ZoneChange));
        if (Player.Zone == Zone)
            Player.Zone = Zone.Total;
    }

    /// <summary>Changes the player's zone. While he stands in both, he keeps the one he came from.</summary>
    async Steps ZoneChange()
    {
        while (Player.Zone != Zone.Total)
            await Wait.NextFrame;
        Player.Zone = Zone;
        bool isOpen = gameManager.ZoneCounters[(int)Zone].Exists(static counter => counter.Object.ActiveInHierarchy);
        soundManager.ZoneBGMChange(Zone, play: isOpen);
    }

    static bool IsPlayer(Volume other) => PlayerSpot.IsPlayer(other) && !gameManager.isLoading;
}
