/*
 * Hands questions about levels, cleaners, multipliers, carried items and skins on to five
 * features, each fetched from GameFeatures at first use and kept afterwards. Nothing is calculated
 * or stored here besides those references, so a value read here is what the feature says at that
 * moment. Where a property has a setter, the write goes to the same feature. Unlocking the skins
 * of a restaurant is the exception: it goes to skinManager.
 */
namespace Brisolo;

/// <summary>Forwards: what the player and the workers can do, carry and wear.</summary>
public sealed partial class GameManager
{
    /// <summary>
    /// In this initializer CleanerLevels means the type, although a property below bears the same
    /// name; a constant can't be read from an instance.
    /// </summary>
    public const int MaxCleanerSpeedLevel = CleanerLevels.MaxCleanerSpeedLevel;

    public PeopleLevels Levels => field ??= GameFeatures.Get<PeopleLevels>();
    /// <summary>
    /// Property and type share their name, which C# allows: instance members after the dot go to
    /// the kept object, constants to the type. Renaming only the property would break the forwards
    /// below that read levels from it.
    /// </summary>
    public CleanerLevels CleanerLevels => field ??= GameFeatures.Get<CleanerLevels>();
    public Multipliers Multipliers => field ??= GameFeatures.Get<Multipliers>();
    public CarriedItems Carried => field ??= GameFeatures.Get<CarriedItems>();
    public OwnedSkins Skins => field ??= GameFeatures.Get<OwnedSkins>();

    public int PlayerMaxCountLevel { get => Levels.PlayerMaxCountLevel; set => Levels.PlayerMaxCountLevel = value; }
    public int PlayerMoveSpeedLevel { get => Levels.PlayerMoveSpeedLevel; set => Levels.PlayerMoveSpeedLevel = value; }
    public int PlayerPriceUpLevel { get => Levels.PlayerPriceUpLevel; set => Levels.PlayerPriceUpLevel = value; }
    public int PlayerTotalMaxCountLevel { get => Levels.PlayerTotalMaxCountLevel; set => Levels.PlayerTotalMaxCountLevel = value; }
    public int PlayerTotalMoveSpeedLevel { get => Levels.PlayerTotalMoveSpeedLevel; set => Levels.PlayerTotalMoveSpeedLevel = value; }
    public int PlayerTotalPriceUpLevel { get => Levels.PlayerTotalPriceUpLevel; set => Levels.PlayerTotalPriceUpLevel = value; }
    /// <summary>
    /// No setter: the array can't be replaced from here, only its elements can be written. The same
    /// goes for the two level arrays that follow.
    /// </summary>
    public int[] ZoneWorkerCount => Levels.ZoneWorkerCount;
    public int[] ZoneWorkerMaxCountLevel => Levels.ZoneWorkerMaxCountLevel;
    public int[] ZoneWorkerMoveSpeedLevel => Levels.ZoneWorkerMoveSpeedLevel;
    public void SetPlayerMoveSpeedAnimation() => Levels.SetPlayerMoveSpeedAnimation();
    public void SetWorkerMoveSpeedAnimation() => Levels.SetWorkerMoveSpeedAnimation();

    public int CleanerSpeedLevel { get => CleanerLevels.CleanerSpeedLevel; set => CleanerLevels.CleanerSpeedLevel = value; }
    public int CleanerChargeTimeLevel { get => CleanerLevels.CleanerChargeTimeLevel; set => CleanerLevels.CleanerChargeTimeLevel = value; }
    /// <summary>
    /// A property in spite of its name, so it is read without brackets, and CleanerLevels is asked
    /// again at each read.
    /// </summary>
    public float GetCleanerMoveSpeed => CleanerLevels.GetCleanerMoveSpeed;
    public int GetCleanerChargeTime => CleanerLevels.GetCleanerChargeTime;
    public StageValues<float> CleanerChargeTimer => CleanerLevels.CleanerChargeTimer;
    public StageValues<float> CleanerBoostTimer => CleanerLevels.CleanerBoostTimer;

    /// <summary>
    /// The four rates up to the table guests' eating time can only be read here; the multipliers
    /// after them can also be set.
    /// </summary>
    public float VipPriceRate => Multipliers.VipPriceRate;
    public float VipFoodSellTimeRate => Multipliers.VipFoodSellTimeRate;
    public float VipFoodEatTimeRate => Multipliers.VipFoodEatTimeRate;
    public float TableCustomerFoodEatTimeRate => Multipliers.TableCustomerFoodEatTimeRate;
    /// <summary>
    /// Price and offline multipliers are whole numbers, while those for capacity and speed are
    /// floats, so a factor such as 1.5 fits only the latter.
    /// </summary>
    public int PriceDouble { get => Multipliers.PriceDouble; set => Multipliers.PriceDouble = value; }
    public int SubscritionPriceDouble { get => Multipliers.SubscritionPriceDouble; set => Multipliers.SubscritionPriceDouble = value; }
    public int OfflineRewardDouble { get => Multipliers.OfflineRewardDouble; set => Multipliers.OfflineRewardDouble = value; }
    public float SubscritionCapacityDouble { get => Multipliers.SubscritionCapacityDouble; set => Multipliers.SubscritionCapacityDouble = value; }
    public float SubscritionMoveSpeedDouble { get => Multipliers.SubscritionMoveSpeedDouble; set => Multipliers.SubscritionMoveSpeedDouble = value; }
    public float SegwayCapacityDouble { get => Multipliers.SegwayCapacityDouble; set => Multipliers.SegwayCapacityDouble = value; }
    public float SegwayMoveSpeedDouble { get => Multipliers.SegwayMoveSpeedDouble; set => Multipliers.SegwayMoveSpeedDouble = value; }

    /// <summary>
    /// The dictionary comes without a setter, so a caller can't put another in its place;
    /// ItemCountInit is the way to have Carried start the counts.
    /// </summary>
    public Dictionary<ItemType, int> ItemCount => Carried.ItemCount;
    public bool IsSingleFoodCarry { get => Carried.IsSingleFoodCarry; set => Carried.IsSingleFoodCarry = value; }
    public void ItemCountInit() => Carried.ItemCountInit();

    /// <summary>
    /// Read from Skins, whereas UnlockSkinsOf below works through skinManager; a change to
    /// unlocking has to consider both.
    /// </summary>
    public List<int> SkinUnlockId => Skins.SkinUnlockId;
    public Dictionary<int, int> SkinRvCount => Skins.SkinRvCount;
    public void UnlockSkinsOf(int stageIndex) => skinManager.UnlockSkinsOf(stageIndex);
}
