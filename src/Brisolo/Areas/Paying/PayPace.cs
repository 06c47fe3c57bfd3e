namespace Brisolo;

/// <summary>
/// How fast the player pays: whatever he can afford goes over within half a second, but never slower than ten units a
/// second. Very large sums go in batches.
/// </summary>
/// <param name="Batch">Units of money at once.</param>
/// <param name="Seconds">From one step to the next.</param>
public readonly record struct PayPace(int Batch, float Seconds)
{
    const float LongestVisit = 0.5f;        // seconds
    const float LongestStep = 0.1f;
    const int ManyUnits = 1000;
    const int PRICE_DIVISION_RATE = 500;

    /// <param name="owed">Units that are missing when he begins.</param>
    /// <param name="affordable">Those of them that he has.</param>
    public static PayPace For(int owed, int affordable)
    {
        if (owed <= ManyUnits || affordable <= ManyUnits)
            return new PayPace(1, SecondsOf(Math.Min(owed, affordable)));
        int batch = affordable / PRICE_DIVISION_RATE;
        return new PayPace(batch, SecondsOf((Math.Min(owed, affordable) / batch) + 1));
    }

    static float SecondsOf(int steps) => Math.Min(LongestVisit / steps, LongestStep);
}
