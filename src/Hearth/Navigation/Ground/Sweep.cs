/*
 * Gathers the borders that reach into a strip, finds the stops among them, and goes through the
 * columns between stops from left to right. Ground is open where at least one floor and no
 * obstacle covers it. A cell lives on from column to column while the same two borders enclose it,
 * and is closed at the stop where they no longer do. The lists are reused, so one Cut must end
 * before the next begins.
 */
namespace Hearth;

/// <summary>
/// Cuts a strip of ground into cells. Between two neighbouring stops, where borders begin, end or cross, the order
/// of the borders never changes: so it is enough to look at one column there, from below to above.
/// </summary>
sealed class Sweep
{
    const float Thinnest = 0.004f;       // metres between two borders that still let somebody through

    readonly List<Border> borders = [];
    readonly List<float> stops = [];
    readonly List<(double Height, bool Inward, int Border)> column = [];
    readonly List<Cell> cells = [];
    List<Cell> open = [];
    List<Cell> stillOpen = [];

    /// <summary>
    /// Returns its own working list, which the next call clears: the caller has to copy the cells,
    /// as Strip.Renew does.
    /// </summary>
    internal List<Cell> Cut(float left, float right, List<Footprint> floors, List<Footprint> obstacles)
    {
        borders.Clear();
        cells.Clear();
        foreach (Footprint floor in floors)
            AddBorders(floor, left, right);
        foreach (Footprint obstacle in obstacles)
            AddBorders(obstacle, left, right);
        // Both FindStops and CutColumn break off their loops at the first border that begins too
        // far right, which only holds in this order.
        borders.Sort(static (a, b) => a.From.X.CompareTo(b.From.X));

        FindStops(left, right);
        for (int i = 1; i < stops.Count; i++)
            CutColumn(stops[i - 1], stops[i]);
        CloseAll(right);
        return cells;
    }

    void AddBorders(Footprint footprint, float left, float right)
    {
        if (footprint.Left >= right || footprint.Right <= left)
            return;
        foreach (Border border in footprint.Borders)
        {
            if (border.From.X < right && border.To.X > left)
                borders.Add(border);
        }
    }

    void FindStops(float left, float right)
    {
        stops.Clear();
        stops.Add(left);
        stops.Add(right);
        for (int i = 0; i < borders.Count; i++)
        {
            Add(borders[i].From.X);
            Add(borders[i].To.X);
            for (int other = i + 1; other < borders.Count && borders[other].From.X < borders[i].To.X; other++)
            {
                if (borders[i].CrossingWith(borders[other]) is { } crossing)
                    Add(crossing);
            }
        }

        stops.Sort();
        int count = 1;
        for (int i = 1; i < stops.Count; i++)
        {
            if (stops[i] != stops[count - 1])
                stops[count++] = stops[i];
        }

        stops.RemoveRange(count, stops.Count - count);

        void Add(float x)
        {
            if (x > left && x < right)
                stops.Add(x);
        }
    }

    void CutColumn(float left, float right)
    {
        column.Clear();
        for (int i = 0; i < borders.Count && borders[i].From.X <= left; i++)
        {
            // Each end inside the strip is a stop, so a border that covers the column at all spans
            // it whole. Heights are compared in the middle, since borders may meet at a stop.
            if (borders[i].To.X >= right)
                column.Add((borders[i].HeightAt((left + right) / 2), borders[i].Inward, i));
        }

        // Where one shape ends and the next begins at the same height, the next one first: no gap opens between them.
        column.Sort(static (a, b) => a.Height != b.Height ? a.Height.CompareTo(b.Height) : b.Inward.CompareTo(a.Inward));

        int floors = 0;
        int obstacles = 0;
        int low = -1;
        for (int i = 0; i < column.Count; i++)
        {
            Border border = borders[column[i].Border];
            ref int depth = ref border.IsFloor ? ref floors : ref obstacles;
            // Counts, not flags, because shapes overlap. With a floor from 0 to 5 and an obstacle
            // from 2 to 3, ground opens at 0, closes at 2, opens at 3 and closes at 5: two cells.
            depth += border.Inward ? 1 : -1;
            bool isOpen = floors > 0 && obstacles == 0;
            if (isOpen && low < 0)
                low = i;
            if (isOpen || low < 0)
                continue;
            if (column[i].Height - column[low].Height > Thinnest)
                KeepOpen(borders[column[low].Border], border, left);
            low = -1;
        }

        // KeepOpen has moved the surviving cells out of open, so what is left there ended at this
        // stop. Closing also empties the list, which the swap then hands on as the next stillOpen.
        CloseAll(left);
        (open, stillOpen) = (stillOpen, open);
    }

    void KeepOpen(in Border low, in Border high, float left)
    {
        for (int i = 0; i < open.Count; i++)
        {
            if (!open[i].LiesBetween(low, high))
                continue;
            stillOpen.Add(open[i]);
            open.RemoveAt(i);
            return;
        }

        stillOpen.Add(new Cell(low, high, left));
    }

    void CloseAll(float right)
    {
        foreach (Cell cell in open)
        {
            cell.CloseAt(right);
            cells.Add(cell);
        }

        open.Clear();
    }
}
