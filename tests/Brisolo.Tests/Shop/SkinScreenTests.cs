/*
 * Tests the screens on which skins are looked at, bought, earned by videos and put on, mostly by
 * clicking named buttons in a running game. AB_SKIN_UI picks the screen: 2 opens SkinRoomView and
 * 0 opens SkinView. Most cases start a game, call LookAt to open the screen and choose a card,
 * click, and then read the purses, the skin manager or the cook. Skin ids count from 1 and
 * SelectedSkinIndex from 0, so skin 12 has index 11.
 */
using Brisolo.Content;
using Brisolo.Scripting;
using Brisolo.Shop;
using Brisolo.Tests.Play;
using Brisolo.Tests.Save;
using Game.Tutorial;
using Vantrel.Statics;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Shop;

public class SkinScreenTests
{
    static GameManager Game => Singletons.gameManager;

    static UIManager Ui => Singletons.uiManager;

    static SkinManager Skins => Singletons.skinManager;

    /// <summary>
    /// Single throws unless exactly one skin screen is open, so a screen opened twice fails here.
    /// </summary>
    static SkinScreen Shown => Ui.Windows.Shown.OfType<SkinScreen>().Single();

    /// <summary>
    /// With one coin too few in each purse the sale must fail. Then the three purses hold the price
    /// each, and two presses may take it once: 3 prices less 1 leaves 2, whichever purse pays.
    /// </summary>
    [Theory]
    [InlineData("AB_SKIN_UI=2", 12, 1)]
    [InlineData("AB_SKIN_UI=1", 13, 0)]
    [InlineData("AB_SKIN_UI=0", 14, 3)]
    [InlineData("AB_SKIN_UI=2", 15, 1)]
    public void A_skin_is_paid_once_put_on_when_the_screen_closes_and_worn_after_a_restart(string mode, int id, int tenthsFaster)
    {
        using var folder = new SaveFolder();
        Begin(folder.Path, mode);
        Furnish();
        GameLoop.RunSeconds(0.25f);
        float speed = Cook.MoveSpeed;
        Skin skin = Skin.Data[id - 1];
        LookAt(id);

        SetPurses(skin.cost_value - 1);
        Press($"Skin{id}PriceButton");
        Assert.False(Skins.HasSkin(id));

        SetPurses(skin.cost_value);
        Press($"Skin{id}PriceButton");
        Press($"Skin{id}PriceButton");
        Assert.Equal(2 * skin.cost_value, Game.MainMoney + Game.Jewel + Game.Token);
        Assert.False(WearsIt());
        Ui.Windows.CloseAll();
        Assert.True(WearsIt());

        GameLoop.RunFrame();
        folder.Restart();
        Begin(folder.Path, mode);
        Assert.Equal((id - 1, true), (Skins.SelectedSkinIndex, Skins.HasSkin(id)));
        Assert.True(WearsIt());
        Assert.Equal(speed + (tenthsFaster / 10f), Cook.MoveSpeed, 0.001f);

        static void SetPurses(long amount) => Game.MainMoney = Game.Jewel = Game.Token = amount;

        // The hat is enough to tell the outfit, since SkinTests holds that no two outfits share
        // one.
        bool WearsIt() => Cook.ModelTransform!.Get<PersonView>()!.Worn.Contains(PersonPart.Get("Hat", Outfits.Of(id - 1).Hat!, isCloseUp: false));
    }

    /// <summary>
    /// The screen is still open when the game is killed, so the choice, the video count and the
    /// alarm flag must have been stored without the closing that puts a skin on. Index 1 is skin 2.
    /// </summary>
    [Fact]
    public void What_was_put_on_and_watched_in_the_dressing_room_stays_when_the_game_ends_there()
    {
        using var folder = new SaveFolder();
        Begin(folder.Path);
        Furnish();
        GameLoop.RunSeconds(0.25f);
        LookAt(12);
        Videos.Play(static () => Press("Skin12VideoButton"));
        Skins.Unlock(2, isNeedSave: true);
        LookAt(2);
        Press("EquipSkinButton");
        GameLoop.RunSeconds(2);

        folder.KillAndStart();
        Assert.Equal((1, 1, true), (Skins.SelectedSkinIndex, Game.SkinRvCount[12], Skins.IsUnlockedForAlarm));
    }

