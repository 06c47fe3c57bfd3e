namespace Brisolo.Tests.Play;

/// <summary>Taps, toilets and parking spaces are kept only for somebody who is there, and nobody waits before a free one.</summary>
sealed partial class Inspector
{
    const float LongestVisit = 60;      // seconds, with the way there
    const float LongestMoveUp = 10;     // once he stands: the way there from the farthest table takes longer

    static IEnumerable<GuestRoom> GuestRooms => Game.RestRoom.Concat<GuestRoom>(Game.SelfDrink).Where(static room => room.IsLive);

    static bool IsVisiting(Customer guest) =>
        GuestRooms.Any(room => room.waitCustomer.Contains(guest) || Array.Exists(room.Points, point => point.Visitor == guest));

    void LookAtRooms(List<ServicePoint> points)
    {
        foreach (GuestRoom room in GuestRooms)
        {
            LookAtLine(room.waitCustomer);
            if (room.waitCustomer.Exists(static guest => !guest.IsLive || guest.Line != null))
                Blame(room, "waits for somebody who is elsewhere");
            if (room is { HasFreePoint: true, Line.Front: { } first } && !first.ThisAnimator.GetBool("Run"))
                Blame(first, $"does not go into {room.Object.Name}", LongestMoveUp);
        }

        foreach (ServicePoint point in points)
        {
            if (point.Visitor is Customer guest)
                Blame(guest, $"does not leave {point.Object.Name}", LongestVisit);
            if (point.Visitor is { IsLive: false })
                Blame(point, "is kept for somebody who is gone", after: 1.5f);
        }
    }
}
