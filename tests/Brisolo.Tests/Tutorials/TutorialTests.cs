/*
 * Drives tutorials in a running restaurant: a test makes one due, presses what the hand points at,
 * and checks that it ends marked, or unmarked where it could not go on. Follow does the pressing
 * and proves at each step that nothing else can be pressed. Teach starts a tutorial at once, while
 * other tests clear its mark and let the game bring it up. The restaurant and the tutorials are
 * global state behind Singletons and TutorialManager, so a test has to open a restaurant before it
 * touches either.
 */
using Brisolo.Scripting;
using Brisolo.Tests.Play;
using Brisolo.Tests.Save;
using Game.StaffRoom;
using Game.Tutorial;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Tutorials;

public sealed class TutorialTests : IDisposable
{
    /// <summary>
    /// Used where a test begins from a path; a second Begin on the same path then has to find what
    /// the first one saved.
    /// </summary>
    readonly SaveFolder folder = new();
    /// <summary>
    /// Counts the runs of the action that OpenWithDelivery puts behind the delivery button.
    /// </summary>
    int deliveries;

    static GameManager Game => Singletons.gameManager;

    static UIManager Ui => Singletons.uiManager;

    public void Dispose() => folder.Dispose();

    [Fact]
    public void The_hand_leads_to_the_first_helper_once_and_leaves_the_buttons_as_they_were()
    {
        Begin(folder.Path);
        Furnish();
        Unlock(0);
        RunUntil(() => ByName.Pressable.Contains(StaffDoor.ButtonName));
        // The list and the place read next are compared again after the tutorial, so the new
        // button gets a second to settle before they are taken.
        GameLoop.RunSeconds(1);
        SceneObject button = Ui.Places.Left.Find(StaffDoor.ButtonName)!;
        (string[] before, Rect place) = (ByName.Pressable, button.Get<UiRect>()!.ScreenRect);

        Teach(ETutorialType.StaffRoom);
        Follow(StaffDoor.ButtonName, "Staff1GetButton");
        // Follow ends with its last press; the newcomer plays on through whatever remains until he
        // may walk again.
        Players.Newcomer().PlayUntil(() => PlainPlayer.MayWalk, seconds: 20);

        Assert.True(StaffRoomManager.CurStageStaff[0].IsUnlock);
        Assert.Equal(before, ByName.Pressable);
        Assert.Equal(place, button.Get<UiRect>()!.ScreenRect);
        // The second start on the same path shows that the mark is kept in the save, and three
        // seconds give the tutorial time to come up again wrongly.
        GameLoop.Quit();
        Begin(folder.Path);
        GameLoop.RunSeconds(3);
        Assert.Equal((true, false), (TutorialManager.IsCompleteTutorial(ETutorialType.StaffRoom), TutorialManager.IsPlaying));
    }

    [Fact]
    public void The_counter_lets_a_look_be_taken_only_after_all_three_were_tried()
    {
        Open();
        // With the mark cleared first, the check at the end passes only if the tutorial sets it
        // again.
        TutorialManager.SetCompleteTutorial(ETutorialType.Counter, isComplete: false);
        CounterNode counter = Game.ZoneNodes[0].OfType<CounterNode>().First();
        // Nothing starts the tutorial by hand here: finishing the upgrade pad from a count of 2
        // has to bring it up.
        counter.upgradeCount = 2;
        counter.upgradeArea!.CreateForCheat();

        Follow("Look1Card", "Look2Card", "Look3Card");
        RunFrames(3);

        Assert.True(TutorialManager.IsCompleteTutorial(ETutorialType.Counter));
        // At each of the three looks Follow saw a single pressable control, so this button was
        // still shut then.
        Assert.Contains("JewelLookButton", ByName.Pressable);
    }

    [Fact]
    public void The_new_map_is_opened_and_the_own_restaurant_found_on_it()
    {
        Open();
        TutorialManager.SetCompleteTutorial(ETutorialType.WorldMap, isComplete: false);
        Game.OpenWorldMapButton(isLoadReward: false);

        Follow("WorldMapButton", "Stage1Pin");
        Players.Newcomer().PlayUntil(() => PlainPlayer.MayWalk, seconds: 20);

        Assert.True(TutorialManager.IsCompleteTutorial(ETutorialType.WorldMap));
    }

