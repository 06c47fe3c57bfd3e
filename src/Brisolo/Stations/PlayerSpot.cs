namespace Brisolo;

/// <summary>
/// A piece of floor on which the player does something: takes food, sells it, pays. It begins when he steps on it and
/// ends when he leaves. While the restaurant is set up, or the camera looks elsewhere, it waits.
/// </summary>
public sealed class PlayerSpot : Component
{
    /// <summary>What happens as long as he stands here.</summary>
    public Func<Steps>? Stay { get; set; }

    /// <summary>Called when he has left.</summary>
    public Action? Left { get; set; }

    public static Player Player => gameManager.CurStage.Player;

    /// <summary>Whether the player may act at all.</summary>
    public static bool IsPlayerFree =>
        gameManager is { isLoading: false, StageChangeWait: false }
        && followCamera.OrNull() is not { IsFollowingMode: true, following: false };

    /// <summary>The player is known by the name of his body.</summary>
    public static bool IsPlayer(Volume other) => other.Object.Name.Contains("Player", StringComparison.Ordinal);

    /// <summary>The place on the middle line of this floor that is nearest to something: where a worker stands to reach it.</summary>
    public Vector3 PlaceBefore(Vector3 thing)
    {
        BoxVolume floor = Object.Get<BoxVolume>()!;
        float across = Math.Clamp(Object.ToLocal(thing).X, floor.Center.X - (floor.Size.X / 2), floor.Center.X + (floor.Size.X / 2));
        return Object.ToWorld(new Vector3(across, 0, floor.Center.Z));
    }

    protected override void OnTriggerEnter(Volume other)
    {
        if (!IsPlayer(other))
            return;
        StopRoutine(nameof(PlayerStays));
        StartRoutine(PlayerStays());
    }

    protected override void OnTriggerLeave(Volume other)
    {
        if (!IsPlayer(other) || IsStillOn(other))
            return;
        StopRoutine(nameof(PlayerStays));
        Left?.Invoke();
    }

    /// <summary>A floor may have several parts, and he only went from one to the next.</summary>
    bool IsStillOn(Volume player)
    {
        for (int i = 0; i < Object.Components.Count; i++)
        {
            if (Object.Components[i] is Volume { IsLive: true } floor && floor.Touches(player))
                return true;
        }

        return false;
    }

    async Steps PlayerStays()
    {
        do
            await Wait.NextFrame;
        while (!IsPlayerFree);
        if (Stay != null)
            await Stay();
    }
}
