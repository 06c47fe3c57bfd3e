namespace Vantrel.Statics;

/// <summary>After <see cref="rewardCount"/> draws, somebody of that grade comes as a gift. The rows take turns, from id 1.</summary>
public sealed class StaffRewardDrawData : Data
{
    public int grade_type;
    public int rewardCount;

    static StaffRewardDrawData() => DataBase.Cleared += Data.Clear;

    public static Dictionary<int, StaffRewardDrawData> Data { get; } = [];

    public override void ParseJson() => Data.Add(id, this);
}
