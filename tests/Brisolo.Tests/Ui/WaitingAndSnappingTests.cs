/*
 * Tests the loading cover with its callbacks, and a scroll row that settles on whole items. Each
 * test starts in an open restaurant and drives time by frames, the row being dragged by pointer
 * input fed in frame by frame.
 */
using Vantrel.UI;
using Vantrel.Util;

namespace Brisolo.Tests.Ui;

public sealed class WaitingAndSnappingTests
{
    public WaitingAndSnappingTests() => Restaurant.Open();

    [Fact]
    public void Everybody_who_waits_for_the_cover_is_told_once_and_the_icon_gives_way_to_it()
    {
        List<string> told = [];
        SimpleLoading.ShowPartsOfScreen();
        SimpleLoading.ShowFullOfScreen(() => told.Add("shown"));
        // Asking again while the cover is already up or on its way answers sooner than the first
        // request, so this callback is told first. Each is told once, and the one for hiding comes
        // last.
        SimpleLoading.ShowFullOfScreen(() => told.Add("shown already"));
        SimpleLoading.ShowPartsOfScreen();
        Assert.False(SimpleLoading.IsVisiblePartsOfScreen);

        GameLoop.RunSeconds(0.1f);
        SimpleLoading.HideFullOfScreen(() => told.Add("hidden"));
        GameLoop.RunSeconds(0.2f);
        Assert.Equal(["shown already", "shown"], told);

        GameLoop.RunSeconds(0.1f);
        Assert.Equal(["shown already", "shown", "hidden"], told);
    }

    [Theory]
    [InlineData(80, false, 0)]
    [InlineData(260, false, 1)]
    [InlineData(260, true, 0)]
    public void A_row_that_is_let_go_comes_to_rest_on_the_nearest_item(int pulled, bool isLocked, int item)
    {
        UiRect view = Kit.AddScreen("Row", order: 50).AddPanel("View").Rect.Sized(300, 300);
        UiRect row = view.Object.AddBox("Content").Pin(Anchor.Left).Sized(900, 300);
        view.Object.Add<ScrollView>().Content = row;
        SnapScrollView snap = view.Object.Add<SnapScrollView>();
        // Content 900 wide holds three items of 300. A pull of 80 is less than half an item and
        // falls back to 0, while 260 settles on item 1 at -300 unless dragging is locked.
        snap.Init(row.Object.AddBox("Item").Sized(300, 300));
        snap.ResetItemNormals();
        snap.DragLock = isLocked;
        Restaurant.RunFrames(1);

        Vector2 grip = view.ScreenRect.Center + new Vector2(140, 0);
        for (int frame = 0; frame < 40; frame++)
        {
            // The pointer moves for 10 frames, rests until frame 38 and lets go at 39, so it has
            // no speed left on release. Starting 140 right of the centre, even a pull of 260 ends
            // at -120, inside the view.
            Input.FeedPointer(grip - new Vector2(pulled * Math.Min(frame, 10) / 10f, 0), isDown: frame < 39);
            GameLoop.RunFrame();
        }

        GameLoop.RunSeconds(0.5f);
        Assert.Equal((3, item, -300f * item), (snap.TotalItemCount, snap.ItemIndex, row.AnchoredPosition.X));
    }
}
