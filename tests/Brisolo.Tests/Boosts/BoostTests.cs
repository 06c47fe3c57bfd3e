/*
 * Checks what rewards do once they are received: which balance they raise, how long and how
 * strongly boosts work, and how their amounts are written. The constructor opens a restaurant for
 * each test, and most tests then call RewardHelper and read the result from the game manager, the
 * cook or Preferences.
 */
using Brisolo.Game.Helper;
using Brisolo.Save;
using Vantrel.Statics;

namespace Brisolo.Tests.Boosts;

public class BoostTests
{
    public BoostTests() => Restaurant.Open();

    [Fact]
    public void A_list_of_rewards_is_given_at_once_and_its_outfit_is_shown_last()
    {
        // Four kinds but only three amounts: the token has none, so it adds nothing and the call
        // still goes through.
        RewardHelper.ProcessRewardReceived([ERewardType.Money, ERewardType.Skin20, ERewardType.Jewel, ERewardType.Token], [100, 1, 5], isRewardPopup: true);
        Assert.Equal((100, 5, 0, true), (Manager.Money, Manager.Jewel, Manager.Token, Singletons.skinManager.HasSkin(20)));

        WindowStack windows = Singletons.uiManager.Windows;
        Restaurant.RunUntil(windows.IsOpen<GetRewardPopup>);
        windows.Close<GetRewardPopup>();
        // The outfit's popup is awaited only after the reward popup has been closed.
        Restaurant.RunUntil(windows.IsOpen<SkinUnlockPopup>);
    }

    [Fact]
    public void A_boost_that_is_won_twice_lasts_longer_but_is_no_stronger()
    {
        float usual = Restaurant.Cook.MoveSpeed;
        RewardHelper.RewardReceived(ERewardType.PlayerSpeedBuff, 1);
        RewardHelper.RewardReceived(ERewardType.PlayerSpeedBuff, 1);
        Assert.Equal(1.5f * usual, Restaurant.Cook.MoveSpeed, 0.01f);

        // Each boost brings 60 seconds, 120 together: at 118 it still works, and at 122 it is
        // over. The factor stays 1.5 throughout instead of growing with the second one.
        GameLoop.RunSeconds(118);
        Assert.Equal(1.5f, Manager.CurPlayerMoveSpeedBoost);
        GameLoop.RunSeconds(4);
        Assert.Equal(usual, Restaurant.Cook.MoveSpeed);
        Assert.Equal(0, Manager.PlayerMoveSpeedBoost.Current.Timer);
    }

    [Fact]
    public void A_boost_beyond_the_last_level_is_as_strong_as_that()
    {
        Manager.PlayerPriceUpBoostOn(60, level: 5);
        Assert.Equal(2.5f, Manager.CurPlayerPriceUpBoost);
    }

    [Fact]
    public void Rewards_go_where_they_belong()
    {
        RewardHelper.RewardReceived(ERewardType.Money, 100);
        RewardHelper.RewardReceived(ERewardType.Jewel, 5);
        RewardHelper.RewardReceived(ERewardType.Token, 2);
        RewardHelper.RewardReceived(ERewardType.Ticket, 5);
        RewardHelper.RewardReceived(ERewardType.Skin16, 1);
        RewardHelper.RewardReceived(ERewardType.Skin16, 1);

        // The five tickets leave that balance at 0, and the outfit that was given twice is listed
        // once, beside number 1, which was there before.
        Assert.Equal((100, 5, 2, 0), (Manager.Money, Manager.Jewel, Manager.Token, Manager.Ticket));
        Assert.Equal([1, 16], Manager.SkinUnlockId);
    }

    static GameManager Manager => Singletons.gameManager;

    [Fact]
    public void Days_without_adverts_add_up()
    {
        DateTime today = Calendar.UtcNow;
        RewardHelper.RewardReceived(ERewardType.NoAds, 1);
        RewardHelper.RewardReceived(ERewardType.NoAds, 2);
        // One day and two days make three from today, because the second reward extends the end
        // set by the first.
        Assert.Equal(today.AddDays(3), TextForms.Date.Read(Preferences.GetText("NoAds_Buff_EndTime")), TimeSpan.FromSeconds(1));
    }

    [Theory]
    [InlineData(ERewardType.Money, 1500, "x1.5K")]
    [InlineData(ERewardType.Jewel, 2.2f, "x3")]
    [InlineData(ERewardType.FastEatBuff, 5, "5min")]
    [InlineData(ERewardType.NoAds, 1, "1day")]
    [InlineData(ERewardType.Skin20, 1, "")]
    public void Rewards_say_how_much_they_are(ERewardType type, float value, string text) =>
        Assert.Equal(text, UI.ViewUtil.ConvertText(type, value));
}
