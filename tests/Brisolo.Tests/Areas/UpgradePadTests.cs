using Brisolo.Tests.Scripting;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Areas;

/// <summary>The upgrade pad of the first restaurant's second machine.</summary>
public sealed class UpgradePadTests
{
    const long Purse = 50;

    readonly SceneObject pad;

    public UpgradePadTests()
    {
        Script.Run("until loading = false\ncheat BuildAllCheat 21\nwait 60\nsettle");
        pad = PaidArea.OnOffer().Single(static offered => offered.Object.Name == "Machine2Upgrade").Object;

        // Once a minute it is offered for jewels instead. That is over for now.
        GradeArea upgrade = pad.Get<GradeArea>()!;
        RunUntil(() => upgrade.IsPaidByVideo, seconds: 90);
        RunUntil(() => !upgrade.IsPaidByVideo, seconds: 20);
    }

    [Fact]
    public void It_takes_money_from_who_stands_on_it_but_not_from_who_passes_or_stands_beside_it()
    {
        GradeArea upgrade = pad.Get<GradeArea>()!;
        int price = upgrade.upgradeCost[ItemType.Money];
        Singletons.gameManager.Money = Purse * Singletons.gameManager.MoneyUnit;

        // Just off it: on the way to the counter, at the machine, and on its other side.
        foreach (Vector3 aside in new Vector3[] { new(0, 0, -1.3f), new(-1, 0, -0.1f), new(0.7f, 0, -0.1f) })
            StandBy(aside);
        PushStick(-1, -1, seconds: 0.25f);
        Assert.True(Cook.Object.Position.X < pad.Position.X - 0.5f);
        Assert.Equal(price, upgrade.upgradeCost[ItemType.Money]);

        StandBy(default);
        Assert.True(upgrade.upgradeCost[ItemType.Money] < price);
    }

    [Fact]
    public void Whoever_stands_where_it_comes_up_can_step_off_before_it_takes_his_money()
    {
        GradeArea upgrade = pad.Get<GradeArea>()!;
        int price = upgrade.upgradeCost[ItemType.Money];
        pad.Active = false;
        StandBy(default);
        Singletons.gameManager.Money = Purse * Singletons.gameManager.MoneyUnit;
        pad.Active = true;

        // No one can walk while a window covers the restaurant.
        Window news = Singletons.uiManager.Windows.Open<JewelGuideView>()!;
        GameLoop.RunSeconds(5);
        news.Close();
        GameLoop.RunSeconds(1.5f);
        Assert.Equal(price, upgrade.upgradeCost[ItemType.Money]);
        GameLoop.RunSeconds(3);
        Assert.True(upgrade.upgradeCost[ItemType.Money] < price);
    }

    /// <summary>A kitchen may have been rearranged since he was there: he finds himself on a pad that he did not choose.</summary>
    [Fact]
    public void Whoever_is_put_on_it_pays_only_once_he_has_taken_a_step()
    {
        GradeArea upgrade = pad.Get<GradeArea>()!;
        int price = upgrade.upgradeCost[ItemType.Money];
        Singletons.gameManager.Money = Purse * Singletons.gameManager.MoneyUnit;

        Cook.PutAt(pad.Position);
        GameLoop.RunSeconds(3);
        Assert.Equal(price, upgrade.upgradeCost[ItemType.Money]);
        PushStick(1, 0, seconds: 0.05f);
        GameLoop.RunSeconds(0.5f);
        Assert.True(upgrade.upgradeCost[ItemType.Money] < price);
    }

    void StandBy(Vector3 aside)
    {
        Cook.ThisAgent.Warp(pad.Position + aside);
        GameLoop.RunSeconds(0.5f);
    }
}
