/*
 * Follows money, jewels, tokens and tickets from the game's properties into the stored files and
 * back. Most tests open a game on the folder of this instance, change an amount, and read it from
 * the game or from the decoded file. Those about restarts quit and open again on the same folder,
 * sometimes with the switch AB_MONEY=1, which gives restaurants purses of their own. The last
 * theory tries the arithmetic of CurrencyUtil without a game.
 */
using Brisolo.Game.Util;
using Brisolo.Tests.Save;
using Vantrel.Util;

namespace Brisolo.Tests.Core;

public sealed class CurrencyTests : IDisposable
{
    const string PurseFile = "StageMoneySave";
    const string JewelFile = "JewelTokenSave";

    /// <summary>
    /// xUnit makes a new instance for each test case, so no case sees the saves of another, while a
    /// restart within a test finds its own.
    /// </summary>
    readonly SaveFolder folder = new();

    static GameManager Game => Singletons.gameManager;

    public void Dispose() => folder.Dispose();

    [Fact]
    public void A_first_start_opens_a_purse_for_every_restaurant_and_a_box_for_jewels()
    {
        Open();

        Assert.StartsWith("{\"Money_0\":\"0\", \"Money_1\":\"0\", ", Stored(PurseFile), StringComparison.Ordinal);
        Assert.Contains("\"Money_1000\":\"0\"", Stored(PurseFile), StringComparison.Ordinal);
        Assert.Equal("{\"jewel\":\"0\", \"token\":\"0\"}", Stored(JewelFile));
    }

    /// <summary>
    /// 30 - 50 would be -20 and ends at 0. 2,147,483,000 + 10,000 would pass int.MaxValue and ends
    /// there, and so does an addition that is larger than an int by itself.
    /// </summary>
    [Theory]
    [InlineData(30, -50, 0)]
    [InlineData(2_147_483_000, 10_000, 2_147_483_647)]
    [InlineData(100, 3_000_000_000, 2_147_483_647)]
    public void A_purse_is_never_in_debt_and_never_overflows(long money, long added, long expected)
    {
        Open();
        Game.Money = money;
        Game.AddMoneyWithSave(added);

        Assert.Equal(expected, Game.Money);
        Assert.Contains($"\"Money_0\":\"{expected}\"", Stored(PurseFile), StringComparison.Ordinal);
    }

    [Fact]
    public void Whoever_can_not_pay_keeps_his_money_and_everybody_looks_again()
    {
        Open();
        Game.Money = 40;
        int looks = 0;
        Game.MoneyChange += () => looks++;

        Assert.False(Game.UseMoney(0, 41));
        // A refused payment raises MoneyChange too, so the count is already 1 although the 40 are
        // untouched.
        Assert.Equal((40, 1), (Game.Money, looks));
        Assert.True(Game.UseMoney(0, 40));
        Assert.Equal((0, 2), (Game.Money, looks));
        Assert.False(Game.UseJewel(1));
    }

    [Fact]
    public void Money_jewels_tokens_and_tickets_are_there_after_a_restart()
    {
        Open();
        Game.AddMoneyWithSave(120);
        Game.AddEventMoneyWithSave(7);
        Game.Jewel = 5;
        Game.Token = 6;
        Game.Ticket = 4;
        GameLoop.Quit();

        Open();
        // The 4 tickets are read back through TicketExchangeCount, which gives 12.
        Assert.Equal((120, 7, 5, 6, 12), (Game.Money, Game.EventMoney, Game.Jewel, Game.Token, Game.TicketExchangeCount));
    }

    /// <summary>
    /// Up to a point one note flies for each unit, as 6 for 6. An amount of 40 is carried by 15
    /// notes and still arrives whole.
    /// </summary>
    [Theory]
    [InlineData(6, 6)]
    [InlineData(40, 15)]
    public void What_is_earned_flies_into_the_purse(int amount, int notes)
    {
        Open();
        int landed = 0;
        Singletons.uiManager.MoneyEffector.OnAbsorbParticle += () => landed++;

        Common.Helper.CheckPlayTime(0, () => Game.AddMoneyWithSave(amount, showEffect: true));
        GameLoop.RunSeconds(4);

        Assert.Equal((amount, notes), (Game.Money, landed));
    }

