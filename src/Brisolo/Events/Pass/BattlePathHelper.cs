/*
 * Turns the rows of BattlePathData into level counts and prizes, for any restaurant and without
 * regard to what is claimed or unlocked. BattlePathManager builds its claims on it, and the window
 * takes its number of rows from it.
 */
using Vantrel.Statics;
using static Brisolo.BattlePathManager;

namespace Brisolo;

/// <summary>Looks up what a restaurant's pass holds.</summary>
public static class BattlePathHelper
{
    public static bool IsOpenMainView => uiManager.Windows.IsOpen<BattlePathView>();

    /// <summary>0 where there is no pass.</summary>
    public static int LevelsOf(int stageId)
    {
        int count = 0;
        // Counts ids upwards from level 0 and stops at the first one missing, so a gap in the
        // table would hide all levels after it.
        while (BattlePathData.Data.ContainsKey(StarLevelData.IdOf(stageId, count)))
            count++;
        return count;
    }

    public static Prize[] PrizesOf(int stageId, int level, EBattlePathType track)
    {
        // Throws where the table has no such row, so callers keep level below LevelsOf.
        BattlePathInfo row = BattlePathData.Data[StarLevelData.IdOf(stageId, level)];
        (ERewardType Type, int Value)[] rewards = track switch
        {
            EBattlePathType.Manager => [(row.BattlePathManagerRewardType, row.BattlePathManagerRewardAmount)],
            EBattlePathType.Ceo => [(row.BattlePathCeoRewardType, row.BattlePathCeoRewardAmount)],
            _ =>
            [
                (row.BattlePathRewardType1, row.BattlePathRewardAmount1),
                (row.BattlePathRewardType2, row.BattlePathRewardAmount2),
                (row.BattlePathRewardType3, row.BattlePathRewardAmount3),
            ],
        };
        // Unused slots hold Unknown and drop out. Naming the level ties money to this row, not to
        // the player's present star level: if that level pays 500, a value of 3 becomes 1500.
        return
        [
            .. rewards.Where(static reward => reward.Type != ERewardType.Unknown)
                .Select(reward => Prize.For(stageId, reward.Type, reward.Value, level)),
        ];
    }
}
