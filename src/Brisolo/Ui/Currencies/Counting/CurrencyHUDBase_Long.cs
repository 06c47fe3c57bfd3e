namespace Vantrel.UI;

/// <summary>A counter for what may outgrow 32 bits, as money does.</summary>
public abstract class CurrencyHUDBase_Long : CurrencyCounter<long>;
