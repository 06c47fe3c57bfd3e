/*
 * Plays long stretches of the game through scripts and checks where they lead. Each test hands
 * Script.Run a text of commands that begins by waiting for the loading to end, then reads the JSON
 * answers or the static game state that the run leaves behind. Commands such as cheat, wait, until
 * and walk write nothing when they succeed, so the position of an answer depends on the commands
 * that do report, such as state, wishes and press.
 */
using System.Text.Json.Nodes;
using static Brisolo.Tests.Scripting.Script;

namespace Brisolo.Tests.Scripting;

public class PlayingFarTests
{
    /// <summary>
    /// Goes in front of the scripts here because cheats and walks are refused with an error while
    /// the game is still loading.
    /// </summary>
    const string Loaded = "until loading = false\n";

    [Fact]
    public void Autoplay_gets_through_the_first_day_and_does_it_again_with_the_same_seed()
    {
        // The same text is run twice from the same seed. The last assertion compares the answers
        // as JSON text, so a difference in one field is enough to fail it.
        const string FirstDay = Loaded + "autoplay 300\nstate";
        JsonObject[] answers = Run(FirstDay);

        string?[] bought = Names(answers[0]["bought"]);
        Assert.Equal(["DoorPad", "Table1Pad", "Machine1Pad", "Counter1Pad"], bought.Take(4));
        Assert.Contains("Counter1Upgrade", bought);
        Assert.Contains("Table3Pad", bought);
        Assert.Equal(answers.Select(answer => answer.ToJsonString()), Run(FirstDay).Select(answer => answer.ToJsonString()));
    }

    [Fact]
    public void Walk_takes_every_wish_and_press_every_control()
    {
        const string Far = Loaded + "cheat BuildAllCheat 12\ncheat PlayMoneyClearCheat\n";
        JsonObject[] lists = Run(Far + "wishes\ncontrols");
        (string?[] wishes, string?[] controls) = (Names(lists[0]["wishes"]), [.. lists[1]["controls"]!.AsArray().Select(name => (string?)name)]);
        Assert.NotEmpty(wishes);
        Assert.NotEmpty(controls);

        // A walk that succeeds is silent and a press answers with the name it hit. The answers
        // must therefore equal the list of controls exactly; a failed walk would put its error
        // text among them and end the script there.
        IEnumerable<string> commands = wishes.Select(name => $"walk {name}\n").Concat(controls.Select(name => $"press {name}\nsettle\n"));
        JsonObject[] answers = Run(Far + string.Concat(commands));
        Assert.Equal(controls, answers.Select(answer => (string?)(answer["error"] ?? answer["pressed"])));
    }

    [Fact]
    public void A_walk_to_an_office_ends_when_its_screen_opens()
    {
        JsonObject state = Assert.Single(Run(Loaded + "cheat BuildAllCheat 12\nwalk Counter1\nsettle\nwalk StaffOffice\nwait 1\nstate"));
        Assert.Contains("StaffRoomView", state["popups"]!.ToJsonString());
    }

    [Fact]
    public void After_building_all_nothing_is_left_to_buy_and_a_station_is_found_by_its_own_name()
    {
        // Two answers are expected from four commands: wishes and state report, while the cheat
        // and the successful walk do not.
        JsonObject[] answers = Run(Loaded + "cheat BuildAllCheat\nwishes\nstate\nwalk Table2");

        Assert.Equal(2, answers.Length);
        Assert.Empty(answers[0]["wishes"]!.AsArray());
        Assert.Empty(answers[1]["popups"]!.AsArray());
        // The game objects outlive the run, so the cook's final place can be compared with the
        // tables directly.
        Table nearest = Singletons.gameManager.ZoneTables[0].MinBy(table => Vector3.Distance(table.Object.Position, Restaurant.Cook.Object.Position))!;
        Assert.Equal("Table2", nearest.Object.Name);
    }

    /// <summary>
    /// The outcome is tested by an until with a limit of 0 seconds: it is silent if the condition
    /// holds at once and otherwise writes an error, which makes the list of answers not empty.
    /// </summary>
    [Theory]
    [InlineData("cheat PlayMoneyCheat", "money = 100000")]
    [InlineData("cheat JewelCheat\ncheat TicketCheat", "jewel = 20")]
    [InlineData("cheat TokenCheat\ncheat TokenClearCheat\ncheat TokenCheat", "token = 100")]
    [InlineData("cheat MaxLevelUpCheat\nsettle 300", "starLevel > 6")]
    [InlineData("cheat CreateFlowObjectForCheat\nwait 15\ncheat CreateFlowObjectForCheat\nwait 1", "flow.0 = 2")]
    [InlineData("wait 0", "tutorial = null")]
    public void A_shortcut_gives_what_its_name_says(string commands, string outcome) =>
        Assert.Empty(Run($"{Loaded}{commands}\nuntil {outcome} 0").Select(answer => answer.ToJsonString()));

    [Fact]
    public void Later_moves_the_calendar_and_not_the_clock()
    {
        Run(Loaded + "later 49.5");

        // The calendar is the first day plus the 49.5 hours skipped plus the seconds played, while
        // the clock itself has counted only the few seconds of loading.
        Assert.Equal(Restaurant.FirstDay.AddHours(49.5).AddSeconds(Clock.Now), Calendar.UtcNow, TimeSpan.FromMilliseconds(1));
        Assert.InRange(Clock.Now, 0, 10);
    }

    static string?[] Names(JsonNode? list) => [.. list!.AsArray().Select(thing => (string?)thing!["name"])];
}
