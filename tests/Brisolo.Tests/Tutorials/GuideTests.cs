/*
 * Tests the guide that leads a new player from step to step: when a step has a target, when it is
 * skipped, and where its arrow and its text appear on the screen. The constructor begins a
 * restaurant and makes an empty object, place, as a goal that can be put anywhere. Follow swaps in
 * the steps of a test and restarts the guide at its present GuideIndex, so a test that needs a
 * later step sets the index first and supplies enough steps to reach it. PutAt moves the goal
 * beneath a chosen point of the screen.
 */
using Vantrel.Localize;
using Vantrel.Statics;

namespace Brisolo.Tests.Tutorials;

public sealed class GuideTests
{
    readonly SceneObject place;

    /// <summary>
    /// Runs before each test, so none inherits the steps, the index or the goal of another.
    /// </summary>
    public GuideTests()
    {
        Restaurant.Begin();
        place = new SceneObject("Place");
    }

    static GameManager Game => Singletons.gameManager;

    static GuideManager Guide => GuideManager.Instance!;

    /// <summary>
    /// Filtered by IsLive, so that an arrow which is merely kept does not count as shown.
    /// </summary>
    static List<GuideArrowUI> Pointers => Scenes.FindAll<GuideArrowUI>().FindAll(static arrow => arrow.IsLive);

    [Fact]
    public void A_wish_is_shown_when_there_is_money_for_it_and_no_longer()
    {
        PaidArea pad = Game.ZoneTableAreas[0][0];
        // With this price of 10 the target is missing at a Money of 99 and there at 100, so the
        // mark is ten times the number set here. Falling to 40 must take the target away again.
        pad.SetPrice(new() { [ItemType.Money] = 10 });
        Follow(new Guide { transform = place, checkArea = pad });
        Game.Money = 99;
        GameLoop.RunSeconds(0.5f);
        Assert.Null(Guide.Target);

        Game.Money = 100;
        GameLoop.RunSeconds(0.5f);
        Assert.Equal(place, Guide.Target);

        Game.Money = 40;
        GameLoop.RunSeconds(0.5f);
        Assert.Null(Guide.Target);
    }

    [Fact]
    public void The_guide_keeps_out_of_sight_while_a_table_is_paid_and_is_back_when_the_cook_walks_on()
    {
        Restaurant.Furnish();
        PaidArea pad = Game.ZoneTableAreas[0][2];
        Restaurant.Offer(pad, Brisolo.Content.GoalRow.Rooms);
        Guide.GuideIndex = 0;
        Follow(new Guide { transform = pad.Object, checkArea = pad });
        // Exactly the price, so that any payment shows as Money below this value, which is how the
        // test knows that paying has begun.
        long money = Game.Money = pad.WholeMoneyPrice;
        Restaurant.RunUntil(() => Guide.Target != null && PlayerSpot.IsPlayerFree);

        Restaurant.StandAt(pad);
        Restaurant.RunUntil(() => Game.Money < money);
        GameLoop.RunSeconds(0.25f);
        Assert.Null(Guide.Target);

        // Walking off ends the paying, and the same pad has to become the target again without a
        // new call to the guide.
        Game.PlayerEscape();
        Restaurant.RunUntil(() => Guide.Target == pad.Object);
    }

    [Fact]
    public void Whoever_has_it_already_is_led_on()
    {
        // The first step counts as done because place is active. The guide must pass over it to
        // index 1, which is Create_Door.
        Follow(new Guide { transform = new SceneObject("Old"), IsDone = () => place.ActiveInHierarchy }, new Guide { transform = place });
        Assert.Equal(GuideIndex.Create_Door, Guide.GuideIndex);
        Assert.Equal(place, Guide.Target);
    }

    [Fact]
    public void Whoever_carries_burgers_already_is_not_sent_for_more()
    {
        Restaurant.Furnish();
        // The burger is in hand before the step begins, so the guide should find it fulfilled and
        // go on to the counter.
        Restaurant.Carry(ItemType.Burger1, 1);
        Guide.GuideIndex = GuideIndex.PickUp_Coffee1;
        Guide.Active(cameraMove: true);
        GameLoop.RunSeconds(0.5f);
        Assert.Equal(GuideIndex.Put_It_Counter1, Guide.GuideIndex);
    }

