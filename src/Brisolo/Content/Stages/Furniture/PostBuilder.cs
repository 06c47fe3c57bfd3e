namespace Brisolo.Content;

/// <summary>The post of a station: the spot where the cook stands to work, and the worker who can be hired for it.</summary>
static class PostBuilder
{
    static readonly Vector3 Reach = new(1.2f, 1, 1);

    /// <summary>A hidden station that blocks the floor under its body and notices the cook at its post.</summary>
    public static SceneObject AddStation(SceneObject parent, string name, Vector3 body, Vector3 post, out SceneObject look, Vector3? reach = null)
    {
        Vector3 room = reach ?? Reach;
        var thing = new SceneObject(name, parent, active: false);
        thing.Add<NavObstacle>(block => (block.Center, block.Size) = (new Vector3(0, body.Y / 2, 0), body));
        thing.Add<BoxVolume>(floor => (floor.Center, floor.Size) = (post + new Vector3(0, room.Y / 2, 0), room));
        look = AppearLook.AddTo(thing);
        return thing;
    }

    /// <summary>A piece of floor at a station, on which the cook puts things down or takes them.</summary>
    public static TZone AddFloor<TZone>(SceneObject station, string name, Vector3 middle, Vector3 reach)
        where TZone : Component, new()
    {
        var floor = new SceneObject(name, station) { LocalPosition = middle with { Y = 0 } };
        floor.Add<BoxVolume>(spot => (spot.Center, spot.Size) = (new Vector3(0, middle.Y, 0), reach));
        return floor.Add<TZone>();
    }

    public static (SceneObject Board, Animator Animator) AddBoard(SceneObject station, string name, Vector3 place)
    {
        var board = new SceneObject(name, station) { LocalPosition = place };
        return (board, SellBoardLook.AddTo(board));
    }

    public static (SceneObject Worker, Animator Animator) AddWorker(Theme theme, SceneObject station, string name, Vector3 place, float facing = 0)
    {
        var worker = new SceneObject(name, station, active: false) { LocalPosition = place, LocalRotation = Turns.FromAngles(0, facing, 0) };
        // His feet never move: they are there so that workers walk round him. The cook swerves, or the two would melt into one.
        worker.Add<NavAgent>(feet => feet.IsStopped = true);
        worker.Add<Bystander>();
        return (worker, People.Add(worker, theme.DressWorker(Wardrobe.Worker(theme.Main))));
    }
}
