/*
 * Checks purchases whose answer comes late, and what they leave behind after restarts, restores
 * and ended gifts. The slow TestShop keeps an unanswered purchase as a callback in Bills, and a
 * test calls it with true or false when the shop should reply. Between the press and that call a
 * test can close the store, leave the game or move the calendar. Other tests use a shop with given
 * ownership and OwnedProducts.Apply, which brings the game in line with what is owned.
 */
using Brisolo.Shop;
using Brisolo.Shop.UI;
using Brisolo.Tests.Save;
using Game.RollingOffer;
using Rv;
using Vantrel.Core;
using Vantrel.Liftdeck.IAP_v2;
using Vantrel.Statics;
using Vantrel.Util;
using static Brisolo.Tests.Shop.Shopper;
using static Vantrel.Liftdeck.Ads.AdsHelper;
using static Vantrel.Liftdeck.IAP_v2.EProductName;

namespace Brisolo.Tests.Shop;

/// <summary>Buying from a shop that takes its time, and what is left of it later.</summary>
public sealed class PurchaseTests
{
    /// <summary>
    /// Stays unused until StoreSide.Current points to it; OpenWithShop does that, and tests about
    /// ownership put a shop of their own there.
    /// </summary>
    readonly TestShop shop = new() { IsSlow = true };

    static GameManager Game => Singletons.gameManager;

    static UIManager Ui => Singletons.uiManager;

    [Theory]
    [InlineData(true, 55)]
    [InlineData(false, 0)]
    public void Presses_while_the_shop_is_asked_buy_nothing_and_its_answer_counts_once_also_after_the_store_has_closed(bool isPaid, int jewels)
    {
        OpenWithShop("PD_ON=1");
        Ui.OpenStore(isForceOpen: true);
        Press("s7gem55BuyButton");
        // Clicked on the object itself, because the loading cover lies over the screen by now.
        // Even so, the click must not start a second purchase.
        Scenes.FindObject("s7gem90BuyButton")!.Get<Button>()!.Click();
        Assert.True(SimpleLoading.IsVisiblePartsOfScreen);

        TimeAway.OfflineTests.StayAway(TimeSpan.FromMinutes(1));
        // Coming back after a minute away must not have shown an advert while the purchase is
        // open; otherwise the time of the last one would be now.
        Assert.NotEqual(Calendar.UtcNow, AdsHelper_Paused.LastTimeShown);

        StoreDoor.IAPStoreClose();
        GameLoop.RunSeconds(1);
        // Single shows that the second button made no bill. The bill is then answered twice and
        // only the first answer counts: true and true give 55 jewels once, false and true give
        // none.
        Action<bool> answer = Assert.Single(shop.Bills);
        answer(isPaid);
        answer(true);
        GameLoop.RunSeconds(1);
        Assert.Equal((jewels, false, false), (Game.Jewel, shop.IsBuying, SimpleLoading.IsVisiblePartsOfScreen));
    }

    [Fact]
    public void The_window_of_the_subscription_stays_until_the_shop_has_answered_and_then_tells_who_opened_it()
    {
        OpenWithShop();
        List<bool> told = [];
        VIPPackSubscriptionHelper.ShowPopupView(told.Add);
        GameLoop.RunSeconds(2);
        Press("BuyMonthlyButton");
        // The press on the close button has no effect while the bill is open, so the caller has
        // been told nothing yet.
        Ui.Windows.PressClose();
        Assert.Empty(told);

        shop.Bills[0](true);
        GameLoop.RunSeconds(1);
        Assert.Equal((true, true, 3), (Assert.Single(told), User.NoAds, Game.Jewel));
    }

    [Theory]
    [InlineData(s7allinoneweek, 0, true)]
    [InlineData(noads, 0, true)]
    [InlineData(Unknown, 0, false)]
    [InlineData(Unknown, 60, true)]
    public void When_a_subscription_has_ended_adverts_come_back_unless_something_else_keeps_them_away(EProductName owned, int minutesWon, bool isFree)
    {
        using var folder = new SaveFolder();
        ComeBack(folder.Path, 0);
        // The adverts are ended either by minutes that were won or by a subscription. After the
        // restart half an hour later, 30 of the 60 minutes are left, which is why that row stays
        // free without owning anything.
        if (minutesWon > 0)
            Game.NoAdsBuff(minutesWon);
        else
            InAppProductRegistration.ApplyProduct(s7allinoneweek);

        ComeBack(folder.Path, 0.5);
        // Until the owned products are applied, the saved state still holds; the end of the
        // subscription shows only afterwards.
        Assert.True(User.NoAds);
        StoreSide.Current = new TestShop(owned);
        OwnedProducts.Apply();
        Assert.Equal(isFree, User.NoAds);
    }

