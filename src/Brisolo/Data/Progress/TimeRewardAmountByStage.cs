namespace Vantrel.Statics;

/// <summary>The amount of each time reward, by the player's stage.</summary>
public sealed class TimeRewardAmountByStage : Data
{
    public int order;
    public int stage;
    public int rewardamount;

    /// <summary>The amounts of each present in turn, by stage. Both count from 0 here.</summary>
    public static List<List<int>> StagebyRewardAmount { get; } = [];

    static TimeRewardAmountByStage() => DataBase.Cleared += StagebyRewardAmount.Clear;

    /// <summary>The amount for a present and a stage, both counted from 1; beyond the table, that of its edge.</summary>
    public static int GetRewardAmount(int order, int stage)
    {
        if (StagebyRewardAmount.Count == 0)
            return 0;

        if (order > StagebyRewardAmount.Count)
            Log.Error($"[TimeRewardAmountByStage] - {order}, {stage}에 해당하는 값이 없습니다");
        else if (order < 1)
            Log.Error($"[TimeRewardAmountByStage] - order가 음수가 될 수 없습니다. {order}");
        order = Math.Clamp(order, 1, StagebyRewardAmount.Count);

        List<int> amounts = StagebyRewardAmount[order - 1];
        if (stage > amounts.Count)
            Log.Error($"[TimeRewardAmountByStage] - {order}, {stage}에 해당하는 값이 없습니다");
        else if (stage < 1)
            Log.Error($"[TimeRewardAmountByStage] - stage가 음수가 될 수 없습니다. {stage}");
        return amounts[Math.Clamp(stage, 1, amounts.Count) - 1];
    }

    public override void ParseJson()
    {
        if (StagebyRewardAmount.Count < order)
            StagebyRewardAmount.Add([]);
        StagebyRewardAmount[order - 1].Add(rewardamount);
    }
}
