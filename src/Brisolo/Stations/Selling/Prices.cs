namespace Brisolo;

public static class Prices
{
    /// <summary>
    /// A price while a boost runs, in whole notes: a started one counts. Counted in decimals, so that ten times 1.2 is
    /// twelve and not a hair more.
    /// </summary>
    public static long Boosted(long price, float boost) => (long)decimal.Ceiling(price * (decimal)boost);
}
