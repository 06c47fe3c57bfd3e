/*
 * Drives the window stack in a running restaurant and checks which window may open, which has to
 * wait, which one hides another and what is left after closing. The constructor opens the
 * restaurant and adds a cover to the camera that lasts as long as isBusy, so a test holds windows
 * back by setting a field. GameLoop and Restaurant.RunUntil move the time on, which makes seconds
 * and order part of what is tested. Callbacks add to turns, and AssertRestaurantIsBack describes
 * the state that should remain when all windows are gone.
 */
using Brisolo.Game.UI;
using Game.RollingOffer;
using Game.StaffRoom;

namespace Brisolo.Tests.Ui;

public class PopupTests
{
    /// <summary>
    /// Its close button comes late: half a second after the screen is free a press still does
    /// nothing, a second later it closes the window.
    /// </summary>
    readonly WindowKind gift = WindowKind.Of<PlainWindow>(closesLate: true);
    readonly WindowKind shop = WindowKind.Of<PlainWindow>(Covers.Screen, contents: EContents.Store);
    readonly WindowKind map = WindowKind.Of<PlainWindow>(Covers.Screen, contents: EContents.WorldMap);
    /// <summary>
    /// The cover of the constructor reads this field anew when it is asked, so a change counts
    /// without registering again.
    /// </summary>
    bool isBusy;
    /// <summary>
    /// Where some callbacks must not run, those add 100 and the right one adds 1, so the sum tells
    /// which ones ran.
    /// </summary>
    int turns;

    public PopupTests()
    {
        Restaurant.Open();
        Singletons.followCamera.AddCover(() => isBusy);
    }

    static WindowStack Windows => Singletons.uiManager.Windows;

    [Fact]
    public void Every_window_of_the_table_opens_fits_the_screen_and_is_closed_by_its_close_button()
    {
        // The windows share one restaurant, so each has to be gone entirely before the next opens,
        // or its traces would be blamed on the wrong kind.
        foreach (WindowKind kind in WindowTable.Kinds)
        {
            Window? window = Windows.OpenSample(kind);
            Assert.True(window != null, $"{kind} does not open.");
            // Places are measured only when the opening tween is over, since a moving button may
            // lie elsewhere.
            Restaurant.RunUntil(() => window.CloseButton.CanBePressed && !Tweens.IsPlaying(window));
            AssertButtonsAreInSight(window, 1366, 768);
            AssertButtonsAreInSight(window, 800, 600);
            AssertButtonsAreInSight(window, 2560, 1080);
            AssertButtonsAreInSight(window, 720, 1280);
            // Checked at the size that was set last, 720 x 1280.
            AssertTitleIsFree(window);

            Assert.True(Windows.PressClose());
            Restaurant.RunUntil(() => !window.Object.Active);
            Windows.CloseAll();
            AssertRestaurantIsBack();
        }
    }

    [Theory]
    [InlineData(1366, 768)]
    [InlineData(1280, 800)]
    public void On_a_wide_screen_the_store_shows_all_it_has_without_scrolling(int width, int height)
    {
        // The list should be measured with the wardrobe's button in it, which the first assertion
        // below proves.
        GameFeatures.Get<SkinDoor>().ShowButton(true);
        ScrollView list = Windows.OpenSample(WindowTable.Find<StoreView>()!)!.Object.GetInChildren<ScrollView>()!;
        Screen.Resize(width, height);
        GameLoop.RunFrame();

        Assert.Contains(list.Object.GetAllInChildren<Button>(), static button => button.Object.Name == "WardrobeButton");
        // Content no higher than the list itself leaves nothing to scroll.
        Assert.InRange(list.Content!.Height, 0, list.Object.Get<UiRect>()!.Height);
    }

    [Fact]
    public void One_sheet_at_a_time_lies_beside_the_cook_and_makes_way_for_every_button()
    {
        (string Button, Type Opens)[] buttons =
        [
            ("StoreButton", typeof(StoreView)), (StaffDoor.ButtonName, typeof(StaffRoomView)), (RollingOfferDoor.ButtonName, typeof(RollingOfferView)),
            ("WorldMapButton", typeof(WorldMapView)), ("SettingButton", typeof(SettingView)), ("StarBar", typeof(BattlePathView)),
        ];
        Screen.Resize(1366, 768);
        Restaurant.Unlock(0);
        Shop.Shopper.ReachRollingOffer();
        Singletons.uiManager.OpenStoreButtonUI(isAnimation: false);
        Singletons.gameManager.OpenWorldMapButton(isLoadReward: true);
        Singletons.gameManager.CurInstanceData!.stageStarLevel = 1;
        Singletons.uiManager.ProgressUI.Object.Active = true;
        WindowKind[] sheets = [.. WindowTable.Kinds.Where(static kind => kind.Covers == Covers.Sheet)];
        // Buttons are dealt out by the remainder of the turn, so turn 6 would press StoreButton
        // again.
        foreach ((int turn, WindowKind sheet) in sheets.Index())
        {
            Restaurant.RunUntil(static () => WindowStack.IsScreenFree && !Singletons.followCamera.IsFocusing, seconds: 20);
            // Another sheet is opened first, sheets[0] in the last turn, so that the one under
            // test has something to push aside.
            Windows.OpenSample(sheets[(turn + 1) % sheets.Length]);
            Window window = Windows.OpenSample(sheet)!;
            Assert.Equal([window], Windows.Shown);
            GameLoop.RunSeconds(0.5f);

            (string button, Type opened) = buttons[turn % buttons.Length];
            ByName.Press(button);
            // Only when the button's window is on top is it fair to ask whether the sheet is gone.
            Restaurant.RunUntil(() => Windows.Top?.GetType() == opened);
            Assert.False(window.IsOpen);
            Windows.CloseAll();
        }
    }

