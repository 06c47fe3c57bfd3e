namespace Brisolo.Save;

/// <summary>
/// How a collection is written as one text: its items joined by a separator. An empty collection is an empty text,
/// which reads back as one empty piece: lists of numbers return as a single 0, and whoever applies them accepts that.
/// </summary>
public sealed class JoinedForm<T>(char separator, Func<T, string> writeItem, JoinedForm<T>.ItemReader readItem)
{
    const int MostPieces = 999;

    /// <summary>Makes an item of the piece at a position; false when the piece is to be passed over.</summary>
    public delegate bool ItemReader(string piece, int position, out T item);

    /// <summary>For whoever can't accept that: an empty text is an empty collection again.</summary>
    public bool ReadsEmptyAsEmpty { get; init; }

    public string Write(ICollection<T> items) => string.Join(separator, items.Take(MostPieces).Select(writeItem));

    public void Read(string text, ICollection<T> items)
    {
        items.Clear();
        if (ReadsEmptyAsEmpty && text.Length == 0)
            return;
        int position = 0;
        string[] pieces = text.Split(separator);
        foreach (string piece in pieces.Take(Repairs.Clamp(pieces.Length, 0, MostPieces)))
        {
            if (readItem(piece, position++, out T item))
                Put(items, item);
        }
    }

    static void Put(ICollection<T> items, T item)
    {
        try
        {
            items.Add(item);
        }
        catch (ArgumentException)
        {
            // The key stands there already: what came first counts.
        }
    }
}
