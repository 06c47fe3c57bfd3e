/*
 * Rounds, mixes and turns floats, leaving clamping, repeating and powers to MathUtil. Angles here
 * are in degrees. The turning methods build on each other: Repeat brings a difference into one
 * turn, GetAngleFromEuler gives it a sign, and LerpAngle and MoveTowardsAngle add the result to
 * the starting angle.
 */
using Vantrel.Util;

namespace MyMath;

/// <summary>The usual roundings, mixes and angles. The approximations are in Math.Approximate.cs.</summary>
public static partial class Math
{
    public const float PI = MathF.PI;
    public const float Deg2Rad = PI / 180;
    public const float Rad2Deg = 57.29578f;
    public const float Infinity = float.PositiveInfinity;
    public const float NegativeInfinity = float.NegativeInfinity;

    const float FullTurn = 360;
    const float HalfTurn = 180;

    public static T Abs<T>(T value)
        where T : INumber<T> => value >= T.Zero ? value : -value;

    /// <summary>0 when there are no values.</summary>
    public static T Min<T>(params T[] values)
        where T : struct, INumber<T> => values.DefaultIfEmpty().Min();

    public static T Max<T>(params T[] values)
        where T : struct, INumber<T> => values.DefaultIfEmpty().Max();

    public static T Clamp<T>(T value, T min, T max)
        where T : INumber<T> => MathUtil.Clamp(value, min, max);

    public static T Clamp01<T>(T value)
        where T : INumber<T> => MathUtil.Clamp01(value);

    public static float Ceil(float value) => MathF.Ceiling(value);

    public static int CeilToInt(float value) => (int)Ceil(value);

    public static float Floor(float value) => MathF.Floor(value);

    public static int FloorToInt(double value) => (int)double.Floor(value);

    /// <summary>Adds a half and cuts towards zero, so −1.7 gives −1.</summary>
    public static int RoundToInt(double value) => (int)(value + 0.5);

    /// <summary>
    /// Passes through an int, so the value must lie within its range.
    /// </summary>
    public static float Round(double value) => RoundToInt(value);

    public static Vector3 RoundVector3(Vector3 vector, int decimalCount)
    {
        // With 2 decimals, 1.234 becomes 123.4, rounds to 123 and returns as 1.23. A count below 1
        // gives a scale of 1, so whole numbers.
        float scale = Power(10f, decimalCount);
        return new Vector3(Round(vector.X * scale), Round(vector.Y * scale), Round(vector.Z * scale)) / scale;
    }

    /// <summary>0 counts as positive.</summary>
    public static float Sign(float value) => value >= 0 ? 1 : -1;

    public static float Repeat(float t, float length) => MathUtil.Repeat(t, length);

    /// <summary>
    /// Runs up and back down: with length 3, a t of 5 gives 1.
    /// </summary>
    public static float PingPong(float t, float length) => MathUtil.PingPong(t, length);

    public static float Lerp(float a, float b, float t) => MathUtil.Lerp(a, b, t);

    public static float LerpUnclamped(float a, float b, float t) => a + ((b - a) * t);

    /// <summary>
    /// Equal ends are caught first, since they would divide by zero. Ends may run downwards: from
    /// 10 to 0, the value 8 gives 0.2.
    /// </summary>
    public static float InverseLerp(float a, float b, float value) => a == b ? 0 : Clamp01((value - a) / (b - a));

    /// <summary>
    /// Landing on the target once it is within reach prevents overshooting. A negative maxDelta
    /// moves away from it.
    /// </summary>
    public static float MoveTowards(float current, float target, float maxDelta) =>
        Abs(target - current) <= maxDelta ? target : current + (Sign(target - current) * maxDelta);

    /// <summary>
    /// Takes off one turn at most, so it expects 0 to 360: 270 gives -90, while 180 stays.
    /// </summary>
    public static float GetAngleFromEuler(float degrees) => degrees > HalfTurn ? degrees - FullTurn : degrees;

    /// <summary>The shortest turn, in degrees.</summary>
    public static float DeltaAngle(float current, float target) => GetAngleFromEuler(Repeat(target - current, FullTurn));

    /// <summary>
    /// The result isn't wrapped: halfway from 350 to 10 is 360.
    /// </summary>
    public static float LerpAngle(float a, float b, float t) => a + (DeltaAngle(a, b) * Clamp01(t));

    public static float MoveTowardsAngle(float current, float target, float maxDelta)
    {
        float turn = DeltaAngle(current, target);
        // Aims at current + turn, not at target, to go the short way: from 350 to 10 by 5 gives
        // 355. Within reach it gives target as passed in.
        return Abs(turn) < maxDelta ? target : MoveTowards(current, current + turn, maxDelta);
    }

    /// <summary>Right up to 12.</summary>
    public static int Factorial(int n) => Enumerable.Range(1, Max(n, 0)).Aggregate(1, static (product, factor) => product * factor);

    public static T Power<T>(T value, int exponent)
        where T : IFloatingPoint<T> => MathUtil.PowInt(value, exponent);

    public static Vector3 CalculateBezierPoint(Vector3 p0, Vector3 p1, Vector3 p2, float t) => MathUtil.Calc_Bezier(p0, p1, p2, t);
}