    [Fact]
    public void Nobody_is_led_to_a_till_at_which_a_cashier_stands()
    {
        Restaurant.Furnish();
        Counter counter = Scenes.FindObject("Counter1")!.Get<Counter>()!;
        // With a burger on the counter there is something to sell, and the step has a target until
        // the cashier appears.
        counter.StackOf(ItemType.Burger1)!.Fill(1);
        Guide.GuideIndex = GuideIndex.Sell_Coffee;
        Guide.Active(cameraMove: true);
        GameLoop.RunSeconds(0.5f);
        Assert.Equal(counter.sellBoard, Guide.Target);

        counter.workerObject.Active = true;
        GameLoop.RunSeconds(0.5f);
        Assert.Null(Guide.Target);
    }

    [Fact]
    public void A_step_that_can_not_be_shown_keeps_its_place()
    {
        var lost = new SceneObject("Lost");
        Follow(new Guide { transform = place }, new Guide { transform = place, createObject = [lost] });
        // Destroyed after Follow but before its step has its turn, so the second step meets an
        // object that is gone. The index must stay on that step and neither go back nor skip it.
        lost.Destroy();
        GuideManager.Finish(GuideIndex.PickUp_Money);
        GameLoop.RunSeconds(0.5f);
        Assert.Equal(GuideIndex.Create_Door, Guide.GuideIndex);
    }

    /// <summary>
    /// The camera looks across the floor at a slant: 60 along x shows at -45 degrees and 60 along z
    /// at 45. Going back along both is the opposite of the direction between them, hence 180.
    /// </summary>
    [Theory]
    [InlineData(60, 0, -45)]
    [InlineData(0, 60, 45)]
    [InlineData(-60, -60, 180)]
    public void An_arrow_on_the_screen_points_to_what_is_out_of_sight_as_long_as_that_is_allowed(float x, float z, float degrees)
    {
        Restaurant.RunUntil(() => !Singletons.followCamera.IsFocusing, seconds: 20);
        place.Position = Restaurant.Cook.Object.Position + new Vector3(x, 0, z);
        // The second step is there for the hint that raises GuideIndex by one; without it there
        // would be nothing to lead on to.
        Follow(new Guide { transform = place }, new Guide { transform = place, textID = LocaleKey.Create_Table });
        Restaurant.RunFrames(2);
        // The remainder makes angles a full turn apart equal: -180 and 180 differ by -360, which
        // leaves 0.
        Assert.Equal(0, float.Ieee754Remainder(Assert.Single(Pointers).Object.LocalAngles.Z - degrees, 360), 0.5f);

        // The same hint brings it back when it is given once more, and so does the next one.
        foreach (Action hint in (Action[])[Guide.Resume, static () => Guide.GuideIndex++])
        {
            Guide.showGuideArrowUI = false;
            GameLoop.RunFrame();
            Assert.Empty(Pointers);

            hint();
            GameLoop.RunSeconds(0.25f);
            Assert.Single(Pointers);
        }

        // The cook is in view, so his own place needs no pointer.
        Follow(new Guide { transform = Restaurant.Cook.Object });
        GameLoop.RunFrame();
        Assert.Empty(Pointers);
    }

    [Theory]
    [InlineData(720, 1280)]
    [InlineData(1366, 768)]
    public void Behind_a_button_nothing_counts_as_seen_and_the_way_there_is_shown_beside_it(int width, int height)
    {
        Screen.Resize(width, height);
        Restaurant.RunUntil(() => !Singletons.followCamera.IsFocusing, seconds: 20);
        GameLoop.RunSeconds(0.3f);      // the buttons arrange themselves
        Rect gear = Scenes.FindObject("SettingButton")!.Get<UiRect>()!.ScreenRect;
        // The goal is within the screen here, but the button lies over it, so a pointer is still
        // expected.
        PutAt(gear.Center);
        Follow(new Guide { transform = place });
        GameLoop.RunSeconds(0.3f);
        Vector3 tip = Assert.Single(Pointers).Object.Position;
        // The pointer's Y runs against that of the button's rectangle, so its sign is turned
        // before they are compared.
        Assert.False(gear.Contains(new Vector2(tip.X, -tip.Y)));

        PutAt(Screen.Size * new Vector2(0.5f, 0.3f));
        Follow(new Guide { transform = place });
        GameLoop.RunSeconds(0.3f);
        Assert.Empty(Pointers);
    }

