/*
 * Looks up the row of a product in Products and carries it out: store and offer buttons first,
 * then the grant, the statistics and the save. Grant runs both the lasting and the one-time part,
 * whereas OwnedProducts repeats only Lasting at a start. The save comes last so that it follows
 * everything that was granted.
 */
using Vantrel.Liftdeck.Analytics;
using Vantrel.Liftdeck.IAP_v2;

namespace Brisolo.Shop.UI;

/// <summary>Gives the player a product that he has obtained, all of it in one frame.</summary>
public static class InAppProductRegistration
{
    const float BoostSeconds = 600;

    public static void ApplyProduct(EProductName productName)
    {
        Product product = Products.Of(productName);
        if (product.ShowsStoreButton)
            uiManager.OpenStoreButtonUI(isAnimation: false);

        // Draw packs may be bought again and again, so their offers stay.
        if (product.Family is not (ProductFamily.DrawJunior or ProductFamily.DrawSenior))
            uiManager.CloseOfferButton(productName);

        Grant(product);
        Report(product);
        AnalyticsForStageData.SetBuyIAPList(productName);
        Storage.Save();
    }

    public static void AddGameMoney(int amount)
    {
        if (amount > 0)
            gameManager.AddMaxMainMoneyWithSave(amount);
    }

    /// <summary>
    /// A negative amount counts as 0, so -5 leaves the jewels as they are.
    /// </summary>
    public static void AddJewel(int amount) => gameManager.Jewel += Math.Max(amount, 0);

    public static void AddToken(int amount) => gameManager.Token += Math.Max(amount, 0);

    static void Grant(Product product)
    {
        product.Lasting?.Invoke(gameManager);
        product.Effect?.Invoke(gameManager);
        AddGameMoney(product.Money);
        AddJewel(product.Jewels);
        if (!product.HasBoosts)
            return;

        uiManager.PlayerMoveSpeedBoostTimeAdd(BoostSeconds);
        uiManager.WorkerMoveSpeedBoostTimeAdd(BoostSeconds);
    }

    static void Report(Product product)
    {
        // A product without an offer fails the pattern, and a click is counted only if EndOffering
        // returns true for its flag.
        if (product.Offer is var (mark, offerId) && AnalyticsHelper.EndOffering(mark))
            AnalyticsHelper.Offer(offerId, EInteractionType.Click);
        if (product.Report != null)
            AnalyticsHelper.Transaction(product.Report, moneyGainAmount: product.Money);
    }
}
