/*
 * Sends the player from restaurant to restaurant while something is going on, and checks that
 * purses, music, guests, camera and screen are right on arrival. The test first gets three
 * restaurants running, then makes the same round of journeys for each entry of Deeds. On each
 * journey the deed begins, the purses are noted, GoTo waits out the loading, and Impression sums
 * up what is seen and heard as one text to compare. CloseWelcome and TakeCard clear away what
 * would disturb the next journey.
 */
using Brisolo.Game.UI;
using Brisolo.Tests.Customers;
using Brisolo.Tests.Sound;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Stage;

/// <summary>The player leaves a restaurant while something is under way there.</summary>
public sealed class JourneyTests
{
    const int Second = 1;
    /// <summary>
    /// Nothing is ever built here, so neither a tune nor guests may be heard on arrival.
    /// </summary>
    const int NotBegun = 2;
    const int Island = StageManager.EVENT_STAGE_START_ID;

    static readonly (string Name, Action Begin)[] Deeds =
    [
        ("nothing", static () => { }),
        ("a card with money waits", static () => Ui.OnlineRewardUIOpen()),
        ("an order runs", CallTheRider),
        ("boosts run", static () => Game.AllBoostsCheat()),
        ("a window waits behind another", OpenTwoWindows),
        ("the map is open", OpenMap),
    ];

    static GameManager Game => Singletons.gameManager;

    static UIManager Ui => Singletons.uiManager;

    /// <summary>
    /// Always in the order 0, Second, NotBegun, Island, so two readings can be compared place by
    /// place.
    /// </summary>
    static long[] Purses => [.. ((int[])[0, Second, NotBegun, Island]).Select(Game.GetMoney)];

    [Fact]
    public void Whatever_is_under_way_purses_music_and_screen_are_right_wherever_he_comes()
    {
        Open();
        Game.Segway.EndFreeOffer();         // or its sheet would come between two journeys
        foreach (int stageId in (int[])[Second, Island, 0])
        {
            GoTo(stageId);
            SellOne();
            BuildFirst(6);
        }

        // The round before ended in restaurant 0, so this goes into its purse.
        Game.Money = 1_272_030;

        foreach ((string deed, Action begin) in Deeds)
        {
            // The round ends in 0, where it began, so the next deed starts from the same place.
            foreach (int stageId in (int[])[Second, Island, Second, NotBegun, 0])
            {
                // The deed comes before the purses are read, so that whatever it changes is not
                // blamed on the journey.
                begin();
                (string trip, long[] purses) = ($"To {stageId} while {deed}: ", Purses);
                GoTo(stageId);
                // Compared before the welcome and the card, since taking the card pays money.
                Assert.True(purses.SequenceEqual(Purses), $"{trip}{string.Join('/', purses)} became {string.Join('/', Purses)}.");
                CloseWelcome();
                string sounds = stageId == NotBegun ? "0 tunes, guests False" : "1 tunes, guests True";
                // The trip stands on both sides only to name the journey when the comparison
                // fails.
                Assert.Equal($"{trip}{sounds}, screen free True, camera True, purse {Common.Helper.GetCountText(Game.Money)}", trip + Impression());
                TakeCard();
            }
        }
    }

    static void GoTo(int stageId)
    {
        Assert.True(Game.StageChange(stageId));
        RunUntil(static () => !Game.isLoading);
    }

    /// <summary>The restaurant has earned something meanwhile.</summary>
    static void CloseWelcome()
    {
        // The window needs a moment to appear before it can be closed.
        GameLoop.RunSeconds(0.5f);
        Ui.Windows.Close<OfflineRewardView>();
        GameLoop.RunSeconds(1);
    }

    /// <summary>What the player hears and sees.</summary>
    static string Impression()
    {
        bool isFree = WindowStack.IsScreenFree && ByName.Pressable.Contains("SettingButton");
        bool isWithCook = Singletons.followCamera.TargetTransform == Cook.Object && Camera.Main!.Size == MyCamera.ORIGIN_OFFSET_SIZE;
        string? purse = Ui.BoxOf(Wallet.CurrentMoney).Object.FindDeep("Count")!.Get<Label>()!.Text;
        return $"{Ears.Tunes} tunes, guests {Ears.HearsGuests}, screen free {isFree}, camera {isWithCook}, purse {purse}";
    }

    /// <summary>It pays what suits this restaurant, and only its purse.</summary>
    static void TakeCard()
    {
        if (!Ui.OnlineReward.IsOffered)
            return;
        long others = Purses.Sum() - Game.Money, before = Game.Money;
        ByName.Find("OnlineRewardGetButton")!.Click();
        // The card pays a thirtieth of the purse, counted as at least 150: an empty purse gets 5,
        // one of 1,272,030 gets 42,401. The sum of the other purses must not move.
        Assert.Equal((Math.Max(before, 150) / 30, others), (Game.Money - before, Purses.Sum() - Game.Money));
    }

    static void CallTheRider()
    {
        // Does nothing on the island, or while an order from an earlier journey is still there in
        // any restaurant.
        if (!Game.IsEventStage() && !Singletons.phoneOrderManager.IsExistPhoneOrderAllStage)
            PhoneOrderTests.Call(OrderCustomerType.DeliveryCustomer);
    }

    static void OpenTwoWindows()
    {
        Ui.Windows.Open<SettingView>();
        // The settings are open already, so this one has to wait its turn.
        Ui.Windows.OpenWhenFree<EventPopupView>();
    }

    static void OpenMap()
    {
        if (Game.IsEventStage())
            return;
        WorldMapManager.WorldMapOpen(isForceOpen: true);
        RunUntil(static () => WorldMapManager.IsOpen);
        GameLoop.RunSeconds(1);
    }
}
