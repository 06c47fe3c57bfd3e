namespace Brisolo;

/// <summary>Which offers have had their moment. Their windows are not written yet.</summary>
public sealed class OfferManager : IFeature
{
    public bool IsPremiumDue { get; private set; }

    public bool IsNoAdsDue { get; private set; }

    public bool IsSubscriptionDue { get; private set; }

    public void OfferAfterStartTime() => IsPremiumDue = true;

    public void OfferEndSegway() => IsPremiumDue = true;

    public void OfferCreateTable(bool isLater)
    {
        IsNoAdsDue |= !isLater;
        IsSubscriptionDue |= isLater;
    }
}
