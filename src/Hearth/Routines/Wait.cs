namespace Hearth;

/// <summary>
/// What a routine awaits to let time pass. Waits hold no state of their own, so one of them may serve any number
/// of routines.
/// </summary>
public abstract class Wait
{
    const int MostKnownSeconds = 256;  // waits of random length would fill the memory

    static readonly Dictionary<float, Wait> KnownSeconds = [];

    public static Wait NextFrame { get; } = new ShortestWait();

    /// <summary>Until this frame has been drawn up, after all late frames.</summary>
    public static Wait EndOfFrame { get; } = new ShortestWait();

    /// <summary>Game seconds.</summary>
    public static Wait Seconds(float seconds)
    {
        if (KnownSeconds.TryGetValue(seconds, out Wait? wait))
            return wait;
        wait = new SecondsWait(seconds);
        if (KnownSeconds.Count < MostKnownSeconds)
            KnownSeconds[seconds] = wait;
        return wait;
    }

    /// <summary>Seconds that pass even while the game's time stands still.</summary>
    public static Wait RealSeconds(float seconds) => new RealSecondsWait(seconds);

    public static Wait Until(Func<bool> condition) => new ConditionWait(condition, expected: true);

    public static Wait While(Func<bool> condition) => new ConditionWait(condition, expected: false);

    public Halt GetAwaiter() => new() { Wait = this };

    internal static void Reset() => KnownSeconds.Clear();

    internal abstract double Begin();

    internal abstract bool IsOver(double begun);

    sealed class ShortestWait : Wait
    {
        internal override double Begin() => 0;

        internal override bool IsOver(double begun) => true;
    }

    sealed class SecondsWait(float seconds) : Wait
    {
        internal override double Begin() => Clock.Now + seconds;

        internal override bool IsOver(double begun) => Clock.Now >= begun;
    }

    sealed class RealSecondsWait(float seconds) : Wait
    {
        internal override double Begin() => Clock.UnscaledNow + seconds;

        internal override bool IsOver(double begun) => Clock.UnscaledNow >= begun;
    }

    sealed class ConditionWait(Func<bool> condition, bool expected) : Wait
    {
        internal override double Begin() => 0;

        internal override bool IsOver(double begun) => condition() == expected;
    }
}
