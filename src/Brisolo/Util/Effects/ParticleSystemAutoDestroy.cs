namespace Brisolo;

/// <summary>Clears up after an effect that plays once: when nothing of it is left in the air, it goes back to its pool.</summary>
public sealed class ParticleSystemAutoDestroy : Component
{
    public ParticleSystem? ps;
    public ParticleType particleType = ParticleType.Total;

    /// <summary>For effects that came out of no pool.</summary>
    public bool isDestroy;

    protected override void OnFrame()
    {
        if (ps is null or { IsPlaying: true })
            return;
        if (isDestroy)
            Object.Destroy();
        else
            objectPoolManager.OrNull()?.PushToPool(particleType, Object);
    }
}
