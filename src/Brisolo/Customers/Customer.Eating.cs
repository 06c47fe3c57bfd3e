namespace Brisolo;

/// <summary>What a guest does at his table.</summary>
public abstract partial class Customer
{
    const float SecondsToTurn = 0.1f;

    /// <summary>Sits down, as one does at such a table.</summary>
    public void Sit()
    {
        if (TargetTable is not { Object.ActiveInHierarchy: true } table)
            return;
        Chair chair = table.chairs[chairIndex];
        navAgent.Enabled = false;
        Object.Position = chair.chairTargetTransform.Position;
        Object.TweenLookAt(chair.chairTransform is { } seat ? Object.Position + seat.Right : table.Object.Position, SecondsToTurn);
        ThisAnimator.SetBool("Run", false);
        ThisAnimator.SetBool(PoseAt(table), true);
    }

    /// <summary>He has everything before him, and waits for the others.</summary>
    public void EatReady()
    {
        if (TargetTable is not { Object.ActiveInHierarchy: true } table || table.customerList.Contains(this))
            return;
        table.customerList.Add(this);
        table.chairs[chairIndex].chairObject.Active = false;
    }

    static string PoseAt(Table table) => table switch
    {
        { isSofaTable: true } when Dice.Range(0, 3) == 0 => "SofaSit",
        { isSofaTable: false, isBarTable: true } => "BarSit",
        { isSofaTable: false, isGround: true } => "GroundSit",
        _ => "Sit",
    };
}