    [Theory]
    [InlineData(720, 1280)]
    [InlineData(1366, 768)]
    public void The_hint_makes_way_for_what_it_speaks_of_and_for_any_price(int width, int height)
    {
        Screen.Resize(width, height);
        Restaurant.RunUntil(() => !Singletons.followCamera.IsFocusing, seconds: 20);
        Guide.GuideIndex = GuideIndex.Create_Door;      // the first step has the keys below it
        Guide hint = new() { transform = place, textID = LocaleKey.Create_Table };
        // Puts the goal in the corner of the screen, away from the text, to learn where the text
        // stands when nothing is in its way.
        PutAt(default);
        Follow(hint, hint);
        UiRect text = Scenes.FindObject("GuideText")!.Get<UiRect>()!;
        Vector2 usual = text.ScreenRect.Center;

        PutAt(usual);
        Follow(hint, hint);
        // The rectangle is widened by 40, so the text must leave a margin around the goal and not
        // merely stop covering it.
        Assert.False(text.ScreenRect.Grow(40).Contains(usual));

        // The pad takes over the spot of the goal, and the goal goes to the origin. Now only a
        // price is in the way, and the text must make room for that too.
        PaidArea pad = PaidArea.OnOffer().First();
        (pad.Object.Position, place.Position) = (place.Position, default);
        Follow(hint, hint);
        Assert.False(text.ScreenRect.Contains(usual));
    }

    /// <summary>
    /// After its time the first step keeps the arrow, the second keeps the text and the third loses
    /// both.
    /// </summary>
    [Theory]
    [InlineData(GuideIndex.Put_It_Counter1, true, false)]
    [InlineData(GuideIndex.Sell_Coffee, false, true)]
    [InlineData(GuideIndex.Clean_Table, false, false)]
    public void A_hint_that_was_read_for_three_seconds_may_go(GuideIndex step, bool keepsArrow, bool keepsText)
    {
        Guide.GuideIndex = step;
        // Steps are found by their index, so there must be one more of them than the index of the
        // step.
        Follow([.. Enumerable.Repeat(new Guide { transform = place, textID = LocaleKey.Create_Table }, 1 + (int)step)]);
        SceneObject text = Scenes.FindObject("GuideText")!;
        GameLoop.RunSeconds(4);
        Assert.Equal((true, true), (Guide.showGuideArrowUI, text.ActiveInHierarchy));

        for (int time = 0; time < 2; time++)
        {
            // The three seconds count from here, as the four before have taken nothing away. At
            // 2.9 seconds all is still there, at 3.1 only what the step keeps. The second round
            // shows that a new start of the timer does not bring back what has gone.
            Tweens.Restart(GuideManager.guideTimerId);
            GameLoop.RunSeconds(2.9f);
            Assert.Equal((time == 0 || keepsArrow, time == 0 || keepsText), (Guide.showGuideArrowUI, text.ActiveInHierarchy));
            GameLoop.RunSeconds(0.2f);
            Assert.Equal((keepsArrow, keepsText), (Guide.showGuideArrowUI, text.ActiveInHierarchy));
        }
    }

    [Fact]
    public void After_a_change_of_language_the_hint_is_the_present_one_again()
    {
        Follow(new Guide { transform = place, textID = LocaleKey.Create_Door }, new Guide { transform = place, textID = LocaleKey.Create_Table });
        // Leads on to the second step, so that the hint to come back differs from the one shown
        // first.
        GuideManager.Finish(GuideIndex.PickUp_Money);
        Restaurant.RunFrames(2);
        Label hint = Scenes.FindObject("GuideText")!.GetInChildren<Label>()!;

        LocaleHelper.OnChangeLanguage();
        Guide.FontRefresh();
        // Right after the refresh the label holds some other text; the present hint has to return
        // by itself within two frames.
        Assert.NotEqual(LocaleKey.Create_Table.Locale(), hint.Text);
        Restaurant.RunFrames(2);

        Assert.Equal(LocaleKey.Create_Table.Locale(), hint.Text);
    }

    /// <summary>Moves the goal to the floor that is seen there.</summary>
    void PutAt(Vector2 onScreen)
    {
        Ray sight = Camera.Main!.RayAt(onScreen);
        // Follows the ray to height 0. From a height of 20 with a direction of -0.5 in Y it goes
        // 40 lengths along, and 20 - 20 = 0. A level ray would divide by zero.
        place.Position = sight.Origin - (sight.Direction * sight.Origin.Y / sight.Direction.Y);
    }

    /// <summary>
    /// Leaves GuideIndex alone, so the step at the present index is shown. The guide is switched
    /// off before it is switched on, so that it lets go of the step before, and two frames let the
    /// change reach the screen.
    /// </summary>
    static void Follow(params Guide[] steps)
    {
        Game.CurStage.Guide = steps;
        Game.GuideInActiveEvent?.Invoke();
        Game.GuideActiveEvent?.Invoke(true);
        Restaurant.RunFrames(2);
    }
}
