using Vantrel.Liftdeck.Ads;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>All in which the six timed boosts differ. Gauges, offers and gifts are made from these rows.</summary>
/// <param name="Placement">Of the video for which it is had.</param>
public sealed record BoostKind(string Name, string Icon, string TextKey, EPlacement Placement, Func<BoostADData, IReadOnlyList<float>> Table)
{
    public static readonly BoostKind PlayerCapacity =
        new(nameof(PlayerCapacity), "IconCapacity", LocaleKey.Boost_Capacity, EPlacement.capa_floor, static data => data.PlayerCapacityBoost);

    public static readonly BoostKind PlayerMoveSpeed =
        new(nameof(PlayerMoveSpeed), "IconSpeed", LocaleKey.Boost_Speed, EPlacement.boost_floor, static data => data.PlayerMoveSpeedBoost);

    public static readonly BoostKind PlayerPriceUp =
        new(nameof(PlayerPriceUp), "IconPriceUp", LocaleKey.Boost_PriceUp, EPlacement.money_ui, static data => data.PlayerPriceUpBoost);

    public static readonly BoostKind WorkerCapacity =
        new(nameof(WorkerCapacity), "IconWorkerCapacity", LocaleKey.Boost_Worker_Capacity, EPlacement.capa_ui, static data => data.WorkerCapacityBoost);

    public static readonly BoostKind WorkerMoveSpeed =
        new(nameof(WorkerMoveSpeed), "IconWorkerSpeed", LocaleKey.Boost_Worker_Speed, EPlacement.boost_ui, static data => data.WorkerMoveSpeedBoost);

    public static readonly BoostKind FoodEatSpeed =
        new(nameof(FoodEatSpeed), "IconFastEat", LocaleKey.Boost_FastEat, EPlacement.quick_out, static data => data.FoodEatSpeedBoost);

    public static readonly BoostKind[] All = [PlayerCapacity, PlayerMoveSpeed, PlayerPriceUp, WorkerCapacity, WorkerMoveSpeed, FoodEatSpeed];

    static readonly Dictionary<ERewardType, BoostKind> Rewards = new()
    {
        [ERewardType.PlayerSpeedBuff] = PlayerMoveSpeed,
        [ERewardType.PlayerCapacityBuff] = PlayerCapacity,
        [ERewardType.WorkerSpeedBuff] = WorkerMoveSpeed,
        [ERewardType.WorkerCapacityBuff] = WorkerCapacity,
        [ERewardType.FastEatBuff] = FoodEatSpeed,
    };

    /// <summary>The boost of this kind in the restaurant that the player is in.</summary>
    public Boost Current => gameManager.Boosts.Of(this).Current;

    public bool IsForWorkers => ReferenceEquals(this, WorkerCapacity) || ReferenceEquals(this, WorkerMoveSpeed);

    /// <summary>The boost that a reward starts; null when it starts none.</summary>
    public static BoostKind? GivenBy(ERewardType reward) => Rewards.GetValueOrDefault(reward);

    /// <summary>How strong its first level is, in whole tens: "150%". Eating is kept as a share of the time, and shown as a gain.</summary>
    public string PercentText
    {
        get
        {
            float strength = Table(gameManager.boostADData)[0] + (this == FoodEatSpeed ? 1 : 0);
            return $"{10 * (int)((10 * strength) + 0.5f)}%";
        }
    }
}
