/*
 * Fills the HUD by cheat on a tall, a wide and a small screen and checks that each thing lies on
 * the screen, covers no other and leaves the middle free.
 */
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Ui;

public sealed class CrowdedHudTests
{
    const float FreeShare = 0.5f;       // of the screen's width, between the two sides

    static UIManager Ui => Singletons.uiManager;

    [Theory]
    [InlineData(720, 1280)]
    [InlineData(1366, 768)]
    [InlineData(360, 540)]
    public void With_every_button_and_boost_shown_nothing_overlaps_and_the_middle_stays_free(int width, int height)
    {
        Open();
        Screen.Resize(width, height);
        Singletons.gameManager.CrowdedHudCheat();
        GameLoop.RunSeconds(2.5f);

        SceneObject[] left = [.. Shown(Ui.Places.Left), .. Shown(Ui.Places.Boosts)], right = [.. Shown(Ui.Places.Right)];
        SceneObject[] all = [.. left, .. right, .. Shown(Ui.Places.Cards), Ui.StageProgressUI.Object, Ui.BoxOf(Vantrel.Statics.ECurrencyType.Token).Object];
        // Guards against an empty pass: with too few boosts or buttons shown, the checks below
        // would prove little.
        Assert.True(Shown(Ui.Places.Boosts).Count() >= 6 && right.Length >= 4);
        Assert.All(all, thing =>
        {
            // Grows the screen by 1 on each side, so that rounding at the edge does not count as
            // lying outside.
            Assert.True(Rect.Between(Vector2.Zero, Screen.Size).Grow(1) is var screen
                && screen.Contains(RectOf(thing).Min) && screen.Contains(RectOf(thing).Max), thing.Name);
            Assert.Empty(all.Where(other => other != thing && RectOf(other).Overlaps(RectOf(thing))).Select(other => $"{other.Name} lies on {thing.Name}"));
        });
        // Measures from the furthest right edge on the left side to the nearest left edge on the
        // right; at a width of 720 that gap must be at least 360.
        Assert.InRange(right.Min(static thing => RectOf(thing).X) - left.Max(static thing => RectOf(thing).Max.X), FreeShare * Screen.Size.X, Screen.Size.X);
    }

    static IEnumerable<SceneObject> Shown(SceneObject place) => place.Children.Where(static thing => thing.Active);

    static Rect RectOf(SceneObject thing) => thing.Get<UiRect>()!.ScreenRect;
}
