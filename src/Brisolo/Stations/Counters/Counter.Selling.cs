using System.Collections;

namespace Brisolo;

/// <summary>
/// Who serves: the cook as long as he stands at the sell point, a worker who was sent there, or the cashier, once one is
/// hired. The cook goes first; with a cashier there is nothing left for him to do.
/// </summary>
public sealed partial class Counter
{
    const float SecondsToPay = 0.1f;
    const float SecondsToTurn = 0.2f;

    /// <summary>The sell point; "On" while somebody serves there.</summary>
    public SceneObject sellBoard = null!;

    public Animator sellBoardAnimator { get; set; } = null!;

    /// <summary>The hired cashier, hidden until then.</summary>
    public SceneObject workerObject { get; set; } = null!;

    public Animator workerAnimator = null!;

    Till till = null!;
    Seller cook = null!;
    Seller cashier = null!;

    /// <summary>Who stands at the sell point.</summary>
    public Claim Selling { get; } = new();

    static Player Player => Singletons.gameManager.CurStage.Player;

    bool HasCashier => workerObject.Active;

    bool IsManned
    {
        set => sellBoardAnimator.SetBool("On", value || HasCashier);
    }

    /// <summary>A guest has everything that he ordered.</summary>
    internal void TakeMoney(Customer guest)
    {
        if (IsLive)
            StartRoutine(GetFoodPrice(guest));
    }

    /// <summary>Seconds that hired hands need for one item.</summary>
    public float GetWorkerSellTimerLevel() => node.counterData.WorkerSellTimerLevel.At(node.grade, node.Look);

    /// <summary>A worker serves one guest. He leaves as soon as somebody else takes over.</summary>
    public IEnumerator WorkerSellOnce(Worker worker)
    {
        if (HasCashier || Selling.IsPlayerHere)
            yield break;

        // However he is called away, his place must be free again.
        try
        {
            (Selling.IsWorkerHere, IsManned) = (true, true);
            worker.ThisAgent.Enabled = false;
            worker.Object.Position = sellBoard.Position;
            worker.Object.TweenLookAt(Object.Position with { Y = 0 }, SecondsToTurn);
            yield return till.Serve(cashier with
            {
                Hands = () => worker.ThisAnimator,
                MustWait = () => false,
                IsRelieved = () => HasCashier || Selling.IsPlayerHere,
            });
        }
        finally
        {
            (Selling.IsWorkerHere, IsManned) = (false, Selling.IsPlayerHere);
            worker.ThisAgent.Enabled = true;
        }
    }

    protected override void OnWake()
    {
        moneyArea.TransactionSystemName = "Counter";
        counterStorage.Stock = GetFoodList;
        counterStorage.Storing = () => GuideManager.Finish(GuideIndex.Put_It_Counter1);

        till = new OrderTill(this);
        cook = new Seller
        {
            Hands = () => Player.ThisAnimator,
            MustWait = () => Selling.IsWorkerHere || Player.isAreaEnter,
            IsRelieved = () => HasCashier,
            Begins = TurnCookToGuests,
        };
        cashier = new Seller
        {
            Hands = () => workerAnimator,
            SecondsPerItem = GetWorkerSellTimerLevel,
            MustWait = () => Selling.IsPlayerHere || GetFoodList.IsBeingFilled,
        };

        PlayerSpot spot = Object.GetOrAdd<PlayerSpot>();
        spot.Stay = FoodSell;
        spot.Left = LeaveSellPoint;
    }

    protected override void OnEnable()
    {
        StartRoutine(WorkerSell());
        StartRoutine(Open());
    }

    protected override void OnDisable()
    {
        till.Close();
        Selling.Clear();
        GetFoodList.Empty();
    }

    /// <summary>With the first counter the restaurant comes to life. Nobody is to hear it behind the loading screen.</summary>
    static IEnumerator Open()
    {
        while (Singletons.gameManager.isLoading)
            yield return null;
        Singletons.gameManager.StartMusic();
    }

    IEnumerator WorkerSell()
    {
        while (true)
        {
            while (!HasCashier)
                yield return null;
            yield return till.Serve(cashier);
        }
    }

    IEnumerator FoodSell()
    {
        (Selling.IsPlayerHere, IsManned) = (true, true);
        while (!HasCashier)
            yield return till.Serve(cook);
        Selling.IsPlayerHere = false;
    }

    // He may have come from anywhere; as soon as he walks on, he looks where he goes.
    void TurnCookToGuests()
    {
        Player.Object.TweenLookAt(Line.Path[^1], SecondsToTurn);
        GuideManager.Finish(GuideIndex.Sell_Coffee);
    }

    void LeaveSellPoint()
    {
        if (Selling.IsPlayerHere)
            Player.ThisAnimator?.SetBool("Work", false);
        (Selling.IsPlayerHere, IsManned) = (false, Selling.IsWorkerHere);
    }

    IEnumerator GetFoodPrice(Customer guest)
    {
        // The money lies there before anything else happens: nobody may lose it by leaving now.
        moneyArea.AddMoneyCount(int.CreateSaturating(Prices.Boosted(guest.FoodPrice, Singletons.gameManager.CurPlayerPriceUpBoost)));
        yield return Yielders.WaitForSeconds(SecondsToPay);
        guest.navAgent.Enabled = true;
        guest.CheckChair();
    }
}
