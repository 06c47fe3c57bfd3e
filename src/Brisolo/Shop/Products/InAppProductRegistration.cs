using Vantrel.Liftdeck.Analytics;
using Vantrel.Liftdeck.IAP_v2;

namespace Brisolo.Shop.UI;

/// <summary>Gives the player a product that he has obtained, all of it in one frame.</summary>
public static class InAppProductRegistration
{
    const float BoostSeconds = 600;

    static GameManager Game => Singletons.gameManager;

    static UIManager Ui => Singletons.uiManager;

    public static void ApplyProduct(EProductName productName)
    {
        Product product = Products.Of(productName);
        if (product.ShowsStoreButton)
            Ui.OpenStoreButtonUI(isAnimation: false);

        // Draw packs may be bought again and again, so their offers stay.
        if (product.Family is not (ProductFamily.DrawJunior or ProductFamily.DrawSenior))
            Ui.CloseOfferButton(productName);

        Grant(product);
        Report(product);
        AnalyticsForStageData.SetBuyIAPList(productName);
        Storage.Save();
    }

    public static void AddGameMoney(int amount)
    {
        if (amount > 0)
            Game.AddMaxMainMoneyWithSave(amount);
    }

    public static void AddJewel(int amount) => Game.Jewel += Math.Max(amount, 0);

    public static void AddToken(int amount) => Game.Token += Math.Max(amount, 0);

    static void Grant(Product product)
    {
        product.Lasting?.Invoke(Game);
        product.Effect?.Invoke(Game);
        AddGameMoney(product.Money);
        AddJewel(product.Jewels);
        if (!product.HasBoosts)
            return;

        Ui.PlayerMoveSpeedBoostTimeAdd(BoostSeconds);
        Ui.WorkerMoveSpeedBoostTimeAdd(BoostSeconds);
    }

    static void Report(Product product)
    {
        if (product.Offer is var (mark, offerId) && AnalyticsHelper.EndOffering(mark))
            AnalyticsHelper.Offer(offerId, EInteractionType.Click);
        if (product.Report != null)
            AnalyticsHelper.Transaction(product.Report, moneyGainAmount: product.Money);
    }
}
