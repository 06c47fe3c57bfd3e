using System.Text.Json.Nodes;
using Brisolo.Tests.Scripting;
using Vantrel.Statics;

namespace Brisolo.Tests.Play;

/// <summary>The publisher may set any switch from afar: the game must be playable under each of the sets that he knows.</summary>
public sealed class SwitchSetTests
{
    internal const string SecondLayouts =
        "AB_DRAW=0 AB_BALANCE=2 AB_UPGRADE=1 AB_SKIN_UI=1 AB_MONEY=1 AB_SPEEDUP=1 AB_WORKER=1 AB_SEGWAY=1 AB_FIRST_IS=1 AB_BANNER=1 AB_ARROW=1 AB_TABLEAD=1";

    internal static readonly string AllOff = string.Join(' ', typeof(RemoteConfig).GetFields().Where(static key => key.IsLiteral).Select(static key => $"{key.GetValue(null)}=0"));

    public static TheoryData<string, string> Sets => new()
    {
        { "2026-01-31", "" },
        { "2026-01-31", AllOff },
        { "2026-01-31", SecondLayouts },
        { "2026-10-30", "AB_DRAW=1" },
        { "2026-12-24", "AB_DRAW=1" },
    };

    [Theory]
    [MemberData(nameof(Sets))]
    public void A_new_game_gets_its_first_helper_and_the_next_restaurant_and_the_island_open(string date, string switches)
    {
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
            DateTime.Parse(date),
            switches.Split(' ', StringSplitOptions.RemoveEmptyEntries));

        Assert.Equal([0, 1, 1000], answers.Select(static answer => (int?)answer["bought"]?.AsArray().LastOrDefault()?["stage"]));
    }
}
