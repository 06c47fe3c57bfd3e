/*
 * Gives callers that hold the game manager one place to reach boosts, floor gifts, the ride and
 * product effects, while the state and the rules stay in the feature classes. The first group of
 * properties fetches those features from GameFeatures when first read and keeps them; most of the
 * other members go through these properties. Arguments and results pass through unchecked, so a
 * change in behaviour belongs in the feature that is called.
 */
namespace Brisolo;

/// <summary>Forwards: timed boosts, gifts on the floor, the ride, and what products do.</summary>
public sealed partial class GameManager
{
    /// <summary>
    /// Looked up at the first read and then held in the backing field, so a feature that
    /// GameFeatures replaced later would not be noticed here. Reading the property before
    /// GameFeatures can supply the feature is the order to avoid.
    /// </summary>
    public TimedBoosts Boosts => field ??= GameFeatures.Get<TimedBoosts>();
    public FloorGifts Gifts => field ??= GameFeatures.Get<FloorGifts>();
    public Segway Segway => field ??= GameFeatures.Get<Segway>();
    public ProductEffects Products => field ??= GameFeatures.Get<ProductEffects>();
    /// <summary>
    /// Like Segway, this property bears the name of its type. Inside this class the simple name can
    /// stand for either, and the compiler picks by the member that follows the dot.
    /// </summary>
    public NoAdsTime NoAdsTime => field ??= GameFeatures.Get<NoAdsTime>();

    public float BoostTime => Boosts.BoostTime;
    public float UIBoostTime => Boosts.UIBoostTime;
    public BoostADData boostADData => Boosts.boostADData;
    /// <summary>
    /// Hands out the whole set of values for one kind of boost, not just the one in force; the
    /// Cur... properties below narrow it down.
    /// </summary>
    public StageValues<Boost> PlayerCapacityBoost => Boosts.Of(BoostKind.PlayerCapacity);
    public StageValues<Boost> PlayerMoveSpeedBoost => Boosts.Of(BoostKind.PlayerMoveSpeed);
    public StageValues<Boost> PlayerPriceUpBoost => Boosts.Of(BoostKind.PlayerPriceUp);
    public StageValues<Boost> WorkerCapacityBoost => Boosts.Of(BoostKind.WorkerCapacity);
    public StageValues<Boost> WorkerMoveSpeedBoost => Boosts.Of(BoostKind.WorkerMoveSpeed);
    public StageValues<Boost> FoodEatSpeedBoost => Boosts.Of(BoostKind.FoodEatSpeed);
    public StageValues<int> SelectedPlayerMoveSpeedBoostItem => Boosts.SelectedPlayerMoveSpeedBoostItem;
    /// <summary>
    /// Goes from the set for its kind to the Current entry and reads the Multiplier there. Nothing
    /// is cached on the way, so a caller that stores the number keeps an old one once the boost
    /// changes.
    /// </summary>
    public float CurPlayerCapacityBoost => PlayerCapacityBoost.Current.Multiplier;
    public float CurPlayerMoveSpeedBoost => PlayerMoveSpeedBoost.Current.Multiplier;
    public float CurPlayerPriceUpBoost => PlayerPriceUpBoost.Current.Multiplier;
    public float CurWorkerCapacityBoost => WorkerCapacityBoost.Current.Multiplier;
    public float CurWorkerMoveSpeedBoost => WorkerMoveSpeedBoost.Current.Multiplier;
    public float CurFoodEatSpeedBoost => FoodEatSpeedBoost.Current.Multiplier;
    public void PlayerCapacityBoostOn(float boostTime) => Boosts.PlayerCapacityBoostOn(boostTime);
    /// <summary>
    /// The player's capacity and speed boosts have methods of their own in TimedBoosts; the other
    /// four start through the common Begin with a kind and a level. The last argument here is a
    /// kind, not a level, and is 0 when left out.
    /// </summary>
    public void PlayerMoveSpeedBoostOn(float boostTime, int kind = 0) => Boosts.PlayerMoveSpeedBoostOn(boostTime, kind);
    public void PlayerPriceUpBoostOn(float boostTime, int level) => Boosts.Begin(BoostKind.PlayerPriceUp, boostTime, level);
    public void WorkerCapacityBoostOn(float boostTime, int level) => Boosts.Begin(BoostKind.WorkerCapacity, boostTime, level);
    public void WorkerMoveSpeedBoostOn(float boostTime, int level) => Boosts.Begin(BoostKind.WorkerMoveSpeed, boostTime, level);
    public void FoodEatSpeedBoostOn(float boostTime, int level) => Boosts.Begin(BoostKind.FoodEatSpeed, boostTime, level);

