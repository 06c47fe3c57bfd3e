namespace Brisolo;

/// <summary>
/// Walks a customer through the restaurant. In a line he follows the line's way, and nobody gets past him; his walks to the
/// table and home are in CustomerMovement.Walks.cs.
/// </summary>
public sealed partial class CustomerMovement : Component
{
    const float Speed = 3;                  // metres a second
    const float TurnSpeed = 10;             // share of the turn that is left, per second
    const float SecondsPerPlace = 0.02f;    // a line moves up from its front

    // At their full width, those who stand in a line would be a wall that no worker gets through.
    const float WalkingRadius = 0.3f;       // metres
    const float StandingRadius = 0.18f;

    Customer customer = null!;

    /// <summary>The last point of the line's way that is behind him.</summary>
    int wavepointIndex;

    Animator Animator => customer.ThisAnimator;

    /// <summary>Sends him to his place in the line. Part of its way may be behind him already.</summary>
    public void WaveStart(int passed = 0)
    {
        wavepointIndex = passed;
        WaitingLine<Customer> line = customer.Line!;

        // He may have to let a car pass before his first step, and others go by where he looks.
        Object.Rotation = Turns.LookAlong(line.Path[passed + 1] - line.Path[passed]);
        StartRoutine(WalkLine(line));
    }

    protected override void OnWake() => customer = Object.Get<Customer>()!;

    async Steps WalkLine(WaitingLine<Customer> line)
    {
        StandInTheWay(true);
        while (true)
        {
            SetWaiting(false);
            while (!StepUp(line))
                await Wait.NextFrame;
            SetWaiting(true);

            int place = line.Members.IndexOf(customer);
            if (place == 0)
                break;
            StopInLine(line, place);
            while (MustWait(line, place))
                await Wait.NextFrame;
            await Yielders.WaitForSeconds(line.Members.IndexOf(customer) * SecondsPerPlace);
        }

        customer.TalkToCounter();
        while (customer.FoodOrder.Count > 0)
        {
            GuideManager.Finish(GuideIndex.Wait_Order);
            await Wait.NextFrame;
        }
    }

    /// <summary>Whoever is moved by hand gives way to nobody, so the others go round him.</summary>
    void StandInTheWay(bool stands)
    {
        customer.navAgent.ResetPath();
        (customer.navAgent.Enabled, customer.navAgent.IsStopped) = (true, stands);
        customer.navAgent.Radius = stands ? StandingRadius : WalkingRadius;
    }

    void SetWaiting(bool isWaiting)
    {
        Animator.SetBool("Run", !isWaiting);
        Animator.SetBool("Wait", isWaiting);
        letsCarPass = false;    // whoever stands in his line, or sets off, keeps nobody waiting
    }

    /// <summary>Moves up in the line by one frame. True once he has reached his place, or the end of the line's path.</summary>
    bool StepUp(WaitingLine<Customer> line)
    {
        if (!line.GetTargetPos(line.Members.IndexOf(customer), wavepointIndex + 1, out Vector3 target))
            return true;
        if ((wavepointIndex < PointsOnStreet && HasToWait(target - Object.Position)) || !StepTo(target))
            return false;
        bool isCorner = wavepointIndex + 2 < line.Path.Length && target == line.Path[wavepointIndex + 1];
        if (isCorner)
            wavepointIndex++;
        return !isCorner;
    }

    /// <summary>Goes straight towards a place, and never past it, however long a frame was.</summary>
    bool StepTo(Vector3 target)
    {
        Vector3 way = target - Object.Position;
        float distance = way.Length();
        float step = Speed * Clock.SmoothDelta;
        if (distance <= step)
        {
            Object.Position = target;
            return true;
        }

        Object.Position += way * (step / distance);
        Object.Rotation = Quaternion.Slerp(Object.Rotation, Turns.LookAlong(way), Math.Min(TurnSpeed * Clock.SmoothDelta, 1));
        return false;
    }
}
