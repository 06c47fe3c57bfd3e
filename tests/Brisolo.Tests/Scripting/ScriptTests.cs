/*
 * Checks the script language itself: its answers, its error messages and how its commands reach
 * the cook, the buttons and the keys. Most tests run a script in this process through Script.Run
 * and compare the parsed answers, while one starts the desktop program to see its exit code. Two
 * rules carry the expectations: successful waits and walks write nothing, and the first failure
 * writes one error and ends the script.
 */
using System.Diagnostics;
using System.Text.Json.Nodes;
using static Brisolo.Tests.Scripting.Script;

namespace Brisolo.Tests.Scripting;

public class ScriptTests
{
    [Fact]
    public void A_script_waits_for_the_restaurant_and_asks_how_it_stands()
    {
        JsonObject[] answers = Run("""
            # a comment, and an empty line

            until loading = false 20   # seconds
            state
            """);

        JsonObject state = Assert.Single(answers);
        Assert.Equal("Game", (string?)state["scene"]);
        Assert.Equal(0, (int?)state["stage"]);
        Assert.Equal(3, state["player"]?["position"]?.AsArray().Count);
    }

    /// <summary>
    /// These scripts don't wait for the loading, which is why a walk finds nobody to steer and a
    /// cheat is refused. In an until the last number is the limit in seconds: "until time &gt; 5 1"
    /// gives up after 1 s, when time is 1.
    /// </summary>
    [Theory]
    [InlineData("dance", "There is no command \"dance\".")]
    [InlineData("wait long", "wait needs a number in place of \"long\".")]
    [InlineData("until time > 5 1", "After 1 s time is 1, not > 5.")]
    [InlineData("until mood = good 1", "After 1 s the state has no mood.")]
    [InlineData("until time about 5", "\"about\" compares nothing: write one of < <= = != >= >")]
    [InlineData("walk Moon", "There is nobody to steer yet.")]
    [InlineData("press Moon", "There is no \"Moon\" on the screen.")]
    [InlineData("hold W+Moon 1", "There is no key \"Moon\".")]
    [InlineData("later -1", "later takes 0 to 1000000 hours.")]
    [InlineData("cheat JewelCheat", "The game is still loading.")]
    [InlineData("cheat BuildAllCheat many", "cheat needs a whole number in place of \"many\".")]
    [InlineData("shot moon.png", "There is no picture to take: the game runs without a window.")]
    public void The_first_command_that_fails_ends_the_script(string command, string reason)
    {
        JsonObject[] answers = Run($"wait 0\n{command}\nstate");

        JsonObject answer = Assert.Single(answers);
        Assert.Equal(reason, (string?)answer["error"]);
        Assert.Equal(2, (int?)answer["line"]);
    }

    [Fact]
    public void Answers_that_cannot_be_written_are_no_success()
    {
        string program = Path.Join(AppContext.BaseDirectory, "Brisolo.Desktop.dll");
        // Writing to /dev/full fails as if the disk were full, so this test needs a system with sh
        // and that device. The program gets the data folder of the tests.
        string command = $"echo state | dotnet '{program}' --headless --data '{Storage.Folder}' --script - > /dev/full";
        using Process game = Process.Start(new ProcessStartInfo("sh", ["-c", command]) { RedirectStandardError = true })!;

        // The error stream is read to its end before the wait for the exit; the other way round, a
        // full pipe could block both processes.
        Assert.Contains("The answers can't be written: No space left on device", game.StandardError.ReadToEnd());
        game.WaitForExit();
        Assert.Equal(1, game.ExitCode);
    }

    [Fact]
    public void A_press_reaches_what_lies_on_top()
    {
        int presses = 0;
        // AddButton runs once the game manager exists, so the button is there before the first
        // press. It is pressed by name, then by a point that lies on it, and then a point with
        // nothing under it answers null.
        string[] answers = [.. Run("until loading = false\npress StartButton\npress 360 640\npress 5 5\ntexts", AddButton)
            .Select(answer => answer.ToJsonString())];

        Assert.Equal("""{"pressed":"StartButton"}""", answers[0]);
        Assert.Equal("""{"pressed":"StartButton"}""", answers[1]);
        Assert.Equal("""{"pressed":null}""", answers[2]);
        Assert.Contains("\"Go!\"", answers[3]);
        // The answers alone only name what was hit; this count shows that both hits also raised
        // Clicked, and that the miss did not.
        Assert.Equal(2, presses);

        void AddButton()
        {
            Button button = Kit.AddScreen("Hud").AddButton("StartButton", ButtonColor.Green, 200, 90);
            button.Write("Go!");
            button.Clicked += () => presses++;
        }
    }

