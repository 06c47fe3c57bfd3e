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

    /// <summary>He ordered by phone: nobody hands him single items.</summary>
    public bool IsTableCustomer => Type == ECustomerType.Table;

    /// <summary>It is his turn.</summary>
    public abstract void TalkToCounter();

    /// <summary>He has paid, and looks for a seat.</summary>
    public abstract void CheckChair();

    /// <summary>He has eaten, or can't have what he came for.</summary>
    public abstract void Exit(bool isHappy);

    /// <summary>He is out of sight.</summary>
    public abstract void GoHome();

    /// <summary>Whatever took him away: nobody waits behind him, no chair is kept for him, and nothing is lost with him.</summary>
    protected override void OnDisable()
    {
        Tweens.Kill(Object);
        LeaveLine();
        LeaveTable();
        HideMoods();
        Hands.Empty();
        Order.Clear();
    }
}
