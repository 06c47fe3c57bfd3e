/*
 * Sets PlainPlayer loose on windows, offers and errands made up for each test. The constructor
 * opens a restaurant before every test, and Habits hands the player only the chores, offers and
 * window rules that the test is about. PlayUntil then plays until its condition holds, within the
 * given seconds. Riddle and Shop are the windows he has to cope with.
 */
using Brisolo.Scripting;
using Brisolo.Tests.Play;

namespace Brisolo.Tests.Scripting;

/// <summary>The plain player among made-up windows and chores, as features will bring them.</summary>
public sealed class PlainPlayerTests
{
    const int Price = 70;

    public PlainPlayerTests() => Restaurant.Open();

    static GameManager Game => Singletons.gameManager;

    static WindowStack Windows => Singletons.uiManager.Windows;

    [Theory]
    [InlineData(false, "GetButton NextButton")]
    [InlineData(true, "NextButton")]
    public void He_gets_out_of_a_window_without_spending_and_by_his_habit_if_he_has_one(bool knowsIt, string pressed)
    {
        var window = (Riddle)Windows.Open(WindowKind.Of<Riddle>())!;
        // Without a habit he tries GetButton, which does not close the window, then NextButton,
        // and leaves the jewel and advert buttons alone. With the habit he passes over
        // MissingButton, which the window does not have, and presses NextButton at once.
        var player = new PlainPlayer(new Habits { Windows = knowsIt ? [WindowHabit.In<Riddle>("MissingButton", "NextButton")] : [] });

        player.PlayUntil(() => PlainPlayer.MayWalk, seconds: 10);
        Assert.Equal(pressed, string.Join(' ', window.Pressed));
    }

    [Fact]
    public void A_window_without_a_way_out_ends_the_script_with_its_name()
    {
        var window = (Riddle)Windows.Open(WindowKind.Of<Riddle>())!;
        // The buttons that remain only note their names, so nothing he presses can close the
        // window.
        window.Object.FindDeep("NextButton")!.Active = false;

        ScriptError error = Assert.Throws<ScriptError>(() => new PlainPlayer(new Habits()).PlayUntil(() => PlainPlayer.MayWalk, seconds: 200));
        Assert.Contains(nameof(Riddle), error.Message);
    }

    [Fact]
    public void He_walks_to_a_panel_scrolls_to_its_offer_and_buys_while_he_can()
    {
        SceneObject office = Game.ZoneCounters[0][0].sellBoard;
        WindowKind shop = WindowKind.Of<Shop>();
        // Stands where the sell board is, a place he can walk to. Staying on its spot opens the
        // shop.
        var door = new SceneObject("OfficeDoor") { Position = office.Position };
        door.Add<BoxVolume>();
        door.Add<PlayerSpot>().Stay = OpenShop;
        // Enough for exactly two: 141 - 70 - 70 leaves 1, which is below the price and ends the
        // play.
        Game.Money = (2 * Price) + 1;
        // Buy29Button is the last of thirty in a list only 400 high, so he has to scroll before he
        // can press it.
        var player = new PlainPlayer(new Habits { Chores = [Shopping.Buy], Offers = [() => [new Offer("Last", Price, door, "Buy29Button")]] });

        player.PlayUntil(() => Game.Money < Price && PlainPlayer.MayWalk, seconds: 30);
        Assert.Equal([("Last", Price), ("Last", Price)], player.Bought.Select(thing => (thing.Name, (int)thing.Price)));

        async Steps OpenShop()
        {
            Windows.Open(shop);
        }
    }

    [Fact]
    public void A_chore_that_leads_nowhere_does_not_keep_him_from_the_next()
    {
        var moon = new SceneObject("Moon") { Position = new Vector3(500, 0, 0) };
        Errand[] hopeless = [new("fly", moon), new("wait for ever", Game.ZoneTrashBox[0][0].Object)];
        // The hopeless chore comes first and offers its errands again each time it is asked. Money
        // can only come from the second, so the condition below shows that he moved on.
        var player = new PlainPlayer(new Habits { Chores = [_ => hopeless, Serving.CollectMoney] });

        player.PlayUntil(() => Game.Money > 0, seconds: 40);
    }

    [Fact]
    public void He_closes_a_window_that_covers_the_buttons_he_wants()
    {
        Singletons.uiManager.Places.Left.AddHudButton("WantedButton", "IconShop", static () => { });
        Windows.Open(WindowKind.Of<Shop>());
        // Five wishes for one button whose click does nothing, so fulfilling them never closes the
        // shop for him.
        Errand[] wishes = [.. Enumerable.Range(0, 5).Select(static number => new Errand($"wish {number}") { Buttons = ["WantedButton"] })];

        new PlainPlayer(new Habits { Chores = [_ => wishes] }).PlayUntil(() => PlainPlayer.MayWalk, seconds: 5);
    }

    [Fact]
    public void He_closes_a_sheet_beside_which_the_button_he_wants_does_nothing()
    {
        int presses = 0;
        // The click only counts and leaves the sheet open, so he must close it himself. Exactly
        // one press is expected, not one after another until the time is up.
        Singletons.uiManager.Places.Left.AddHudButton("WantedButton", "IconShop", () => presses++);
        Windows.Open<PlayerUpgradeUI>();

        new PlainPlayer(new Habits { Chores = [_ => [new Errand("wish") { Buttons = ["WantedButton"] }]] })
            .PlayUntil(() => PlainPlayer.MayWalk, seconds: 5);
        Assert.Equal(1, presses);
    }

    /// <summary>Its close button does not work: only NextButton leads out.</summary>
    sealed class Riddle : Window
    {
        public List<string> Pressed { get; } = [];

        protected override void Build()
        {
            SceneObject body = AddFrame("Riddle");
            CloseButton.Interactable = false;
            foreach (string name in (string[])["JewelButton", "AdButton", "NextButton", "GetButton"])
                body.AddButton(name, ButtonColor.Green, name).OnClick(() => Pressed.Add(name));
            // Added to the handler from the loop, not put in its place: the click is noted in
            // Pressed and then closes the window.
            body.FindDeep("NextButton")!.Get<Button>()!.OnClick(Close);
        }
    }

    sealed class Shop : Window
    {
        protected override void Build()
        {
            // Buying leaves the shop open, so he has to close it before MayWalk can hold.
            SceneObject list = AddFrame("Shop").AddList("Offers", height: 400);
            for (int i = 0; i < 30; i++)
                list.AddButton($"Buy{i}Button", ButtonColor.Green, "Buy").OnClick(() => Game.UseMainMoney(Price));
        }
    }
}
