namespace Brisolo;

/// <summary>
/// Somebody who comes to eat. He steps out of a pool, and back into it when he has left. What he carries is in
/// Customer.Hands.cs, where he stands and sits in Customer.Places.cs, his meal in Customer.Eating.cs;
/// <see cref="CustomerMovement"/> walks him.
/// </summary>
public abstract partial class Customer : Component, IBuyer
{
    public Animator ThisAnimator { get; set; } = null!;

    public NavAgent navAgent { get; set; } = null!;

    public CustomerMovement movement { get; set; } = null!;

    public abstract ECustomerType Type { get; }

    public Order Order { get; } = new();

    public Dictionary<ItemType, int> FoodOrder => Order.Missing;

    public long FoodPrice => Order.FoodPrice;

    public bool IsVip => Type == ECustomerType.VIP;

    /// <summary>He ordered by phone for a table, and is not served at a counter.</summary>
    public bool IsTableCustomer => Type == ECustomerType.Table;

    /// <summary>It is his turn.</summary>
    public abstract void TalkToCounter();

    /// <summary>He has paid, and looks for a seat.</summary>
    public abstract void CheckChair();

    /// <summary>He has eaten, or can't have what he came for.</summary>
    public abstract void Exit(bool isHappy);

    /// <summary>He is out of sight.</summary>
    public abstract void GoHome();

    /// <summary>However he was switched off, he gives up his place in the line, his chair and his items.</summary>
    protected override void OnDisable()
    {
        Tweens.Kill(Object);
        IsAnnoyed = false;
        LeaveLine();
        LeaveTable();
        ForgetStation();
        HideMoods();
        Hands.Empty();
        Order.Clear();
    }
}
