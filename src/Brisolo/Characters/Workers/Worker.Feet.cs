namespace Brisolo;

/// <summary>How a worker walks. His speed is looked up each frame, so that upgrades and boosts need not tell him.</summary>
public partial class Worker
{
    const float NearEnough = 0.5f;          // metres
    const float TooNear = 0.55f;
    const float StepLength = NearEnough + 0.4f;
    const float SecondsToTurn = 0.2f;

    /// <summary>Metres a second. What the first zone's workers have learnt holds for everybody.</summary>
    public virtual float MoveSpeed => Math.Max(Game.CurStage.WorkerMoveSpeed(Zone.Zone_1), Game.CurStage.WorkerMoveSpeed(Zone));

    /// <summary>The level by which his legs move faster.</summary>
    protected virtual int StrideLevel => Game.IsStaffHired ? Math.Max(Game.ZoneWorkerMoveSpeedLevel[0], Game.ZoneWorkerMoveSpeedLevel[(int)Zone]) : 0;

    public float SquaredDistanceTo(Vector3 place) => Vector3.DistanceSquared(Object.Position, place);

    /// <summary>Fits his speed, his legs and his props to his level and the boosts.</summary>
    public void KeepPace()
    {
        bool isBoosted = Game.CurWorkerMoveSpeedBoost != 1;
        ThisAgent.Speed = MoveSpeed;
        ThisAnimator?.SetFloat("MoveSpeed", PeopleLevels.StrideOf(StrideLevel, isBoosted));
        Ride(isBoosted);
        moveSpeedBoostObject?.SelectItem(Game.WorkerMoveSpeedBoost.Current.Level);
        capacityBoostObject?.SelectItem(Game.WorkerCapacityBoost.Current.Level);
    }

    /// <summary>Walks as near to a place as he gets, or until the walk is called off. However it ends, he stands still.</summary>
    /// <param name="errand">All that <paramref name="isCalledOff"/> has to know.</param>
    public async Steps WalkTo<T>(Vector3 place, T errand, Func<T, bool> isCalledOff)
    {
        if (SquaredDistanceTo(place) <= NearEnough * NearEnough)
            return;
        try
        {
            Tweens.Kill(Object);
            ThisAgent.Enabled = true;
            ThisAgent.SetDestination(place);
            ThisAnimator?.SetBool("Run", true);
            while (ThisAgent.RemainingDistance >= NearEnough && !isCalledOff(errand))
                await Wait.NextFrame;
        }
        finally
        {
            ThisAgent.ResetPath();
            ThisAnimator?.SetBool("Run", false);
        }
    }

    /// <summary>Waits where he is, or takes a step away from a worker who has squeezed in beside him.</summary>
    public async Steps StandBy(float seconds)
    {
        if (StepAside() is { } step)
            await step;
        else
            await Yielders.WaitForSeconds(seconds);
    }

    Steps? StepAside()
    {
        foreach (Worker other in Game.CurStage.WorkersAtWork)
        {
            if (other == this || SquaredDistanceTo(other.Object.Position) >= TooNear * TooNear)
                continue;
            Vector3 away = Object.Position - other.Object.Position;
            return WalkTo(Object.Position + (Vector3.Normalize(away == default ? -Object.Forward : away) * StepLength), this, static _ => false);
        }

        return null;
    }

    public void TurnTo(Vector3 place) => Object.TweenLookAt(place with { Y = Object.Position.Y }, SecondsToTurn);
}
