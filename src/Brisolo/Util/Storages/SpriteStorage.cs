/*
 * Turns ids into picture file names and loads the pictures from one folder. Nearly each overload
 * is a switch that yields a bare name and hands it to Find, so adding a picture means adding an
 * arm. Three kinds of id take another way: names of money come from MoneySprites, outfits of the
 * battle path get their thumbnail from Outfits, and colours come from Emblems without any picture.
 * Items that are money or jewels go back through the overload for SpriteId, so they look the same
 * everywhere. Nothing is stored here.
 */
using Brisolo.Content;

namespace Brisolo;

/// <summary>Finds pictures by what they mean; null where there is nothing to show.</summary>
public static class SpriteStorage
{
    /// <summary>
    /// An id without an arm is looked up under its own name, so renaming such a member also changes
    /// which picture is asked for. Total needs its own arm, or it would be looked up as a picture
    /// called "Total". MoneyInGame asks for the main purse, so it keeps its picture during an
    /// event.
    /// </summary>
    public static Picture? Get(SpriteId id) => Find(id switch
    {
        SpriteId.Ad => "IconAd",
        SpriteId.ADDisable => "IconAdGrey",
        SpriteId.JewelUI or SpriteId.RewardJewel0 => "IconJewel",
        SpriteId.JewelUIDisable => "IconJewelGrey",
        SpriteId.RewardJewel1 => "IconJewels",
        SpriteId.RewardJewel2 => "IconJewelChest",
        SpriteId.Token or SpriteId.RewardToken0 or SpriteId.RewardToken1 or SpriteId.RewardToken2 => "IconToken",
        SpriteId.TokenDisable => "IconTokenGrey",
        SpriteId.Ticket => "IconTicket",
        SpriteId.MoneyInGame => MoneySprites.NameOf(Common.EMoneyType.Basic, 0, MoneySprites.IndexHere(isForceMainMoney: true)),
        SpriteId.EventMoneyInGame => "IconEventMoney",
        SpriteId.Lock => "IconLock",
        SpriteId.NewStore => "IconShop",
        SpriteId.Staff or SpriteId.StaffInGame => "IconStaff",
        SpriteId.Delivery => "PortraitDelivery",
        SpriteId.Streamer => "PortraitStreamer",
        SpriteId.Total => "",
        _ => id.ToString(), // Buttons are called like their ids.
    });

    /// <summary>
    /// The check comes first because NameOf is more lenient than this method: it clamps the kind
    /// and gives unknown types the basic picture. A Stack of kind 1 becomes "IconMoneyStack2" plus
    /// the purse's suffix, while kind 3 gives null here, although NameOf alone would turn it into
    /// the name of the third stack. Kinds are checked only for Stack and Floor.
    /// </summary>
    public static Picture? Get(MoneyId id) => id.IsDefined ? Find(MoneySprites.NameOf(id.Type, id.Kind, id.MoneyIndex)) : null;

    /// <summary>
    /// Unlike SpriteId, an id without an arm is not tried under its own name. A new reward
    /// therefore needs its arm here, and None and Total share the fallback.
    /// </summary>
    public static Picture? Get(OfferRewardId id) => Find(id switch
    {
        OfferRewardId.PlayerSpeedBuff => "IconSpeed",
        OfferRewardId.PlayerCapacityBuff => "IconCapacity",
        OfferRewardId.WorkerSpeedBuff => "IconWorkerSpeed",
        OfferRewardId.WorkerCapacityBuff => "IconWorkerCapacity",
        OfferRewardId.FastEatBuff => "IconFastEat",
        OfferRewardId.CleanBotTimePlus => "IconRobot",
        OfferRewardId.NoAds => "IconNoAds",
        OfferRewardId.Lock => "IconLock",
        OfferRewardId.Unlock => "IconUnlock",
        _ => "",
    });

    /// <summary>
    /// Rewards that mean much the same share a picture: both unlocks show the flag, and a new stage
    /// and an event stage both show the shop. Worker speed, worker capacity, fast eating and the
    /// robot use the same names as in the overload for OfferRewardId, so a changed file name has to
    /// be changed in both.
    /// </summary>
    public static Picture? Get(LevelUpRewardId id) => Find(id switch
    {
        LevelUpRewardId.ZoneUnLock or LevelUpRewardId.RegionUnLock => "IconFlag",
        LevelUpRewardId.WorkerSpeedUp => "IconWorkerSpeed",
        LevelUpRewardId.WorkerCapacityUp => "IconWorkerCapacity",
        LevelUpRewardId.FastEat => "IconFastEat",
        LevelUpRewardId.WorkerChangeInAppearance => "IconSkin",
        LevelUpRewardId.NewStage or LevelUpRewardId.EventStage => "IconShop",
        LevelUpRewardId.NewStructure => "IconWrench",
        LevelUpRewardId.StageBuffInWorldMap or LevelUpRewardId.Map => "IconMap",
        LevelUpRewardId.NewVehicle => "IconCar",
        LevelUpRewardId.CleanBot => "IconRobot",
        LevelUpRewardId.DistarbingCustumer => "IconSleep",
        LevelUpRewardId.SpecialOrder => "IconPhone",
        LevelUpRewardId.RealEvent => "IconGift",
        LevelUpRewardId.RollingQuest => "IconCalendar",
        LevelUpRewardId.StaffDraw => "IconStaff",
        _ => "",
    });

