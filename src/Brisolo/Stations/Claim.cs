namespace Brisolo;

/// <summary>
/// Who does a certain job at a station, such as filling one stack. Nobody clears a claim by hand: a routine holds it with
/// <c>using</c>, and it is released when that routine ends, is stopped, throws, or its object is switched off.
/// </summary>
public sealed class Claim
{
    readonly List<Component> atWork = [];
    int reservation;

    /// <summary>The worker or robot who has set out for the job, so that no other comes. It never holds up the player.</summary>
    public Component? Owner { get; private set; }

    /// <summary>Those who have begun the job.</summary>
    public IReadOnlyList<Component> AtWork => atWork;

    public bool IsPlayerHere => atWork.Exists(static who => who is Player);

    /// <summary>A worker or the robot is at it.</summary>
    public bool IsWorkerHere => atWork.Exists(static who => who is not Player);

    public bool IsBusy => atWork.Count > 0;

    /// <summary>Takes the job, from its <see cref="Owner"/> if it has one. He notices by <see cref="Reservation.IsLost"/>.</summary>
    public Reservation Reserve(Component who)
    {
        Owner = who;
        return new Reservation(this, ++reservation);
    }

    /// <summary>Marks the job as begun, until the result is disposed.</summary>
    public Presence Begin(Component who)
    {
        atWork.Add(who);
        return new Presence(this, who);
    }

    /// <summary>
    /// Does the job in its turn. The player waits only for a worker who has begun; a worker who finds the player there
    /// leaves the job to him.
    /// </summary>
    public async Steps Do(Component who, Steps job)
    {
        if (who is not Player && IsPlayerHere)
            return;
        while (who is Player && IsWorkerHere)
            await Wait.NextFrame;
        using (Begin(who))
            await job;
    }

    public readonly struct Reservation(Claim claim, int number) : IDisposable
    {
        /// <summary>Somebody else has taken the job over.</summary>
        public bool IsLost => claim.reservation != number;

        public void Dispose()
        {
            if (!IsLost)
                claim.Owner = null;
        }
    }

    public readonly struct Presence(Claim claim, Component who) : IDisposable
    {
        public void Dispose() => claim.atWork.Remove(who);
    }
}
