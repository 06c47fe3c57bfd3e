namespace Brisolo;

/// <summary>A zone of a restaurant. Its customers are heard wherever the player is in it, as soon as there are tables to sit at.</summary>
public sealed class AmbientArea : Component
{
    bool hasPlayer;

    public Zone Zone { get; set; }

    public bool IsHeard => hasPlayer && gameManager.ZoneActiveTableCount[(int)Zone] > 0;

    protected override void OnTriggerEnter(Volume other) => hasPlayer |= PlayerSpot.IsPlayer(other);

    protected override void OnTriggerLeave(Volume other) => hasPlayer &= !PlayerSpot.IsPlayer(other);
}
