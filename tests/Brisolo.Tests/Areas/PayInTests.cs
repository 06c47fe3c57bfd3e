using Brisolo.Tests.Save;

namespace Brisolo.Tests.Areas;

public sealed class PayInTests : IDisposable
{
    const int Price = 100;      // notes, of which each is worth 10

    readonly SaveFolder folder = new();

    static GameManager Game => Singletons.gameManager;

    static Node Slot => Game.ZoneNodes[0][2];

    static CreateArea Pad => Slot.createArea;

    public void Dispose() => folder.Dispose();

    [Theory]
    [InlineData(1, 5, 1, 0.1f)]
    [InlineData(10, 40, 1, 0.05f)]
    [InlineData(1000, 5000, 1, 0.0005f)]
    [InlineData(1001, 1001, 2, 0.5f / 501)]
    [InlineData(3000, 2500, 5, 0.5f / 501)]
    [InlineData(100, 0, 1, 0.1f)]
    public void Whatever_one_can_afford_is_paid_in_half_a_second(int owed, int affordable, int batch, float seconds) =>
        Assert.Equal(new PayPace(batch, seconds), PayPace.For(owed, affordable));

    [Fact]
    public void Half_paid_pads_remember_what_was_paid()
    {
        Open();
        Game.Money = 400;
        StandOn(Pad);
        GameLoop.RunSeconds(1.5f);

        Assert.Equal(0, Game.Money);
        Assert.Equal("600", Pad.priceText.Text);
        Assert.Equal(0.4f * 1.6f, Pad.slide.LocalScale.Y, 0.001f);
        Assert.False(Restaurant.Cook.isAreaEnter);
        Assert.Contains("Money_60", Game.StageData["0"]!["zoneCreateAreaCostCount"]!.ToString(), StringComparison.Ordinal);
    }

    void Open()
    {
        Restaurant.Begin(folder.Path);
        Restaurant.Furnish();
        Slot.GetUpgradableObject().levelCost[0].cost[0] = new CostItem(ItemType.Money, Price);
        Slot.Object.Active = true;
    }

    static void StandOn(PaidArea pad) => Restaurant.Cook.ThisAgent.Warp(pad.Object.Position);
}