    /// <summary>
    /// Skin 12 takes three videos, and each missing one costs 3 jewels. After one video the other
    /// two take all 6; after three the skin is owned and the jewel press costs nothing. The video
    /// count is dropped once the skin is owned.
    /// </summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(3, 6)]
    public void Videos_add_up_and_jewels_pay_for_those_that_are_left(int videos, int jewelsLeft)
    {
        Open();
        Game.Jewel = 6;
        LookAt(12);

        for (int video = 0; video < videos; video++)
            Videos.Play(static () => Press("Skin12VideoButton"));
        Press("Skin12JewelButton");

        Assert.Equal((true, jewelsLeft, 0), (Skins.HasSkin(12), (int)Game.Jewel, Game.SkinRvCount.Count));
    }

    [Theory]
    [InlineData("AB_SKIN_UI=2", 9, "FreeSkinGetButton")]
    [InlineData("AB_SKIN_UI=0", 9, "Skin9PriceButton")]
    [InlineData("AB_SKIN_UI=2", 13, "Skin13PriceButton Skin13VideoButton")]
    [InlineData("AB_SKIN_UI=2", 14, "Skin14PriceButton Skin14VideoButton Skin14JewelButton")]
    [InlineData("AB_SKIN_UI=0", 14, "Skin14PriceButton Skin14VideoButton")]
    [InlineData("AB_SKIN_UI=2", 15, "Skin15PriceButton")]
    [InlineData("AB_SKIN_UI=2", 19, "")]
    public void A_locked_skin_offers_only_its_own_ways(string mode, int id, string buttons)
    {
        Open(mode);
        LookAt(id);

        // The first letters F and E let in the free and the equip button, whose names carry no id.
        // The prefix test suits these ids, but Skin1 would also match Skin12.
        IEnumerable<string> offered = ByName.Pressable
            .Where(name => name.EndsWith("Button", StringComparison.Ordinal)
                && (name.StartsWith($"Skin{id}", StringComparison.Ordinal) || name[0] is 'F' or 'E'));
        Assert.Equal(buttons, string.Join(' ', offered));
    }

    /// <summary>
    /// Without a shop skin 15 has a price button, as the table above shows; with TestShop in place
    /// that button gives way to one that leads to the store.
    /// </summary>
    [Fact]
    public void Where_the_subscription_is_sold_its_skin_is_had_only_with_it()
    {
        Open();
        StoreSide.Current = new TestShop();
        LookAt(15);
        Assert.False(Shopper.Sees("Skin15PriceButton"));

        Press("Skin15StoreButton");
        Assert.True(Ui.Windows.IsOpen<StoreView>());
    }

    [Fact]
    public void The_plain_player_follows_the_hand_to_the_free_skin_and_leaves_in_it()
    {
        Open();
        TutorialManager.SetCompleteTutorial(ETutorialType.SkinRoom, isComplete: false);
        Ui.SkinShopOpen(isForceOpen: true);
        RunUntil(static () => TutorialManager.PointedAt != null);

        var player = new PlainPlayer(Habits.Plain);
        player.PlayUntil(static () => Skins.HasSkin(9) && Ui.Windows.Shown.Count == 0, 20);

        Assert.Equal((8, false, true), (Skins.SelectedSkinIndex, Skins.IsUnlockedForAlarm, TutorialManager.IsCompleteTutorial(ETutorialType.SkinRoom)));
    }

    /// <summary>
    /// The cook is left standing on the mat after the close, and for four seconds the screen must
    /// not come back. The last check also passes when no window is open.
    /// </summary>
    [Theory]
    [InlineData("AB_SKIN_UI=2", typeof(SkinRoomView))]
    [InlineData("AB_SKIN_UI=0", typeof(SkinView))]
    public void The_mat_of_the_dressing_room_opens_the_screen_once_for_each_visit(string mode, Type screen)
    {
        Scripting.Script.Run("until loading = false\ncheat BuildAllCheat", switches: mode);
        Assert.True(GameFeatures.Get<SkinDoor>().HasButton);

        StandAt(Game.SkinRoomArea!.skinRoom);
        RunUntil(() => Ui.Windows.Top?.GetType() == screen && !Singletons.transitionManager.isTransitioning, seconds: 20);
        Ui.Windows.PressClose();
        GameLoop.RunSeconds(4);

        Assert.IsNotAssignableFrom<SkinScreen>(Ui.Windows.Top);
    }

