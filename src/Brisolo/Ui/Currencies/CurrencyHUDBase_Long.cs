using System.Collections;

namespace Vantrel.UI;

/// <summary>
/// Shows how much there is of something. What comes in is counted up while its icons arrive; what is spent is gone at
/// once. Several gains may be on their way.
/// </summary>
public abstract class CurrencyHUDBase_Long : Component
{
    const float CountSeconds = 0.35f;

    readonly List<ObtainInfo> _obtainInfos = [];
    long _value;                // without what is still on its way
    int arrived;

    /// <summary>Sends the icons whose arrival is waited for.</summary>
    public CurrencyEffector? Fx
    {
        get;
        set
        {
            field?.OnAbsorbParticle -= OnAbsorbParticle;
            field = value;
            field?.OnAbsorbParticle += OnAbsorbParticle;
        }
    }

    /// <summary>Leads to another amount, or jumps there.</summary>
    public void Refresh(long value, bool useSkipAnim)
    {
        if (useSkipAnim || !IsLive)
        {
            StopAllRoutines();
            _obtainInfos.Clear();
            _value = value;
        }
        else
        {
            long gain = value - _value - _obtainInfos.Sum(static info => info.Target);
            if (gain > 0)
                Obtain(gain);
            else
                _value += gain;
        }

        ApplyValue();
    }

    protected abstract void ApplyValue_ForUI(long value);

    /// <summary>Lets icons fly for a gain, unless somebody did already.</summary>
    protected abstract void PlayFx(long gain);

    protected override void OnDisable()
    {
        _value += _obtainInfos.Sum(static info => info.Target);
        _obtainInfos.Clear();
    }

    protected override void OnDestroy() => Fx = null;

    void OnAbsorbParticle() => arrived++;

    void Obtain(long gain)
    {
        var info = new ObtainInfo { Target = gain };
        _obtainInfos.Add(info);
        PlayFx(gain);
        StartRoutine(CountUp(info));
    }

    IEnumerator CountUp(ObtainInfo gain)
    {
        for (int before = arrived; Fx is { IsFlying: true } && arrived == before;)
            yield return null;
        for (float passed = 0; passed < CountSeconds; passed += Clock.Delta)
        {
            gain.Current = (long)(gain.Target * (double)(passed / CountSeconds));
            ApplyValue();
            yield return null;
        }

        _value += gain.Target;
        _obtainInfos.Remove(gain);
        ApplyValue();
    }

    void ApplyValue() => ApplyValue_ForUI(Math.Max(_value + _obtainInfos.Sum(static info => info.Current), 0));

    sealed class ObtainInfo
    {
        internal long Current { get; set; }

        internal long Target { get; init; }
    }
}