    [Fact]
    public void A_window_waits_until_the_screen_is_free_and_opens_once()
    {
        isBusy = true;
        // Asked for twice while the screen is covered, the window opens once and only one of the
        // callbacks runs.
        Windows.OpenWhenFree(gift, _ => turns++);
        Windows.OpenWhenFree(gift, _ => turns++);
        GameLoop.RunSeconds(1);
        Assert.Empty(Windows.Shown);

        isBusy = false;
        GameLoop.RunSeconds(0.5f);
        Windows.PressClose();
        Assert.True(Windows.IsOpen(gift), "Its close button is not there yet.");
        Assert.Equal(1, turns);
        // An open window itself keeps the screen from being free.
        Assert.False(WindowStack.IsScreenFree);

        GameLoop.RunSeconds(1);
        Windows.PressClose();
        Assert.False(Windows.IsOpen(gift));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_window_that_was_closed_before_its_turn_does_not_open(bool isEverythingClosed)
    {
        isBusy = true;
        // The window is not open yet, so both ways of closing have to withdraw its wait; otherwise
        // it would appear once isBusy ends, and turns would be 1.
        Windows.OpenWhenFree(gift, _ => turns++);
        if (isEverythingClosed)
            Singletons.uiManager.PopupView.AllClose();
        else
            Windows.Close(gift);
        isBusy = false;
        GameLoop.RunSeconds(1);

        Assert.Empty(Windows.Shown);
        Assert.Equal(0, turns);
    }

    [Fact]
    public void What_the_player_hears_only_once_outlasts_a_change_behind_the_doors_and_opens_when_these_have()
    {
        // Two windows meet the same AllClose behind the doors: the open gift goes, while the one
        // with comesOnce keeps its place among the waiting.
        Windows.Open(gift);
        Windows.OpenWhenFree(WindowKind.Of<PlainWindow>(comesOnce: true));
        Singletons.transitionManager.BehindDoors(Singletons.uiManager.PopupView.AllClose);
        // Even a forced popup finds no moment while the doors are at work.
        Assert.False(PopupMoment.IsNow(isForceOpen: true, isTutorial: true));
        Restaurant.RunUntil(() => !Windows.IsOpen(gift));

        Restaurant.RunUntil(() => Windows.Shown.Count > 0);
        Assert.False(Singletons.transitionManager.isTransitioning);
    }

    [Fact]
    public void An_offer_without_a_window_waits_its_turn_like_one_and_shows_nothing()
    {
        PopupView popups = Singletons.uiManager.PopupView;
        isBusy = true;
        // The second NOADS takes the place of the first, and closing PREMIUM drops its callback:
        // the sum is 1 only if the second callback alone ran.
        popups.Open(EPopupView.NOADS, complete: () => turns += 100);
        popups.Open(EPopupView.NOADS, complete: () => turns++);
        popups.Open(EPopupView.PREMIUM, complete: () => turns += 100);
        popups.Close(EPopupView.PREMIUM);
        Assert.Equal(0, turns);

        isBusy = false;
        GameLoop.RunSeconds(1);
        Assert.Equal(1, turns);
        Assert.Empty(Windows.Shown);
    }

    [Fact]
    public void What_is_not_in_the_table_or_is_broken_is_refused_and_holds_nothing_up()
    {
        Assert.Null(Windows.Open<PlainWindow>());
        Assert.False(Singletons.uiManager.PopupView.Open(EPopupView.Total, isStack: true, complete: () => turns++));
        // The exception from OnOpen must end in null and an entry in the log, and the screen this
        // window covers must be given back.
        Assert.Null(Windows.Open(WindowKind.Of<BrokenWindow>(Covers.Screen)));

        Assert.Equal(0, turns);
        Assert.Equal(3, ErrorLog.Take().Count);
        AssertRestaurantIsBack();
    }

    [Fact]
    public void A_screen_hides_the_one_it_was_opened_from_and_no_late_close_or_refusal_changes_that()
    {
        Window below = Windows.Open(map)!, above = Windows.Open(shop)!;
        // Refused through CanOpen, so it must neither hide the shop nor add to ContentsStack,
        // which stays at 2.
        Assert.Null(Windows.Open(WindowKind.Of<EmptyWindow>(Covers.Screen, contents: EContents.SkinShop)));
        Assert.Equal((false, true, 2), (below.Object.Active, above.Object.Active, ContentsStack.Count));

        ContentsStack.Pop(EContents.Store);
        // The second pop comes too late: the store is gone already, and the map must not go in its
        // place, so 1 is left.
        ContentsStack.Pop(EContents.Store);
        Assert.Equal((true, false, 1), (below.Object.Active, above.Object.Active, ContentsStack.Count));
        Assert.Null(Camera.Main);

        ContentsStack.Pop(EContents.WorldMap);
        AssertRestaurantIsBack();
    }

    [Fact]
    public void Nothing_that_was_open_comes_back_after_everything_was_closed()
    {
        Windows.Open(map);
        Windows.Open(shop);
        Singletons.uiManager.PopupView.AllClose();
        // Closing the shop would bring back the map it once hid, if the stack still remembered it.
        Windows.Open(shop)!.Close();

        AssertRestaurantIsBack();
    }

    [Fact]
    public void A_window_that_stops_the_game_lets_the_doors_finish_first()
    {
        Singletons.transitionManager.BehindDoors(() => Windows.Open(WindowKind.Of<PlainWindow>(Covers.Dialog | Covers.Time)));
        // At 0.4 seconds the window has not opened; at 1 second it is there, but the clock still
        // runs so that the doors can finish.
        GameLoop.RunSeconds(0.4f);
        Assert.Empty(Windows.Shown);
        GameLoop.RunSeconds(0.6f);
        Assert.Equal((1, 1f), (Windows.Shown.Count, Clock.Scale));

        Restaurant.RunUntil(() => Clock.Scale == 0);
        Assert.False(Singletons.transitionManager.isTransitioning);
        Windows.PressClose();
        Restaurant.RunUntil(() => Clock.Scale == 1);
    }

    [Fact]
    public void The_break_before_an_advert_stops_the_game_only_once_the_doors_are_open()
    {
        Assert.True(Singletons.transitionManager.BehindDoors(static () => { }));
        // Asked for while the doors are at work. At 1 second the clock still runs, at 2 it stands,
        // and AllClose sets it going at once, with no frame in between.
        Singletons.uiManager.PopupView.Open(EPopupView.INTERSTITIAL, isStack: true);
        GameLoop.RunSeconds(1);
        Assert.Equal(1, Clock.Scale);

        GameLoop.RunSeconds(1);
        Assert.Equal(0, Clock.Scale);

        Singletons.uiManager.PopupView.AllClose();
        Assert.Equal(1, Clock.Scale);
    }

    [Fact]
    public void The_windows_of_rewards_open_and_close_also_before_anything_was_won()
    {
        UIManager ui = Singletons.uiManager;
        ui.OpenGetRewardPopup(isForceOpen: true);
        // Not forced, so it waits behind the reward popup and comes when that one is closed.
        ui.OpenSkinUnlockPopup(isForceOpen: false);
        GameLoop.RunSeconds(1);
        Assert.IsType<GetRewardPopup>(Assert.Single(Windows.Shown));

        ui.CloseGetRewardPopup();
        Restaurant.RunUntil(Windows.IsOpen<SkinUnlockPopup>);
        ui.CloseSkinUnlockPopup();
        Restaurant.RunUntil(static () => WindowStack.IsScreenFree);
    }

    /// <summary>
    /// No window, the main camera on, the joystick in sight, the cook free to walk and the clock at
    /// normal speed.
    /// </summary>
    static void AssertRestaurantIsBack()
    {
        Assert.Empty(Windows.Shown);
        Assert.NotNull(Camera.Main);
        Assert.True(Singletons.Joystick.Object.Active && !Windows.HoldsCook && Clock.Scale == 1);
    }

    static void AssertButtonsAreInSight(Window window, int width, int height)
    {
        Screen.Resize(width, height);
        GameLoop.RunFrame();
        // Buttons in a ClipArea are left out, since scrolling may bring them into sight.
        foreach (Button button in window.Object.GetAllInChildren<Button>().Where(static button => button.Object.GetInParents<ClipArea>() == null))
        {
            Rect area = button.Object.Get<UiRect>()!.ScreenRect;
            // The far edges may stick out by 1: on a screen 1366 wide 1367 passes. The near edges
            // get no such room.
            bool isInSight = area.X >= 0 && area.Y >= 0 && area.Max.X <= Screen.Size.X + 1 && area.Max.Y <= Screen.Size.Y + 1;
            Assert.True(isInSight, $"{button.Object.Name} of {window.Kind} lies outside {width} x {height}.");
        }
    }

    static void AssertTitleIsFree(Window window)
    {
        // A window without a Ribbon beside its close button passes.
        if (window.CloseButton.Object.Parent!.Find("Ribbon")?.Get<UiRect>() is { } ribbon)
            Assert.False(ribbon.ScreenRect.Overlaps(window.CloseButton.Object.Get<UiRect>()!.ScreenRect), $"The cross of {window.Kind} lies on its ribbon.");
    }

    class PlainWindow : Window
    {
        protected override void Build() => AddFrame("Plain");
    }

    sealed class EmptyWindow : PlainWindow
    {
        public override bool CanOpen => false;
    }

    sealed class BrokenWindow : PlainWindow
    {
        protected override void OnOpen() => throw new InvalidOperationException("No picture.");
    }
}
