using Vantrel.Liftdeck.IAP_v2;

namespace Brisolo.Shop;

/// <summary>The game does not store what was bought: at every start it asks the store side, and applies what lasts of each product.</summary>
public sealed class OwnedProducts : IFeature
{
    static StoreSide Side => StoreSide.Current;

    public static void Apply()
    {
        gameManager.Products.CountWorkersAnew();
        foreach (EProductName product in Enum.GetValues<EProductName>().Where(Side.Owns))
            Products.Of(product).Lasting?.Invoke(gameManager);

        // These two are no longer sold. The bundle holds the package.
        if (Side.Owns(EProductName.premiumpackage) || Side.Owns(EProductName.premumbundle))
            gameManager.SetEnableIapProduct_PremiumPackage(true);
        VIPPackSubscriptionHelper.VIPPackSubscription();

        // Freedom from adverts is saved, and a subscription is the one source of it that ends without a word.
        if (VIPPackSubscriptionHelper.IsSold && !gameManager.Products.UseNoAdsAnyOne)
            gameManager.NoAdsTime.EndUnlessWon();
    }

    void IFeature.AfterStart() => gameManager.StartRoutine(ApplyWhenKnown());

    // Before the store side is ready, a subscriber would look like somebody whose subscription has ended.
    static async Steps ApplyWhenKnown()
    {
        while (!Side.IsReady || gameManager.StageChangeWait)
            await Wait.NextFrame;
        Apply();
    }
}
