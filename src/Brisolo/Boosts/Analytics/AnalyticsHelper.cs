namespace Vantrel.Liftdeck.Analytics;

/// <summary>Notable moments, for whoever wants to count them. This release sends them nowhere.</summary>
public static class AnalyticsHelper
{
    /// <summary>Money was earned or spent: with what, and how much.</summary>
    public static event Action<string, long>? Earned;
    public static event Action<string, long>? Spent;

    public static void Transaction(string transactionSystem, long spentAmount = 0, long moneyGainAmount = 0)
    {
        if (spentAmount > 0)
            Spent?.Invoke(transactionSystem, spentAmount);
        if (moneyGainAmount > 0)
            Earned?.Invoke(transactionSystem, moneyGainAmount);
    }

    internal static void Reset() => Earned = Spent = null;
}
