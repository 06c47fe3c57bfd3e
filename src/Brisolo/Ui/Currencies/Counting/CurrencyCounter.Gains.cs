namespace Vantrel.UI;

/// <summary>A gain is counted from the arrival of its nearest icon to that of its farthest. Several may be on their way.</summary>
public abstract partial class CurrencyCounter<T>
{
    const float LeastCountSeconds = 0.25f;

    readonly Stack<ObtainInfo> spareInfos = [];
    (int Least, int Most, float PerValue) fxCount = (1, 30, 0.8f);
    (Picture? Icon, Vector2 Size)? fxInfo;
    double _lastAnimAt;
    double _lastHapticAt;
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

    public bool UseAbsorbFx { get; set; } = true;

    /// <summary>Others send icons with the same effector, so a jump must leave them flying.</summary>
    protected virtual bool SharesFx => false;

    /// <summary>The least seconds between two hops of the icon.</summary>
    protected virtual float Interval_Anim => 0.1f;

    protected virtual float Interval_Haptic => 0.1f;

    /// <summary>What flies in place of the counter's own icon.</summary>
    public void SetFxInfo(Picture icon, Vector2 size) => fxInfo = (icon, size);

    public void ClearFxInfo() => fxInfo = null;

    public void SetFxCountInfo(int min, int max, float countPerValue) => fxCount = (min, max, countPerValue);

    /// <summary>The next icons spring from where a place of the world is seen.</summary>
    public void SetSpreadPoint_FromWorld(Vector3 worldPos, Camera worldCamera) =>
        Fx?.SetSpreadPoint_FromUI(Screen.ToCanvas(worldCamera.WorldToScreen(worldPos)));

    /// <summary>Lets icons fly for a gain. With false it is counted when the next icon arrives, whoever sent that.</summary>
    protected virtual bool PlayFx(CurrencyEffector fx, T gain, OnPlayAbsorb setOff)
    {
        (Picture? icon, Vector2 size) = fxInfo ?? (Icon.Picture, Icon.Rect.Size);
        fx.Play(icon, size, Math.Clamp(int.CreateSaturating(PartOf(gain, fxCount.PerValue)), fxCount.Least, fxCount.Most), setOff);
        return true;
    }

    protected virtual T PartOf(T amount, float share) => T.CreateSaturating(Math.Round(double.CreateChecked(amount) * share));

    protected virtual void PlayIconAnim()
    {
    }

    protected virtual void PlayHaptic()
    {
    }

    void Obtain(T gain)
    {
        ObtainInfo info = spareInfos.TryPop(out ObtainInfo? spare) ? spare : new ObtainInfo();
        info.Begin(gain);
        _obtainInfos.Add(info);
        StartRoutine(Co_PlayFx(info));
    }

    void DropGains()
    {
        StopAllRoutines();
        _obtainInfos.Clear();
        if (!SharesFx)
            Fx?.HideAllParticle();
    }

    async Steps Co_PlayFx(ObtainInfo gain)
    {
        if (UseAbsorbFx && Fx is { } fx)
        {
            bool isOwnFlight = PlayFx(fx, gain.Target, gain.SetOff);

            // Icons that are taken from the screen tell nobody.
            for (int before = arrived; gain.ToFirst == null && fx.IsFlying && (isOwnFlight || arrived == before);)
                await Wait.NextFrame;
            for (float left = gain.ToFirst ?? 0; left > 0; left -= Clock.UnscaledDelta)
                await Wait.NextFrame;
        }

        for (float passed = 0; passed < gain.Seconds; passed += Clock.UnscaledDelta)
        {
            gain.Current = PartOf(gain.Target, passed / gain.Seconds);
            ApplyValue_ForUI();
            if (UseAbsorbFx && Fx == null)
                OnAbsorbParticle();
            await Wait.NextFrame;
        }

        _value += gain.Target;
        _obtainInfos.Remove(gain);
        spareInfos.Push(gain);
        ApplyValue_ForUI();
    }

    void OnAbsorbParticle()
    {
        arrived++;
        if (IsDue(ref _lastAnimAt, Interval_Anim))
            PlayIconAnim();
        if (IsDue(ref _lastHapticAt, Interval_Haptic))
            PlayHaptic();
    }

    static bool IsDue(ref double lastAt, float interval)
    {
        if (Clock.UnscaledNow - lastAt <= interval)
            return false;
        lastAt = Clock.UnscaledNow;
        return true;
    }

    sealed class ObtainInfo
    {
        internal T Current { get; set; }

        internal T Target { get; private set; }

        /// <summary>Seconds until the first icon arrives, once the icons have set off.</summary>
        internal float? ToFirst { get; private set; }

        /// <summary>How long the counting takes.</summary>
        internal float Seconds { get; private set; }

        internal OnPlayAbsorb SetOff => field ??= (first, last) => (ToFirst, Seconds) = (first, Math.Max(Seconds, last - first));

        internal void Begin(T gain) => (Current, Target, ToFirst, Seconds) = (T.Zero, gain, null, LeastCountSeconds);
    }
}
