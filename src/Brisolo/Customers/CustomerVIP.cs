/*
 * Makes a counter customer a VIP: he gets a balloon on arrival, and a look that depends on whether
 * an event stage is running.
 */
using Brisolo.Content;

namespace Brisolo;

/// <summary>A customer who is in a hurry, orders more and pays double.</summary>
public sealed class CustomerVIP : CounterCustomer
{
    public CustomerVIPType customerType;

    public override ECustomerType Type => ECustomerType.VIP;

    public override void Spawn(Counter target, int passed = 0)
    {
        base.Spawn(target, passed);
        VipBalloon.Instance?.Init(VipType.Customer, Object);
    }

    /// <summary>
    /// The pool is found by customerType, so it must match the one he came from.
    /// </summary>
    public override void GoHome() => objectPoolManager.PushToPool(customerType, Object);

    protected override PersonLook ChooseLook() =>
        gameManager.IsEventStage() ? Fashion.VipOfEvent(gameManager.StageId) : Wardrobe.Vip();
}
