using Brisolo.Content;

namespace Brisolo;

/// <summary>A worker's clothes, and what hangs around him.</summary>
public partial class Worker
{
    static readonly Vector3 SparkleOffset = new(0, 0.5f, 0);
    static readonly Vector3 OnBoard = new(0, 0.15f, 0);

    bool isRiding;

    /// <summary>None for whoever has clothes of his own, and dresses in his <see cref="ChangeSkin"/>.</summary>
    public WorkerSkin? Skin { get; set; }

    /// <summary>Rises over his head while he finds nothing to do.</summary>
    public ParticleSystem? sleepBalloon { get; set; }

    /// <summary>Dust that flies up while he is boosted.</summary>
    public ParticleSystem?[] FootFx { get; set; } = [];

    /// <summary>The board that he rides while he is boosted: one for each level.</summary>
    public BoostObjectItem? moveSpeedBoostObject { get; set; }

    public BoostObjectItem? capacityBoostObject { get; set; }

    public bool IsAsleep
    {
        get;
        internal set
        {
            if (field != value)
                Show(sleepBalloon, value);
            field = value;
        }
    }

    public override void ChangeSkin(int skinIndex, bool isPlayDoorOpenFx = false)
    {
        if (Skin?.Change(skinIndex) != true || !IsLive)
            return;
        Wear(Skin.Look);
        if (!gameManager.isLoading)
            Common.Helper.ParticlePlay(ParticleType.UpgradeEffect, Object.Position + SparkleOffset, Object);
    }

    public void ActiveSpeedParticle(bool isActive)
    {
        foreach (ParticleSystem? dust in FootFx)
            Show(dust, isActive);
    }

    protected void Wear(PersonLook look) => ThisAnimator = People.Add(ModelTransform!, look);

    void Ride(bool rides)
    {
        if (isRiding == rides)
            return;
        isRiding = rides;
        ModelTransform!.LocalPosition = rides ? OnBoard : default;
        ActiveSpeedParticle(rides);
    }

    static void Show(ParticleSystem? effect, bool isShown)
    {
        if (isShown)
            effect?.Play();
        else
            effect?.Stop();
    }
}
