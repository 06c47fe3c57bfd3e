namespace Brisolo;

/// <summary>The room in a purse: nobody owes anything, and what does not fit is lost.</summary>
static class Amount
{
    internal static int Fit(long value) => (int)Math.Clamp(value, 0, int.MaxValue);
}
