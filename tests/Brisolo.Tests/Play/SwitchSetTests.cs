using System.Text.Json.Nodes;
using Brisolo.Scripting;
using Brisolo.Tests.Scripting;

namespace Brisolo.Tests.Play;

/// <summary>The publisher may set any switch from afar: the game must be playable under each of the sets that he knows.</summary>
public sealed class SwitchSetTests
{
    public static TheoryData<string> Sets => [.. SwitchSet.All.Select(static set => set.Name)];

    [Theory]
    [MemberData(nameof(Sets))]
    public void A_new_game_gets_its_first_helper_and_the_next_restaurant_and_the_island_open(string name)
    {
        SwitchSet set = SwitchSet.Named(name);
        JsonObject[] answers = Script.Run(
            """
            until loading = false
            autoplay 300
            until workers >= 1 0
            cheat StageChangeCheat 1
            autoplay 45
            cheat StageChangeCheat 1000
            autoplay 45
            """,
            set.Date ?? Restaurant.FirstDay,
            set.Settings);

        Assert.Equal([0, 1, 1000], answers.Select(static answer => (int?)answer["bought"]?.AsArray().LastOrDefault()?["stage"]));
    }

    /// <summary>The second hall needs three workers, and here no money buys the third.</summary>
    [Fact]
    public void Where_a_step_is_only_sold_for_a_video_the_plain_player_watches_it()
    {
        Restaurant.Begin(switches: SwitchSet.Named("second").Settings);
        GameManager game = Singletons.gameManager;
        var player = new PlainPlayer(Habits.Plain);

        player.PlayUntil(() => game.ZoneWorkerCount[0] >= 3 && PlainPlayer.MayWalk, seconds: 600);
        Assert.Contains(player.Bought, static thing => thing is { Name: "WorkerEmploy", IsForVideo: true });
    }
}
