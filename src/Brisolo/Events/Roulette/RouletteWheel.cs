using Vantrel.Statics;

namespace Brisolo.Roulette;

/// <summary>The slots of one wheel, clockwise, and the luck of a spin.</summary>
public sealed class RouletteWheel(RouletteData row, List<RouletteRewardData> slots)
{
    public RouletteData Row => row;

    public IReadOnlyList<RouletteRewardData> Slots => slots;

    /// <summary>Null when the tables have no slot that could be drawn.</summary>
    public static RouletteWheel? Of(RouletteData? row) =>
        row != null && RouletteRewardData.GetDatas(row.reward_group_id) is { } slots && slots.Exists(static slot => slot.weight > 0) ? new(row, slots) : null;

    /// <summary>The place of a slot, each as likely as its weight says.</summary>
    public int Draw()
    {
        int ticket = Dice.Range(0, slots.Sum(WeightOf));
        return slots.FindIndex(slot => (ticket -= WeightOf(slot)) < 0);
    }

    public Prize PrizeAt(int place)
    {
        RouletteRewardData slot = slots[place];
        if (slot.RewardType == ERewardType.NoAds && gameManager.UseNoAdsAnyOne)
            slot = RouletteRewardData.GetReplaceDatas(slot.group_id) ?? slot;
        return Prize.ForNewestRestaurant(slot.RewardType, slot.reward_value);
    }

    static int WeightOf(RouletteRewardData slot) => Math.Max(0, slot.weight);
}
