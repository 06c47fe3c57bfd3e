namespace Brisolo;

/// <summary>What multiplies prices, speeds and times apart from the timed boosts. None of it is saved.</summary>
public sealed class Multipliers : IFeature
{
    public float VipPriceRate => 2;

    public float VipFoodSellTimeRate => 0.5f;

    public float VipFoodEatTimeRate => 0.5f;

    public float TableCustomerFoodEatTimeRate => 0.2f;

    // Doubled by offers, subscriptions and rides for as long as these last.
    public int PriceDouble { get; set; } = 1;

    public int SubscritionPriceDouble { get; set; } = 1;

    /// <summary>How many times all money counts now that the player picks up or is paid by his restaurants.</summary>
    public int OfMoney => PriceDouble * SubscritionPriceDouble;

    public int OfflineRewardDouble { get; set; } = 1;

    public float SubscritionCapacityDouble { get; set; } = 1;

    public float SubscritionMoveSpeedDouble { get; set; } = 1;

    public float SegwayCapacityDouble { get; set; } = 1;

    public float SegwayMoveSpeedDouble { get; set; } = 1;
}
