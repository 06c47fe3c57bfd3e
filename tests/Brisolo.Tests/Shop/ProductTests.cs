/*
 * Checks what products give when they are applied, what ownership restores at a start, and how
 * cards, windows and offer buttons show it. The constructor opens a restaurant for each test, and
 * tests that need a store put a TestShop into StoreSide.Current, listing what the player already
 * owns. Buying goes through named buttons on the screen, while other tests call ApplyProduct or
 * the subscription helper directly. Results are read from the game manager, User and the texts on
 * the cards.
 */
using Brisolo.Shop;
using Brisolo.Shop.UI;
using Brisolo.Tests.Save;
using Vantrel.Core;
using Vantrel.Liftdeck.Analytics;
using Vantrel.Liftdeck.IAP_v2;
using static Brisolo.Tests.Shop.Shopper;
using static Vantrel.Liftdeck.IAP_v2.EProductName;

namespace Brisolo.Tests.Shop;

/// <summary>What products give, and how they show where somebody sells them.</summary>
public sealed class ProductTests
{
    /// <summary>
    /// xUnit makes a new instance for each test case, so money, jewels and owned products begin
    /// afresh in every row of a theory.
    /// </summary>
    public ProductTests() => Restaurant.Open();

    static GameManager Game => Singletons.gameManager;

    static UIManager Ui => Singletons.uiManager;

    [Theory]
    [InlineData(s7starterpacktd, 10000, 0, true)]
    [InlineData(premiumpro, 5000, 25, false)]
    [InlineData(s7premiumprooff20, 0, 55, false)]
    [InlineData(off30adsfreepack, 0, 55, true)]
    [InlineData(s7gem350off40, 0, 350, false)]
    [InlineData(s7allinonemonth, 0, 3, true)]
    [InlineData(s9charpacks, 0, 20, false)]
    [InlineData(x2reward, 0, 0, false)]
    public void A_product_gives_its_contents(EProductName product, long money, long jewels, bool endsAdverts)
    {
        // The totals are compared and not the differences, which relies on a new game having no
        // money, no jewels and adverts switched on.
        InAppProductRegistration.ApplyProduct(product);
        Assert.Equal((money, jewels, endsAdverts), (Game.Money, Game.Jewel, User.NoAds));
    }

    [Fact]
    public void Every_product_can_be_applied_and_is_counted()
    {
        // Set beforehand so that the check after the loop proves that applying the products
        // cleared it.
        AnalyticsHelper.IsAds15Offering = true;
        foreach (EProductName product in Enum.GetValues<EProductName>())
        {
            InAppProductRegistration.ApplyProduct(product);
            Assert.Equal(1, AnalyticsForStageData.GetBuyIAPList(product));
        }

        Assert.False(AnalyticsHelper.IsAds15Offering);
        // Range takes a start and a count, so these are the skins 19 to 28.
        Assert.All(Enumerable.Range(19, 10), static id => Assert.True(Singletons.skinManager.HasSkin(id)));
    }

    [Fact]
    public void A_card_sells_its_product_and_shows_it_as_owned_once_any_of_its_family_is()
    {
        // The shop reports a discounted product as owned, and the card of the full-priced one must
        // drop its price. The jewels can be bought repeatedly, so their card keeps its price after
        // the purchase.
        StoreSide.Current = new TestShop(off30adsfreepack);
        Ui.OpenStore(isForceOpen: true);
        Press("s7gem55BuyButton");

        Assert.Equal(55, Game.Jewel);
        Assert.Contains("$1", TextsOn("s7gem55Card"));
        Assert.DoesNotContain("$1", TextsOn("s7adsfreepackCard"));
    }

    [Fact]
    public void Senior_packs_are_counted_on_their_card_until_they_are_sold_out()
    {
        StoreSide.Current = new TestShop();
        // One short of ten: the card shows 9/10, and the next purchase sells the packs out and
        // takes the button away.
        GameFeatures.Get<OfferManager>().DrawPackCount = 9;
        IapProductItemView.Build(Ui.Places.Cards, s9charpacks);
        Assert.Contains("$1 (9/10)", TextsOn("s9charpacksCard"));

        Press("s9charpacksBuyButton");
        Assert.False(Sees("s9charpacksBuyButton"));
    }

    [Fact]
    public void The_subscription_is_bought_in_its_window_and_pays_its_first_day_once()
    {
        StoreSide.Current = new TestShop();
        Ui.OpenVIPSubscriptionPopupOffer();
        Restaurant.RunUntil(Ui.Windows.IsOpen<VIPPackSubscriptionView>);
        GameLoop.RunSeconds(1.5f);
        Press("BuyWeeklyButton");
        // The purchase has already paid the first day. This second call on the same day must add
        // nothing, so the jewels stay at 3.
        VIPPackSubscriptionHelper.VIPPackSubscription();

        Assert.Equal((3, false, false), (Game.Jewel, AnalyticsHelper.IsVIPOffering, Ui.Windows.IsOpen<VIPPackSubscriptionView>()));
    }

