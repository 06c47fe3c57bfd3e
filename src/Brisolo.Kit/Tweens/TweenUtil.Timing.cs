namespace Vantrel.Util;

/// <summary>When a tween runs, and the handle of one that does.</summary>
public static partial class TweenUtil
{
    /// <summary>The engine has no steps of its own for physics: the fixed clocks are those of the frames.</summary>
    public enum TimeType
    {
        Scale,
        Unscale,
        FixedScale,
        FixedUnscale,
        Real,
    }

    static double Now(TimeType clock) => clock switch
    {
        TimeType.Scale or TimeType.FixedScale => Clock.Now,
        TimeType.Unscale or TimeType.FixedUnscale => Clock.UnscaledNow,
        _ => Clock.RealNow,
    };

    /// <summary>A pair (isYoyo, secDuration) stands for a tween that begins now, in game time.</summary>
    public record struct Params(TimeType timeType, double secBegin)
    {
        public Params(TimeType timeType)
            : this(timeType, Now(timeType))
        {
        }

        /// <summary>On the clock of another tween, <paramref name="secOffset"/> from now.</summary>
        public Params(Token token, float secOffset = 0)
            : this(token.TypeTime, Now(token.TypeTime) + secOffset)
        {
        }

        /// <summary>There and back within one duration.</summary>
        public bool isYoyo { get; set; }

        public double secDuration { get; set; }

        /// <summary>The ease; without one the tween is even.</summary>
        public Func<float, float>? timeModular { get; set; }

        public static implicit operator Params((bool isYoyo, double secDuration) now) =>
            new(TimeType.Scale) { isYoyo = now.isYoyo, secDuration = now.secDuration };

        public readonly Func<double> GetTimer()
        {
            TimeType clock = timeType;
            return () => Now(clock);
        }

        public Params SetBeginNow() => this = this with { secBegin = Now(timeType) };

        /// <summary>The tween lasts as long as the curve.</summary>
        public Params SetCurve(Curve curve) => this = this with { timeModular = t => curve.At(t * curve.Seconds), secDuration = curve.Seconds };
    }

    public readonly record struct Token(int Value, TimeType TypeTime, double SecBegin)
    {
        /// <summary>The tween still runs.</summary>
        public bool IsValid() => UpdateService.ContainsJob(Value);

        /// <summary>Leaves the target where it is, and tells nobody. False when the tween had ended.</summary>
        public bool Stop() => UpdateService.RemoveJob(Value);
    }
}
