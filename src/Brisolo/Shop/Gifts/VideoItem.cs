/*
 * Lists the rewards for watched videos and hands them out. Gifts and JewelPacks are fixed lists
 * whose entries differ in whether they have an Effect: that makes an entry a gift, with a clock
 * kept by GameCtrl. After a video the card calls OnPlayed, which decides whether the reward is
 * earned and then pays money, jewels and effect.
 */
using Rv;
using Vantrel.Statics;
using static Rv.GameCtrl;

namespace Brisolo.Shop;

/// <summary>What the store gives for videos: a gift whose effect lasts some minutes, or a pack of jewels.</summary>
public sealed record VideoItem(GiftType Type, string Name, string Icon, string VideoName)
{
    /// <summary>
    /// GiftTimers builds a gauge for each entry here. An entry needs an Effect, or it counts as a
    /// jewel pack and its clock stays at 0.
    /// </summary>
    public static IReadOnlyList<VideoItem> Gifts { get; } =
    [
        new(GiftType.premiumpro, "PremiumGift", "IconCrown", AD.AdNames.gift_mfzs)
        {
            Money = 500,
            Jewels = 2,
            TitleKey = LocaleKey.SHOP_PREMIUMPRO_NAME,
            EffectKey = LocaleKey.SHOP_CAPACITY_SPEED_DOUBLE,
            Effect = static game => game.My_SetEnableIapProduct_PremiumPro(true),
        },
        new(GiftType.growthoffer, "GrowthGift", "IconMoneyBag", AD.AdNames.gift_mfzs)
        {
            Money = 1000,
            TitleKey = LocaleKey.SHOP_GROWTH_NAME,
            EffectKey = LocaleKey.SHOP_GROWTH_EFFECT,
            Effect = static game => game.SetEnableIapProduct_GrowthOffer(true),
        },
    ];

    public static IReadOnlyList<VideoItem> JewelPacks { get; } =
    [
        new(GiftType.jewel_3, "Jewels3", "IconJewel", AD.AdNames.bank_mfz) { Jewels = 3 },
        new(GiftType.jewel_10, "Jewels10", "IconJewels", AD.AdNames.bank_mfz) { Jewels = 10 },
        new(GiftType.jewel_25, "Jewels25", "IconJewelChest", AD.AdNames.bank_mfz) { Jewels = 25 },
    ];

    public int Money { get; private init; }

    public int Jewels { get; private init; }

    public string TitleKey { get; private init; } = "";

    public string EffectKey { get; private init; } = "";

    public bool IsGift => Effect != null;

    public float SecondsLeft => IsGift ? GameCtrl.inst.GetPremiumOrGrowTime(Type) : 0;

    public bool IsRunning => SecondsLeft > 0;

    Action<GameManager>? Effect { get; init; }

    /// <summary>Counts a video that was watched for it. True when that has earned it.</summary>
    internal bool OnPlayed()
    {
        // A gift is earned by each video and skips this test. For a pack, WatchJewelSucc decides,
        // and false means that nothing is paid yet.
        if (!IsGift && !GameCtrl.inst.WatchJewelSucc(Type))
            return false;

        // The effects ask the gift's clock whether it runs.
        if (IsGift)
            GameCtrl.inst.SetPremiumOrGrowEndTime(Type, true);

        GameManager game = gameManager;
        // The amounts add to each other: the premium gift pays 500 money and 2 jewels and then
        // runs its effect, while a pack adds 0 money and has no effect to run.
        game.AddMoneyWithSave(Money);
        game.Jewel += Jewels;
        Effect?.Invoke(game);
        return true;
    }
}
