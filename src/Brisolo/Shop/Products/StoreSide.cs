using Vantrel.Liftdeck.IAP_v2;

namespace Brisolo.Shop;

/// <summary>
/// Whoever sells products for real money. This one, which the game ships with, sells nothing, so no card and no offer
/// with a price is shown. A shop would derive from it.
/// </summary>
public class StoreSide
{
    public static StoreSide Current { get; set; } = new();

    /// <summary>Prices are known, and earlier purchases are restored.</summary>
    public virtual bool IsReady => true;

    public virtual bool IsBuying => false;

    /// <summary>When the subscription that is owned was bought, and when it ends.</summary>
    public virtual (DateTime Bought, DateTime Ends) SubscriptionDates => default;

    /// <summary>Where its privacy policy and its terms are found.</summary>
    public virtual string? WebSite => null;

    public bool Sells(EProductName product) => ListedPrice(product) != null;

    public bool OwnsAny(ProductFamily family) => Products.In(family).Any(Owns);

    public virtual bool Owns(EProductName product) => false;

    /// <summary>Null for what is not in the list.</summary>
    public virtual string? ListedPrice(EProductName product) => null;

    /// <summary>In the player's own currency, if that is known.</summary>
    public virtual string? LocalPrice(EProductName product) => null;

    /// <summary>Takes the money and tells whether it got it. Whoever asked gives the goods.</summary>
    public virtual void Buy(EProductName product, Action<bool> done) => done(false);

    public virtual void Restore(Action done) => done();
}
