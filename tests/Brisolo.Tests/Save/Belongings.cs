using System.Text.Json.Nodes;
using Brisolo.Scripting;
using Vantrel.Statics;

namespace Brisolo.Tests.Save;

/// <summary>All that a player has earned, bought, paid and begun, as the running game has it. What he has not is left out.</summary>
static class Belongings
{
    static readonly string[] HisFigures = ["jewel", "token", "offline", "stagesOpen", "skin", "eventQuests", "rollingQuest", "delivery"];
    static readonly string[] FiguresHere = ["money", "starLevel", "starExp", "flow", "guide", "pass", "skills", "stock", "piles"];

    static GameManager Game => Singletons.gameManager;

    /// <summary>What goes with him wherever he is.</summary>
    public static IEnumerable<string> OnHim() =>
    [
        .. Figures(HisFigures),
        $"outfits: {string.Join(' ', Game.SkinUnlockId.Order())}",
        $"videos for outfits: {string.Join(' ', Game.SkinRvCount)}",
        .. StaffRoomData.Insts.Values.Where(static person => person.IsUnlock)
            .Select(static person => $"staff {person.Stage}.{person.Index}: level {person.Level}"),
    ];

    /// <summary>What he has in the restaurant that he is in.</summary>
    public static IEnumerable<string> Here()
    {
        SceneObject restaurant = Game.CurStage.Object;
        return Figures(FiguresHere)
            .Concat(restaurant.GetAllInChildren<Graded>(includeHidden: true).Where(static station => station.grade >= 0).Select(Describe))
            .Concat(restaurant.GetAllInChildren<PaidArea>(includeHidden: true)
                .Where(static pad => pad.MoneyOwed < pad.WholeMoneyPrice)
                .Select(static pad => $"{pad.Object.Name}: {pad.MoneyOwed} left"))
            .Select(line => $"{Game.StageId} {line}");
    }

    static string Describe(Graded station) =>
        $"{station.Object.Name}: grade {station.grade}, looks {string.Join(' ', station.type.Values)}, bought {string.Join(' ', station.purchasedType)}";

    /// <summary>Without what passes by itself, such as "secondsLeft".</summary>
    static IEnumerable<string> Figures(string[] names)
    {
        JsonObject state = GameState.Read();
        return names.SelectMany(name => Leaves(state[name])).Where(static figure => !figure.Contains("Left:", StringComparison.Ordinal));
    }

    static IEnumerable<string> Leaves(JsonNode? node) => node switch
    {
        JsonObject members => members.SelectMany(static member => Leaves(member.Value)),
        JsonArray elements => elements.SelectMany(Leaves),
        null => [],
        _ => node.ToString() == "0" ? [] : [$"{node.GetPath()[2..]}: {node}"],
    };
}
