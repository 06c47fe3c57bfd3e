namespace Brisolo;

/// <summary>Where a customer stands and sits. He is never in two lines, or on two chairs.</summary>
public abstract partial class Customer
{
    /// <summary>The line that he stands in, the front included.</summary>
    public WaitingLine<Customer>? Line { get; private set; }

    /// <summary>Where he orders, or ordered. It means nothing while he has a <see cref="SelfService"/>.</summary>
    public Counter targetCounter { get; private set; } = null!;

    /// <summary>His line at the kiosk or the take-out table, if he goes to no counter.</summary>
    public SelfServiceLine? SelfService { get; private set; }

    /// <summary>Where he eats, or ate.</summary>
    public Table? TargetTable { get; private set; }

    /// <summary>His chair there; -1 before he has one, and again when he has eaten.</summary>
    public int chairIndex { get; set; } = -1;

    /// <summary>Goes to the end of a counter's line.</summary>
    public void SetTargetCounter(Counter target)
    {
        LeaveLine();
        (targetCounter, SelfService, Line) = (target, null, target.Line);
        Line.Members.Add(this);
    }

    public void SetSelfService(SelfServiceLine line)
    {
        LeaveLine();
        (SelfService, Line) = (line, line.Guests);
        Line.Members.Add(this);
    }

    /// <summary>Leaves the line, so that those behind him move up.</summary>
    public void LeaveLine()
    {
        Line?.Members.Remove(this);
        Line = null;
    }

    /// <summary>Keeps a chair for him.</summary>
    public void TakeUpAChair(Table table, int chair)
    {
        (TargetTable, chairIndex) = (table, chair);
        table.chairs[chair].isCustomer = true;
    }

    /// <summary>In the pool he outlives the restaurant, and must not keep it in memory.</summary>
    void ForgetStation() => (targetCounter, SelfService) = (null!, null);

    void LeaveTable()
    {
        if (chairIndex >= 0 && TargetTable.Exists())
        {
            TargetTable.chairs[chairIndex].Free();
            TargetTable.customerList.Remove(this);
        }

        (TargetTable, chairIndex) = (null, -1);
    }
}
