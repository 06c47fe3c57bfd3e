/*
 * Checks that an upgrade pad in a narrow passage charges only a cook who stays on it, and gives
 * him time to leave when it appears beneath him. The constructor builds the kitchen by script and
 * finds the pad; the tests then compare its price before and after the cook stands, walks or
 * waits.
 */
using Brisolo.Tests.Scripting;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Areas;

/// <summary>The second machine's upgrade pad lies in the first kitchen's only gangway.</summary>
public sealed class GangwayTests
{
    /// <summary>
    /// In notes: the tests multiply it by MoneyUnit.
    /// </summary>
    const long Purse = 50;

    readonly SceneObject pad;

    public GangwayTests()
    {
        Script.Run("until loading = false\ncheat BuildAllCheat 21\nwait 60\nsettle");
        pad = PaidArea.OnOffer().Single(static offered => offered.Object.Name == "Machine2Upgrade").Object;
    }

    [Fact]
    public void It_takes_money_from_who_stands_on_it_but_not_from_who_passes_or_stops_to_work()
    {
        GradeArea upgrade = pad.Get<GradeArea>()!;
        int price = upgrade.upgradeCost[ItemType.Money];
        Singletons.gameManager.Money = Purse * Singletons.gameManager.MoneyUnit;

        // Just within reach of the counter, of this machine and of the grill.
        foreach (Vector3 aside in new Vector3[] { new(0, 0, -0.58f), new(-0.52f, 0, 0), new(0.52f, 0, 0) })
            StandBy(aside);
        // Starts from the last place, 0.52 to the right, and must end more than 0.5 to the left,
        // so he really crosses the pad.
        PushStick(-1, -1, seconds: 0.5f);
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
        // The five seconds under the window do not count. The delay runs on after it closes and
        // ends between 1.5 and 4.5 seconds later.
        GameLoop.RunSeconds(3);
        Assert.True(upgrade.upgradeCost[ItemType.Money] < price);
    }

    void StandBy(Vector3 aside)
    {
        Cook.ThisAgent.Warp(pad.Position + aside);
        GameLoop.RunSeconds(0.5f);
    }
}
