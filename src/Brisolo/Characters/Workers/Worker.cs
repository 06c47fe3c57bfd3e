using Worker_State;

namespace Brisolo;

/// <summary>
/// Somebody who works in the restaurant by himself. What he does is up to the states in <c>Worker_State</c>; how he
/// walks is in Worker.Feet.cs, how he looks in Worker.Looks.cs. Switching his object off is all it takes to put him away.
/// </summary>
public partial class Worker : Character
{
    Stage? workplace;
    Vector3? initPosition;
    bool isNew;

    public Worker() => thisStateMachine = new StateMachine<Worker>(this);

    public StateMachine<Worker> thisStateMachine { get; }

    /// <summary>Where he was hired. He works wherever he is needed.</summary>
    public Zone Zone { get; set; }

    /// <summary>He came with an offer that has been taken back.</summary>
    public bool isStoreWorkOffLine { get; private set; }

    public override int MaxCount => gameManager.CurStage.WorkerMaxCount(Zone.Zone_1);

    /// <summary>The routine of his state. It holds all his claims.</summary>
    internal Routine Task { get; set; }

    public override ItemRun RunOf(int count, int scale) => ItemRun.OfWorker();

    /// <summary>Comes to work. Somebody who was hired just now waves first.</summary>
    public void StartWork(bool isHired = false)
    {
        isNew = isHired && !Object.Active;
        Object.Active = ThisAgent.Enabled = true;
    }

    public void AddStoreWork()
    {
        Log.Trace("AddStoreWork=>" + Object.Name);
        isStoreWorkOffLine = false;
        StartWork();
    }

    public void RemovesStoreWork()
    {
        Log.Trace("RemovesStoreWork=>" + Object.Name);
        isStoreWorkOffLine = true;
        Object.Active = false;
        Object.LocalPosition = initPosition ?? Object.LocalPosition;
    }

    /// <summary>Gives what he carries back to the pools.</summary>
    public void PushItems() => Hands.Empty();

    /// <summary>Drops his task, and with it his own claims and nobody else's. He chooses anew in the next frame.</summary>
    public void TargetClear() => Task.Stop();

    protected override void OnEnable()
    {
        initPosition ??= Object.LocalPosition;
        if (Skin != null)
            Wear(Skin.Look);
        workplace = Object.GetInParents<Stage>() ?? gameManager.CurStage;
        workplace.WorkersAtWork.Add(this);
        KeepPace();
        StartRoutine(UpdateCoroutine());
    }

    protected override void OnDisable()
    {
        workplace?.WorkersAtWork.Remove(this);
        TargetClear();
        PushItems();
        Ride(false);
    }

    async Steps UpdateCoroutine()
    {
        while (gameManager.isLoading)
            await Wait.NextFrame;
        thisStateMachine.SetCurrentState(isNew ? Greet.instance : Idle.instance);
        isNew = false;
        while (true)
        {
            await Wait.NextFrame;
            KeepPace();
            thisStateMachine.Update();
        }
    }
}
