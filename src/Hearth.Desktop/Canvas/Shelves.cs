namespace Hearth.Desktop;

/// <summary>Finds room for rectangles on a square, as for books: in rows, each as high as its first book.</summary>
sealed class Shelves(int size)
{
    const float WasteAllowed = 1.35f;    // how much higher than the book a shelf may be

    readonly List<Shelf> shelves = [];
    int filledHeight;

    internal bool TryPlace(int width, int height, out int x, out int y)
    {
        Shelf? shelf = shelves.Find(row => row.Height >= height && row.Height <= (height * WasteAllowed) + 4 && size - row.Filled >= width);
        if (shelf == null && filledHeight + height <= size && width <= size)
        {
            shelf = new Shelf(filledHeight, height);
            shelves.Add(shelf);
            filledHeight += height;
        }

        (x, y) = (shelf?.Filled ?? 0, shelf?.Top ?? 0);
        if (shelf != null)
            shelf.Filled += width;
        return shelf != null;
    }

    sealed class Shelf(int top, int height)
    {
        internal int Top { get; } = top;

        internal int Height { get; } = height;

        internal int Filled { get; set; }
    }
}
