/*
 * Plays the chain of rolling quests inside a running restaurant and checks which quest stands, how
 * it counts, when it gives way and how it pays. A test starts the game with Begin or Open, gets
 * the chain going, often through StartWithTroubles, then sends events or lets game time pass and
 * reads Quests.Current. The game lives in static singletons, so the order of steps matters: a
 * trouble has to be there before the chain is played, and frames have to run before the result is
 * read.
 */
using Brisolo.Scripting;
using Brisolo.Tests.Save;
using Vantrel.Statics;
using static Brisolo.Tests.Restaurant;
using static Brisolo.Tests.Shop.Shopper;
using static Vantrel.Statics.ERollingQuestType;

namespace Brisolo.Tests.Events;

public sealed class RollingQuestTests : IDisposable
{
    const string ClaimButton = "RollingQuestClaimButton";

    readonly SaveFolder folder = new();

    /// <summary>
    /// Asks for the instance at each use, so that a test which restarts the game by KillAndStart
    /// doesn't hold on to the manager from before.
    /// </summary>
    static RollingQuestManager Quests => RollingQuestManager.Instance;

    public void Dispose() => folder.Dispose();

    [Fact]
    public void The_chain_skips_what_cannot_be_done_here_counts_only_its_kind_and_pays_once()
    {
        Begin(folder.Path);
        SellOne();
        StartWithTroubles();
        RollingQuestEventTrigger.EventOccurred(TROUBLE_SLEEP, 1);
        // The event was of another kind than the current quest, so the count stays at 0.
        Assert.Equal((TROUBLE_CALL, 0), (Quests.Current?.Kind, Quests.Count));

        RollingQuestEventTrigger.EventOccurred(TROUBLE_CALL, 5);
        // Added up before the button is pressed, because the claim pays the prize and moves the
        // chain on, after which Prize belongs to another quest.
        long money = Singletons.gameManager.Money + Quests.Prize.Value;
        Publisher.Phone phone = Publisher.Phone.Connect();
        Rv.GameTest.isSkipPlaqueAd = false;
        Press(ClaimButton);
        Assert.Contains("""isAdReady["game_win"]""", phone.Calls);

        folder.KillAndStart();
        RunUntil(static () => !Singletons.gameManager.isLoading, seconds: 10);
        StartWithTroubles();
        // The money holds the prize once, the chain stands at the next quest, and Claim refuses
        // because that one isn't done.
        Assert.Equal((money, TROUBLE_SLEEP, false), (Singletons.gameManager.Money, Quests.Current?.Kind, Quests.Claim()));
    }

    [Fact]
    public void A_quest_for_the_rider_stays_while_he_comes()
    {
        Open();
        Singletons.phoneOrderManager.Open(isLoadReward: true);
        RollingQuestManager.Play();
        RunFrames(3);
        Singletons.gameManager.PhoneOrderCheat(0);
        GameLoop.RunSeconds(1);

        Assert.Equal(DELIVERY, Quests.Current?.Kind);
    }

    [Theory]
    [InlineData(0, TROUBLE_SLEEP)]
    [InlineData(1, TROUBLE_CALL)]
    public void When_the_time_is_up_the_next_comes_unless_the_quest_is_done(int count, ERollingQuestType then)
    {
        Open();
        // A with-expression makes a changed copy, so the row has to be stored back; the keys are
        // copied first so the loop doesn't walk what it writes to. Two seconds of time are surely
        // over after the three that run below.
        foreach (int id in RollingQuestData.Data.Keys.ToArray())
            RollingQuestData.Data[id] = RollingQuestData.Data[id] with { Time = 2 };
        StartWithTroubles();
        RollingQuestEventTrigger.EventOccurred(TROUBLE_CALL, count);
        GameLoop.RunSeconds(3);

        Assert.Equal((then, count > 0), (Quests.Current?.Kind, Sees(ClaimButton)));
    }

    [Fact]
    public void A_new_restaurant_has_no_quest_until_its_first_sale_and_then_one_that_has_begun_waits()
    {
        Open();
        StartWithTroubles();
        GameLoop.RunSeconds(2);
        int left = Quests.SecondsLeft;

        StageSwitch.Swap(1);
        GameLoop.RunSeconds(5);
        Assert.Null(Quests.Current);
        SellOne();
        GameLoop.RunSeconds(5);
        Assert.Null(Quests.Current);

        Singletons.troubleManager.AppearTrouble(isLoadReward: true);
        RunFrames(2);
        // The quest needs a trouble, so it comes back once one appears here, with the seconds it
        // had left before the switch: the ten seconds between didn't count.
        Assert.Equal((TROUBLE_CALL, left), (Quests.Current?.Kind, Quests.SecondsLeft));
    }

    [Fact]
    public void The_sign_that_promises_an_explanation_can_be_pressed_up_to_its_edge()
    {
        Open();
        StartWithTroubles();
        Rect sign = ByName.Find("RollingQuestHintButton")!.Object.Find("Info")!.Get<UiRect>()!.ScreenRect;

        // Four tenths of the width from the centre: a sign 100 wide is tried 40 to each side, 10
        // short of its left and right edges.
        float inside = 0.4f * sign.Size.X;
        Assert.All([Vector2.Zero, new(-inside, 0), new(0, -inside), new(inside, 0), new(0, inside)], from =>
            Assert.Equal("RollingQuestHintButton", Controls.At(sign.Center + from)?.Name));
    }

    static void StartWithTroubles()
    {
        Singletons.troubleManager.AppearTrouble(isLoadReward: true);
        RollingQuestManager.Play();
        RunFrames(3);
    }
}
