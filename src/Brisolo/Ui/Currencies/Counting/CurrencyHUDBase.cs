namespace Vantrel.UI;

/// <summary>A counter for small amounts.</summary>
public abstract class CurrencyHUDBase : CurrencyCounter<int>;