    [Fact]
    public void One_odd_entry_costs_no_other_purse()
    {
        FileIOUtil.Save(PurseFile, """{"Bonus":"9", "Money_0":"120", "Money_0":"5", "Money_1":"much", "Money_2":"99999999999", "Money_1000":"7"}""");

        Open();
        // The unknown name is passed over, the first of two entries for purse 0 counts, text that
        // is no number leaves 0, and a number too large for an int becomes int.MaxValue. Purse
        // 1000 behind them is still read.
        Assert.Equal((120, 0, int.MaxValue, 7), (Game.GetMoney(0), Game.GetMoney(1), Game.GetMoney(2), Game.GetMoney(1000)));
        ErrorLog.Expect("The rest is used");
    }

    [Fact]
    public void Amounts_that_older_games_kept_in_the_preferences_are_taken_over_once()
    {
        FileIOUtil.Save(PurseFile, """{"Money_0":"300"}""");
        Preferences.SetInt("Money", 500);
        Preferences.SetInt("Jewel", 9);
        Preferences.Save();

        Open();
        // The 500 from the preferences win over the 300 in the file. Both keys are deleted
        // afterwards, so a later start can't take them over again.
        Assert.Equal((500, 9), (Game.Money, Game.Jewel));
        Assert.False(Preferences.Has("Money"));
        Assert.False(Preferences.Has("Jewel"));
    }

    [Fact]
    public void Restaurants_that_get_purses_of_their_own_begin_once_with_what_the_shared_one_holds()
    {
        Open();
        Game.AddMoneyWithSave(500);
        GameLoop.Quit();

        Open("AB_MONEY=1");
        // With the switch, purses 3 and 4 start with the 500 of the shared purse, while purse 5
        // stays at 0.
        Assert.Equal((500, 500, 500, 0), (Game.GetMoney(0), Game.GetMoney(3), Game.GetMoney(4), Game.GetMoney(5)));
        Game.AddMoneyWithSave(100);
        GameLoop.Quit();

        Open("AB_MONEY=1");
        // Purse 3 still holds 500. Had the shared purse been copied again at this start, it would
        // hold 600.
        Assert.Equal((600, 500), (Game.GetMoney(0), Game.GetMoney(3)));
    }

    [Fact]
    public void Whoever_gets_purses_of_his_own_a_second_time_keeps_the_fuller_ones()
    {
        Open("AB_MONEY=1");
        Game.Wallet.AddTo(3, 900);
        GameLoop.Quit();
        Open();
        Game.AddMoneyWithSave(500);
        GameLoop.Quit();

        Open("AB_MONEY=1");
        // The larger amount stays on the second change: purse 3 keeps its 900 over the shared 500,
        // and purse 4 is raised to 500.
        Assert.Equal((500, 900, 500), (Game.GetMoney(0), Game.GetMoney(3), Game.GetMoney(4)));
    }

    [Theory]
    [InlineData(5, -5, 0)]
    [InlineData(5, -6, null)]
    [InlineData(int.MaxValue - 1, 10, int.MaxValue)]
    public void An_amount_is_never_overdrawn_and_never_wraps_around(int amount, int change, int? stored)
    {
        // Stays null unless the callback runs, which tells a refused change from one that ends at
        // 0: 5 - 5 stores 0, 5 - 6 stores nothing.
        int? told = null;
        bool isChanged = CurrencyUtil.ChangeAmount(ref amount, change, sum => told = sum);

        Assert.Equal((stored, stored != null), (told, isChanged));
    }

    void Open(params string[] switches) => Restaurant.Begin(folder.Path, switches);

    /// <summary>
    /// Both the file's name and its content are kept in Base64.
    /// </summary>
    string Stored(string name) => folder[name.EncodeToBase64()].DecodeFromBase64();
}
