using System.Text.Json.Nodes;
using Brisolo.Scripting;

namespace Brisolo;

/// <summary>
/// Decides when a customer holds things up: one takes a call in the line, another falls asleep at his table. There is one
/// <see cref="Trouble"/> at a time in the whole restaurant.
/// </summary>
public sealed class TroubleManager : Singleton<TroubleManager>, IFeature, ITellsState
{
    const float WaitCounterTroubleTime = 360;       // seconds of service from one attempt to the next
    const float TableSleepTroubleTime = 480;

    /// <summary>The first and the last place in a line at which a phone may ring, counted from 1 at the front.</summary>
    static readonly (int First, int Last) WaitCounterTroubleRange = (2, 4);

    readonly int[] checkIndex = new int[(int)Zone.Total];

    public bool IsAppearing { get; private set; }

    public TroubleTimers Calls { get; } = new(WaitCounterTroubleTime, static zone => gameManager.ZoneCounters[zone] is [{ Object.Active: true }, ..]);

    public TroubleTimers Naps { get; } = new(TableSleepTroubleTime, static zone => gameManager.ZoneActiveTableCount[zone] > 0);

    /// <summary>The trouble that runs.</summary>
    public Trouble? Running => Calls.Running ?? Naps.Running;

    /// <summary>A star level has brought troubles. When it is new, the first ones are due at once.</summary>
    public void AppearTrouble(bool isLoadReward)
    {
        IsAppearing = true;
        if (isLoadReward)
            return;
        Calls.MakeDue();
        Naps.MakeDue();
    }

    public void DisAppearTrouble() => IsAppearing = false;

    public void WaitCounterTroubleInit(int zoneIndex, float offset)
    {
        Calls.Init(zoneIndex, offset);
        checkIndex[zoneIndex] = Dice.Range(WaitCounterTroubleRange.First - 1, WaitCounterTroubleRange.Last);
    }

    public void TableSleepTroubleInit(int zoneIndex, float offset) => Naps.Init(zoneIndex, offset);

    /// <summary>A customer has come to a stop in a counter's line: his phone may ring.</summary>
    public void WaitTroubleCheck(Customer guest, int place)
    {
        int zone = guest.targetCounter.ZoneIndex;
        if (guest.IsTableCustomer || place != checkIndex[zone] || !Calls.MayTry(zone, other: Naps))
            return;
        if (TroubleTimers.Roll())
            Calls.Running = guest.Object.Get<CallTrouble>()!.Begin(zone);
        else
            WaitCounterTroubleInit(zone, 0);
    }

    /// <summary>A meal has ended. Tells who has fallen asleep over it, if anybody has.</summary>
    public Customer? TableSleepCheck(Table table, int zone)
    {
        if (table.isGround || !Naps.MayTry(zone, other: Calls))
            return null;
        if (!TroubleTimers.Roll())
        {
            TableSleepTroubleInit(zone, 0);
            return null;
        }

        if (table.customerList.Count == 0 || Dice.Pick(table.customerList) is not { IsTableCustomer: false } sleeper)
            return null;
        Naps.Running = sleeper.Object.Get<SleepTrouble>()!.Begin(zone);
        return sleeper;
    }

    void IFeature.LeaveStage() => InitAll(headStart: 0);

    void ITellsState.TellState(JsonObject state) => state["trouble"] = Calls.Running != null ? "Call" : Naps.Running != null ? "Sleep" : "None";

    // The second zone's troubles fall between those of the first.
    protected override void OnWake()
    {
        Singletons.troubleManager = this;
        InitAll(headStart: 0.5f);
    }

    protected override void OnFrame()
    {
        Calls.Count(IsAppearing);
        Naps.Count(IsAppearing);
    }

    void InitAll(float headStart)
    {
        for (int zone = 0; zone < checkIndex.Length; zone++)
        {
            WaitCounterTroubleInit(zone, -zone * headStart * WaitCounterTroubleTime);
            TableSleepTroubleInit(zone, -zone * headStart * TableSleepTroubleTime);
        }
    }
}
