/*
 * Fills in what CounterCustomer leaves open: type, look and the way back into the pool.
 */
using Brisolo.Content;

namespace Brisolo;

/// <summary>An ordinary customer.</summary>
public sealed class CustomerNormal : CounterCustomer
{
    /// <summary>
    /// GoHome's pool key, so it must match the kind he was popped as.
    /// </summary>
    public CustomerType customerType;

    public override ECustomerType Type => ECustomerType.Normal;

    public override void GoHome() => objectPoolManager.PushToPool(customerType, Object);

    protected override PersonLook ChooseLook() => Fashion.Guest(gameManager.StageId, gameManager.GetStageIndex());
}