    [Fact]
    public void The_hand_waits_until_the_camera_is_back_from_the_tour_that_follows_a_welcome()
    {
        Open();
        TutorialManager.SetCompleteTutorial(ETutorialType.WorldMap, isComplete: false);
        Game.OpenWorldMapButton(isLoadReward: false);
        // The tutorial must be waiting before the window opens and the camera leaves, or there
        // would be no hand to hold back.
        RunUntil(static () => TutorialManager.WaitingCount > 0);
        Ui.Windows.Open<OfflineRewardView>();
        Singletons.followCamera.Focus(Game.ZoneNodes[0][0]!.Object);
        GameLoop.RunSeconds(1);
        Ui.Windows.Close<OfflineRewardView>();

        // Stops on the first frame in which the hand points, so the check below sees the camera at
        // that very moment.
        RunUntil(static () => TutorialManager.PointedAt != null);

        Assert.False(Singletons.followCamera.IsFocusing);
    }

    [Theory]
    [InlineData(ETutorialType.RollingOffer, "RollingOfferButton", "Box1GetButton")]
    [InlineData(ETutorialType.Roulette, "RouletteButton", "RouletteGetButton")]
    [InlineData(ETutorialType.Delivery, "DeliveryButton")]
    public void The_hand_explains_a_small_event_from_its_new_button_to_its_first_gift(ETutorialType type, params string[] controls)
    {
        Open("AB_RL_TC=99", "AB_DV_TC=99");
        TutorialManager.SetCompleteTutorial(type, isComplete: false);
        // All three buttons are brought in for each row, so the hand has to pick the one whose
        // mark was cleared.
        Ui.OpenRollingOfferButtonUI(isAnimation: true);
        Ui.ActiveRouletteBtn(true);
        Ui.OpenDeliveryButtonUI(isAnimation: true);

        Follow(controls);
        Players.Newcomer().PlayUntil(() => PlainPlayer.MayWalk, seconds: 30);

        Assert.Equal((true, false), (TutorialManager.IsCompleteTutorial(type), TutorialManager.IsPlaying));
    }

    [Fact]
    public void What_had_no_turn_in_one_restaurant_is_explained_in_the_next()
    {
        Begin(folder.Path);
        foreach (int stageId in (int[])[1, 2])
        {
            // Stage 1 is left as soon as it has loaded, which leaves its tutorials no time to play
            // there.
            Assert.True(Game.StageChange(stageId));
            RunUntil(static () => !Game.isLoading);
        }

        // The wait is itself the check, as no assertion follows it.
        RunUntil(static () => TutorialManager.IsPlayingType(ETutorialType.RollingOffer));
    }

    [Fact]
    public void The_end_of_one_tutorial_starts_the_next_that_waits()
    {
        OpenWithDelivery();
        Unlock(0);
        Teach(ETutorialType.Delivery);
        TutorialManager.SetCompleteTutorial(ETutorialType.StaffRoom, isComplete: false);
        // Start gives false because the delivery lesson is running; the staff room has to wait and
        // come up by itself afterwards.
        Assert.False(TutorialManager.Start(ETutorialType.StaffRoom));

        // The first press runs the counting action and takes the delivery lesson to its end; the
        // hand can reach the door only if the waiting lesson then starts.
        Follow("DeliveryButton", StaffDoor.ButtonName);

        Assert.Equal(1, deliveries);
    }

    [Theory]
    [InlineData("the button goes")]
    [InlineData("the press leads nowhere")]
    [InlineData("the restaurant is left")]
    public void A_tutorial_that_cannot_go_on_ends_unmarked_and_frees_the_screen(string accident)
    {
        OpenWithDelivery();
        Teach(ETutorialType.Delivery);
        RunUntil(() => TutorialManager.PointedAt != null);

        // Null takes the button's action away; the other two accidents get an action that does
        // nothing, so a press would never play the next step.
        Ui.FeatureButtons.Delivery.Opens = accident == "the button goes" ? null : static () => { };
        if (accident == "the press leads nowhere")
            Follow("DeliveryButton");
        if (accident == "the restaurant is left")
            Game.StageChangeCheat(1);

        // Waits for the queue too, since a tutorial put back there would start again later.
        RunUntil(() => !TutorialManager.IsPlaying && TutorialManager.WaitingCount == 0);
        Assert.False(TutorialManager.IsCompleteTutorial(ETutorialType.Delivery));
        // The cook may still be held, but only while some popup is open to account for it.
        Assert.False(Ui.Windows.HoldsCook && Ui.OpenPopupCount == 0);
    }

