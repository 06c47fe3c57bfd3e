namespace Brisolo;

/// <summary>
/// A ring in the restaurant that shows how long something takes. It fills up clockwise, or the other way round it
/// starts full and runs out.
/// </summary>
public class ObjectGauge : Component
{
    const float FullRound = 360;

    /// <summary>What is shown and hidden.</summary>
    public SceneObject gaugeObject = null!;

    /// <summary>The ring itself.</summary>
    public Image gauge = null!;

    public void GaugeChange(
        Vector3 position, float duration, float startRate, bool fill, bool isRealTime = false, bool isAutoOff = false, Action? doneCallback = null)
    {
        Object.Position = position;
        GaugeChange(duration, startRate, fill, isRealTime, isAutoOff, doneCallback);
    }

    /// <summary>Runs from a share of the whole to its end.</summary>
    public void GaugeChange(float duration, float startRate, bool fill, bool isRealTime = false, bool isAutoOff = false, Action? doneCallback = null)
    {
        Show(startRate, fill);
        Tween running = gauge.TweenFill(fill ? 1 : 0, duration).Ease(Ease.Linear).RealTime(isRealTime);
        if (doneCallback != null)
            running.OnDone(doneCallback);
        if (isAutoOff)
            running.OnDone(TroubleGaugeOff);
    }

    /// <summary>Lets a gauge that runs go back to where it began. Nobody is told that it is done.</summary>
    public void GaugeCancle(float duration, bool fill, bool isRealTime = false)
    {
        if (!Tweens.IsPlaying(gauge))
            return;
        Tweens.Kill(gauge);
        gauge.TweenFill(fill ? 0 : 1, duration).Ease(Ease.Linear).RealTime(isRealTime);
    }

    /// <summary>Stands still at <paramref name="value"/>, in degrees of the way.</summary>
    public void SetGaugeValue(float value, bool fill) => Show(value / FullRound, fill);

    public void TroubleGaugeOff()
    {
        Tweens.Kill(gauge);
        gaugeObject.Active = false;
    }

    protected override void OnDisable() => Tweens.Kill(gauge);

    void Show(float rate, bool fill)
    {
        gaugeObject.Active = true;
        Tweens.Kill(gauge);
        gauge.FillFrom = fill ? FillFrom.Clockwise : FillFrom.CounterClockwise;
        gauge.Fill = fill ? rate : 1 - rate;
    }
}
