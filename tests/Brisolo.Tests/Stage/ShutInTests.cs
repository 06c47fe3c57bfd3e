/*
 * Builds the rest room while the cook stands at the back of its pad, and checks that he can still
 * get out.
 */
using Brisolo.Content;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests;

public class ShutInTests
{
    static GameManager Game => Singletons.gameManager;

    [Fact]
    public void Who_pays_for_the_rest_room_at_the_back_of_its_pad_is_not_shut_in_behind_it()
    {
        Open();
        // Free plots open by themselves, so no land for sale blocks the way.
        foreach (DistrictArea plot in Game.DistrictArea)
            plot.SetPrice(new() { [ItemType.Money] = 0 });
        RestRoomArea pad = Game.RestRoomArea[0];
        Offer(pad, GoalRow.Rooms);
        // Local to the pad, so he stands behind its middle however it is turned.
        Cook.PutAt(pad.Object.ToWorld(new Vector3(0, 0, -0.6f)));
        pad.CreateForCheat();
        GameLoop.RunSeconds(1);

        Assert.True(Navigation.HasCompletePath(Cook.Object.Position, Game.StartOfStage, Cook.ThisAgent.AreaMask));
        // He may be moved out of the way, but no further than four units from the pad.
        Assert.InRange(Vector3.Distance(Cook.Object.Position, pad.Object.Position), 0, 4);
    }
}
