namespace Brisolo;

/// <summary>A customer at his table: he sits down, puts his food there, and waits for the others. The meal itself is the table's.</summary>
public abstract partial class Customer
{
    const float SecondsToSitDown = 0.2f;
    const float SecondsPerItem = 0.1f;
    const float SecondsToSettle = 0.5f;     // after the last item

    /// <summary>Sits down, as one does at such a table.</summary>
    public void Sit()
    {
        if (TargetTable is not { Object.ActiveInHierarchy: true } table)
            return;
        SceneObject seat = table.chairs[chairIndex].chairTargetTransform;
        navAgent.Enabled = false;
        Object.TweenPosition(seat.Position, SecondsToSitDown);
        Object.TweenRotation(seat.Rotation, SecondsToSitDown);
        ThisAnimator.SetBool("Run", false);
        ThisAnimator.SetBool(PoseAt(table), true);
    }

    /// <summary>Puts on the table what he carries, one thing after the other.</summary>
    public async Steps FoodToTable()
    {
        if (GetItems.Count == 0 || TargetTable is not { Object.ActiveInHierarchy: true } table)
            return;
        table.SetFoodParent(GetItems);
        while (GetItems is [.., var item] && table.GetItems.TryGetValue(item.itemType, out FoodStack? pile) && Transfer.One(Hands, pile))
            await Yielders.WaitForSeconds(SecondsPerItem);

        await Yielders.WaitForSeconds(SecondsToSettle);
    }

    /// <summary>He sits, and has put down what he brought.</summary>
    public virtual void EatReady() => Eat(isHappy: true);

    /// <summary>His food is on the table. The meal starts when the customer on the last chair gets this far.</summary>
    public void Eat(bool isHappy)
    {
        if (TargetTable is not { Object.ActiveInHierarchy: true } table || table.customerList.Contains(this))
            return;
        table.customerList.Add(this);
        table.chairs[chairIndex].chairObject.Active = false;
        ShowMoods(isHappy);
        if (table.IsFull || IsTableCustomer)
            table.EatFood(isHappy);
    }

    static string PoseAt(Table table) => table switch
    {
        { isSofaTable: true } when Dice.Range(0, 3) == 0 => "SofaSit",
        { isSofaTable: false, isBarTable: true } => "BarSit",
        { isSofaTable: false, isGround: true } => "GroundSit",
        _ => "Sit",
    };
}
