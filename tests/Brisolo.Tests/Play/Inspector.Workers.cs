using Worker_State;

namespace Brisolo.Tests.Play;

/// <summary>Workers get on with their work and keep out of each other, and every claim belongs to somebody who is at it.</summary>
sealed partial class Inspector
{
    const float LongestRest = 1.5f;     // seconds, while there is work
    const float LongestTask = 45;
    const float LongestSqueeze = 2;     // in a throng two need no room after 1.3, and then have to come apart again
    const float LongestPause = 0.5f;    // between two states

    readonly Dictionary<Worker, object?> tasks = [];

    static List<Worker> Workers => Game.CurStage.WorkersAtWork;

    static IEnumerable<CoffeeMachine> Machines => Game.ZoneCoffeeMachines.SelectMany(static zone => zone).Where(static machine => machine.IsLive);

    /// <summary>Judged by what a player sees, not by the workers' own search, which is what is being checked.</summary>
    static bool IsWorkWaiting =>
        Tables.Any(static table => table.NeedsCleaning && IsFree(table.Cleaning))
        || Counters.Any(static counter => counter.Post.NeedsWorker && IsFree(counter.Post.Claim))
        || AreBoxesWaiting
        || Machines.Any(static machine => machine.Output.Count > 0 && IsFree(machine.Output.Claim)
            && Counters.Any(counter => counter.StackOf(machine.IngredientType) is { Count: 0 }));

    void LookAtWorkers()
    {
        foreach (Worker worker in Workers)
        {
            State<Worker>? state = worker.thisStateMachine.GetCurrentState();
            if (state is Idle && IsWorkWaiting)
                Blame(worker, "stands idle beside work", LongestRest);
            if (state is not Idle && tasks.GetValueOrDefault(worker) == state)
                Blame(worker, $"never ends {state?.GetType().Name}", LongestTask);
            tasks[worker] = state;

            if (SpeedOf(worker) < 0.1f && worker.ThisAnimator!.GetBool("Run"))
                Blame(worker, "is stuck", after: 2);
            if (Workers.Find(other => other != worker && Vector3.Distance(other.Object.Position, worker.Object.Position) < Body) is { } other)
                Blame(worker, $"stands in {other.Object.Name}", LongestSqueeze);
        }
    }

    void LookAtClaims()
    {
        LookAtClaimsOnBoxes();
        foreach (Table table in Tables)
            LookAtClaim<CleanTable>(table, table.Cleaning);
        foreach (CoffeeMachine machine in Machines)
            LookAtClaim<PickupIngredients>(machine, machine.Output.Claim);
        foreach (Counter counter in Counters)
        {
            LookAtClaim<ManPost>(counter, counter.Post.Claim);
            foreach (FoodStack stack in counter.GetFoodList.Values)
                LookAtClaim<DeliveryCoffee>(counter, stack.Claim);
        }
    }

    void LookAtClaim<TState>(Component station, Claim claim)
    {
        foreach (Component who in claim.AtWork.Append(claim.Owner).OfType<Component>())
        {
            if (!who.IsLive)
                Blame(station, $"is claimed by {who.Object.Name}, who is not here");
            else if (who is Worker worker && worker.thisStateMachine.GetCurrentState() is not TState)
                Blame(station, $"is claimed by {who.Object.Name}, who has nothing to do with it", LongestPause);
        }
    }

    static bool IsFree(Claim claim) => claim is { Owner: null, IsBusy: false };
}
