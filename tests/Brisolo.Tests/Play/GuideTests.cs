/*
 * Tests the guide with small lists of steps made for the purpose: when its arrow shows, which
 * steps it passes over, and when it stays where it is. Follow swaps the steps of the current stage
 * and restarts the guide through the game's own events. After a change of money the tests run half
 * a second, so that the guide can notice it.
 */
namespace Brisolo.Tests.Play;

public sealed class GuideTests
{
    readonly SceneObject place;

    public GuideTests()
    {
        Restaurant.Begin();
        place = new SceneObject("Place");
    }

    static GameManager Game => Singletons.gameManager;

    static GuideManager Guide => GuideManager.Instance!;

    [Fact]
    public void A_wish_is_shown_when_there_is_money_for_it_and_no_longer()
    {
        PaidArea pad = Game.ZoneTableAreas[0][0];
        // The price of 10 stands against 100 in Game.Money: at 99 there is no arrow, at 100 there
        // is, and at 40 it goes again.
        pad.SetPrice(new() { [ItemType.Money] = 10 });
        Follow(new Guide { transform = place, checkArea = pad });
        Game.Money = 99;
        GameLoop.RunSeconds(0.5f);
        Assert.Null(Guide.Target);

        Game.Money = 100;
        GameLoop.RunSeconds(0.5f);
        Assert.Equal(place, Guide.Target);

        Game.Money = 40;
        GameLoop.RunSeconds(0.5f);
        Assert.Null(Guide.Target);
    }

    [Fact]
    public void Whoever_has_it_already_is_led_on()
    {
        // The first step's result already exists, so the guide moves to the second without anybody
        // finishing the first.
        Follow(new Guide { transform = new SceneObject("Old"), Result = place }, new Guide { transform = place });
        Assert.Equal(GuideIndex.Create_Door, Guide.GuideIndex);
        Assert.Equal(place, Guide.Target);
    }

    [Fact]
    public void A_step_that_can_not_be_shown_keeps_its_place()
    {
        var lost = new SceneObject("Lost");
        Follow(new Guide { transform = place }, new Guide { transform = place, createObject = [lost] });
        // The second step now refers to an object that is gone; the guide must still stay at that
        // step and not skip it.
        lost.Destroy();
        GuideManager.Finish(GuideIndex.PickUp_Money);
        GameLoop.RunSeconds(0.5f);
        Assert.Equal(GuideIndex.Create_Door, Guide.GuideIndex);
    }

    static void Follow(params Guide[] steps)
    {
        Game.CurStage.Guide = steps;
        // Switched off first and then on again, so that the guide starts from the new steps.
        Game.GuideInActiveEvent?.Invoke();
        Game.GuideActiveEvent?.Invoke(true);
    }
}
