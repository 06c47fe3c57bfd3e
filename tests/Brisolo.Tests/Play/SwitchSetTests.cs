using System.Text.Json.Nodes;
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
            set.Date ?? Script.FirstDate,
            set.Settings);

        Assert.Equal([0, 1, 1000], answers.Select(static answer => (int?)answer["bought"]?.AsArray().LastOrDefault()?["stage"]));
    }
}
