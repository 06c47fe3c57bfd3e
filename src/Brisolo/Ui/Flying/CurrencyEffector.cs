namespace Vantrel.UI;

/// <summary>
/// Lets icons spring out around a place and fly from there into a box of the screen. The flights themselves are in
/// CurrencyEffector.Flights.cs.
/// </summary>
public partial class CurrencyEffector : Component
{
    const int _autoGenerateCount = 50;          // more icons at a time, when a flight finds too few
    const int _autoGenerateMaxCount = 300;

    readonly List<CurrencyParticle> _particleList = [];
    int _lastUsedPartialIndex;
    Vector3? spreadCenter;
    Vector3? absorbCenter;

    /// <summary>Raised once for each icon that arrives.</summary>
    public event Action? OnAbsorbParticle;

    /// <summary>How many icons lie ready.</summary>
    public int ParticleCount { get; set; } = 100;

    /// <summary>What flies, unless a flight brings a picture of its own.</summary>
    public Picture? Icon { get; set; }

    public Vector2 IconSize { get; set; } = new(40);

    public bool IsFlying => _particleList.Exists(static particle => particle.IsUsed);

    /// <summary>The frame in which icons last set out.</summary>
    public long LastPlayFrame { get; private set; }

    /// <summary>Makes the icons ahead, so that no flight has to wait for them.</summary>
    public void Init()
    {
        _particleList.RemoveAll(static particle => !particle.Exists());
        GeneratePartial(ParticleCount - _particleList.Count);
    }

    public void Play(int count, OnPlayAbsorb? onPlayAbsorb = null, Action? onFinishAbsorb = null, SceneObject? spreadPoint = null) =>
        Play(Icon, IconSize, count, onPlayAbsorb, onFinishAbsorb, spreadPoint);

    /// <summary>
    /// Sends <paramref name="count"/> icons on their way. <paramref name="spreadPoint"/> is only asked where it stands
    /// now: it may go away at once.
    /// </summary>
    public void Play(
        Picture? iconSprite, Vector2 iconSize, int count, OnPlayAbsorb? onPlayAbsorb = null, Action? onFinishAbsorb = null, SceneObject? spreadPoint = null)
    {
        if (count <= 0)
            return;
        if (!IsLive)
        {
            // Nothing flies on a hidden layer, but whoever waits for it must go on.
            onPlayAbsorb?.Invoke(0, 0);
            onFinishAbsorb?.Invoke();
            return;
        }

        if (spreadPoint.Exists())
            SetSpreadPoint_FromUI(spreadPoint.Position);
        Aim();
        LastPlayFrame = Clock.Frame;
        StartRoutine(CoroutinePlay(Calc_PlayInfos(iconSprite, iconSize, count), onPlayAbsorb, onFinishAbsorb));
    }

    /// <summary>Ends all flights. Nobody is told of an arrival.</summary>
    public void HideAllParticle()
    {
        StopAllRoutines();
        foreach (CurrencyParticle particle in _particleList)
            particle.Init();
    }

    /// <summary>Where the next icons spring from, on the canvas.</summary>
    public void SetSpreadPoint_FromUI(Vector3 worldPosition) => spreadCenter = worldPosition;

    /// <summary>Where the next icons fly to. Those that fly already keep their aim.</summary>
    public void SetAbsorbPoint_FromUI(Vector3 worldPosition) => absorbCenter = worldPosition;

    /// <summary>The last moment before a flight to say where it begins and ends.</summary>
    protected virtual void Aim()
    {
    }

    // Without its routines nothing would ever bring the icons down.
    protected override void OnDisable() => HideAllParticle();

    void GeneratePartial(int count)
    {
        for (int i = 0; i < count; i++)
            _particleList.Add(CurrencyParticle.Make(Object));
    }

    Vector2 Calc_WorldToAnchoredPos(Vector3? place)
    {
        if (place is not { } center)
        {
            Log.Warning("[CurrencyEffector - Calc_WorldToAnchoredPos] target is null!");
            return Vector2.Zero;
        }

        Vector3 local = Object.ToLocal(center);
        return new Vector2(local.X, local.Y);
    }
}
