namespace Vantrel.UI;

/// <summary>A counter without a limit. It works in whole numbers throughout, so it cuts where the others round.</summary>
public abstract class CurrencyHUDBase_BigInt : CurrencyCounter<BigInteger>
{
    const int BIG_INTEGER_CALC_FACTOR = 10000;

    protected override BigInteger PartOf(BigInteger amount, float share) =>
        amount * new BigInteger(share * BIG_INTEGER_CALC_FACTOR) / BIG_INTEGER_CALC_FACTOR;
}
