using System.Globalization;

namespace Brisolo.Save;

/// <summary>
/// The kinds of whole numbers in a save. The ranges are wider than any restaurant needs, and narrow enough that no loop
/// hangs and no sum overflows; what a station really holds it checks itself when it is restored.
/// </summary>
public sealed record StoredRange(int Least, int Most)
{
    /// <summary>Things that stand in the scene one by one, levels, and places in a list.</summary>
    public static readonly StoredRange Count = new(0, 999);

    /// <summary>Grades and looks; -1 while nothing is built.</summary>
    public static readonly StoredRange Grade = new(-1, 99);

    /// <summary>What is only counted: notes, stars, sales.</summary>
    public static readonly StoredRange Amount = new(0, 1_000_000_000);

    /// <summary>A count stops at the end of its range.</summary>
    public int Add(int count, int more) => (int)Math.Clamp((long)count + more, Least, Most);

    /// <summary>What has grown beyond the range is written as its end: the next start would take the save for damaged.</summary>
    public string Write(int number) => Math.Clamp(number, Least, Most).ToString(CultureInfo.InvariantCulture);

    /// <summary>Nothing at all reads as 0; a fraction is cut off.</summary>
    public int Read(string text)
    {
        if (TryRead(text, out int number) || text.Length == 0)
            return number;
        Repairs.Unreadable(text);
        return 0;
    }

    public bool TryRead(string text, out int number)
    {
        bool isNumber = double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out double value) && !double.IsNaN(value);
        number = isNumber ? (int)Repairs.Clamp<double>(value, Least, Most) : 0;
        return isNumber;
    }
}
