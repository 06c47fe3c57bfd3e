using Vantrel.Core;

namespace Brisolo;

/// <summary>
/// A ring that fills over somebody's head. Held with <c>using</c>, it returns to its pool however the routine ends. One that
/// is cut off runs back first.
/// </summary>
readonly struct RunningGauge : IDisposable
{
    const float Size = 0.7f;                // three must fit side by side over the toilets
    const float SecondsToRunBack = 0.2f;
    const float AlmostFull = 0.9f;          // the last frames may be missing at the end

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
        if (!ring.Exists() || !objectPoolManager.Exists())
            return;
        ObjectGauge gauge = ring.Get<ObjectGauge>()!;
        if (gauge.gauge.Fill < AlmostFull)
            App.Coroutine(RunBack(kind, gauge));
        else
            objectPoolManager.PushToPool(kind, ring);
    }

    static async Steps RunBack(ObjectGaugeType kind, ObjectGauge gauge)
    {
        gauge.GaugeCancle(SecondsToRunBack, fill: true);
        await Yielders.WaitForSeconds(SecondsToRunBack);
        objectPoolManager.PushToPool(kind, gauge.Object);
    }
}