    [Theory]
    [InlineData(Unknown, false, false, 1, 0)]
    [InlineData(s7premiumprooff10, true, false, 1, 0)]
    [InlineData(premumbundle, true, true, 1, 0)]
    [InlineData(s7growthoffer, false, false, 1, 1)]
    [InlineData(s7allinoneweek, false, true, 2, 0)]
    public void What_is_owned_holds_again_as_soon_as_the_store_side_has_told(EProductName owned, bool rides, bool endsAdverts, int moneyFactor, int workers)
    {
        // While IsAsking is true the shop hasn't told yet what is owned. Skin 15 must survive that
        // time, and only the answer may take it away from a player without the subscription.
        var shop = new TestShop(owned) { IsAsking = true };
        Launcher.Start(new GameOptions { Seed = 1 });
        StoreSide.Current = shop;
        Restaurant.RunUntil(static () => Singletons.gameManager.OrNull() is { isLoading: false }, seconds: 20);
        Game.UnlockSkin(15);
        GameLoop.RunSeconds(2);
        Assert.True(Singletons.skinManager.HasSkin(15));

        shop.IsAsking = false;
        Restaurant.RunFrames(2);
        Assert.Equal((rides, endsAdverts, moneyFactor, workers),
            (Restaurant.Cook.onSegway, User.NoAds, Game.SubscritionPriceDouble, Game.Products.ProductWorkerCount));
        // Restoring ownership must not pay anything out again, so the money stays at 0 in every
        // row.
        Assert.Equal((0, owned == s7allinoneweek), (Game.Money, Singletons.skinManager.HasSkin(15)));
    }

    /// <summary>
    /// Each missed day is worth 9 jewels, so 3 days give 27. After 101 days only one day's worth is
    /// paid, and a calendar set back by a day gives nothing.
    /// </summary>
    [Theory]
    [InlineData(-1, 0)]
    [InlineData(0, 0)]
    [InlineData(3, 27)]
    [InlineData(101, 9)]
    public void A_subscriber_gets_the_jewels_of_the_days_that_he_missed(int daysLater, int jewels)
    {
        using var folder = new SaveFolder();
        ComeBackAsSubscriber(0);
        Assert.Equal(9, Game.Jewel);

        ComeBackAsSubscriber(daysLater);
        Assert.Equal(9 + jewels, Game.Jewel);

        // The order matters: the restart comes first, then the shop that knows the subscription,
        // and then the call that pays for the days since the last visit.
        void ComeBackAsSubscriber(int day)
        {
            ComeBack(folder.Path, (24 * day) + 1);
            StoreSide.Current = new TestShop(Sub_Weekly_VipPackage);
            VIPPackSubscriptionHelper.VIPPackSubscription();
        }
    }

    [Fact]
    public void The_arrows_lead_to_the_last_pack_and_the_store_leads_to_the_wardrobe()
    {
        SuperManagementProductView packs = SuperManagementProductView.Build(Ui.Places.Cards, [s7premiumpro, s7adsfreepack]);
        Assert.False(Sees("EarlierPackButton"));

        // The button is looked up once and clicked twice. With two packs the first click reaches
        // index 1, the last, and the second must not go beyond it.
        Button next = ByName.Find("NextPackButton")!;
        next.Click();
        next.Click();
        GameLoop.RunSeconds(0.5f);
        Assert.Equal((1, true, false), (packs.VisibleIndex, Sees("EarlierPackButton"), Sees("NextPackButton")));

        Ui.OpenSkinButtonUI(isAnimation: false);
        Ui.OpenStore(isForceOpen: true);
        Press("WardrobeButton");
        GameLoop.RunSeconds(1);
        // Single also proves that the store has closed and not merely been covered by the
        // wardrobe.
        Assert.IsType<SkinRoomView>(Assert.Single(Ui.Windows.Shown));
    }

    [Fact]
    public void Offers_of_one_family_share_a_button_and_that_of_the_subscription_opens_its_window()
    {
        StoreSide.Current = new TestShop();
        OfferButtonView buttons = GameFeatures.Get<OfferButtonView>();
        // Both are jewel offers, so they end up on one button, which carries the text of the one
        // opened later.
        buttons.Open(s7gem75off20);
        buttons.Open(s7gem330off50);
        Assert.Equal(["50%"], TextsOn("JewelOfferButton"));

        // The shared button is gone after this, although s7gem75off20 was not closed by itself.
        buttons.Close(s7gem330off50);
        buttons.Open(s7allinoneweek);
        Assert.False(Sees("JewelOfferButton"));
        Press("VIPOfferButton");
        Restaurant.RunUntil(Ui.Windows.IsOpen<VIPPackSubscriptionView>);
    }
}
