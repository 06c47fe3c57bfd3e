/*
 * Plays through the restaurants by script and by buying from pads directly, to show that each can
 * be opened, finished and bought up in another order. PlayIn brings the game into a stage and runs
 * the rest of a script there; the tests then read the answers or the state of the game manager.
 * One further test compares the menus of the restaurants with each other and needs no play.
 */
using System.Text.Json.Nodes;
using Brisolo.Content;
using Brisolo.Tests.Scripting;

namespace Brisolo.Tests;

/// <summary>Each of the later restaurants, played. The first has tests of its own.</summary>
public class EveryRestaurantTests
{
    public static TheoryData<int> All => [.. StageLayouts.Ids];

    public static TheoryData<int> Later => [.. StageLayouts.Ids.Skip(1)];

    static GameManager Game => Singletons.gameManager;

    [Theory]
    [MemberData(nameof(Later))]
    public void The_plain_player_opens_it_and_earns_his_second_table(int stageId)
    {
        JsonObject[] answers = PlayIn(stageId, "autoplay 150");

        // Only the first five purchases count; whatever he buys after the second table is left
        // open.
        Assert.Equal(
            ["DoorPad", "Table1Pad", "Machine1Pad", "Counter1Pad", "Table2Pad"],
            answers[0]["bought"]!.AsArray().Select(thing => (string?)thing!["name"]).Take(5));
    }

    [Theory]
    [MemberData(nameof(Later))]
    public void Buying_what_is_offered_reaches_every_goal_and_the_last_star_level(int stageId)
    {
        Assert.Empty(PlayIn(stageId, "cheat BuildAllCheat"));

        // Each flow's index must equal the number of its goals, which means it has passed the last
        // one: a flow with 6 goals ends at 6, not at 5.
        Assert.Equal(Game.CurStage.StageFlows.Select(row => row.Progresses.Length), Game.StageFlowIndex);
        Assert.Equal(StarLevelHelper.GetMaxStarLevelInGroup(stageId) - 1, Game.CurInstanceData!.stageStarLevel);
    }

    /// <summary>Each time the dearest: nicer tables come before plain ones wherever that is possible.</summary>
    [Theory]
    [MemberData(nameof(All))]
    public void Whoever_buys_in_another_order_gets_all_that_he_pays_for(int stageId)
    {
        PlayIn(stageId, "cheat BuildAllCheat 4");
        // The offers are looked up anew after each purchase, since one purchase can bring up
        // others. The loop ends when neither a pad nor land is left.
        while (DearestOffer() is { } pad)
        {
            if (pad is not GradeArea upgrade)
            {
                pad.CreateForCheat();
                continue;
            }

            // Remember the grade before buying, for the purchase changes it.
            int grade = upgrade.Station.grade;
            upgrade.CreateForCheat();
            if (upgrade.IsUpgrade)
                upgrade.TakeFirstLook();
            // The pad's name stands on both sides only so that a failure tells which pad it was.
            Assert.Equal((pad.Object.Name, true, grade + 1), (pad.Object.Name, upgrade.Station.IsStanding, upgrade.Station.grade));
        }

        Assert.Equal(Game.CurStage.StageFlows.Select(row => row.Progresses.Length), Game.StageFlowIndex);
    }

    /// <summary>A restaurant's own drawing of a dish would turn up in the other.</summary>
    [Fact]
    public void No_two_restaurants_sell_the_same_item()
    {
        // Ordinary menus are numbered from 0 to MainCount - 1; the event restaurant has a number
        // of its own and is appended.
        ItemType[] items = [.. Enumerable.Range(0, Menu.MainCount).Append(StageManager.EVENT_STAGE_START_ID).SelectMany(Menu.ItemsIn)];

        // Models are compared and not items, because two different items could still share one
        // drawing.
        Assert.Distinct(items.Select(StageItemTypes.ModelOf));
        Assert.DoesNotContain(ItemType.Total, items);
    }

    /// <summary>Once the goals have shown what comes next, and all news is read.</summary>
    static PaidArea? DearestOffer()
    {
        GameLoop.RunSeconds(0.5f);
        // News can come one after another, so the top window is closed at each look until the cook
        // is free and the screen is empty.
        Restaurant.RunUntil(
            static () =>
            {
                Singletons.uiManager.Windows.Top?.Close();
                return PlayerSpot.IsPlayerFree && WindowStack.IsScreenFree;
            },
            seconds: 60);
        // The last pad on offer is taken as the dearest. Land comes only when no pad is left, and
        // null means that everything is bought.
        return PaidArea.OnOffer().LastOrDefault() ?? Game.ZoneExpandStageArea[0].Find(static pad => pad.IsLive && !pad.IsExpand);
    }

    /// <summary>
    /// Waits for loading before the change of stage, and for the new stage before the script, so
    /// that no command reaches the old restaurant.
    /// </summary>
    static JsonObject[] PlayIn(int stageId, string script) =>
        Script.Run($"until loading = false\ncheat StageChangeCheat {stageId}\nuntil stage = {stageId} 0\n{script}");
}
