namespace Hearth;

/// <summary>
/// Whoever reads a stored value says here what was wrong with it. While <see cref="Storage.Read"/> reads a file, the
/// notes make one line in the log and decide between the file and its copy; at any other time each is logged by itself.
/// </summary>
public sealed class Repairs : IDisposable
{
    const int MostNotesShown = 5;
    const int LongestQuote = 40;        // letters

    [ThreadStatic]
    static Repairs? current;

    readonly Repairs? outer = current;
    readonly List<string> notes = [];

    string subject = "a value";

    internal Repairs() => current = this;

    internal Health Health { get; private set; } = Health.Sound;

    /// <summary>How many notes there are on the file that is being read.</summary>
    public static int Count => current?.notes.Count ?? 0;

    /// <summary>Names the value that is read next, for notes that don't name theirs.</summary>
    public static void Reading(string name) => current?.subject = name;

    /// <summary>The nearest value within the range.</summary>
    public static T Clamp<T>(T value, T least, T most, string? name = null)
        where T : INumber<T>
    {
        if (value >= least && value <= most)
            return value;
        T nearest = value > most ? most : least;
        Note(Health.Mended, name, FormattableString.Invariant($"{value} is out of range, {nearest} is used"));
        return nearest;
    }

    /// <summary>Something is odd, but the player loses nothing by it that he would miss.</summary>
    public static void Odd(string what, string? name = null) => Note(Health.Mended, name, what);

    /// <summary>A value is lost: the reader goes on without it.</summary>
    public static void Unreadable(string text, string? name = null) =>
        Note(Health.Incomplete, name, $"\"{text[..Math.Min(text.Length, LongestQuote)].ReplaceLineEndings(" ")}\" can't be read");

    public void Dispose() => current = outer;

    public override string ToString() =>
        string.Join("; ", notes.Take(MostNotesShown)) + (notes.Count > MostNotesShown ? $"; and {notes.Count - MostNotesShown} more." : ".");

    static void Note(Health health, string? name, string what)
    {
        if (current == null)
        {
            Log.Error($"In the save, {name ?? "a value"}: {what}.");
            return;
        }

        current.notes.Add($"{name ?? current.subject}: {what}");
        if (health < current.Health)
            current.Health = health;
    }
}
