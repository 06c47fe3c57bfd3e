namespace MyMath;

/// <summary>Approximations that give the same bits on every machine. Angles are in radians.</summary>
public static partial class Math
{
    const int CosTerms = 10;
    const int TableScale = 10_000;          // four decimal places
    const float AtanFit = 0.28f;
    const float StraightUp = 1.57f;
    const int FloatGuess = 0x5F3759DF;
    const long DoubleGuess = 0x5FE6EB50C7B537A9;

    // Rounded before it is cut, or 30° would give 0.4999.
    static readonly float[] sinLookUpTable = [.. Enumerable.Range(0, (int)FullTurn)
        .Select(static degrees => (float)(double.Truncate(double.Round(double.SinPi(degrees / 180.0) * TableScale, 6)) / TableScale))];

    public static int FloatToInt32Bits(float value) => BitConverter.SingleToInt32Bits(value);

    public static float Int32BitsToFloat(int bits) => BitConverter.Int32BitsToSingle(bits);

    public static long DoubleToInt64Bits(double value) => BitConverter.DoubleToInt64Bits(value);

    public static double Int64BitsToDouble(long bits) => BitConverter.Int64BitsToDouble(bits);

    /// <summary>A straight line between the sines of whole degrees.</summary>
    public static float Sin(float radians)
    {
        float degrees = Repeat(radians * Rad2Deg, FullTurn);
        int whole = (int)degrees;
        return LerpUnclamped(sinLookUpTable[whole % sinLookUpTable.Length], sinLookUpTable[(whole + 1) % sinLookUpTable.Length], degrees - whole);
    }

    /// <summary>The start of the series at 0: good within one turn to either side.</summary>
    public static float Cos(float radians)
    {
        float sum = 0, term = 1;
        for (int i = 1; i <= CosTerms; i++)
        {
            sum += term;
            term *= -radians * radians / (((2 * i) - 1) * 2 * i);
        }

        return sum;
    }

    public static float Tan(float radians) => Sin(radians) / Cos(radians);

    public static float Atan2(float y, float x)
    {
        if (x == 0)
            return y switch { > 0 => StraightUp, 0 => 0, _ => -PI / 2 };
        float z = y / x;
        if (Abs(z) < 1)
            return (z / (1 + (AtanFit * z * z))) + (x < 0 ? Sign(y) * PI : 0);
        return (PI / 2) - (z / ((z * z) + AtanFit)) - (y < 0 ? PI : 0);
    }

    /// <summary>Halving the bits nearly halves the exponent; one Newton step does the rest.</summary>
    public static float InvSqrt(float x) => ImproveInvSqrt(Int32BitsToFloat(FloatGuess - (FloatToInt32Bits(x) >> 1)), x);

    public static double InvSqrt(double x) => ImproveInvSqrt(Int64BitsToDouble(DoubleGuess - (DoubleToInt64Bits(x) >> 1)), x);

    /// <summary>Of 0 it is a tiny number, not 0.</summary>
    public static float Sqrt(float x) => ImproveSqrt(ImproveSqrt(1 / InvSqrt(x), x), x);

    public static double Sqrt(double x) => ImproveSqrt(ImproveSqrt(1 / InvSqrt(x), x), x);

    public static float Distance(Vector3 a, Vector3 b) => Sqrt(Vector3.DistanceSquared(a, b));

    static T ImproveInvSqrt<T>(T guess, T x)
        where T : IFloatingPoint<T> => guess * (T.CreateChecked(1.5) - (T.CreateChecked(0.5) * x * guess * guess));

    static T ImproveSqrt<T>(T guess, T x)
        where T : IFloatingPoint<T> => (guess + (x / guess)) / T.CreateChecked(2);
}