    [Fact]
    public void A_bought_helper_is_not_doubled_by_a_restore_nor_sent_home_by_the_end_of_a_gift()
    {
        Restaurant.Open();
        StoreSide.Current = new TestShop(s7growthoffer);
        OwnedProducts.Apply();
        // Applied twice on purpose: the helper who already works must be recognised and not hired
        // again.
        OwnedProducts.Apply();
        Assert.Single(Game.CurStage.WorkersAtWork);

        GameCtrl.inst.SetPremiumOrGrowEndTime(GameCtrl.GiftType.growthoffer, true);
        // The gift brings a second worker beside the bought one. When the gifts end, only that one
        // may leave.
        Game.SetEnableIapProduct_GrowthOffer(true);
        OwnedProducts.Apply();
        Assert.Equal(2, Game.CurStage.WorkersAtWork.Count);

        GameCtrl.inst.EndGifts();
        Restaurant.RunFrames(2);
        Assert.Single(Game.CurStage.WorkersAtWork);
    }

    [Fact]
    public void A_decoration_is_bought_on_its_card_and_brings_its_worker()
    {
        OpenWithShop();
        Ui.OpenStore(isForceOpen: true);
        Restaurant.RunFrames(2);
        Scenes.FindObject("stagepack1BuyButton")!.Get<Button>()!.Click();
        shop.Bills[0](true);

        Assert.Single(Game.CurStage.WorkersAtWork);
        Assert.Contains(LocaleKey.SHOP_BOUGHT.Locale(), TextsOn("stagepack1Card"));
    }

    [Theory]
    [InlineData(0, 2)]
    [InlineData(24 * 7, 1)]
    public void A_box_for_real_money_is_given_when_it_is_paid_even_if_its_days_are_over_by_then(int hoursLater, int nextOrder)
    {
        OpenWithShop();
        // Replaces the box with one that costs real money and gives 7 jewels, before the offer is
        // reached.
        RollingOfferData.GroupData[1][1] = new(1, 1, ECostType.InApp, nameof(s7gem25), 0, [ERewardType.Jewel], [7]);
        ReachRollingOffer();
        Press(RollingOfferDoor.ButtonName);
        Press("Box1BuyButton");
        // For the week of 168 hours the close timer is first set to 20160, and then the calendar
        // is moved while the bill is still open.
        if (hoursLater > 0)
            RollingOfferManager.CloseTimerReset(hoursLater * 60 * 2);
        Calendar.Skip(TimeSpan.FromHours(hoursLater));
        Restaurant.RunFrames(2);
        Assert.Equal(0, Game.Jewel);

        shop.Bills[0](true);
        // The 7 jewels are paid in both rows. The order moves on to 2 if the offer still runs, and
        // is 1 if its days are over.
        Assert.Equal((7, nextOrder), (Game.Jewel, RollingOfferManager.CurOrder));
    }

    [Fact]
    public void A_subscription_that_is_restored_ends_the_adverts_and_closes_its_window_without_a_bill()
    {
        OpenWithShop();
        VIPPackSubscriptionHelper.ShowPopupView(static _ => { });
        GameLoop.RunSeconds(2);
        // Takes the place of the slow shop once the window is open. Its empty Bills prove that the
        // restore did not buy the subscription again.
        var knowing = new TestShop(s7allinoneweek);
        StoreSide.Current = knowing;

        Press("RestoreButton");

        Assert.Equal((true, false, 0), (User.NoAds, Ui.Windows.IsOpen<VIPPackSubscriptionView>(), knowing.Bills.Count));
    }

    void OpenWithShop(params string[] switches)
    {
        Restaurant.Open(switches);
        StoreSide.Current = shop;
    }
}