    /// <summary>
    /// Skins are counted from Skin19 in both enums, with one taken off: Skin19 asks for the value
    /// of ERewardType.Skin19 minus 1, and Skin28, nine further on, for that value plus 8. This
    /// holds only while the ten skins stay consecutive in BattlePathId. In the inner switch the
    /// named arms are tried before the open range of stage thumbnails, where an id three after
    /// Stage0_Thumbnail becomes "Stage3Logo".
    /// </summary>
    public static Picture? Get(BattlePathId id) => id is >= BattlePathId.Skin19 and <= BattlePathId.Skin28
        ? Outfits.ThumbnailOf((int)Vantrel.Statics.ERewardType.Skin19 + (id - BattlePathId.Skin19) - 1)
        : Find(id switch
        {
            BattlePathId.FreeBackground => "Card",
            BattlePathId.ManagerBackground => "CardBlue",
            BattlePathId.CeoBackground => "CardPurple",
            BattlePathId.WaitingBackground => "CardGold",
            BattlePathId.LevelReached => "IconStar",
            BattlePathId.LevelAhead => "IconStarGrey",
            BattlePathId.Money => MoneySprites.NameOf(Common.EMoneyType.Stack, 0, MoneySprites.IndexHere(isForceMainMoney: true)),
            BattlePathId.Jewel => "IconJewel",
            BattlePathId.Token => "IconToken",
            BattlePathId.FreeTitle => "TitleGreen",
            BattlePathId.ManagerTitle => "TitleBlue",
            BattlePathId.CeoTitle => "TitlePurple",
            BattlePathId.FreeRank => "IconGift",
            BattlePathId.ManagerRank => "IconMedal",
            BattlePathId.CeoRank => "IconCrown",
            >= BattlePathId.Stage0_Thumbnail => $"Stage{id - BattlePathId.Stage0_Thumbnail}Logo",
            _ => "",
        });

    /// <summary>
    /// Only deliveries and streamers have a portrait apart from their small sign. For the two
    /// troubles and the VIP, both ids lead to the same picture.
    /// </summary>
    public static Picture? Get(RollingQuestId id) => Find(id switch
    {
        RollingQuestId.Delivery => "PortraitDelivery",
        RollingQuestId.Streamer => "PortraitStreamer",
        RollingQuestId.DeliveryIcon => "IconScooter",
        RollingQuestId.StreamerIcon => "IconLive",
        RollingQuestId.TroubleCall or RollingQuestId.TroubleCallIcon => "IconCall",
        RollingQuestId.TroubleSleep or RollingQuestId.TroubleSleepIcon => "IconSleep",
        RollingQuestId.VIP or RollingQuestId.VIPIcon => "IconCrown",
        _ => "",
    });

    /// <summary>A stage and its gauge share the main colour of its theme. Black for what is no stage.</summary>
    public static Color Get(ColorId id) => id switch
    {
        < ColorId.EventStage0 => Emblems.ColorOf(id - ColorId.Stage0, isEvent: false),
        ColorId.EventStage0 or ColorId.EventStage0ProgressGauge => Emblems.ColorOf(0, isEvent: true),
        < ColorId.EventStage0ProgressGauge => Emblems.ColorOf(id - ColorId.Stage0ProgressGauge, isEvent: false),
        ColorId.Stage8 or ColorId.Stage8ProgressGauge => Emblems.ColorOf(8, isEvent: false),
        ColorId.Stage9 or ColorId.Stage9ProgressGauge => Emblems.ColorOf(9, isEvent: false),
        _ => Color.Black,
    };

    /// <summary>Food and boxes are shown as what they are: their own models.</summary>
    public static Picture? Get(ItemType item) => item switch
    {
        ItemType.Money => Get(SpriteId.MoneyInGame),
        ItemType.Jewel => Get(SpriteId.JewelUI),
        _ => Find(Common.Helper.GetItemTypeOffset(item).ToString()),
    };

    /// <summary>
    /// Names arrive without the folder, which is put in front here and nowhere else in this class.
    /// </summary>
    static Picture? Find(string name) => Assets.Find<Picture>($"{Pictures.Folder}{name}");
}
