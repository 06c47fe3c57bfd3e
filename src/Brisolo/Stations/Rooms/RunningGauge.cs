namespace Brisolo;

/// <summary>A ring that fills over somebody's head. Held with <c>using</c>, it returns to its pool however the routine ends.</summary>
readonly struct RunningGauge : IDisposable
{
    const float Size = 0.7f;                // three must fit side by side over the toilets

    static readonly Vector3 OverHead = new(0, 2.4f, 0);

    readonly ObjectGaugeType kind;
    readonly SceneObject below;
    readonly SceneObject ring;

    public RunningGauge(ObjectGaugeType kind, SceneObject below, float seconds)
    {
        (this.kind, this.below) = (kind, below);
        ring = objectPoolManager.PopFromPool(kind, below.Position + OverHead);
        ring.LocalScale *= Size;
        ring.Get<ObjectGauge>()!.GaugeChange(below.Position + OverHead, seconds, startRate: 0, fill: true);
    }

    /// <summary>For somebody who may move meanwhile.</summary>
    public void Follow() => ring.Position = below.Position + OverHead;

    public void Dispose()
    {
        if (ring.Exists())
            objectPoolManager.OrNull()?.PushToPool(kind, ring);
    }
}
