namespace Brisolo;

/// <summary>Selling at a window. Who does it is up to its <see cref="Brisolo.Post"/>, how it is done up to its <see cref="Till"/>.</summary>
public sealed partial class DriveCarCounter
{
    const float SecondsToPay = 0.1f;

    Till till = null!;

    public override Vector3 Facing => Line.Path[^1];

    public override bool HasStock => Boxes.Count > 0;

    public override bool HasWork => till.CanServe;

    public override bool IsBeingFilled => Boxes.Claim.IsBusy;

    /// <summary>What each car pays more at a window of this grade and look.</summary>
    public float GetSellPriceLevel() => GetSellPriceLevel(node.grade, node.Look);

    public float GetSellPriceLevel(int level, int type) => node.driveCarCounterData.SellPriceLevel.At(level, type);

    public override float GetWorkerSellTimerLevel() => node.driveCarCounterData.WorkerSellTimer;

    public override Steps WorkOnce(Seller seller) => till.Serve(seller);

    /// <summary>A driver has everything that he ordered.</summary>
    internal void TakeMoney(Car car)
    {
        if (IsLive)
            StartRoutine(GetFoodPrice(car));
    }

    async Steps GetFoodPrice(Car car)
    {
        moneyArea.Earn(car.FoodPrice, bonus: node.grade > 0 ? (long)GetSellPriceLevel() : 0);
        await Yielders.WaitForSeconds(SecondsToPay);
        car.movement.outPathStart = true;
    }
}
