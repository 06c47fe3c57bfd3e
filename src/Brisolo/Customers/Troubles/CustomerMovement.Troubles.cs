namespace Brisolo;

/// <summary>Waiting in a line in which somebody may be on the phone.</summary>
public sealed partial class CustomerMovement
{
    /// <summary>A gap may have opened before him meanwhile, though his number in the line is the same.</summary>
    bool wasHeldUp;

    void StopInLine(WaitingLine<Customer> line, int place)
    {
        wasHeldUp = false;
        if (customer.SelfService == null)
            troubleManager.WaitTroubleCheck(customer, place);
    }

    bool MustWait(WaitingLine<Customer> line, int place)
    {
        bool isHeldUp = line.IsHeldUp(customer);
        wasHeldUp |= isHeldUp;
        customer.IsAnnoyed = isHeldUp && !customer.IsTrouble;
        return isHeldUp || (!wasHeldUp && line.Members.IndexOf(customer) == place);
    }
}
