using Vantrel.Statics;
using Card = Vantrel.Statics.RollingOfferData.RollingOffer;

namespace Game.RollingOffer;

/// <summary>Looks up the cards of the rolling offer.</summary>
public static class RollingOfferDataHelper
{
    public static int GetGroupCount() => RollingOfferData.GroupCount;

    /// <summary>The group's cards from that order on; none for a group that doesn't exist.</summary>
    public static IEnumerable<Card> CardsFrom(int group, int order) =>
        RollingOfferData.GroupData.GetValueOrDefault(group)?.Values.Where(card => card.Order >= order) ?? [];

    /// <summary>A group outside the table counts as the nearest one.</summary>
    public static int GetGroupMaxOrder(int group) => CardsFrom(Math.Min(Math.Max(group, 1), GetGroupCount()), 1).Count();

    /// <summary>Whether a card is left at that place or after it.</summary>
    public static bool RollingOfferOpenEnable(int group, int order) =>
        group < GetGroupCount() || (group == GetGroupCount() && order <= GetGroupMaxOrder(group));
}
