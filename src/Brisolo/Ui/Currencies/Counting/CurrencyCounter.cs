using System.Globalization;

namespace Vantrel.UI;

/// <summary>
/// Shows how much there is of something. What comes in is counted up while its icons arrive, see CurrencyCounter.Gains.cs;
/// what is spent is gone at once. Of several counters of one class only the one that appeared last makes a show of it.
/// </summary>
public abstract partial class CurrencyCounter<T> : Component
    where T : struct, IBinaryInteger<T>
{
    static readonly Dictionary<Type, HUDInfos> _hudDict = [];

    readonly List<ObtainInfo> _obtainInfos = [];
    T _value;                   // without what is still on its way

    public Image Icon { get; protected set; } = null!;

    protected Label? ValueText { get; set; }

    /// <summary>The counter of a class that appeared last.</summary>
    public static CurrencyCounter<T>? GetFocusedHUD(Type key) => _hudDict.GetValueOrDefault(key)?.List[^1];

    /// <summary>Tells all counters of a class. Without <paramref name="force"/> only the first call of a frame counts.</summary>
    public static void RefreshAll(Type key, T value, bool force)
    {
        if (!_hudDict.TryGetValue(key, out HUDInfos? counters) || (!force && counters.LastRefreshFrame == Clock.Frame))
            return;
        counters.LastRefreshFrame = Clock.Frame;
        for (int i = counters.List.Count - 1; i >= 0; i--)
            counters.List[i].Refresh(value, useSkipAnim: counters.List[i] != GetFocusedHUD(key));
    }

    public void Refresh(bool useSkipAnim) => Refresh(GetCurrencyValue_FromUserData(), useSkipAnim);

    /// <summary>Leads to another amount, or jumps there.</summary>
    public void Refresh(T value, bool useSkipAnim)
    {
        if (useSkipAnim)
            DropGains();
        T gain = value - _value;
        foreach (ObtainInfo coming in _obtainInfos)
            gain -= coming.Target;
        if (!useSkipAnim && IsLive && gain > T.Zero)
        {
            Obtain(gain);
            return;
        }

        _value += gain;
        ApplyValue_ForUI();
    }

    protected abstract T GetCurrencyValue_FromUserData();

    /// <summary>For a counter that listens to its currency by itself: <paramref name="changed"/> wants each new amount.</summary>
    protected virtual void RegistEvent(Action<T> changed)
    {
    }

    protected virtual void UnregistEvent(Action<T> changed)
    {
    }

    /// <summary>Gets every amount that is to be shown.</summary>
    protected virtual void Show(T value) => ValueText?.Text = ValueToString(value);

    protected virtual string ValueToString(T value) => value.ToString("0", CultureInfo.InvariantCulture);

    protected override void OnEnable()
    {
        _hudDict.TryAdd(GetType(), new HUDInfos());
        _hudDict[GetType()].List.Add(this);
        RegistEvent(RefreshAll_CurrentType);
        Refresh(useSkipAnim: true);
    }

    protected override void OnDisable()
    {
        List<CurrencyCounter<T>> counters = _hudDict[GetType()].List;
        counters.Remove(this);
        if (counters.Count == 0)
            _hudDict.Remove(GetType());
        UnregistEvent(RefreshAll_CurrentType);
    }

    protected override void OnDestroy() => Fx = null;

    void RefreshAll_CurrentType(T value) => RefreshAll(GetType(), value, force: false);

    void ApplyValue_ForUI()
    {
        T shown = _value;
        foreach (ObtainInfo coming in _obtainInfos)
            shown += coming.Current;
        Show(T.Max(shown, T.Zero));
    }

    /// <summary>The counters of one class that can be seen, in the order in which they appeared.</summary>
    sealed class HUDInfos
    {
        internal List<CurrencyCounter<T>> List { get; } = [];

        internal long? LastRefreshFrame { get; set; }
    }
}
