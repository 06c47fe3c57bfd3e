namespace Brisolo;

/// <summary>Selling at a counter. Who does it is up to its <see cref="Brisolo.Post"/>, how it is done up to its <see cref="Till"/>.</summary>
public sealed partial class Counter
{
    const float SecondsToPay = 0.1f;

    Till till = null!;

    public override Vector3 Facing => Line.Path[^1];

    public override bool HasStock => GetFoodList.HasFood;

    public override bool HasWork => till.CanServe;

    public override bool IsBeingFilled => GetFoodList.IsBeingFilled;

    public override float GetWorkerSellTimerLevel() => node.counterData.WorkerSellTimerLevel.At(node.grade, node.Look);

    public override Steps WorkOnce(Seller seller) => till.Serve(seller);

    public override void OnCookBegins() => GuideManager.Finish(GuideIndex.Sell_Coffee);

    /// <summary>A customer has paid.</summary>
    internal void SendToTable(Customer guest)
    {
        if (IsLive)
            StartRoutine(LetGo(guest));
    }

    protected override void OnWake()
    {
        moneyArea.TransactionSystemName = "Counter";
        counterStorage.Stock = GetFoodList;
        counterStorage.Storing = () => GuideManager.Finish(GuideIndex.Put_It_Counter1);
        till = new OrderTill(this, StackOf, moneyArea);
        base.OnWake();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        StartRoutine(Open());
    }

    protected override void OnDisable() => GetFoodList.Empty();

    /// <summary>With the first counter the restaurant comes to life. Nobody is to hear it behind the loading screen.</summary>
    static async Steps Open()
    {
        while (gameManager.isLoading)
            await Wait.NextFrame;
        gameManager.StartMusic();
    }

    static async Steps LetGo(Customer guest)
    {
        await Yielders.WaitForSeconds(SecondsToPay);
        guest.CheckChair();
    }
}
