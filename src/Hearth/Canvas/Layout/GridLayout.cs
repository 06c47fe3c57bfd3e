namespace Hearth;

/// <summary>Puts the elements below it into cells of one size, row by row from the top left.</summary>
public sealed class GridLayout : LayoutBox, ISized
{
    public Vector2 CellSize { get; set; } = new(100);

    public Vector2 Spacing { get; set; }

    public Padding Padding { get; set; }

    /// <summary>The number of columns; 0 takes as many as fit the width.</summary>
    public int Columns { get; set; }

    /// <summary>Where the cells stand when the box is larger; a last row that is not full keeps to the same side.</summary>
    public Anchor Align { get; set; } = Anchor.TopLeft;

    public Vector2 PreferredSize => CellsSize(Members().Count) + Padding.Size;

    int ColumnsNow => Columns > 0
        ? Columns
        : Math.Max(1, (int)((Rect.Width - Padding.Size.X + Spacing.X + 0.01f) / (CellSize.X + Spacing.X)));

    public override void Arrange()
    {
        List<UiRect> members = Members();
        Vector2 align = Align.Share();
        Vector2 room = Rect.Size - Padding.Size;
        int columns = ColumnsNow;
        float top = Padding.Top + ((room.Y - CellsSize(members.Count).Y) * align.Y);
        for (int i = 0; i < members.Count; i++)
        {
            int row = i / columns;
            int inThisRow = Math.Min(columns, members.Count - (row * columns));
            float left = Padding.Left + ((room.X - CellsSize(inThisRow).X) * align.X);
            members[i].Size = CellSize;
            Put(members[i], left + ((i % columns) * (CellSize.X + Spacing.X)), top + (row * (CellSize.Y + Spacing.Y)));
        }
    }

    Vector2 CellsSize(int count)
    {
        int columns = Math.Min(count, ColumnsNow);
        int rows = columns == 0 ? 0 : (count + columns - 1) / columns;
        return Vector2.Max(Vector2.Zero, (new Vector2(columns, rows) * (CellSize + Spacing)) - Spacing);
    }
}
