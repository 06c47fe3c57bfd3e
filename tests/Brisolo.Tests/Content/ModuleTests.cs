/*
 * Lays out Hut, a single hall with a door and a counter, for several facings of the door, and
 * checks both the plan and the grounds built from it. Hut places everything relative to the door's
 * lot, so the one facing given to that lot turns the whole plan.
 */
using Brisolo.Content;

namespace Brisolo.Tests;

/// <summary>The smallest of plans, turned every way.</summary>
public class ModuleTests
{
    [Theory]
    [InlineData(Looking.UpLeft, false, DoorDirection.UpperLeft)]
    [InlineData(Looking.UpRight, false, DoorDirection.UpperRight)]
    [InlineData(Looking.UpRight, true, DoorDirection.UpperRightForward)]
    [InlineData(Looking.DownRight, false, DoorDirection.LowerRight)]
    [InlineData(Looking.DownLeft, false, DoorDirection.LowerLeft)]
    public void Whichever_way_the_door_looks_it_is_the_only_way_in_and_no_high_wall_hides_it(float facing, bool isHeadOn, DoorDirection direction)
    {
        AllContent.Define();
        StageLayout layout = Blueprint.LayOut(new Hut(facing, isHeadOn), stageId: 1);
        var stage = new SceneObject("Stage");
        StageBuilder.BuildGrounds(layout, stage);
        Vector3[] line = layout.Station("Counter1").Queue;

        Assert.Equal(direction, layout.DoorDirection);
        Assert.All(WalkArea.Along(line), leg => Assert.True(leg.FromX == leg.ToX || leg.FromZ == leg.ToZ));
        Assert.All(line, corner => Assert.True(Navigation.HasCompletePath(layout.FirstPosition.Position, corner)));
        Bounds[] walls = [.. Scenes.FindAll<ModelView>().Where(view => view.Object.Name == "Wall")
            .Select(view => view.Mesh!.Bounds.Transformed(view.Object.WorldMatrix))];
        // The two walls whose middles are nearest the world's origin have to be low; the next
        // assertion makes sure that high walls exist at all.
        Assert.All(walls.OrderBy(wall => wall.Center.Length()).Take(2), wall => Assert.InRange(wall.Max.Y, 0.3f, 1));
        Assert.Contains(walls, wall => wall.Max.Y > 2);

        // Has to come last, because the paths asserted above lead through the open doorway.
        stage.Find("Scenery/DoorClosed")!.Active = true;
        Assert.False(Navigation.HasCompletePath(layout.FirstPosition.Position, line[^1]));
    }

    sealed class Hut(float facing, bool isHeadOn) : IRestaurant
    {
        public Theme Theme { get; } = new() { Main = Palette.Teal, Wall = Palette.Cream };

        public void LayOut(Lot first, Lot second)
        {
            Lot door = first.At(0, 0, facing);
            door.At(0, 7, 180).Street(from: -20, to: 20, guestsCome: 16);
            // The door lies on the edge at z 0: the hall goes back to -12, and the street runs at
            // 7 on the other side.
            door.Hall([(-6, 0), (6, 0), (6, -12), (-6, -12)]);
            door.Entrance(isFilmedHeadOn: isHeadOn);
            door.At(3, -10).Counter();
        }
    }
}
