namespace Vantrel.Liftdeck.Analytics;

/// <summary>Notable moments, for whoever wants to count them. This release sends them nowhere.</summary>
public static class AnalyticsHelper
{
    /// <summary>Money was spent: for what, and how much.</summary>
    public static event Action<string, long>? Spent;

    public static void Transaction(string transactionSystem, long spentAmount) => Spent?.Invoke(transactionSystem, spentAmount);
}
