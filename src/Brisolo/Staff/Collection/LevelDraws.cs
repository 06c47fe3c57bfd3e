using Vantrel.Statics;
using static Vantrel.Statics.EStarLevelRewardType;

namespace Game.Staff;

/// <summary>The draws that star levels bring. They are the player's with the level; he is shown them after its window.</summary>
static class LevelDraws
{
    internal static bool AreGiven => StaffManager.IsOn && !gameManager.IsEventStage();

    internal static bool IsDraw(EStarLevelRewardType reward) => reward is >= StaffDraw1 and <= StaffDraw4;

    /// <summary>Before the restaurant has caught up, its new levels are left to <see cref="CatchUp"/>.</summary>
    internal static void TakeItemReward(int stageId, StarLevelInfo row)
    {
        if (!AreGiven || !StaffManager.GetTakeLevelUpReward(stageId))
            return;
        foreach (EStarLevelRewardType draw in row.Rewards.Where(IsDraw))
            StaffManager.DrawNoPaidNoDirection(EDrawPackType.New + (draw - StaffDraw1));
    }

    /// <summary>Once for each restaurant: the draws of the levels that it had reached under another staff system.</summary>
    internal static void CatchUp()
    {
        if (!AreGiven || gameManager.CurInstanceData is not { } record || StaffManager.GetTakeLevelUpReward(record.stageId))
            return;
        StaffManager.SetTakeLevelUpReward(record.stageId);
        for (int level = 0; level <= record.stageStarLevel; level++)
        {
            if (StarLevelHelper.RowOf(record.stageId, level) is { } row)
                TakeItemReward(record.stageId, row);
        }

        Show();
    }

    internal static void Show() => StaffManager.ShowDraw(EDrawPlaceType.LevelUp, isReDraw: false);
}
