using Vantrel.Statics;

namespace Brisolo.Roulette;

/// <summary>The slots of one wheel, clockwise, and the luck of a spin.</summary>
public sealed class RouletteWheel(RouletteData row, List<RouletteRewardData> slots)
{
    const int MostDraws = 100;

    public RouletteData Row => row;

    public IReadOnlyList<RouletteRewardData> Slots => slots;

    /// <summary>Null when the tables have no slot that could be drawn.</summary>
    public static RouletteWheel? Of(RouletteData? row) =>
        row != null && RouletteRewardData.GetDatas(row.reward_group_id) is { } slots && slots.Exists(static slot => slot.weight > 0)
            ? new(row, slots)
            : null;

    /// <summary>The place of a slot, each as likely as its weight says. No spin stops on money that a full purse can't take.</summary>
    public int Draw()
    {
        int place = DrawAny();
        for (int draws = 1; draws < MostDraws && !PrizeAt(place).CanArrive; draws++)
            place = DrawAny();
        return place;
    }

    public Prize PrizeAt(int place)
    {
        RouletteRewardData slot = slots[place];
        if (slot.RewardType == ERewardType.NoAds && gameManager.UseNoAdsAnyOne)
            slot = RouletteRewardData.GetReplaceDatas(slot.group_id) ?? slot;
        return Prize.ForNewestRestaurant(slot.RewardType, slot.reward_value);
    }

    static int WeightOf(RouletteRewardData slot) => Math.Max(0, slot.weight);

    int DrawAny()
    {
        int ticket = Dice.Range(0, slots.Sum(WeightOf));
        return slots.FindIndex(slot => (ticket -= WeightOf(slot)) < 0);
    }
}
