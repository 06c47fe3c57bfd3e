namespace Hearth;

/// <summary>A slice of the ground, cut into cells by itself: a chair that moves costs a strip or two, not the whole restaurant.</summary>
sealed class Strip(float left, float right)
{
    internal float Left { get; } = left;

    internal float Right { get; } = right;

    internal List<Cell> Cells { get; } = [];

    internal bool IsOutdated { get; set; } = true;

    internal void Renew(Sweep sweep, List<Footprint> floors, List<Footprint> obstacles)
    {
        IsOutdated = false;
        Cells.Clear();
        Cells.AddRange(sweep.Cut(Left, Right, floors, obstacles));
        foreach (Cell cell in Cells)
            OpenDoorsToTheRight(cell);
    }

    /// <summary>Opens the doors between the last cells of this strip and the first of the next.</summary>
    internal void Join(Strip next)
    {
        foreach (Cell cell in Cells)
            cell.Doors.RemoveAll(door => door.X == Right);
        foreach (Cell cell in next.Cells)
            cell.Doors.RemoveAll(door => door.X == Right);
        foreach (Cell cell in Cells)
            next.OpenDoorsToTheRight(cell);
    }

    void OpenDoorsToTheRight(Cell cell)
    {
        foreach (Cell other in Cells)
            Door.Open(cell, other);
    }
}
