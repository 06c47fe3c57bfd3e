using System.Globalization;

namespace Brisolo.Save;

/// <summary>The collections of a save file. Looks, whose reading depends on a station's grade, are in LookForms.cs.</summary>
public static class JoinedForms
{
    /// <summary>Counts of things, as in <see cref="StoredRange.Count"/>.</summary>
    public static readonly JoinedForm<int> Ints = Whole(StoredRange.Count);

    /// <summary>What lies on each pile of money. A restaurant that nobody has entered yet has none, and a 0 would take its start money away.</summary>
    public static readonly JoinedForm<int> Piles = Whole(StoredRange.Amount, readsEmptyAsEmpty: true);

    public static readonly JoinedForm<int> GradesInOrder = Whole(StoredRange.Grade);

    public static readonly JoinedForm<string> Texts = new(';', text => text, Always(piece => piece));

    public static readonly JoinedForm<GarbageType> Garbage = new(
        ';',
        kind => kind.ToString(),
        Always(piece => TryName(piece, out GarbageType kind) ? kind : GarbageType.Total));

    public static readonly JoinedForm<ItemType> Items = new(
        ';',
        kind => kind.ToString(),
        (string piece, int _, out ItemType kind) => TryName(piece, out kind));

    /// <summary>What is still to pay, or how much there is, of each kind: "Money_150,Jewel_2".</summary>
    public static readonly JoinedForm<KeyValuePair<ItemType, int>> Counts = new(',', WritePair, ReadCount);

    /// <summary>Such counts for each of several pads.</summary>
    public static readonly JoinedForm<Dictionary<ItemType, int>> Costs = new(';', Counts.Write, Always(ReadCounts));

    /// <summary>The grade of each machine by its number: "0_2;1_0".</summary>
    public static readonly JoinedForm<KeyValuePair<int, int>> Grades = new(';', WritePair, ReadGrade);

    public static readonly JoinedForm<KeyValuePair<Zone, bool>> OpenZones = new(
        ';',
        entry => $"{entry.Key},{entry.Value}",
        Always(piece => piece.Split(',') is [var name, var flag, ..] && TryName(name, out Zone zone) && bool.TryParse(flag, out bool isOpen)
            ? KeyValuePair.Create(zone, isOpen)
            : KeyValuePair.Create(Zone.Zone_1, false)));

    static JoinedForm<int> Whole(StoredRange range, bool readsEmptyAsEmpty = false) =>
        new(';', range.Write, Always(range.Read)) { ReadsEmptyAsEmpty = readsEmptyAsEmpty };

    static string WritePair<T>(KeyValuePair<T, int> entry) => string.Create(CultureInfo.InvariantCulture, $"{entry.Key}_{entry.Value}");

    static bool ReadCount(string piece, int position, out KeyValuePair<ItemType, int> entry)
    {
        entry = default;
        if (piece.Split('_') is not [var name, var count, ..] || !TryName(name, out ItemType kind) || !StoredRange.Amount.TryRead(count, out int amount))
        {
            if (piece.Length > 0)
                Repairs.Unreadable(piece);
            return false;
        }

        entry = KeyValuePair.Create(kind, amount);
        return true;
    }

    static Dictionary<ItemType, int> ReadCounts(string piece)
    {
        var counts = new Dictionary<ItemType, int>();
        Counts.Read(piece, counts);
        return counts;
    }

    static bool ReadGrade(string piece, int position, out KeyValuePair<int, int> entry)
    {
        string[] parts = piece.Split('_');
        entry = TryNumber(parts[0], out int machine) && StoredRange.Grade.TryRead(parts[^1], out int grade)
            ? KeyValuePair.Create(machine, grade)
            : KeyValuePair.Create(position, -1);
        return true;
    }

    static bool TryName<T>(string text, out T value)
        where T : struct, Enum => Enum.TryParse(text, out value) && Enum.IsDefined(value);

    internal static bool TryNumber(string text, out int number) => int.TryParse(text, CultureInfo.InvariantCulture, out number);

    static JoinedForm<T>.ItemReader Always<T>(Func<string, T> read) => (string piece, int _, out T item) =>
    {
        item = read(piece);
        return true;
    };
}
