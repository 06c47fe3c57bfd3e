namespace Brisolo;

/// <summary>An amenity that customers visit on their way home. How they come, wait and leave is in CustomerMovement.Visits.cs.</summary>
public abstract class GuestRoom : Amenity
{
    const int WaitPoints = 3;
    const float Spacing = 1.1f;             // metres
    const float LeadToOvertake = 1;         // metres
    const float SecondsToMakeRoom = 1;

    public WaitingLine<Customer> Line { get; } = new(Spacing);

    /// <summary>From the front to the back, also those who are still on their way here.</summary>
    public List<Customer> waitCustomer => Line.Members;

    public bool HasRoomInLine => waitCustomer.Count < WaitPoints;

    /// <summary>Whether those who wait give up and go home.</summary>
    public virtual bool TurnsGuestsAway => false;

    public Vector3 customerWaitPoint(int place)
    {
        Line.GetTargetPos(place, Line.Path.Length, out Vector3 point);
        return point;
    }

    /// <summary>Nobody waits before a free point for customers who are still far away: he goes to the front.</summary>
    public void LetOvertake(Customer guest)
    {
        int place = waitCustomer.IndexOf(guest);
        if (!HasFreePoint)
            return;
        for (int ahead = 0; ahead < place; ahead++)
        {
            Vector3 point = customerWaitPoint(ahead);
            float lead = Vector3.Distance(waitCustomer[ahead].Object.Position, point) - Vector3.Distance(guest.Object.Position, point);
            if (!waitCustomer[ahead].ThisAnimator.GetBool("Run") || lead < LeadToOvertake)
                return;
        }

        waitCustomer.RemoveAt(place);
        waitCustomer.Insert(0, guest);
    }

    /// <summary>
    /// A customer walks to a free point, uses it and pays. It runs as his routine: if he is put away meanwhile, the
    /// point is free again.
    /// </summary>
    public async Steps Serve(Customer guest)
    {
        ServicePoint point = Points[UseableIndex()];
        point.Visitor = guest;
        try
        {
            await guest.movement.WalkTo(point.Object.Position);
            await Use(guest, point);
            point.CountUse();
            Earn();
        }
        finally
        {
            if (IsLive)
                StartRoutine(Vacate(point));
        }
    }

    /// <summary>What a customer does at a point. He ends where he began, on the point's floor.</summary>
    protected abstract Steps Use(Customer guest, ServicePoint point);

    static async Steps Vacate(ServicePoint point)
    {
        await Yielders.WaitForSeconds(SecondsToMakeRoom);
        point.Visitor = null;
    }
}
