using System.Text.Json.Nodes;
using Brisolo.Scripting;

namespace Brisolo.Tests.Scripting;

public class ScriptTests
{
    [Fact]
    public void A_script_waits_for_the_restaurant_and_asks_how_it_stands()
    {
        JsonObject[] answers = Play("""
            # a comment, and an empty line

            until loading = false 20   # seconds
            state
            """);

        JsonObject state = Assert.Single(answers);
        Assert.Equal("Game", (string?)state["scene"]);
        Assert.Equal(0, (int?)state["stage"]);
        Assert.Equal(3, state["player"]?["position"]?.AsArray().Count);
    }

    [Theory]
    [InlineData("dance", "There is no command \"dance\".")]
    [InlineData("wait long", "wait needs a number in place of \"long\".")]
    [InlineData("until time > 5 1", "After 1 s time is 1, not > 5.")]
    [InlineData("until mood = good 1", "After 1 s the state has no mood.")]
    [InlineData("until time about 5", "\"about\" compares nothing: write one of < <= = != >= >")]
    [InlineData("walk Moon", "There is nobody to steer yet.")]
    [InlineData("press Moon", "There is no \"Moon\" on the screen.")]
    [InlineData("shot moon.png", "There is no picture to take: the game runs without a window.")]
    public void The_first_command_that_fails_ends_the_script(string command, string reason)
    {
        JsonObject[] answers = Play($"wait 0\n{command}\nstate");

        JsonObject answer = Assert.Single(answers);
        Assert.Equal(reason, (string?)answer["error"]);
        Assert.Equal(2, (int?)answer["line"]);
    }

    [Fact]
    public void A_press_reaches_what_lies_on_top()
    {
        int presses = 0;
        string[] answers = [.. Play("until loading = false\npress StartButton\npress 360 640\npress 5 5\ntexts", AddButton).Select(answer => answer.ToJsonString())];

        Assert.Equal("""{"pressed":"StartButton"}""", answers[0]);
        Assert.Equal("""{"pressed":"StartButton"}""", answers[1]);
        Assert.Equal("""{"pressed":null}""", answers[2]);
        Assert.Contains("\"Go!\"", answers[3]);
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
        (float X, float Z)[] corners = [(0.7f, 14.3f), (17.3f, 14.3f), (17, 1.8f), (16, -1.8f), (10.2f, -1.8f), (0.7f, 1), (-0.9f, 7.8f), (-9.8f, 32), (-9.8f, -1.3f)];

        string walks = string.Concat(corners.Select(corner => $"walk {corner.X} {corner.Z}\nstate\n"));
        JsonObject[] states = Play("until loading = false\n" + walks, Restaurant.Furnish);

        Assert.All(corners.Zip(states), visit =>
        {
            Assert.Null((string?)visit.Second["error"]);
            Assert.Equal(visit.First.X, (float)visit.Second["player"]!["position"]![0]!, 0.1f);
            Assert.Equal(visit.First.Z, (float)visit.Second["player"]!["position"]![2]!, 0.1f);
        });
    }

    [Theory]
    [InlineData("-14 0", "the street")]
    [InlineData("13 -5", "the drive-through lane")]
    [InlineData("25 8", "the closed half of the house")]
    [InlineData("-3 12", "land behind a fence")]
    [InlineData("9 16", "the garden of the neighbours")]
    public void The_cook_stays_where_he_belongs(string place, string what) =>
        Assert.True(Play($"until loading = false\nwalk {place}").Single()["error"] != null, $"The cook got into {what}.");

    [Fact]
    public void One_seed_and_one_script_give_one_game()
    {
        const string Script = """
            until loading = false
            stick 0.5 1 1
            find Player
            state
            """;

        Assert.Equal(Play(Script).Select(answer => answer.ToJsonString()), Play(Script).Select(answer => answer.ToJsonString()));
    }

    static JsonObject[] Play(string script, Action? whenOpen = null)
    {
        var answers = new StringWriter();
        var meter = new FrameMeter();
        var player = new ScriptPlayer(new StringReader(script), answers, new ScriptCommands(meter, picture: null));

        Launcher.Start(new GameOptions { Seed = 7, Date = new DateTime(2026, 1, 31) });
        while (player.Advance())
        {
            meter.RunFrame(Clock.FrameSeconds);
            if (whenOpen != null && Singletons.gameManager.Exists())
            {
                whenOpen();
                whenOpen = null;
            }
        }

        return [.. answers.ToString().Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(line => JsonNode.Parse(line)!.AsObject())];
    }
}
