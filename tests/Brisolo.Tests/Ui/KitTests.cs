/*
 * Checks the interface that Kit builds and what lies over it: price buttons, cards, edge buttons,
 * toasts and the transition doors. Each test starts from a freshly opened restaurant with a screen
 * of its own, sets singletons directly and steps the game by hand. Layout is judged by screen
 * rectangles, which AreaOf reads once frames have run.
 */
using Brisolo.Content;
using Rv;
using Vantrel.Statics;
using Vantrel.Util.STM;

namespace Brisolo.Tests.Ui;

public class KitTests
{
    readonly SceneObject screen;

    public KitTests()
    {
        Restaurant.Open();
        screen = Kit.AddScreen("Sample");
    }

    static GameManager Game => Singletons.gameManager;

    /// <summary>
    /// Each purse holds 10, so a price of 11 is too much. One unusable jewel leaves 9 to spend: the
    /// price of 10 is refused though the face stays yellow.
    /// </summary>
    [Theory]
    [InlineData(ECurrencyType.Money, 10, "Green", true, 0)]
    [InlineData(ECurrencyType.Money, 11, "Gray", false, 0)]
    [InlineData(ECurrencyType.Money, -1, "Green", false, 0)]    // the highest level
    [InlineData(ECurrencyType.Jewel, 10, "Yellow", true, 0)]
    [InlineData(ECurrencyType.Jewel, 10, "Yellow", false, 1)]
    [InlineData(ECurrencyType.Token, 10, "Pink", true, 0)]
    [InlineData(ECurrencyType.Token, 11, "Pink", false, 0)]
    [InlineData(ECurrencyType.AD, 0, "Blue", true, 0)]
    [InlineData(ECurrencyType.Ticket, 0, "Gray", false, 0)]
    public void A_price_button_follows_the_purses_and_acts_only_once_it_is_paid(
        ECurrencyType currency, int price, string face, bool isBought, int unusableJewels)
    {
        bool hasActed = false;
        CurrencyButtonView button = screen.AddPriceButton("Buy");
        // Priced before the purses are filled, so the face has to follow a later change of the
        // purses.
        button.Set(currency, price, () => hasActed = true);
        (Game.UnusableJewel, Game.Money, Game.Jewel, Game.Token) = (unusableJewels, 10, 10, 10);
        Assert.Same(Pictures.Get($"Btn_{face}2"), button.Button.Face!.Get<Image>()!.Picture);

        button.Button.Click();
        // The purses add up to 30; a sale takes the price from that sum, a refusal leaves it
        // whole.
        Assert.Equal((isBought, isBought ? 30 - price : 30), (hasActed, Game.Money + Game.Jewel + Game.Token));
    }

    [Fact]
    public void A_card_grows_with_its_text_which_takes_what_the_button_leaves()
    {
        SceneObject column = screen.AddColumn("Column").GetOrAdd<UiRect>().Sized(500, 0).Object;
        SceneObject card = column.AddRowCard("Card");
        Label text = card.AddColumn("Texts").AddParagraph("Text", string.Concat(Enumerable.Repeat("漢堡", 30)));
        CurrencyButtonView button = card.AddPriceButton("Buy");
        SceneObject next = column.AddCard("Next");
        GameLoop.RunFrame();

        // The text has to be taller than the button, or the card's height would prove nothing
        // about the text.
        Assert.True(text.PreferredSize.Y > AreaOf(button.Object).Height && AreaOf(card).Height > text.PreferredSize.Y);
        Assert.True(AreaOf(text.Object).Max.X < AreaOf(button.Object).X && AreaOf(button.Object).Max.X < AreaOf(card).Max.X);
        Assert.True(AreaOf(card).Max.Y < AreaOf(next).Y);
    }

    [Fact]
    public void However_many_buttons_and_boosts_join_the_edges_none_lies_on_another()
    {
        HudPlaces places = Singletons.uiManager.Places;
        List<SceneObject> things = [];
        foreach ((SceneObject column, int count) in new[] { (places.Left, 9), (places.Right, 12), (places.Boosts, 6) })
            things.AddRange(Enumerable.Range(0, count).Select(_ => column.AddHudButton("Button", "IconGift", () => { }).Object));
        Singletons.uiManager.OnlineRewardUIOpen();
        things.Add(Scenes.FindObject("OnlineReward")!);
        GameLoop.RunSeconds(0.5f);

        // The single match is the thing itself. Rectangles that merely touch share no width or
        // height and don't count; an empty one fails, as it doesn't even meet itself.
        Assert.All(things, thing => Assert.Single(things, other => AreaOf(thing).Intersect(AreaOf(other)) is { Width: > 0, Height: > 0 }));
    }

    [Fact]
    public void A_new_toast_takes_the_place_of_the_old_one_and_gets_its_full_time()
    {
        List<string> done = [];
        SimpleToastMessage.Show("First", () => done.Add("First"));
        GameLoop.RunSeconds(1);
        SimpleToastMessage.Show("Second", () => done.Add("Second"));
        // Second has now been up for 2.4 seconds, but 3.4 have passed since First. A toast that
        // inherited the old clock would have finished already.
        GameLoop.RunSeconds(2.4f);
        Assert.Empty(done);

        GameLoop.RunSeconds(0.2f);
        // Second stands alone in the list: replacing a toast also drops the callback of the old
        // one.
        Assert.Equal(["Second"], done);
    }

    [Fact]
    public void A_toast_makes_way_for_a_video_and_is_back_after_it()
    {
        bool isDone = false;
        SimpleToastMessage.Show("Notice", () => isDone = true);
        GameLoop.RunSeconds(1);
        Assert.True(IsSeen());

        AD.OpenVideo(AD.AdNames.double_mfzs, static () => { });
        GameLoop.RunSeconds(VideoCard.Seconds - 0.5f);
        Assert.False(IsSeen());

        Restaurant.RunUntil(static () => !AD.isVideoShowing);
        Restaurant.RunFrames(2);
        // The callback is still outstanding, so the video hid the toast without finishing it.
        Assert.True(IsSeen() && !isDone);

        static bool IsSeen() => Canvas.Shown.Any(static canvas => canvas.Object.Name == "Toast");
    }

    [Fact]
    public void Doors_that_are_still_shutting_do_not_open_and_they_move_while_the_game_stands_still()
    {
        TransitionManager doors = Singletons.transitionManager;
        Clock.Scale = 0;
        doors.TransitionClose(isEventMap: false);
        // Asked for while the doors are closing, this opening is dropped: 90 frames later they
        // still count as in transition.
        doors.TransitionOpen(isEventMap: false);
        Restaurant.RunFrames(90);
        Assert.True(doors.isTransitioning);

        // Now that the doors are shut the same request works, and it ends within 35 frames with
        // the clock scale still at 0.
        doors.TransitionOpen(isEventMap: false);
        Restaurant.RunFrames(35);
        Assert.False(doors.isTransitioning);
    }

    static Rect AreaOf(SceneObject thing) => thing.Get<UiRect>()!.ScreenRect;
}
