/*
 * Checks that the start money, a pile of 50 notes, lies in a restaurant when it should and is
 * never given twice. EnterNew switches to a restaurant and lists what the player and the place
 * own, for comparison. ComeBack leaves and enters the current restaurant, and UpdateAndComeBack
 * first deletes the key of MissingStartMoney, so that the restaurant is examined again.
 */
using Brisolo.Save;
using Brisolo.Tests.Save;

namespace Brisolo.Tests.Stage;

public sealed class StartMoneyTests : IDisposable
{
    readonly SaveFolder folder = new();

    static GameManager Game => Singletons.gameManager;

    static MoneyArea Pile => Game.ZoneMoneyAreas[0][0];

    public void Dispose() => folder.Dispose();

    [Fact]
    public void A_restaurant_that_is_first_entered_after_a_night_is_as_new_as_on_the_day_it_opened()
    {
        Restaurant.Enter(folder.Path);
        Game.StageOpenings.StageOpen(1);
        Game.StageOpenings.StageOpen(2);
        string[] sameDay = EnterNew(1);
        Assert.Equal(50, Pile.MoneyCountForData);
        StageSwitch.Swap(0);
        folder.KillAndStart();

        // Restaurant 1 was already entered before the restart and must look the same; restaurant 2
        // is entered for the first time only now.
        Assert.Equal(sameDay, EnterNew(1));
        EnterNew(2);
        Assert.Equal(50, Pile.MoneyCountForData);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(StageManager.EVENT_STAGE_START_ID)]
    public void Whoever_an_earlier_version_left_without_start_money_finds_it_and_nobody_finds_it_twice(int stageId)
    {
        Restaurant.EnterStage(stageId);
        Pile.SetMoneyCount(0);
        Game.Money = 9 * Game.MoneyUnit;
        UpdateAndComeBack();
        Assert.Equal(50, Pile.MoneyCountForData);

        // He buys one thing after the other for it.
        Pile.SetMoneyCount(0);
        // Counts down the notes left of the 50. What is owed is in money, so it is divided by the
        // unit. After each purchase the purse holds exactly the rest, and the pile must stay
        // empty, because things bought account for what is missing.
        for (int notes = 50; notes > 0;)
        {
            // Waits until something is on offer, since First would throw on an empty list.
            Restaurant.RunUntil(static () => PaidArea.OnOffer().Any());
            notes -= (int)(PaidArea.OnOffer().First().MoneyOwed / Game.MoneyUnit);
            Restaurant.BuildFirst(1);
            Game.Money = notes * Game.MoneyUnit;
            UpdateAndComeBack();
            Assert.Equal(0, Pile.MoneyCountForData);
        }
    }

    /// <summary>An outfit is paid from the newest purse, too.</summary>
    [Fact]
    public void Whoever_has_spent_his_start_money_on_an_outfit_does_not_find_it_again()
    {
        Restaurant.EnterStage(9);
        Pile.SetMoneyCount(0);
        Game.Money = 40 * Game.MoneyUnit;
        // The key is not deleted here, unlike in UpdateAndComeBack, so 40 notes and an empty pile
        // must not bring the money back.
        ComeBack();
        Assert.Equal(0, Pile.MoneyCountForData);
    }

    static void UpdateAndComeBack()
    {
        Preferences.Delete(MissingStartMoney.KeyOf(Game.StageId));
        ComeBack();
    }

    static void ComeBack()
    {
        StageSwitch.Swap(Game.StageId);
        GameFeatures.Live.OpenStage();
    }

    static string[] EnterNew(int stageId)
    {
        StageSwitch.Swap(stageId);
        return [.. Belongings.OnHim(), .. Belongings.Here()];
    }
}
