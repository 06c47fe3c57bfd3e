namespace Vantrel.Util;

/// <summary>Sums that come up everywhere, each for all kinds of number.</summary>
public static class MathUtil
{
    public const double PI_HALF = Math.PI / 2;
    public const double TAU = Math.Tau;
    public const double PHI = 1.618033988749895;
    public const double SQRT2 = 1.4142135623730951;

    public static bool IsOdd<T>(T num)
        where T : IBinaryInteger<T> => T.IsOddInteger(num);

    /// <summary>Unlike <see cref="Math.Clamp(int, int, int)"/> it bears limits that cross: the lower one is tested first.</summary>
    public static T Clamp<T>(T value, T min, T max)
        where T : INumber<T> => value < min ? min : value > max ? max : value;

    public static T Clamp01<T>(T value)
        where T : INumber<T> => Clamp(value, T.Zero, T.One);

    /// <summary>Computed in the precision of <paramref name="t"/>; whole numbers are cut towards zero.</summary>
    public static T Lerp<T, TShare>(T a, T b, TShare t)
        where T : INumber<T>
        where TShare : IFloatingPoint<TShare> => T.CreateTruncating((Clamp01(t) * TShare.CreateTruncating(b - a)) + TShare.CreateTruncating(a));

    public static T Repeat<T>(T t, T length)
        where T : IFloatingPoint<T> => Clamp(t - (T.Floor(t / length) * length), T.Zero, length);

    public static T PingPong<T>(T t, T length)
        where T : IFloatingPoint<T> => length - T.Abs(Repeat(t, length + length) - length);

    public static T Repeat<T>(T point, T length, bool isMirror)
        where T : IBinaryInteger<T>
    {
        (double place, double whole) = (double.CreateTruncating(point), double.CreateTruncating(length));
        return T.CreateTruncating(isMirror ? PingPong(place, whole) : Repeat(place, whole));
    }

    /// <summary>Cuts towards zero. Dividing by zero gives 0 and leaves all as the remainder.</summary>
    public static T DivRem<T>(T a, T b, out T result)
        where T : IBinaryInteger<T> => Leaving(T.IsZero(b) ? T.Zero : a / b, a, b, out result);

    /// <summary>Rounds down, so the remainder has the divisor's sign.</summary>
    public static float DivRem(float a, float b, out float result) => Leaving(MathF.Floor(a / b), a, b, out result);

    public static double DivRem(double a, double b, out double result) => Leaving(Math.Floor(a / b), a, b, out result);

    public static float SqrDistance(Vector3 a, Vector3 b) => Vector3.DistanceSquared(a, b);

    public static Vector3 Calc_Bezier(Vector3 start, Vector3 middle, Vector3 end, float factor) =>
        Vector3.Lerp(Vector3.Lerp(start, middle, factor), Vector3.Lerp(middle, end, factor), factor);

    /// <summary>How far <paramref name="factor"/> is on the way from a to b, from 0 to 1.</summary>
    public static float Calc_Percent_Between_A_and_B(float a, float b, float factor)
    {
        if (AreNearlyEqual(a, b))
            return factor < a ? 0 : 1;
        return Clamp01((factor - a) / (b - a));
    }

    public static float Lerp_Percent_Between_A_and_B(float a, float b, float factor, float aValue, float bValue) =>
        Lerp(aValue, bValue, Calc_Percent_Between_A_and_B(a, b, factor));

    /// <summary>1 for every power below 1. Whole numbers wrap round.</summary>
    public static T PowInt<T>(T value, int pow)
        where T : INumber<T> => Enumerable.Repeat(value, Math.Max(pow, 0)).Aggregate(T.One, static (product, factor) => product * factor);

    static bool AreNearlyEqual(float a, float b) => Math.Abs(b - a) < Math.Max(0.000001f * Math.Max(Math.Abs(a), Math.Abs(b)), 8 * float.Epsilon);

    static T Leaving<T>(T quotient, T a, T b, out T remainder)
        where T : INumber<T>
    {
        remainder = a - (quotient * b);
        return quotient;
    }
}
