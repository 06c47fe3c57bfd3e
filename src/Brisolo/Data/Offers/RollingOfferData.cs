using Vantrel.Util;

namespace Vantrel.Statics;

/// <summary>A card of the rolling offer: its place in its group, what it takes, and up to three rewards.</summary>
public sealed class RollingOfferData : Data
{
    public int group;
    public int order;
    public int offer_type;
    public string product_name = "";
    public int discount_rate;
    public int reward_type_01;
    public int reward_value_01;
    public int reward_type_02;
    public int reward_value_02;
    public int reward_type_03;
    public int reward_value_03;

    public static Dictionary<int, RollingOffer> Data { get; } = [];

    /// <summary>The cards by group and order; both count from 1.</summary>
    public static Dictionary<int, OrderedDictionary<int, RollingOffer>> GroupData { get; } = [];

    public static int DataCount => Data.Count;

    public static int GroupCount => GroupData.Count;

    static RollingOfferData() => DataBase.Cleared += static () =>
    {
        Data.Clear();
        GroupData.Clear();
    };

    public override void ParseJson() => GroupData.GetOrNew(group)[order] = Data[id] = new RollingOffer(
        id,
        order,
        (ECostType)offer_type,
        product_name,
        discount_rate,
        [(ERewardType)reward_type_01, (ERewardType)reward_type_02, (ERewardType)reward_type_03],
        [reward_value_01, reward_value_02, reward_value_03]);

    public sealed record RollingOffer(
        int Id, int Order, ECostType OfferType, string ProductName, int DiscountRate, ERewardType[] RewardType, int[] RewardValue)
    {
        /// <summary>Without the empty slots. The table counts in the first restaurant's money, the player gets that of the newest.</summary>
        public IEnumerable<(ERewardType Type, int Value)> Rewards =>
            from slot in RewardType.Zip(RewardValue)
            where slot.First != ERewardType.Unknown
            select (slot.First, slot.First == ERewardType.Money ? InNewestMoney(slot.Second) : slot.Second);

        static int InNewestMoney(int value) => Amount.Fit(OfflineIncome.InMoney(value, gameManager.Wallet.NewestStage));
    }
}
