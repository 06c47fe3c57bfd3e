namespace Brisolo;

/// <summary>Things that the cook stands on to be faster.</summary>
public sealed partial class Player
{
    static readonly Vector3 HandsOnFoot = new(0, 0.8f, 0.4f);
    static readonly Vector3 HandsWhenRiding = new(0, 1.3f, 0.4f);
    static readonly Vector3 OnScooter = new(0, 0.2f, 0);
    static readonly Vector3 OnBoost = new(0, 0.15f, 0);

    /// <summary>He rides a scooter of his own.</summary>
    public bool onSegway;

    /// <summary>He rides one that a boost lent him.</summary>
    public bool onTimeLimitSegway;

    /// <summary>Shown while he is faster than on the first day.</summary>
    public ParticleSystem? _speedUpParticle;

    /// <summary>Gets on or off a scooter: his own, or a lent one.</summary>
    public void RideASegway(bool isRide, bool isSegway)
    {
        if (isSegway)
            onSegway = isRide;
        else
            onTimeLimitSegway = isRide;

        ItemParent.LocalPosition = isRide ? HandsWhenRiding : HandsOnFoot;
        ModelTransform!.LocalPosition = isRide ? OnScooter : Game.CurPlayerMoveSpeedBoost == 1 ? default : OnBoost;
        Hands.IsRiding = onSegway;
        Hands.Arrange();
    }

    public void PlaySpeedUp(bool isActive)
    {
        if (isActive)
            _speedUpParticle?.Play();
        else
            _speedUpParticle?.Stop();
    }
}
