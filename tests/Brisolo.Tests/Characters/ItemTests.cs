/*
 * Follows a single burger through its flights: the arc, the call on landing, and what happens when
 * it is switched off or sent on. The constructor resets the game loop, so no restaurant is needed.
 */
namespace Brisolo.Tests.Characters;

public class ItemTests
{
    readonly Item burger;

    public ItemTests()
    {
        GameLoop.Reset();
        burger = new SceneObject("Burger").Add<Item>();
    }

    [Fact]
    public void A_burger_flies_in_an_arc_and_tells_when_it_has_landed()
    {
        int landings = 0;
        burger.Parabola(new Vector3(2, 0, 0), seconds: 0.5f, height: 1.5f, () => landings++);
        // A second throw in mid-air has to be ignored: it would lead elsewhere and make the
        // landings 101 instead of 1.
        burger.Parabola(new Vector3(9, 9, 9), seconds: 0.1f, height: 1, () => landings += 100);

        GameLoop.RunSeconds(0.25f);
        Assert.Equal(1, burger.Object.Position.X, 0.01f);
        // The top of the arc lies at twice the given height, 2 * 1.5 = 3.
        Assert.Equal(3, burger.Object.Position.Y, 0.01f);

        GameLoop.RunSeconds(0.25f);
        Assert.Equal(new Vector3(2, 0, 0), burger.Object.Position);
        // The burger is in place before the landing is told, so the count is still 0 here.
        Assert.Equal(0, landings);

        GameLoop.RunSeconds(1);
        Assert.Equal(1, landings);
    }

    [Fact]
    public void A_burger_put_away_in_mid_air_never_lands()
    {
        burger.ParabolaLocal(new Vector3(2, 0, 0), seconds: 0.5f, height: 1, () => Assert.Fail("It landed."));
        GameLoop.RunSeconds(0.25f);

        burger.Object.Active = false;
        burger.Object.Active = true;
        GameLoop.RunSeconds(1);

        Assert.Equal(1, burger.Object.Position.X, 0.01f);
    }

    [Fact]
    public void Whoever_waits_for_the_landing_may_send_the_burger_on()
    {
        // The flight must be over before the callback runs, or the second throw would be ignored
        // like any throw in mid-air.
        burger.Parabola(Vector3.UnitX, seconds: 0, height: 0, () => burger.Parabola(Vector3.UnitZ, seconds: 0, height: 0));

        GameLoop.RunSeconds(0.2f);

        Assert.Equal(Vector3.UnitZ, burger.Object.Position);
    }
}
