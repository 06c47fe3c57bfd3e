namespace Brisolo.Save;

/// <summary>
/// The looks of stations: for each station a list with one look for each grade. Older games stored a single number,
/// the look of the present grade; it is put in that grade's place.
/// </summary>
public static class LookForms
{
    static readonly Func<int, int> NoGrade = static _ => 0;

    /// <summary>Looks that were bought: a plain list for each station.</summary>
    public static readonly JoinedForm<List<int>> Bought = Of(NoGrade);

    public static readonly JoinedForm<KeyValuePair<int, List<int>>> BoughtForMachines = OfMachines(NoGrade);

    public static JoinedForm<List<int>> Of(Func<int, int> gradeAt) =>
        new(';', Write, (string piece, int position, out List<int> looks) =>
        {
            looks = Place(piece.Split(',').Select(StoredRange.Grade.Read), gradeAt(position));
            return true;
        });

    /// <summary>The same by machine number: "0_1,3;1_0". The grade is found by the entry's position, not by that number.</summary>
    public static JoinedForm<KeyValuePair<int, List<int>>> OfMachines(Func<int, int> gradeAt) =>
        new(';', entry => $"{entry.Key}_{Write(entry.Value)}", (string piece, int position, out KeyValuePair<int, List<int>> entry) =>
        {
            entry = default;
            if (piece.Split('_') is not [var machine, var looks, ..])
                return false;
            entry = JoinedForms.TryNumber(machine, out int number) && TryLooks(looks, out List<int> read)
                ? KeyValuePair.Create(number, Place(read, gradeAt(position)))
                : KeyValuePair.Create(position, new List<int> { -1 });
            return true;
        });

    static string Write(List<int> looks) => looks.Count == 0 ? "0" : string.Join(',', looks);

    static List<int> Place(IEnumerable<int> looks, int grade)
    {
        List<int> placed = [.. looks];
        if (placed.Count == 1)
            placed.InsertRange(0, Enumerable.Repeat(0, Math.Max(grade, 0)));
        return placed;
    }

    static bool TryLooks(string text, out List<int> numbers)
    {
        numbers = [];
        foreach (string part in text.Split(','))
        {
            if (!StoredRange.Grade.TryRead(part, out int number))
                return false;
            numbers.Add(number);
        }

        return true;
    }
}
