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

    static JsonObject[] Play(string script)
    {
        var answers = new StringWriter();
        var meter = new FrameMeter();
        var player = new ScriptPlayer(new StringReader(script), answers, new ScriptCommands(meter, picture: null));

        Launcher.Start(new GameOptions { Seed = 7, Date = new DateTime(2026, 1, 31) });
        while (player.Advance())
            meter.RunFrame(Clock.FrameSeconds);

        return [.. answers.ToString().Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(line => JsonNode.Parse(line)!.AsObject())];
    }
}
