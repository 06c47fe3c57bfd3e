namespace Brisolo;

/// <summary>
/// The place at a station where somebody must stand for it to work: the cook as long as he stays, a worker for one turn,
/// or the station's own staff once it is hired. The cook goes first; with staff there is nothing left for him to do.
/// </summary>
public sealed class Post : Component
{
    const float SecondsToTurn = 0.2f;

    StaffedStation work = null!;
    bool isCookOnBoard;
    Worker? lastWorker;

    /// <summary>Who works here, or is on his way.</summary>
    public Claim Claim { get; } = new();

    /// <summary>Where one stands.</summary>
    public Vector3 Place => work.sellBoard.Position;

    public bool IsStaffed => work.workerObject.Active;

    /// <summary>There is work for a worker, and nobody of higher rank to do it.</summary>
    public bool NeedsWorker => !IsStaffed && !Claim.IsPlayerHere && work.HasWork;

    /// <summary>There is work, and neither staff nor a worker sees to it.</summary>
    public bool NeedsCook => !IsStaffed && !Claim.IsWorkerHere && work.HasWork;

    Seller Cook => field ??= new Seller
    {
        Hands = () => PlayerSpot.Player.ThisAnimator,
        MustWait = () => Claim.IsWorkerHere || PlayerSpot.Player.isAreaEnter,
        IsRelieved = () => IsStaffed,
        Begins = () => Begin(PlayerSpot.Player),
    };

    Seller Helper => field ??= new Seller
    {
        Hands = () => lastWorker?.ThisAnimator,
        SecondsPerItem = work.GetWorkerSellTimerLevel,
        IsRelieved = () => Claim.IsPlayerHere || !work.HasWork || !IsLive,
    };

    /// <summary>Gives a station its post. The cook mans it by standing in the volume on the station's own object.</summary>
    public static Post AddTo(StaffedStation station) => station.Object.Add<Post>(post => post.work = station);

    /// <summary>
    /// A worker steps on the board and works one turn. He leaves when the cook takes over or the work runs out; staff that
    /// is hired meanwhile waits for him.
    /// </summary>
    public async Steps WorkOnce(Worker worker)
    {
        if (IsStaffed || Claim.IsPlayerHere)
            return;
        using Claim.Presence presence = Claim.Begin(worker);
        try
        {
            // Stopped, not switched off: the others go on walking round him.
            worker.ThisAgent.IsStopped = true;
            worker.Object.TweenPosition(Place, SecondsToTurn);
            TurnToWork(worker);
            lastWorker = worker;
            await work.WorkOnce(Helper);
        }
        finally
        {
            Tweens.Kill(worker.Object);
            worker.ThisAgent.IsStopped = false;
        }
    }

    protected override void OnWake() => Object.GetOrAdd<PlayerSpot>().Stay = CookWorks;

    protected override void OnEnable() => StartRoutine(StaffWorks());

    protected override void OnLateFrame() => work.sellBoardAnimator.SetBool("On", IsStaffed || isCookOnBoard || Claim.IsBusy);

    async Steps StaffWorks()
    {
        var staff = new Seller
        {
            Hands = () => work.workerAnimator,
            SecondsPerItem = work.GetWorkerSellTimerLevel,
            MustWait = () => Claim.IsBusy || work.IsBeingFilled,
        };
        while (true)
        {
            while (!IsStaffed)
                await Wait.NextFrame;
            await work.WorkOnce(staff);
        }
    }

    async Steps CookWorks()
    {
        try
        {
            isCookOnBoard = true;
            while (!work.HasStock)
                await Wait.NextFrame;
            using Claim.Presence presence = Claim.Begin(PlayerSpot.Player);
            while (!IsStaffed)
                await work.WorkOnce(Cook);
        }
        finally
        {
            isCookOnBoard = false;
        }
    }

    // He may have come from anywhere; as soon as he walks on, he looks where he goes.
    void Begin(Player player)
    {
        TurnToWork(player);
        work.OnCookBegins();
    }

    void TurnToWork(Character who) => who.Object.TweenLookAt(work.Facing with { Y = 0 }, SecondsToTurn);
}
