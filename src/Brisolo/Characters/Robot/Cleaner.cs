namespace Brisolo;

/// <summary>
/// The cleaning robot of one zone. It clears tables while the stage's battery holds, and parks on its
/// <see cref="CleanerArea"/> otherwise. What it does is up to the states in <c>Cleaner_State</c>.
/// </summary>
public sealed class Cleaner : Component
{
    const string FirstOpenKey = "FirstOpen";
    const float NearEnough = 0.5f;          // metres

    Claim.Reservation? reservation;

    public Cleaner() => thisStateMachine = new StateMachine<Cleaner>(this);

    public StateMachine<Cleaner> thisStateMachine { get; }

    public Zone Zone { get; set; }

    public NavAgent ThisAgent { get; set; } = null!;

    /// <summary>Where collected cups vanish.</summary>
    public Sink Mouth { get; set; } = null!;

    /// <summary>The rubbish that it carries home.</summary>
    public SceneObject Garbage { get; set; } = null!;

    public ModelView ThisMeshFilter { get; set; } = null!;

    /// <summary>Its body while the battery holds, and with an empty one.</summary>
    public Mesh?[] CleanerMeshes { get; set; } = [];

    /// <summary>Its brushes, which it draws in when the battery is empty.</summary>
    public SceneObject GO_footFx { get; set; } = null!;

    public CleanerArea? cleanerArea { get; set; }

    /// <summary>The table that it has reserved.</summary>
    public Table? targetTable { get; private set; }

    public Vector3 cleanerInitPosition { get; private set; }

    public Quaternion cleanerInitRotation { get; private set; }

    public static bool HasCharge => gameManager.CleanerChargeTimer.Current > 0;

    public bool IsNear(Vector3 place) => Vector3.Distance(Object.Position, place) <= NearEnough;

    internal bool HasArrived => ThisAgent.RemainingDistance < NearEnough;

    /// <summary>The routine of its state.</summary>
    internal Routine Task { get; set; }

    /// <summary>A charge may have raised its speed.</summary>
    public void Charge()
    {
        ThisAgent.Speed = gameManager.GetCleanerMoveSpeed;
        if (cleanerArea is { IsLive: true })
            cleanerArea.Charge();
    }

    /// <summary>The nearest dirty table of its zone that the player is not clearing; of two the first.</summary>
    internal Table? FindTable()
    {
        (Table? Table, float Distance) nearest = (null, float.MaxValue);
        foreach (Table table in gameManager.ZoneTables[(int)Zone])
        {
            float distance = Vector3.Distance(table.Object.Position, Object.Position);
            if (table is { IsLive: true, NeedsCleaning: true, Cleaning.IsPlayerHere: false } && distance < nearest.Distance)
                nearest = (table, distance);
        }

        return nearest.Table;
    }

    /// <summary>Takes a table, also from a worker who is on his way there. Null lets go of the one it has.</summary>
    internal void Reserve(Table? table)
    {
        reservation?.Dispose();
        (targetTable, reservation) = (table, table?.Cleaning.Reserve(this));
    }

    internal void ShowBody(bool isCharged) => (ThisMeshFilter.Mesh, GO_footFx.Active) = (CleanerMeshes[isCharged ? 0 : 1], isCharged);

    protected override void OnWake() => (cleanerInitPosition, cleanerInitRotation) = (Object.Position, Object.Rotation);

    protected override void OnEnable()
    {
        ThisAgent.Speed = gameManager.GetCleanerMoveSpeed;
        bool isFirst = gameManager.StageId == 0 && !Preferences.GetBool(FirstOpenKey);
        if (isFirst)
            Preferences.SetBool(FirstOpenKey, true);
        uiManager.OpenCleanerButton(isFirst);
        cleanerArea?.ChargeGaugeStart();
        StartRoutine(UpdateCoroutine());
    }

    protected override void OnDisable() => Reserve(null);

    async Steps UpdateCoroutine()
    {
        thisStateMachine.SetCurrentState(Cleaner_State.Wait.instance);
        while (true)
        {
            thisStateMachine.Update();
            await Wait.NextFrame;
        }
    }
}
