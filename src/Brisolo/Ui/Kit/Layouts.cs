using Brisolo.Content;

namespace Brisolo;

/// <summary>
/// Boxes that arrange what is added to them, so that nobody counts pixels. Each is as wide as the column it lies in, or
/// shares what is left of a row, and as high as its contents. Pictures, buttons and labels keep their own size.
/// </summary>
public static class Layouts
{
    public const float Gap = 16;

    const float CardMargin = 16;

    public static SceneObject AddColumn(this SceneObject parent, string name, Anchor align = Anchor.Top, float gap = Gap) =>
        Arranged(parent.AddBox(name).Object, isColumn: true, align, gap);

    public static SceneObject AddRow(this SceneObject parent, string name, Anchor align = Anchor.Center, float gap = Gap) =>
        Arranged(parent.AddBox(name).Object, isColumn: false, align, gap);

    /// <summary>A column on a white ground. Cards side by side in a row share its width.</summary>
    public static SceneObject AddCard(this SceneObject parent, string name, string ground = "Card") =>
        Arranged(parent.AddPanel(name, ground).Object, isColumn: true, Anchor.Center, Gap / 2, CardMargin);

    /// <summary>A row on a white ground, as in a list: a picture, a column of texts, a button.</summary>
    public static SceneObject AddRowCard(this SceneObject parent, string name, string ground = "Card") =>
        Arranged(parent.AddPanel(name, ground).Object, isColumn: false, Anchor.Center, Gap, CardMargin);

    /// <summary>Cells of one size, as many in a line as fit.</summary>
    public static SceneObject AddGrid(this SceneObject parent, string name, float cellWidth, float cellHeight)
    {
        SceneObject grid = parent.AddBox(name).Object;
        grid.Add<GridLayout>(cells => (cells.CellSize, cells.Spacing, cells.Align) = (new Vector2(cellWidth, cellHeight), new Vector2(Gap), Anchor.Top));
        grid.Add<ContentFitter>().FitsWidth = false;
        return grid.Wide();
    }

    /// <summary>A column that scrolls. Without a height it takes what is left of a screen of its own.</summary>
    public static SceneObject AddList(this SceneObject parent, string name, float height = 0)
    {
        Image view = parent.AddPanel(name, "Well");
        view.Rect.Sized(0, height);
        view.Object.Add<FillsRoom>().Height = height == 0;
        UiRect content = view.Object.AddBox("Content").Band(Anchor.Top, 0, 0);
        ScrollView scroll = view.Object.Add<ScrollView>(list => list.Content = content);
        ScrollMark.AddTo(scroll);
        return Arranged(content.Object, isColumn: true, Anchor.Top, Gap * 0.75f, CardMargin);
    }

    /// <summary>How far down a list is scrolled to show a row below the one before it: 1 is the top, 0 the bottom.</summary>
    public static float GetScrollPos(int row, int rows) => rows > 2 && row > 0 && row < rows ? 1 - ((row - 1f) / (rows - 2)) : 1;

    /// <summary>Empty room that pushes its neighbours in a row apart.</summary>
    public static void AddSpace(this SceneObject row) => row.AddBox("Space").Sized(0, 0).Object.Wide();

    /// <summary>A few words on one line, no wider than they are.</summary>
    public static Label AddLabel(this SceneObject parent, string name, string text, float size = TextSizes.Body)
    {
        Label label = parent.AddText(name, text, size);
        label.Rect.Pin(Anchor.Center);
        label.Object.Add<ContentFitter>();
        return label;
    }

    /// <summary>A text that takes the width there is, and as many lines as it needs.</summary>
    public static Label AddParagraph(this SceneObject parent, string name, string text, float size = TextSizes.Body, Anchor align = Anchor.Center)
    {
        Label label = parent.AddLabel(name, text, size);
        (label.Wraps, label.Align, label.Object.Get<ContentFitter>()!.FitsWidth) = (true, align, false);
        label.Object.Wide();
        return label;
    }

    /// <summary>For what only explains.</summary>
    public static Label Soft(this Label label)
    {
        label.Color = Inks.SoftInk;
        return label;
    }

    /// <summary>Lets anything take the width that its row or column has left.</summary>
    public static SceneObject Wide(this SceneObject thing) => thing.GetOrAdd<FillsRoom>().Object;

    /// <summary>Pins something to the edge of a card or a row, outside its order.</summary>
    public static UiRect Badge(this UiRect rect, Anchor anchor, float x = 0, float y = 0)
    {
        rect.Object.GetOrAdd<OutOfLayout>();
        return rect.Pin(anchor, x, y);
    }

    static SceneObject Arranged(SceneObject box, bool isColumn, Anchor align, float gap, float margin = 0)
    {
        box.Add<RowLayout>(line => (line.IsColumn, line.Align, line.Spacing, line.Padding) = (isColumn, align, gap, new Padding(margin)));

        // A grid decides the height of its cells itself.
        if (box.Parent?.Get<GridLayout>() == null)
            box.Add<ContentFitter>().FitsWidth = false;
        return box.Wide();
    }
}
