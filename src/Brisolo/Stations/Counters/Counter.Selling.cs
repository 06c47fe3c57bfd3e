namespace Brisolo;

/// <summary>Selling at a counter. Who does it is up to its <see cref="Brisolo.Post"/>, how it is done up to its <see cref="Till"/>.</summary>
public sealed partial class Counter : IPostWork, IPostStation
{
    const float SecondsToPay = 0.1f;

    Till till = null!;

    /// <summary>The sell point; "On" while somebody serves there.</summary>
    public SceneObject sellBoard { get; set; } = null!;

    public Animator sellBoardAnimator { get; set; } = null!;

    /// <summary>The hired cashier, hidden until then.</summary>
    public SceneObject workerObject { get; set; } = null!;

    public Animator workerAnimator { get; set; } = null!;

    /// <summary>Null until the counter has been built.</summary>
    public Post Post { get; private set; } = null!;

    Vector3 IPostWork.Facing => Line.Path[^1];

    bool IPostWork.HasStock => GetFoodList.HasFood;

    bool IPostWork.HasWork => till.CanServe;

    bool IPostWork.IsBeingFilled => GetFoodList.IsBeingFilled;

    public float GetWorkerSellTimerLevel() => node.counterData.WorkerSellTimerLevel.At(node.grade, node.Look);

    Steps IPostWork.WorkOnce(Seller seller) => till.Serve(seller);

    void IPostWork.OnCookBegins() => GuideManager.Finish(GuideIndex.Sell_Coffee);

    /// <summary>A guest has paid.</summary>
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

        // The way from the grill to the kiosk leads along here, and a newcomer would arrive with empty hands.
        counterStorage.IsOnTheWay = static () => gameManager.StageId == 0 && GuideManager.Instance?.GuideIndex == GuideIndex.Put_It_Kiosk;
        till = new OrderTill(this, StackOf, moneyArea);
        Post = Post.AddTo(Object, this);
    }

    protected override void OnEnable() => StartRoutine(Open());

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
