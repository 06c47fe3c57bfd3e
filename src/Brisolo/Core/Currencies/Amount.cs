using System.Globalization;

namespace Brisolo;

/// <summary>Keeps an amount between 0 and the most that a purse holds.</summary>
static class Amount
{
    internal static int Fit(long value) => (int)Math.Clamp(value, 0, int.MaxValue);

    /// <summary>A stored amount; nothing, when it is no number.</summary>
    internal static int Read(string name, string text)
    {
        if (BigInteger.TryParse(text, CultureInfo.InvariantCulture, out BigInteger amount))
            return (int)Repairs.Clamp<BigInteger>(amount, 0, int.MaxValue, name);
        Repairs.Unreadable(text, name);
        return 0;
    }
}
