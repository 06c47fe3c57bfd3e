namespace Brisolo;

/// <summary>How a worker walks. His speed is looked up each frame, so that upgrades and boosts need not tell him.</summary>
public partial class Worker
{
    const float NearEnough = 0.5f;          // metres
    const float TooNear = 0.55f;
    const float StepLength = NearEnough + 0.4f;
    const float SecondsToTurn = 0.2f;

    static readonly float[] WaysAside = [0, 45, -45, 90, -90];      // degrees from straight away
    static readonly List<Vector3> Corners = [];

    /// <summary>Near enough, unless he is just squeezing past somebody who works there: then he goes on to the very place.</summary>
    bool IsThere => ThisAgent.RemainingDistance < NearEnough && (!ThisAgent.HasPath || FindIntruder() == null);

    /// <summary>Metres a second. What the first zone's workers have learnt holds for everybody.</summary>
    public virtual float MoveSpeed => Math.Max(gameManager.CurStage.WorkerMoveSpeed(Zone.Zone_1), gameManager.CurStage.WorkerMoveSpeed(Zone));

    /// <summary>The level by which his legs move faster.</summary>
    protected virtual int StrideLevel => gameManager.IsStaffHired
        ? Math.Max(gameManager.ZoneWorkerMoveSpeedLevel[0], gameManager.ZoneWorkerMoveSpeedLevel[(int)Zone])
        : 0;

    public float SquaredDistanceTo(Vector3 place) => Vector3.DistanceSquared(Object.Position, place);

    /// <summary>Fits his speed, his legs and his props to his level and the boosts.</summary>
    public void KeepPace()
    {
        bool isBoosted = gameManager.CurWorkerMoveSpeedBoost != 1;
        ThisAgent.Speed = MoveSpeed;
        ThisAnimator?.SetFloat("MoveSpeed", PeopleLevels.StrideOf(StrideLevel, isBoosted));
        Ride(isBoosted);
        moveSpeedBoostObject?.SelectItem(gameManager.WorkerMoveSpeedBoost.Current.Level);
        capacityBoostObject?.SelectItem(gameManager.WorkerCapacityBoost.Current.Level);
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
            while (!IsThere && !isCalledOff(errand))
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

    /// <summary>A step away from a worker who stands too near; null when none does, or when there is no room for it.</summary>
    internal Steps? StepAside()
    {
        if (FindIntruder() is not { } other)
            return null;
        Vector3 away = Object.Position - other.Object.Position;
        Vector3 step = Vector3.Normalize(away == default ? -Object.Forward : away) * StepLength;
        foreach (float turn in WaysAside)
        {
            Vector3 place = Object.Position + Vector3.Transform(step, Turns.FromAngles(0, turn, 0));
            if (CanWalkStraightTo(place, NearEnough))
                return WalkTo(place, this, static _ => false);
        }

        return null;
    }

    /// <summary>
    /// Whether nothing is between him and a place, or the floor within that many metres of it. The other side of a wall is
    /// near as well, but a long walk away.
    /// </summary>
    internal bool CanWalkStraightTo(Vector3 place, float within = 0.01f) =>
        Navigation.FindNearest(place, within, out _, ThisAgent.AreaMask)
        && Navigation.FindPath(Object.Position, place, Corners, ThisAgent.AreaMask)
        && Corners.Count == 2;

    Worker? FindIntruder()
    {
        foreach (Worker other in gameManager.CurStage.WorkersAtWork)
        {
            if (other != this && SquaredDistanceTo(other.Object.Position) < TooNear * TooNear)
                return other;
        }

        return null;
    }

    public void TurnTo(Vector3 place) => Object.TweenLookAt(place with { Y = Object.Position.Y }, SecondsToTurn);
}