    /// <summary>The cook pays where the mat will lie.</summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(2, false)]
    public void Only_the_first_dressing_room_shows_itself_to_whoever_has_just_paid_for_it(int stageId, bool opens)
    {
        EnterStage(stageId);
        Game.SkipTutorialsCheat();
        BuildEverything();
        SkinRoomArea pad = Game.SkinRoomArea!;
        pad.InitPrice();
        // The cook gets exactly what the pad still asks, so the sum has to be read after
        // InitPrice.
        Game.Money = pad.MoneyOwed;

        StandAt(pad);
        RunUntil(() => pad.skinRoom.IsLive, seconds: 120);
        bool hasOpened = false;
        // Whatever window lies on top is closed before each frame, so that none can hold the skin
        // screen back. The loop stops as soon as the screen is seen, before the next round would
        // close it.
        for (int frame = 0; frame < 5 * Clock.FramesPerSecond && !hasOpened; frame++)
        {
            Ui.Windows.Top?.Close();
            GameLoop.RunFrame();
            hasOpened = Ui.Windows.Top is SkinScreen;
        }

        Assert.Equal(opens, hasOpened);
    }

    /// <summary>
    /// The first drag passes beside the row and turns the model, the second moves the row. Its
    /// place is measured before both, so card 19 must come to rest where card 15 lay.
    /// </summary>
    [Fact]
    public void A_drag_turns_the_cook_and_the_shops_row_comes_to_rest_on_a_card()
    {
        Open("AB_SKIN_UI=0");
        LookAt(15);
        Vector2 row = Controls.MiddleOf(Shown.Object.FindDeep("Skin15Card")!);

        Drag(row with { Y = 300 }, -100);
        Drag(row, -190);
        GameLoop.RunSeconds(1);

        Assert.Equal(210, Shown.Model.Object.Angles.Y, 0.1f);
        Assert.Equal(18, Shown.Model.CurrentIndex);
        Assert.Equal(row.X, Controls.MiddleOf(Shown.Object.FindDeep("Skin19Card")!).X, 1f);
    }

    /// <summary>
    /// The values fit rows of four with two rows in view, 1 being the top. Place 12 of 20 is in row
    /// 3 of 0 to 4: 1 - (3 - 1) / (5 - 2) = 1/3. Two rows leave nothing to scroll, so the divisor
    /// would be 0 and the answer has to be 1.
    /// </summary>
    [Theory]
    [InlineData(7, 12, 1)]
    [InlineData(8, 12, 0)]
    [InlineData(12, 20, 1 / 3f)]
    [InlineData(4, 5, 1)]
    [InlineData(7, 8, 1)]
    public void The_room_scrolls_to_a_card_also_when_there_are_only_two_rows(int place, int count, float position) =>
        Assert.Equal(position, SkinRoomView.GetScrollPos(place, count), 0.001f);

    [Fact]
    public void In_the_shop_too_jewels_pay_for_the_videos_that_are_left()
    {
        Open("AB_SKIN_UI=0");
        Game.Jewel = 7;
        LookAt(12);
        Videos.Play(static () => Press("Skin12VideoButton"));
        ByName.Press("Skin12JewelButton");

        Assert.Equal((true, 1, 0), (Skins.HasSkin(12), (int)Game.Jewel, Game.SkinRvCount.Count));
    }

    /// <summary>
    /// Two openings against one close show whether the close undoes both.
    /// </summary>
    [Fact]
    public void The_skin_room_no_longer_speaks_of_tokens_once_it_is_closed_however_often_it_was_opened()
    {
        Open();
        Ui.SkinShopOpenNoTransition(isForceOpen: true);
        Ui.SkinShopOpenNoTransition(isForceOpen: true);
        Ui.SkinShopCloseNoTransition();

        Game.UseToken(1);

        Assert.DoesNotContain(Scenes.FindAll<Label>(), static label => label.IsLive && label.Text == LocaleKey.EMPTY_TOKEN.Locale());
    }

    static void LookAt(int id)
    {
        Ui.SkinShopOpenNoTransition(isForceOpen: true);
        Press($"Skin{id}Card");
        GameLoop.RunSeconds(0.5f);
    }

    /// <summary>
    /// Unlike Shopper.Press this neither waits nor runs frames, and a button that is not there is
    /// passed over silently. Checks after it must therefore prove the effect.
    /// </summary>
    static void Press(string name) => ByName.Find(name)?.Click();

    /// <summary>The finger rests before it lets go, so that nothing slides on.</summary>
    static void Drag(Vector2 from, float across)
    {
        const int Steps = 20;
        // Steps 0 to 20 press and move, the finger then rests until step 59, and step 60 releases
        // it at the same place. With -100 across, each moving step is 5 long.
        for (int step = 0; step <= 3 * Steps; step++)
        {
            Input.FeedPointer(from + new Vector2(across * Math.Min(step, Steps) / Steps, 0), isDown: step < 3 * Steps);
            GameLoop.RunFrame();
        }
    }
}
