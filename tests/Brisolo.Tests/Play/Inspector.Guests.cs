using Brisolo.Content;

namespace Brisolo.Tests.Play;

/// <summary>Every guest stands in one line, has one chair, or is on his way home.</summary>
sealed partial class Inspector
{
    const float LongestWayHome = 50;    // seconds, with a look at the souvenirs of the other hall
    const float LongestWayToTable = 20;
    const float Body = 0.4f;            // metres
    const float Room = 1;               // metres from one to the next who stand in a line
    const float SecondsInCrowd = 3;     // that somebody may need to get past others, before he counts as stuck

    static IEnumerable<WaitingLine<Customer>> Lines =>
        Counters.Select(static counter => counter.Line).Concat(SelfServiceLines.Select(static line => line.Guests));

    void LookAtGuests(List<Customer> guests)
    {
        foreach (Customer guest in guests)
        {
            LookAtPlace(guest);
            LookAtSteps(guest);
        }

        foreach (Table table in Tables)
            LookAtChairs(table, guests);
        foreach (WaitingLine<Customer> line in Lines)
            LookAtLine(line.Members);
    }

    void LookAtPlace(Customer guest)
    {
        int lines = Lines.Sum(line => line.Members.Count(member => member == guest));
        if (lines > 1)
            Blame(guest, $"stands in {lines} lines");
        if (lines > 0 != (guest.Line != null))
            Blame(guest, guest.Line == null ? "stands in a line and does not know it" : "believes to stand in a line");
        if (lines == 0 && guest.chairIndex < 0 && !IsVisiting(guest) && !StaysOnPurpose(guest))
            Blame(guest, "does not find his way home", LongestWayHome);
        bool isSeated = guest.chairIndex >= 0 && (guest.TargetTable!.customerList.Contains(guest) || StaysOnPurpose(guest));
        if (guest.chairIndex >= 0 && !isSeated)
            Blame(guest, "does not get to his chair", LongestWayToTable);
        if (isSeated && Vector3.Distance(guest.Object.Position, Game.CurStage.Player.Object.Position) < Body)
            Blame(guest, "sits in the cook");
    }

    /// <summary>Whoever runs gets on, and whoever stands does not slide.</summary>
    void LookAtSteps(Customer guest)
    {
        float speed = SpeedOf(guest);
        bool isRunning = guest.ThisAnimator.GetBool("Run");
        if (isRunning && speed < 0.1f)
            Blame(guest, "runs on the spot", SecondsInCrowd);
        if (!isRunning && speed > 0.5f)
            Blame(guest, "slides", 0.3f);
        if (StageLayouts.Of(Game.StageId).ForCook.Any(floor => floor.Contains(guest.Object.Position.X, guest.Object.Position.Z)))
            Blame(guest, "walks where only the cook may");
    }

    void LookAtChairs(Table table, List<Customer> guests)
    {
        for (int chair = 0; chair < table.chairs.Length; chair++)
        {
            int owners = guests.Count(
                guest => guest.TargetTable == table && (guest.chairIndex == chair || guest is { IsTableCustomer: true, chairIndex: >= 0 }));
            if (owners > 1)
                Blame(table, $"has {owners} guests on chair {chair}");
            if (owners > 0 != table.chairs[chair].isCustomer)
                Blame(table, table.chairs[chair].isCustomer ? $"keeps chair {chair} for nobody" : $"offers chair {chair}, which is taken");
        }
    }

    void LookAtLine(List<Customer> line)
    {
        for (int place = 1; place < line.Count; place++)
        {
            (Customer ahead, Customer behind) = (line[place - 1], line[place]);

            // At a room, whoever has the better place may arrive later, and needs a moment to get round the other.
            if (behind.ThisAnimator.GetBool("Wait") && Vector3.Distance(ahead.Object.Position, behind.Object.Position) < Room)
                Blame(behind, "stands too near to the one before him", after: ahead.ThisAnimator.GetBool("Run") ? SecondsInCrowd : 1);
        }
    }
}
