namespace Vantrel.Statics;

/// <summary>A time reward: the shop gives it after a wait.</summary>
public sealed class TimeRewardData : Data
{
    public int delay;
    public int order;
    public int type;

    public static OrderedDictionary<int, TimeReward> Data { get; } = [];

    static TimeRewardData() => DataBase.Cleared += Data.Clear;

    public override void ParseJson() => Data[id] = new TimeReward(delay, order, type);

    public sealed record TimeReward(int delay, int order, int type);
}
