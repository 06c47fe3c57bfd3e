namespace Common;

/// <summary>How far the player has come among the restaurants.</summary>
public static partial class Helper
{
    static GameManager? gm => Singletons.gameManager.OrNull();

    /// <summary>The world map marks a restaurant when it opens.</summary>
    public static bool IsStageOpend(int stageId) => Preferences.GetBool($"Stage_{stageId}");

    /// <summary>The purse of the newest restaurant that is open.</summary>
    public static int GetMaxMoneyIndex()
    {
        for (int stageId = (gm?.StageCount ?? 0) - 1; stageId >= 0; stageId--)
        {
            if (IsStageOpend(stageId) && gm!.GetStageData(stageId) is { } row)
                return row.money_index;
        }

        return gm?.GetMainMoneyIndex ?? 0;
    }
}
