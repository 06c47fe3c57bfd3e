/*
 * Checks which purse a payment reaches, which counter shows it, and what is offered when that
 * purse is full. Each test starts from the restaurant opened in the constructor, often moves to
 * the island or opens a later restaurant, and then acts through the same buttons as a player.
 * Game.Money is the purse in hand, while GetMoney reads one by its number, so comparing the two
 * shows where a payment went. CountOf reads what the player sees, which can lag behind the purse
 * while notes are still to fly.
 */
using Brisolo.Roulette;
using Brisolo.Shop;
using Game.Delivery;
using Game.RollingOffer;
using Vantrel.Statics;
using static Brisolo.Tests.Restaurant;
using static Brisolo.Tests.Shop.Shopper;

namespace Brisolo.Tests.Core;

/// <summary>Money suits the purse that gets it, the player sees that purse, and a full one costs him nothing.</summary>
public class PurseTests
{
    const int Island = StageManager.EVENT_STAGE_START_ID;
    const int Last = 9;

    public PurseTests() => Open();

    static GameManager Game => Singletons.gameManager;

    static UIManager Ui => Singletons.uiManager;

    [Fact]
    public void A_gift_that_waits_on_the_way_to_the_island_is_paid_as_the_island_pays()
    {
        Game.Money = 1_272_030;
        Ui.OnlineRewardUIOpen();

        StageSwitch.Swap(Island);
        GameLoop.RunSeconds(2);

        // The window was opened before the swap, yet it must offer the island's 5. The old purse
        // keeps its 1,272,030.
        Assert.EndsWith(" 5", TextsOn("OnlineRewardGetButton").Single(), StringComparison.Ordinal);
        ByName.Find("OnlineRewardGetButton")!.Click();
        Assert.Equal((5, 1_272_030), (Game.Money, Game.GetMoney(0)));
    }

    [Fact]
    public void A_prize_is_worth_a_star_level_of_the_restaurant_whose_purse_gets_it()
    {
        Game.StageOpenings.StageOpen(Last);
        int newest = Game.Wallet.PurseOf(Last);
        Prize there = Prize.ForNewestRestaurant(ERewardType.Money, 1), here = Prize.For(0, ERewardType.Money, 1);
        Assert.True(there.Value > 10 * Game.StageManager.MoneyUnitOf(Last));

        there.GiveUnseen();
        there.Give();
        // GiveUnseen and Give each pay the full value, so the purse of the newest restaurant holds
        // it twice and the purse in hand stays at 0.
        Assert.Equal((0, 2 * there.Value), (Game.Money, Game.GetMoney(newest)));
        here.GiveUnseen();
        here.Give();
        Assert.Equal((2 * here.Value, 2 * there.Value), (Game.Money, Game.GetMoney(newest)));
    }

    [Theory]
    [InlineData(1, "Money")]
    [InlineData(Island, "EventMoney")]
    public void The_store_counts_up_the_purse_in_hand_and_the_one_that_its_presents_fill(int stageId, string purseInHand)
    {
        Game.StageOpenings.StageOpen(2);
        StageSwitch.Swap(stageId);
        Ui.OpenStore(isForceOpen: true);

        Press("TimeReward1GetButton");
        GameLoop.RunSeconds(3);
        // The present goes to the purse of the highest restaurant opened and counts up in
        // MaxMoney. The purse in hand shows 0 until the video gift below brings its 1K.
        Assert.Equal(("0", Common.Helper.GetCountText(TimeRewardHelper.GetAmountByOpenedHighStage(1))), (CountOf(purseInHand), CountOf("MaxMoney")));

        Videos.Play(static () => Press("GrowthGiftVideoButton"));
        Assert.Equal("1K", CountOf(purseInHand));
        Ui.Windows.CloseAll();
        Assert.Null(CountOf("MaxMoney"));
    }

    [Fact]
    public void Who_looks_at_an_outfit_that_costs_tokens_sees_that_he_has_none()
    {
        Ui.Windows.Open<SkinRoomView>()!.SelectSkin(Skin.Data.Find(static skin => skin.CostType == ECurrencyType.Token)!);
        Assert.Equal("0", CountOf("Token"));

        Ui.Windows.CloseAll();
        Assert.Null(CountOf("Token"));
    }

    [Fact]
    public void Nothing_is_asked_for_money_that_a_full_purse_could_not_take()
    {
        // Room for 100 is left, too little for the prizes on offer. The 100 jewels make sure that
        // a missing jewel button isn't due to a lack of jewels.
        Game.Money = int.MaxValue - 100;
        Game.Jewel = 100;
        Assert.Null(GiftPlaces.Lay(ADObject.Money));
        Ui.OnlineRewardUIOpen();
        GameLoop.RunSeconds(2);
        Assert.Equal((false, true), (Sees("OnlineRewardJewelButton"), Sees("OnlineRewardGetButton")));

        Ui.OpenStore(isForceOpen: true);
        Press("TimeReward1GetButton");
        Assert.False(Sees("TimeRewardJewelButton") || Sees("TimeRewardVideoButton"));

        // The draws are random, so a hundred of them are made to give money a fair chance to turn
        // up if the wheel still held it.
        for (int spin = 0; spin < 100; spin++)
            Assert.NotEqual(ERewardType.Money, Draw().Type);
    }

