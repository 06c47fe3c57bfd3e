using System.Collections;

namespace Worker_State;

/// <summary>Brings food or boxes to the station that has the least of them.</summary>
public sealed class DeliveryCoffee : WorkerState
{
    const float SecondsToChoose = 0.3f;
    const float SecondsBetweenTries = 0.5f;
    const float Patience = 8;               // seconds that he holds a load for which there is no room, while other work waits

    public static DeliveryCoffee instance { get; } = new();

    protected override IEnumerator Run(Worker worker)
    {
        double hopefulUntil = Clock.Now + Patience;
        yield return Yielders.WaitForSeconds(SecondsToChoose);
        while (worker.Hands.Lowest is { itemType: var kind })
        {
            if (Demand.Neediest(kind) is { } station)
            {
                yield return Deliver(worker, station, station.StackOf(kind)!);
                yield break;
            }

            // The cook has filled everything meanwhile. Room comes only with sales, and those may need his hands.
            if (Clock.Now > hopefulUntil && Demand.Room(kind) <= 0 && IsNeededElsewhere(worker))
            {
                worker.thisStateMachine.ChangeState(DumpTrash.instance);
                yield break;
            }

            yield return (object?)worker.StepAside() ?? Yielders.WaitForSeconds(SecondsBetweenTries);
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

    static IEnumerator Deliver(Worker worker, IStorageStation station, FoodStack stack)
    {
        using Claim.Reservation job = stack.Claim.Reserve(worker);
        yield return worker.WalkTo(station.DropPoint(stack), IsCalledOff);
        if (!IsCalledOff())
            yield return stack.Claim.Do(worker, Store(worker, stack));

        bool IsCalledOff() => station is not Component { IsLive: true };
    }

    static IEnumerator Store(Worker worker, FoodStack stack)
    {
        worker.TurnTo(stack.Place.Position);
        yield return stack.StoreFrom(worker);
        yield return Yielders.WaitForSeconds(SecondsToSettle);
    }
}
