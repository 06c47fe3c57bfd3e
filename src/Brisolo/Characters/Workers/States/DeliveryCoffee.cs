namespace Worker_State;

/// <summary>Brings food or boxes to the station that has the least of them.</summary>
public sealed class DeliveryCoffee : WorkerState
{
    const float SecondsToChoose = 0.3f;
    const float SecondsBetweenTries = 0.5f;
    const float Patience = 8;               // seconds that he holds a load for which there is no room, while other work waits
    const float Courtesy = 15;              // seconds that he leaves the stations with room to those who have set out for them

    public static DeliveryCoffee instance { get; } = new();

    protected override async Steps Run(Worker worker)
    {
        (double hopefulUntil, double politeUntil) = (Clock.Now + Patience, Clock.Now + Courtesy);
        await Yielders.WaitForSeconds(SecondsToChoose);
        while (worker.Hands.Lowest is { itemType: var kind })
        {
            // Others may snap up every turn, and leave him standing beside an empty counter with his hands full.
            if (Demand.Neediest(kind, evenIfReserved: Clock.Now > politeUntil) is { } station)
            {
                await Deliver(worker, station, station.StackOf(kind)!);
                return;
            }

            // The cook has filled everything meanwhile. Room comes only with sales, and those may need his hands.
            if (Clock.Now > hopefulUntil && Demand.Room(kind) <= 0 && IsNeededElsewhere(worker))
            {
                worker.thisStateMachine.ChangeState(DumpTrash.instance);
                return;
            }

            await worker.StandBy(SecondsBetweenTries);
        }
    }

    static bool IsNeededElsewhere(Worker worker)
    {
        foreach (JobState job in Workplaces.Jobs)
        {
            if (job is not PickupIngredients && job.HasJobFor(worker))
                return true;
        }

        return false;
    }

    static async Steps Deliver(Worker worker, IStorageStation station, FoodStack stack)
    {
        using Claim.Reservation job = stack.Claim.Reserve(worker);
        await worker.WalkTo(station.DropPoint(stack), station, IsClosed);
        if (!IsClosed(station))
            await stack.Claim.Do(worker, Store(worker, stack));

        static bool IsClosed(IStorageStation station) => station is not Component { IsLive: true };
    }

    static async Steps Store(Worker worker, FoodStack stack)
    {
        worker.TurnTo(stack.Place.Position);
        await stack.StoreFrom(worker);
        await Yielders.WaitForSeconds(SecondsToSettle);
    }
}