    public void CheckCallCapacityADObject() => Gifts.CheckCallCapacityADObject();
    public void CheckCallMoneyADObject(bool isReduceCost, float remainRate) => Gifts.CheckCallMoneyADObject(isReduceCost, remainRate);
    public int GetMoneyADObjectReward() => GiftMoney.GetMoneyADObjectReward();
    public int GetMoneyADObjectRewardMax() => GiftMoney.GetMoneyADObjectRewardMax();

    /// <summary>
    /// Answered by the ride's feature and not by Products, although it asks about a package.
    /// </summary>
    public bool HasPremiumPackageAnyOne => Segway.HasPremiumPackageAnyOne;
    public void SetSegway() => Segway.SetSegway();
    public void EndSegway() => Segway.EndSegway();
    public void OpenSegwayPopup() => Segway.OpenSegwayPopup();

    public bool UseNoAdsAnyOne => Products.UseNoAdsAnyOne;
    /// <summary>
    /// Counts in minutes and goes to NoAdsTime, apart from the product switch
    /// SetEnableIapProduct_NoAds, which goes to Products.
    /// </summary>
    public void NoAdsBuff(float minutes) => NoAdsTime.Extend(minutes);
    public void SetEnableIapProduct_NoAds(bool enable) => Products.SetEnableIapProduct_NoAds(enable);
    public void SetEnableIapProduct_SpecialOffer(bool enable) => Products.SetEnableIapProduct_SpecialOffer(enable);
    public void SetEnableIapProduct_StarterPack(bool enable) => Products.SetEnableIapProduct_StarterPack(enable);
    public void SetEnableIapProduct_Subscription(bool enable) => Products.SetEnableIapProduct_Subscription(enable);
    public void SetEnableIapProduct_PremiumPackage(bool enable) => Products.SetEnableIapProduct_PremiumPackage(enable);
    public void SetEnableIapProduct_PremiumPro(bool enable) => Products.SetEnableIapProduct_PremiumPro(enable);
    public void SetEnableIapProduct_GrowthOffer(bool enable) => Products.SetEnableIapProduct_GrowthOffer(enable);
    public void SetEnableIapProduct_UsManagerPack(bool enable) => Products.SetEnableIapProduct_UsManagerPack(enable);
    public void SetEnableIapProduct_FrManagerPack(bool enable) => Products.SetEnableIapProduct_FrManagerPack(enable);
    public void SetEnableIapProduct_UkManagerPack(bool enable) => Products.SetEnableIapProduct_UkManagerPack(enable);
    /// <summary>
    /// Calls a different method of ProductEffects than SetEnableIapProduct_PremiumPro does, so the
    /// two can't be swapped for each other.
    /// </summary>
    public void My_SetEnableIapProduct_PremiumPro(bool enable) => Products.My_SetEnableIapProduct_PremiumPro(enable);
    /// <summary>
    /// The caller names the restaurant, here and for the second path; the current one is not filled
    /// in.
    /// </summary>
    public void SetEnableIapProduct_BattlePath1(bool enable, int stageId) => Products.SetEnableIapProduct_BattlePath1(enable, stageId);
    public void SetEnableIapProduct_BattlePath2(bool enable, int stageId) => Products.SetEnableIapProduct_BattlePath2(enable, stageId);
    /// <summary>
    /// The skin calls go by the type name and not through Products, so they don't cause the feature
    /// to be looked up here.
    /// </summary>
    public void ApplySkin(int skinId) => ProductEffects.ApplySkin(skinId);
    public void UnlockSkin(int skinId) => ProductEffects.UnlockSkin(skinId);
    public void CancelApplySkin(int skinId) => ProductEffects.CancelApplySkin(skinId);

    /// <summary>
    /// Calls Own, where SetSegway above calls the ride's method of the same name.
    /// </summary>
    public void SetSegwayCheat() => Segway.Own();
    public void AllBoostsCheat(int ride = 0) => BoostCheats.StartAll(ride);
    public void GiftsCheat() => BoostCheats.OfferAll();
}
