/*
 * Checks how rectangles on a canvas get their place and size from the window, their anchors, their
 * parents and the layouts that arrange them. Each test builds its tree below the canvas from the
 * constructor, changes something, and compares sizes or places in canvas units. Rows are read
 * after a frame has run, whereas the grid is arranged by a direct call.
 */
namespace Hearth.Tests;

public class LayoutTests
{
    readonly Canvas canvas;

    public LayoutTests() => canvas = new SceneObject("Canvas").Add<Canvas>();

    /// <summary>
    /// The smaller of width / 720 and height / 1280 sets the scale. For 1600 by 900 that is 900 /
    /// 1280 = 0.703, so the canvas is 1600 / 0.703 = 2275.6 units wide and keeps its height of
    /// 1280.
    /// </summary>
    [Theory]
    [InlineData(720, 1280, 720, 1280)]
    [InlineData(1080, 1920, 720, 1280)]
    [InlineData(1600, 900, 2275.6f, 1280)]
    [InlineData(360, 800, 720, 1600)]
    public void A_window_of_any_shape_shows_at_least_the_reference_size(int width, int height, float unitsWide, float unitsHigh)
    {
        UiRect corner = Add("Corner", canvas.Object);
        corner.AnchorMin = corner.AnchorMax = corner.Pivot = Vector2.One;
        corner.AnchoredPosition = new Vector2(-20, -30);

        Screen.Resize(width, height);

        Assert.Equal(unitsWide, canvas.Rect.Width, 0.1f);
        Assert.Equal(unitsHigh, canvas.Rect.Height, 0.1f);
        Assert.Equal(unitsWide - 20, corner.ScreenRect.Max.X, 0.1f);
        // AnchoredPosition counts upwards and ScreenRect downwards from the top, so -30 at the
        // upper edge becomes 30.
        Assert.Equal(30, corner.ScreenRect.Y, 0.1f);
    }

    [Fact]
    public void A_rectangle_follows_its_anchors_and_whoever_moves_its_object()
    {
        UiRect panel = Add("Panel", canvas.Object);
        panel.Size = new Vector2(400, 200);
        UiRect inner = Add("Inner", panel.Object);
        (inner.AnchorMin, inner.AnchorMax) = (Vector2.Zero, Vector2.One);
        // With anchors at opposite corners SizeDelta is added to the parent's size: 600 - 40 = 560
        // and 300 - 20 = 280.
        inner.SizeDelta = new Vector2(-40, -20);

        inner.Object.LocalPosition += new Vector3(5, 0, 0);
        panel.Size = new Vector2(600, 300);
        inner.Pivot = Vector2.Zero;

        Assert.Equal(new Vector2(560, 280), inner.Size);
        Assert.Equal(new Vector2(5, 0), inner.AnchoredPosition);
        // A new pivot keeps AnchoredPosition and moves the object instead. Pivot zero is measured
        // from the panel's lower left corner, at (-300, -150) from its middle.
        Assert.Equal(new Vector2(-300 + 5, -150), inner.Object.LocalPosition.AsVector2());
    }

    [Fact]
    public void An_element_that_changes_parents_keeps_its_place_on_the_screen_or_its_offset()
    {
        UiRect left = Add("Left", canvas.Object), right = Add("Right", canvas.Object);
        (left.AnchoredPosition, right.AnchoredPosition) = (new Vector2(-200, 0), new Vector2(200, 0));
        UiRect stays = Add("Stays", left.Object), moves = Add("Moves", left.Object);
        stays.AnchoredPosition = moves.AnchoredPosition = new Vector2(10, 0);

        stays.Object.SetParent(right.Object);
        moves.Object.SetParent(right.Object, keepWorldPose: false);

        // The element stood at -200 + 10 = -190, which is 390 to the left of its new parent at
        // 200.
        Assert.Equal(new Vector2(-390, 0), stays.AnchoredPosition);
        Assert.Equal(new Vector2(10, 0), moves.AnchoredPosition);
    }

    [Fact]
    public void A_box_fits_itself_to_its_row_and_closes_the_gap_of_a_hidden_member()
    {
        var row = new SceneObject("Row", canvas.Object).Add<RowLayout>(row => (row.Spacing, row.Padding) = (10, new Padding(5)));
        row.Object.Add<ContentFitter>();
        UiRect first = Add("First", row.Object), second = Add("Second", row.Object), third = Add("Third", row.Object);
        GameLoop.RunFrame();
        // This size has to be kept before a member is hidden, because the fitter changes the same
        // rectangle again in the next frame.
        Vector2 full = row.Rect.Size;

        second.Object.Active = false;
        GameLoop.RunFrame();

        // Three members of 100, two gaps of 10 and a padding of 5 on both sides make 330. Without
        // the second member and its gap, 220 remain.
        Assert.Equal(new Vector2(330, 110), full);
        Assert.Equal(new Vector2(220, 110), row.Rect.Size);
        Assert.Equal(110, third.ScreenRect.X - first.ScreenRect.X, 0.01f);
    }

    [Fact]
    public void A_grid_fills_its_rows_from_the_top_left()
    {
        var grid = new SceneObject("Grid", canvas.Object).Add<GridLayout>(grid => (grid.CellSize, grid.Spacing) = (new Vector2(90), new Vector2(10)));
        grid.Rect.Size = new Vector2(300, 300);
        UiRect[] cells = [.. Enumerable.Range(0, 4).Select(i => Add($"Cell{i}", grid.Object))];

        grid.Arrange();

        Vector2 corner = grid.Rect.ScreenRect.Min;
        // Cells begin every 90 + 10 = 100 units. Three need 290 of the 300 available, so the
        // fourth starts the second row.
        Assert.Equal(new Vector2(200, 0), cells[2].ScreenRect.Min - corner);
        Assert.Equal(new Vector2(0, 100), cells[3].ScreenRect.Min - corner);
    }

    static UiRect Add(string name, SceneObject parent) => new SceneObject(name, parent).Add<UiRect>();
}
