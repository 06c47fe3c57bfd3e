namespace Brisolo;

/// <summary>Selling at a window. Who does it is up to its <see cref="Brisolo.Post"/>, how it is done up to its <see cref="Till"/>.</summary>
public sealed partial class DriveCarCounter : IPostWork, IPostStation
{
    const float SecondsToPay = 0.1f;

    Till till = null!;

    /// <summary>Where one stands to sell; "On" while somebody does.</summary>
    public SceneObject sellBoard { get; set; } = null!;

    public Animator sellBoardAnimator { get; set; } = null!;

    /// <summary>The hired clerk, hidden until then.</summary>
    public SceneObject workerObject { get; set; } = null!;

    public Animator workerAnimator { get; set; } = null!;

    /// <summary>Null until the window has been built.</summary>
    public Post Post { get; private set; } = null!;

    Vector3 IPostWork.Facing => Line.Path[^1];

    bool IPostWork.HasStock => Boxes.Count > 0;

    bool IPostWork.HasWork => till.CanServe;

    bool IPostWork.IsBeingFilled => Boxes.Claim.IsBusy;

    /// <summary>What each car pays more at a window of this grade and look.</summary>
    public float GetSellPriceLevel() => GetSellPriceLevel(node.grade, node.Look);

    public float GetSellPriceLevel(int level, int type) => node.driveCarCounterData.SellPriceLevel.At(level, type);

    float IPostWork.GetWorkerSellTimerLevel() => node.driveCarCounterData.WorkerSellTimer;

    Steps IPostWork.WorkOnce(Seller seller) => till.Serve(seller);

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
