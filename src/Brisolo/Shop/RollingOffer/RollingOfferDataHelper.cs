using System.Diagnostics.CodeAnalysis;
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

    /// <summary>A group outside the table counts as the nearest one, here and below.</summary>
    public static int GetGroupMaxOrder(int group) => TryGetGroupData(group, out OrderedDictionary<int, Card>? cards) ? cards.Count : 0;

    /// <summary>All cards of a group by their order.</summary>
    public static bool TryGetGroupData(int group, [NotNullWhen(true)] out OrderedDictionary<int, Card>? cards) =>
        RollingOfferData.GroupData.TryGetValue(Nearest(group, GetGroupCount()), out cards);

    /// <summary>One of them; the nearest, where the group has none of that order.</summary>
    public static bool TryGetGroupData(int group, int order, [NotNullWhen(true)] out Card? card)
    {
        card = TryGetGroupData(group, out OrderedDictionary<int, Card>? cards) ? cards.GetValueOrDefault(Nearest(order, cards.Count)) : null;
        return card != null;
    }

    public static bool TryGetData(int id, [NotNullWhen(true)] out Card? card) => RollingOfferData.Data.TryGetValue(id, out card);

    /// <summary>Whether a card is left at that place or after it.</summary>
    public static bool RollingOfferOpenEnable(int group, int order) =>
        group < GetGroupCount() || (group == GetGroupCount() && order <= GetGroupMaxOrder(group));

    // Both count from 1. There may be none at all.
    static int Nearest(int number, int last) => Math.Min(Math.Max(number, 1), last);
}
