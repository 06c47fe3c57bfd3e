namespace Brisolo;

/// <summary>
/// Leads the player to a trouble: a pointer while it is out of sight, a circle on the floor to stand in, and a gauge that
/// fills while he does.
/// </summary>
sealed class TroubleSign
{
    const float PopSeconds = 0.3f;
    const float FullRound = 360;

    static readonly Vector3 OverHead = new(0, 3, 0);

    readonly ObjectGaugeType kind;
    readonly ObjectGauge gauge;
    readonly GuideArrow arrow;
    readonly SceneObject circle;

    internal TroubleSign(ObjectGaugeType kind, Vector3 guest)
    {
        this.kind = kind;
        gauge = Pools.PopFromPool(kind, guest + OverHead).Get<ObjectGauge>()!;
        Show(0);
        circle = Pools.PopFromPool(SinglePoolType.TroubleCircle, guest);
        circle.PopUp(PopSeconds);
        arrow = Pools.PopFromPoolGuideArrow(guest).Get<GuideArrow>()!;
        arrow.Init();
        arrow.SetArrow(ArrowColor.Transparent);
        arrow.Active(default);
    }

    static ObjectPoolManager Pools => objectPoolManager;

    internal void Show(float share) => gauge.SetGaugeValue(share * FullRound, fill: true);

    internal void PutAway()
    {
        // When the scene ends, the pools may have gone first.
        if (!Pools.Exists())
            return;
        arrow.UnInit();
        Pools.PushToPoolGuideArrow(arrow.Object);
        Pools.PushToPool(kind, gauge.Object);
        Pools.PushToPool(SinglePoolType.TroubleCircle, circle);
    }
}
