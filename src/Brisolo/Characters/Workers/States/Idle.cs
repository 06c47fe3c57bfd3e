namespace Worker_State;

/// <summary>Chooses the next task. A job is chosen and claimed in one step, so that no two workers set out for the same.</summary>
public sealed class Idle : WorkerState
{
    const float SecondsToThink = 0.1f;
    const float SecondsToDoze = 0.25f;
    const float SecondsToLinger = 1;        // where he has worked, before he makes room
    const int FramesToLookAround = 15;      // on his way there

    public static Idle instance { get; } = new();

    protected override async Steps Run(Worker worker)
    {
        // Who has just left a post is often wanted there again at once: he stays awake.
        bool mayDoze = worker.thisStateMachine.GetPrevState() is not ManPost;
        double lingersUntil = Clock.Now + SecondsToLinger;
        try
        {
            while (true)
            {
                await Yielders.WaitForSeconds(SecondsToThink);
                if ((Unloading(worker) ?? ChooseJob(worker)) is { } task)
                {
                    worker.thisStateMachine.ChangeState(task);
                    return;
                }

                if (Clock.Now > lingersUntil && RestingPlace.IsTaken(worker))
                {
                    worker.IsAsleep = false;
                    await MakeRoom(worker);
                    (lingersUntil, mayDoze) = (Clock.Now + SecondsToLinger, true);
                    continue;
                }

                worker.IsAsleep = mayDoze;
                await worker.StandBy(mayDoze ? SecondsToDoze : SecondsToThink);
            }
        }
        finally
        {
            worker.IsAsleep = false;
        }
    }

    static Steps MakeRoom(Worker worker) =>
        worker.WalkTo(RestingPlace.Near(worker), worker, static worker => Clock.Frame % FramesToLookAround == 0 && IsWorkWaiting(worker));

    static bool IsWorkWaiting(Worker worker)
    {
        foreach (JobState job in Workplaces.Jobs)
        {
            if (job.HasJobFor(worker))
                return true;
        }

        return false;
    }

    // Without a clean table nothing more is sold, so then cleaning goes first.
    static JobState? ChooseJob(Worker worker)
    {
        if (!IsAnyTableClean() && Workplaces.Cleaning.HasJobFor(worker))
            return Workplaces.Cleaning;

        JobState? chosen = null;
        int found = 0;
        foreach (JobState job in Workplaces.Jobs)
        {
            if (job.HasJobFor(worker) && Dice.IsNextChoice(ref found))
                chosen = job;
        }

        return chosen;
    }

    static bool IsAnyTableClean()
    {
        foreach ((Table table, _) in Workplaces.Tables.Built())
        {
            if (table.IsClean)
                return true;
        }

        return false;
    }
}
