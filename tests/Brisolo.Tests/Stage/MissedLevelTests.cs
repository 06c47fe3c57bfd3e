using Brisolo.Tests.Save;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Stage;

public sealed class MissedLevelTests : IDisposable
{
    readonly SaveFolder folder = new();

    static GameManager Game => Singletons.gameManager;

    static InstanceSaveData Record => Game.CurInstanceData!;

    static (int Level, int Stars, long Money, long Jewels) Owned => (Record.stageStarLevel, Record.stageStarExp, Game.Money, Game.Jewel);

    public void Dispose() => folder.Dispose();

    [Fact]
    public void Leaving_with_the_last_coin_of_a_pad_brings_its_level_and_reward_at_the_next_start_and_only_once()
    {
        Open();
        PayLastCoinOfNextLevel();
        RunUntil(() => Record.stageStarLevel == 2);
        var ofPlayerWhoStayed = Owned;

        Begin(folder.Path);
        Furnish();
        PayLastCoinOfNextLevel();
        Assert.Equal(1, Record.stageStarLevel);
        GameLoop.Quit();

        Begin(folder.Path);
        Assert.Equal(ofPlayerWhoStayed, Owned);
        RunUntil(() => StarLevelManager.IsOpenView, seconds: 15);

        // Without a goodbye this time: the level was saved together with its reward.
        Begin(folder.Path);
        Assert.Equal(ofPlayerWhoStayed, Owned);
        GameLoop.RunSeconds(15);
        Assert.False(StarLevelManager.IsOpenView);
    }

    static void PayLastCoinOfNextLevel()
    {
        int need = StarLevelHelper.GetNeedExp(0, 1);
        (Record.stageStarLevel, Record.stageStarExp) = (1, need - 1);
        TableArea pad = Game.ZoneTableAreas[0][2];
        pad.Object.Active = true;
        Game.Money = pad.curCost[ItemType.Money] * Game.MoneyUnit;
        StandAt(pad);
        RunUntil(() => Record.stageStarExp >= need, seconds: 15);
    }
}
