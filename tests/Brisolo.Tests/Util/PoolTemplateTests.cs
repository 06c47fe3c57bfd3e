/*
 * Checks in an open restaurant that the pools hand out staff, money areas and UI rows with their
 * components or children in place.
 */
namespace Brisolo.Tests.Util;

public sealed class PoolTemplateTests
{
    [Fact]
    public void Staff_piles_and_rows_come_out_of_their_pools_whole()
    {
        Restaurant.Open();
        ObjectPoolManager pools = Singletons.objectPoolManager;

        Assert.NotNull(pools.PopFromPoolStaff(Vector3.Zero).Get<global::Game.Staff.Staff>());
        Assert.NotNull(pools.PopFromPoolMoneyArea(Vector3.Zero).Get<MoneyArea>());
        // The enum's last value is left out of the check.
        Assert.All(Enum.GetValues<UIPrefab>()[..^1], kind => Assert.NotEmpty(pools.PopFromPool(kind).Children));
    }
}