    [Fact]
    public void A_full_purse_keeps_nobody_from_the_jewels_behind_money_that_is_free()
    {
        Game.Money = int.MaxValue;
        Ui.OpenRollingOfferButtonUI(isAnimation: false);
        Ui.RollingOfferOpen(isForceOpen: true);
        RepeatWhile(static () => RollingOfferManager.CurGroup == 1, static () =>
        {
            RollingOfferData.RollingOffer box = RollingOfferManager.Cards.First();
            // The purse is full, so a box with money in it is opened by the free button even if it
            // normally costs a video. The name of the button to press depends on this.
            bool isForVideo = box.OfferType == ECostType.AD && box.Rewards.All(static reward => reward.Type != ERewardType.Money);
            Assert.DoesNotContain("0", TextsOn($"Box{box.Order}"));
            Videos.Play(() => Press($"Box{box.Order}{(isForVideo ? "Video" : "Get")}Button"));
            GameLoop.RunSeconds(4);
        });
        Assert.Equal(10, Game.Jewel);
        Ui.Windows.CloseAll();

        // The courier asks for a video only where something comes of it.
        DeliveryManager courier = DeliveryManager.Instance;
        Ui.FeatureButtons.Delivery.Unlock(true);
        RunUntil(() => courier.IsOperating);
        Ui.Windows.Open<DeliveryView>();
        RepeatWhile(() => courier.HasStopLeft, () =>
        {
            bool isMoney = courier.PrizeAt(courier.StopsDone).Type == ERewardType.Money;
            // The purse is still full, so a stop with money is free and any other asks for the
            // video; one button excludes the other.
            Assert.Equal((isMoney, !isMoney), (Sees("DeliveryFreeButton"), Sees("DeliveryVideoButton")));
            Videos.Play(() => Press(isMoney ? "DeliveryFreeButton" : "DeliveryVideoButton"));
            GameLoop.RunSeconds(3);
            if (Ui.Windows.IsOpen<GetRewardPopup>())
                Ui.Windows.PressClose();
        });
        // The boxes brought 10 jewels and the courier's stops the other 25, while the purse stays
        // at its limit.
        Assert.Equal((int.MaxValue, 35), (Game.Money, Game.Jewel));

        // A tick goes on naming what has come.
        Game.Money = 0;
        // The purse has room again, but the stop that is done still shows the 0 and the mark for a
        // full purse, not a newly worked out amount.
        Assert.Equal(new Prize(ERewardType.Money, 0, IsMaxMoney: true), courier.ShownAt(0));
    }

    [Fact]
    public void On_the_island_a_prize_of_the_wheel_is_counted_in_the_newest_purse_when_its_notes_arrive()
    {
        Game.StageOpenings.StageOpen(2);
        StageSwitch.Swap(Island);
        Ui.Windows.Open<RouletteView>();
        // Looks for a seed whose first draw is money, so the test doesn't depend on which number
        // that is.
        int seed = Enumerable.Range(0, 1000).First(static seed => Draw(seed).Type == ERewardType.Money);
        string won = Draw(seed).Text;

        // The search and the draw for the text have used up random numbers. Seeding again makes
        // the button draw the same prize.
        Dice.Seed(seed);
        Press("RouletteGetButton");
        Game.Money += 7;    // the cook stands on a pile, and guests go on paying
        RunUntil(Ui.Windows.IsOpen<GetRewardPopup>, seconds: 10);
        // The prize is won but its notes haven't flown yet, so the counter stands at 0 until the
        // popup is closed. The 7 went into the island's purse and must not show here either.
        Assert.Equal("0", CountOf("Money"));
        Ui.Windows.PressClose();
        GameLoop.RunSeconds(3);
        Assert.Equal(won, CountOf("Money"));
    }

    [Fact]
    public void A_star_level_of_the_island_brings_notes_that_fly_into_the_islands_purse()
    {
        StageSwitch.Swap(Island);
        Game.CurInstanceData!.stageStarLevel = 1;
        StarLevelManager.StarLevelUpManager.Reward(Game.CurInstanceData);
        StarLevelManager.StarLevelUpManager.Open(Island);
        RunUntil(Ui.Windows.IsOpen<StarLevelUpView>);
        // The reward is held back from the counter while the window is open. Money earned
        // meanwhile does show, so it goes from 0 to 7, and the rest follows with the notes after
        // closing.
        Assert.Equal("0", CountOf("EventMoney"));
        Game.Money += 7;
        GameLoop.RunSeconds(3);
        Assert.Equal("7", CountOf("EventMoney"));

        Ui.Windows.Top!.Close();
        Assert.True(Ui.EventMoneyEffector.IsFlying);
        GameLoop.RunSeconds(3);
        Assert.Equal((true, Common.Helper.GetCountText(Game.Money)), (Game.Money > 0, CountOf("EventMoney")));
    }

    static Prize Draw(int? seed = null)
    {
        // Without a seed the draw goes on from the present state of the dice, so repeated calls
        // can differ.
        if (seed is { } luck)
            Dice.Seed(luck);
        RouletteWheel wheel = RouletteManager.Instance.Wheel;
        return wheel.PrizeAt(wheel.Draw());
    }

    /// <summary>Null while the box is not shown.</summary>
    static string? CountOf(string box) =>
        Ui.Counters.Object.FindDeep(box) is { ActiveInHierarchy: true } shown ? shown.FindDeep("Count")!.Get<Label>()!.Text : null;
}
