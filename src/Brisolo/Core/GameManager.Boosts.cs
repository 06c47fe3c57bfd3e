namespace Brisolo;

/// <summary>Boosts and other things that multiply what people can do and what they pay. None of it is saved.</summary>
public sealed partial class GameManager
{
    public float BoostTime => 180;                          // seconds, from pads on the floor

    public float UIBoostTime => 300;                        // seconds, from offers on the screen

    public float SegwayExperienceTime => 180;               // seconds of a free ride

    public float VipPriceRate => 2;

    public float VipFoodSellTimeRate => 0.5f;

    public float VipFoodEatTimeRate => 0.5f;

    public float TableCustomerFoodEatTimeRate => 0.2f;

    public BoostADData boostADData { get; } = new();

    public StageValues<Boost> PlayerCapacityBoost { get; } = new(() => new Boost());

    public StageValues<Boost> PlayerMoveSpeedBoost { get; } = new(() => new Boost());

    public StageValues<Boost> PlayerPriceUpBoost { get; } = new(() => new Boost());

    public StageValues<Boost> WorkerCapacityBoost { get; } = new(() => new Boost());

    public StageValues<Boost> WorkerMoveSpeedBoost { get; } = new(() => new Boost());

    public StageValues<Boost> FoodEatSpeedBoost { get; } = new(() => new Boost());

    /// <summary>What the player rides while a boost makes him faster; -1 for nothing.</summary>
    public StageValues<int> SelectedPlayerMoveSpeedBoostItem { get; } = new(() => -1);

    public float CurPlayerCapacityBoost => PlayerCapacityBoost.Current.Multiplier;

    public float CurPlayerMoveSpeedBoost => PlayerMoveSpeedBoost.Current.Multiplier;

    public float CurPlayerPriceUpBoost => PlayerPriceUpBoost.Current.Multiplier;

    public float CurWorkerCapacityBoost => WorkerCapacityBoost.Current.Multiplier;

    public float CurWorkerMoveSpeedBoost => WorkerMoveSpeedBoost.Current.Multiplier;

    /// <summary>Guests need this share of the usual time to eat.</summary>
    public float CurFoodEatSpeedBoost => FoodEatSpeedBoost.Current.Multiplier;

    // Doubled by offers, subscriptions and rides for as long as these last.
    public int PriceDouble { get; set; } = 1;

    public int SubscritionPriceDouble { get; set; } = 1;

    public int OfflineRewardDouble { get; set; } = 1;

    public float SubscritionCapacityDouble { get; set; } = 1;

    public float SubscritionMoveSpeedDouble { get; set; } = 1;

    public float SegwayCapacityDouble { get; set; } = 1;

    public float SegwayMoveSpeedDouble { get; set; } = 1;
}