    [Fact]
    public void The_cook_gets_into_every_corner()
    {
        (float X, float Z)[] corners =
        [
            (0.7f, 14.3f), (17.3f, 14.3f), (17, 1.8f), (16, -1.8f), (10.2f, -1.8f), (0.7f, 1), (-0.9f, 7.8f), (-9.8f, 32), (-9.8f, -1.3f),
        ];

        // Each pair of commands leaves one answer, because a walk that arrives is silent. Corners
        // and states can therefore be zipped in order, and a walk that fails leaves its error at
        // the place of its own corner.
        string walks = string.Concat(corners.Select(corner => $"walk {corner.X} {corner.Z}\nstate\n"));
        JsonObject[] states = Run("until loading = false\n" + walks, Restaurant.Furnish);

        Assert.All(corners.Zip(states), visit =>
        {
            Assert.Null((string?)visit.Second["error"]);
            // A position is written as X, Y, Z, so the second coordinate of a corner is compared
            // with index 2.
            Assert.Equal(visit.First.X, (float)visit.Second["player"]!["position"]![0]!, 0.1f);
            Assert.Equal(visit.First.Z, (float)visit.Second["player"]!["position"]![2]!, 0.1f);
        });
    }

    [Fact]
    public void Held_keys_steer_the_cook_until_they_are_let_go()
    {
        // The three states are taken before the keys go down, after half a second of holding them,
        // and one second after they are released.
        JsonObject[] states = Run("until loading = false 20\nwait 3\nstate\nhold S+D 0.5\nstate\nwait 1\nstate");

        Vector3[] places = [.. states.Select(static state => state["player"]!["position"]!.AsArray())
            .Select(static place => new Vector3((float)place[0]!, (float)place[1]!, (float)place[2]!))];
        Assert.True(Vector3.Distance(places[0], places[1]) > 1, $"He got from {places[0]} to {places[1]}.");
        // Half a unit of drift is allowed after the release, against more than one unit that the
        // held keys must have moved him.
        Assert.Equal(places[1], places[2], (here, there) => Vector3.Distance(here, there) < 0.5f);
    }

    /// <summary>
    /// A place out of reach makes the walk fail, so the single answer of the script is the error.
    /// </summary>
    [Theory]
    [InlineData("-14 0", "the street")]
    [InlineData("13 -5", "the drive-through lane")]
    [InlineData("25 8", "the closed half of the house")]
    [InlineData("-3 12", "land behind a fence")]
    [InlineData("9 16", "the garden of the neighbours")]
    public void The_cook_stays_where_he_belongs(string place, string what) =>
        Assert.True(Run($"until loading = false\nwalk {place}").Single()["error"] != null, $"The cook got into {what}.");

    [Fact]
    public void One_seed_and_one_script_give_one_game()
    {
        const string Script = """
            until loading = false
            stick 0.5 1 1
            find Player
            state
            """;

        Assert.Equal(Run(Script).Select(answer => answer.ToJsonString()), Run(Script).Select(answer => answer.ToJsonString()));
    }

    [Fact]
    public void A_key_reaches_the_game_and_the_figures_of_its_frames_can_be_asked_for()
    {
        // Only four commands answer here: press, state, state and stats. The range 1..3 thus picks
        // the two states, with one popup after the press and none after Escape.
        JsonObject[] answers = Run("until loading = false 20\npress SettingButton\nwait 1\nstate\nkey Escape\nwait 1\nfocus off\nfocus on\nstate\nstats");

        Assert.Equal([1, 0], answers[1..3].Select(static state => state["popups"]!.AsArray().Count));
        Assert.Null(answers[3]["error"]);
    }
}