    [Fact]
    public void Whoever_leaves_the_window_of_a_lesson_has_his_screen_back_at_once()
    {
        Open();
        TutorialManager.SetCompleteTutorial(ETutorialType.StaffRoom, isComplete: false);
        Unlock(0);
        Follow(StaffDoor.ButtonName);
        // The lesson has to be inside the window before that is closed, or the test would only
        // close the way to it.
        RunUntil(static () => TutorialManager.PointedAt?.Name == "Staff1GetButton");

        Ui.Windows.Top!.Close();
        GameLoop.RunSeconds(0.5f);

        Assert.False(TutorialManager.IsPlaying);
        Assert.Contains(StaffDoor.ButtonName, ByName.Pressable);
    }

    [Fact]
    public void The_hand_steps_aside_for_a_window_that_cannot_wait_and_comes_back()
    {
        OpenWithDelivery();
        Teach(ETutorialType.Delivery);
        RunUntil(() => TutorialManager.PointedAt != null);

        // This window opens over a pointing hand; for five seconds the delivery button may not be
        // pressable, and after the close Follow needs it to be the only one that is.
        Ui.Windows.Open<SaveLostView>();
        GameLoop.RunSeconds(5);
        Assert.DoesNotContain("DeliveryButton", ByName.Pressable);
        Ui.Windows.PressClose();

        Follow("DeliveryButton");
    }

    [Theory]
    [InlineData(true, 0, 0, false)]
    [InlineData(true, 95, 0, false)]
    [InlineData(true, 80, 80, true)]
    [InlineData(false, 95, 45, false)]
    [InlineData(false, 0, 55, true)]
    public void The_dim_takes_every_press_but_those_in_its_hole(bool isRound, float x, float y, bool isTaken)
    {
        Open();
        UpdateTransparentPartShader dim = UpdateTransparentPartShader.AlwaysOnTopCanvas(Color.Black);
        dim.image.IsRound = isRound;
        // The hole has its middle at (50, 100) and measures 200 by 100, so it reaches 100 to
        // either side and 50 up and down.
        dim.Focus(new Vector2(50, 100), new Vector2(200, 100));

        // Screen y runs downwards, hence the minus. In the square hole (95, 45) lies within 100
        // and 50 and passes through, while (0, 55) is 5 beyond the edge and hits the dim.
        Assert.Equal(isTaken, CanvasInput.TopmostAt((Screen.Size / 2) + new Vector2(50 + x, -100 - y)) == dim.Object);
    }

    [Fact]
    public void The_hand_stays_when_the_pad_under_the_cook_is_finished_while_it_points()
    {
        OpenWithDelivery();
        Teach(ETutorialType.Delivery);
        RunUntil(static () => TutorialManager.PointedAt != null);

        PaidArea pad = Game.ZoneTableAreas[0][2];
        // A pad is offered and finished while the hand points; five seconds leave room for
        // whatever that sets off to disturb it.
        Offer(pad, Brisolo.Content.GoalRow.Rooms);
        pad.CreateForCheat();
        GameLoop.RunSeconds(5);

        Follow("DeliveryButton");
    }

    /// <summary>
    /// Works only while no other tutorial runs, since Start gives false then and the assertion
    /// fails.
    /// </summary>
    static void Teach(ETutorialType type)
    {
        TutorialManager.SetCompleteTutorial(type, isComplete: false);
        Assert.True(TutorialManager.Start(type));
    }

    /// <summary>Each must in turn be all that can be pressed, with no way round it by Esc or on foot.</summary>
    static void Follow(params string[] controls)
    {
        foreach (string name in controls)
        {
            RunUntil(() => TutorialManager.PointedAt?.Name == name, seconds: 15);
            GameLoop.RunSeconds(1);
            (Window? window, Vector3 place) = (Ui.Windows.Top, Cook.Object.Position);
            // Tries Esc and the stick before the proper press; neither the top window nor the
            // cook's position may change.
            Ui.Windows.PressClose();
            PushStick(1, 0, seconds: 0.2f);
            Assert.Equal((window, place), (Ui.Windows.Top, Cook.Object.Position));
            Assert.Equal([name], ByName.Pressable);

            var finger = new Finger();
            finger.Press(TutorialManager.PointedAt!);
            // The press is spread over frames: the game runs one for each step until the finger
            // has no more to do.
            while (finger.Move())
                GameLoop.RunFrame();
        }
    }

    /// <summary>
    /// Puts a plain action in place of what the delivery button opens: it counts the press and
    /// plays step 1 of the lesson, so tests can follow the lesson without the real window.
    /// </summary>
    void OpenWithDelivery()
    {
        Open("AB_DV_ACT=0", "AB_DV_TC=0");
        Ui.OpenDeliveryButtonUI(isAnimation: false);
        Ui.FeatureButtons.Delivery.Opens = () =>
        {
            deliveries++;
            TutorialManager.Play(ETutorialType.Delivery, 1);
        };
    }
}
