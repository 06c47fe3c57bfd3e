using Vantrel.Liftdeck.IAP_v2;
using Vantrel.Util;
using static Vantrel.Liftdeck.Ads.AdsHelper;

namespace Brisolo.Shop;

/// <summary>
/// Whoever sells products for real money. This one, which the game ships with, sells nothing, so no card and no offer
/// with a price is shown. A shop derives from it, and may take its time with every answer: the player waits meanwhile.
/// </summary>
public class StoreSide
{
    public static StoreSide Current { get; set; } = new();

    /// <summary>Prices are known, and earlier purchases are restored.</summary>
    public virtual bool IsReady => true;

    /// <summary>A purchase or a restore waits for its answer.</summary>
    public bool IsBuying { get; private set; }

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

    /// <summary>Tells once whether the money was taken. Whoever asked gives the goods.</summary>
    public void Buy(EProductName product, Action<bool> done)
    {
        if (Sells(product))
            Ask(answer => Charge(product, answer), done);
        else
            done(false);
    }

    /// <summary>Tells once whether the shop could say anew what is owned.</summary>
    public void Restore(Action<bool> done) => Ask(FindPurchases, done);

    protected virtual void Charge(EProductName product, Action<bool> answer) => answer(false);

    protected virtual void FindPurchases(Action<bool> answer) => answer(true);

    // One request at a time, and one answer to each: nobody pays twice for a double click, or gets twice for one payment.
    void Ask(Action<Action<bool>> request, Action<bool> done)
    {
        if (IsBuying || !IsReady)
        {
            done(false);
            return;
        }

        bool isAnswered = false;
        SetBuying(true);
        if (!Guard.Try(() => request(Answer)))
            Answer(false);

        void Answer(bool isSuccess)
        {
            if (isAnswered)
                return;
            isAnswered = true;
            SetBuying(false);
            done(isSuccess);
        }
    }

    void SetBuying(bool isBuying)
    {
        IsBuying = isBuying;
        AdsHelper_Paused.SetLock(AdsHelper_Paused.ELockPlacement.InAppPurchase, isBuying);
        if (isBuying)
            SimpleLoading.ShowPartsOfScreen();
        else
            SimpleLoading.HidePartsOfScreen();
    }
}
