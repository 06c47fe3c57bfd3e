using Vantrel.Statics;

namespace Brisolo.Tables;

/// <summary>The presents that wait in the shop. Other friendly gifts are worth as much as one of them.</summary>
public static class Presents
{
    const int Jewels = 5;

    /// <summary>When each can be taken, and how many minutes of a young restaurant's income it holds; the last holds jewels.</summary>
    static readonly (int Seconds, double Minutes)[] Chain = [(0, 0.5), (1200, 1), (1800, 2), (3600, 0)];

    public static Table Times()
    {
        var table = new Table(
            nameof(TimeRewardData),
            ("id", ""),
            ("order", "its place in the row"),
            ("delay", "seconds to wait for it"),
            ("type", "1 money, 2 jewels"));
        for (int i = 0; i < Chain.Length; i++)
            table.Add(i + 1, i + 1, Chain[i].Seconds, Chain[i].Minutes > 0 ? 1 : 2);
        return table;
    }

    public static Table Amounts()
    {
        var table = new Table(
            nameof(TimeRewardAmountByStage),
            ("order", "which present"),
            ("stage", "the player's newest restaurant, from 1"),
            ("rewardamount", "money or jewels"));
        for (int i = 0; i < Chain.Length; i++)
        {
            foreach (int stageId in Stages.MainIds)
                table.Add(i + 1, stageId + 1, Chain[i].Minutes > 0 ? Curve.Income(0, Chain[i].Minutes) * Curve.MoneyUnit(stageId) : Jewels);
        }

        return table;
    }
}
