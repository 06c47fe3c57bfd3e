/*
 * Covers what a new player meets first: the hint that shows how to walk, the first pad, the
 * pictures on the pads and the order balloon. Begin starts a new game, in which the hint appears
 * within five seconds, while Open gives a restaurant that has been played, without a hint. The
 * tests then run the global game loop by seconds or until a condition holds.
 */
using Brisolo.Content;
using Brisolo.Game.UI;

namespace Brisolo.Tests.Ui;

public class FirstMinuteTests
{
    static SteeringHint Hint => Scenes.Find<SteeringHint>()!;

    [Fact]
    public void The_hint_makes_way_for_a_window_and_comes_back_after_it()
    {
        Restaurant.Begin();
        GameLoop.RunSeconds(5);
        Singletons.uiManager.Windows.Open<SettingView>();
        GameLoop.RunSeconds(1);
        Assert.False(Hint.IsShown);

        Singletons.uiManager.Windows.CloseAll();
        GameLoop.RunSeconds(1);
        Assert.True(Hint.IsShown);
    }

    [Fact]
    public void A_new_player_is_shown_how_to_walk_until_he_drags_right_across_the_hint()
    {
        Restaurant.Begin();
        GameLoop.RunSeconds(5);
        Assert.True(Hint.IsShown);

        var onHint = new Vector2(Screen.Size.X / 2, Screen.Size.Y - 150);
        // Two places make a drag: the pointer goes down on the hint and moves 30 to the left while
        // held.
        foreach (Vector2 place in new[] { onHint, onHint - new Vector2(30, 0) })
        {
            Input.FeedPointer(place, isDown: true);
            Restaurant.RunFrames(3);
        }

        Input.FeedPointer(onHint, isDown: false);
        // Waits as long as the hint took to appear at first, so one that only hid for the drag
        // would be back.
        GameLoop.RunSeconds(5);
        Assert.False(Hint.IsShown);
    }

    [Fact]
    public void Whoever_has_played_before_gets_no_hint()
    {
        Restaurant.Open();
        GameLoop.RunSeconds(1);
        Assert.False(Hint.IsShown);
    }

    [Fact]
    public void A_foot_on_the_rim_of_the_first_pad_opens_the_door()
    {
        Restaurant.Begin();
        Restaurant.RunUntil(() => PlayerSpot.IsPlayerFree, seconds: 20);
        // Single also checks that a new game offers exactly one pad.
        PaidArea pad = PaidArea.OnOffer().Single();
        // Gives the exact price, so one payment empties the purse and finishes the pad.
        Singletons.gameManager.Money = pad.MoneyOwed;
        // Stands the cook 1.2 off the middle, so the pad has to notice him at its rim.
        Restaurant.Cook.ThisAgent.Warp(pad.Object.Position + new Vector3(0, 0, -1.2f));
        Restaurant.RunUntil(() => pad.TimesPaid == 1);
    }

    [Fact]
    public void Every_pad_that_builds_shows_something_of_its_own()
    {
        Restaurant.Begin();
        PaidArea[] pads = [.. Singletons.gameManager.CurStage.Object.GetAllInChildren<PaidArea>(includeHidden: true).Where(pad => pad is not GradeArea)];
        Assert.NotEmpty(pads);
        // A pad needs a picture; the picture may lack a model, but a model that is built may not
        // be empty.
        Assert.All(pads, pad => Assert.True(PadPicture.Of(pad) is { } picture && picture.Model?.Invoke() is not { Indices.Length: 0 }, pad.Object.Name));
    }

    [Fact]
    public void An_order_balloon_shows_each_food_and_shrinks_with_its_order()
    {
        Restaurant.Open();
        var place = new SceneObject("Place");
        var balloon = new OrderBalloon(place, "Order");
        UiRect body = place.Find("Order/Balloon")!.Get<UiRect>()!;
        // Two of one food still take one line, as the balloon grows by kinds and not by number.
        Dictionary<ItemType, int> burger = new() { [ItemType.Burger1] = 2 };
        balloon.ShowOver(default, burger);
        float oneLine = body.Size.Y;

        balloon.ShowOver(default, new(burger) { [ItemType.Money] = 1 });
        Assert.True(body.Size.Y > oneLine);
        Assert.Equal(
            [Pictures.Of(ItemType.Burger1), Pictures.Of(ItemType.Money)],
            body.Object.GetAllInChildren<Image>().Where(static image => image.Object.Name == "Food").Select(static food => food.Picture));
        // Write changes the order without placing the balloon anew, and the height must still go
        // back to one line.
        balloon.Write(burger);
        Assert.Equal(oneLine, body.Size.Y);
    }
}
