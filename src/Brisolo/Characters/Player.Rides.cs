namespace Brisolo;

/// <summary>Things that the cook stands on to be faster, and wears to carry more.</summary>
public sealed partial class Player
{
    /// <summary>Of the things that a boost lends, the one that he sits on.</summary>
    const int Duck = 1;

    static readonly Vector3 HandsOnFoot = new(0, 0.8f, 0.4f);
    static readonly Vector3 HandsWhenRiding = new(0, 1.3f, 0.4f);
    static readonly Vector3 OnScooter = new(0, 0.2f, 0);
    static readonly Vector3 OnBoost = new(0, 0.15f, 0);

    /// <summary>He rides a scooter of his own.</summary>
    public bool onSegway;

    /// <summary>He sits on something that a boost lent him.</summary>
    public bool onTimeLimitSegway;

    /// <summary>The backpack that he wears during a capacity boost.</summary>
    public SceneObject? capacityBoostObject;

    /// <summary>Shown once he has bought a level of speed.</summary>
    public ParticleSystem? _speedUpParticle;

    /// <summary>What a speed boost may lend him to ride.</summary>
    public BoostObjectItem moveSpeedBoostObjectClass = null!;

    /// <summary>His own scooter and the backpack that comes with it. They take the place of what boosts lend him.</summary>
    public SceneObject moveSpeedPurchaseObject = null!;
    public SceneObject capacityPurchaseObject = null!;

    public SceneObject moveSpeedBoostObject => moveSpeedBoostObjectClass.Object;

    /// <summary>Wears and rides what the boosts and the scooter give him now, and nothing else.</summary>
    public void PutOnProps()
    {
        int lent = gameManager.SelectedPlayerMoveSpeedBoostItem.Current;
        capacityPurchaseObject.Active = gameManager.SegwayCapacityDouble > 1;
        moveSpeedPurchaseObject.Active = gameManager.SegwayMoveSpeedDouble > 1;
        capacityBoostObject?.Active = gameManager.PlayerCapacityBoost.Current.IsWorn && !capacityPurchaseObject.Active;
        moveSpeedBoostObject.Active = gameManager.PlayerMoveSpeedBoost.Current.IsWorn && !moveSpeedPurchaseObject.Active;
        moveSpeedBoostObjectClass.SelectItem(lent);

        RideASegway(moveSpeedBoostObject.Active && lent >= Duck, isSegway: false);
        RideASegway(moveSpeedPurchaseObject.Active, isSegway: true);
        ThisAnimator?.SetBool("RideDuck", onTimeLimitSegway);
        if (!onSegway)
            ThisAnimator?.SetBool("Segway", false);
        gameManager.SetPlayerMoveSpeedAnimation();
    }

    /// <summary>Gets on or off a scooter: his own, or a lent one.</summary>
    public void RideASegway(bool isRide, bool isSegway)
    {
        if (isSegway)
            onSegway = isRide;
        else
            onTimeLimitSegway = isRide;

        bool isHigh = onSegway || onTimeLimitSegway;
        ItemParent.LocalPosition = isHigh ? HandsWhenRiding : HandsOnFoot;
        ModelTransform!.LocalPosition = isHigh ? OnScooter : moveSpeedBoostObject.Active ? OnBoost : default;
        Hands.IsRiding = isHigh;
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
