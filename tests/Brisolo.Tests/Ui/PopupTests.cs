namespace Brisolo.Tests.Ui;

public class PopupTests
{
    readonly PopupView popups;
    readonly SceneObject window;
    readonly SceneObject closeButton;
    bool isBusy = true;
    int opened;

    public PopupTests()
    {
        Restaurant.Open();
        Singletons.followCamera.AddCover(() => isBusy);
        popups = Singletons.uiManager.PopupView;
        window = popups.Layer.AddPanel("Gift").Object;
        closeButton = window.AddPanel("Close").Object;
        window.Active = false;
        popups.Add(EPopupView.GET_REWARD, new Popup(window) { CloseButton = closeButton });
    }

    [Fact]
    public void A_window_waits_until_the_screen_is_free_and_opens_once()
    {
        popups.Open(EPopupView.GET_REWARD, complete: () => opened++);
        popups.Open(EPopupView.GET_REWARD, complete: () => opened++);
        GameLoop.RunSeconds(1);
        Assert.False(window.Active);

        isBusy = false;
        GameLoop.RunSeconds(0.5f);
        Assert.True(window.Active && popups.IsActiveAnyone);
        Assert.False(closeButton.Active);
        Assert.Equal(1, opened);
        Assert.False(Singletons.followCamera.IsEnableFocus);

        GameLoop.RunSeconds(1);
        Assert.True(closeButton.Active);
    }

    [Fact]
    public void Who_asks_for_a_window_gets_it_at_once()
    {
        popups.Open(EPopupView.GET_REWARD, isStack: true, complete: () => opened++);
        popups.Open(EPopupView.NOADS, isStack: true, complete: () => opened++);

        Assert.True(window.Active);
        Assert.Equal(2, opened);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_window_that_was_closed_before_its_turn_does_not_open(bool isEverythingClosed)
    {
        popups.Open(EPopupView.GET_REWARD, complete: () => opened++);
        if (isEverythingClosed)
            popups.AllClose();
        else
            popups.Close(EPopupView.GET_REWARD);
        isBusy = false;
        GameLoop.RunSeconds(1);

        Assert.False(window.Active);
        Assert.Equal(0, opened);
    }

    [Fact]
    public void The_game_goes_on_when_a_window_is_broken()
    {
        popups.Add(EPopupView.CLEANER, new BrokenPopup(window));
        popups.Open(EPopupView.CLEANER, isStack: true, complete: () => opened++);

        Assert.Equal(1, opened);
        ErrorLog.Expect("No picture.");
    }

    [Fact]
    public void A_screen_of_its_own_hides_the_restaurant_until_it_is_closed()
    {
        SceneObject shop = Kit.AddScreen("Shop");
        popups.Add(EPopupView.SKIN, new FullScreenPopup(shop, EContents.SkinShop));
        popups.Open(EPopupView.SKIN, isStack: true);
        Assert.Null(Camera.Main);
        Assert.Equal(1, ContentsStack.Count);

        popups.Close(EPopupView.SKIN);
        Assert.NotNull(Camera.Main);
        Assert.Equal(0, ContentsStack.Count);
        Assert.True(Singletons.Joystick.Object.Active);
    }

    sealed class BrokenPopup(SceneObject view) : Popup(view)
    {
        public override void Open(int stageId) => throw new InvalidOperationException("No picture.");
    }
}
