/*
 * Assembles the packing table and the drivers' window, both hidden at first. AddStation makes what
 * they share: obstacle, floor volume and look. Each builder then adds its own component, whose
 * setup takes the grades from that look and puts a board and a worker at the same post as the
 * volume.
 */
namespace Brisolo.Content;

/// <summary>Puts up the table where boxes are packed, and the window where drivers get them.</summary>
static class PackingBuilder
{
    static readonly Vector3 TableBody = new(2.6f, 1, 1);
    static readonly Vector3 WindowBody = new(2.4f, 1, 0.8f);
    static readonly Vector3 BeforeTable = new(0, 0, 1.05f);
    /// <summary>
    /// Negative z puts the clerk's post on the far side of the window, while the packing table has
    /// its post at positive z.
    /// </summary>
    static readonly Vector3 BehindWindow = new(0, 0, -1.05f);
    static readonly Vector3 PostReach = new(1.2f, 1, 1);

    public static PackageTable BuildTable(SceneObject parent, string name)
    {
        SceneObject thing = AddStation(parent, name, TableBody, BeforeTable, out SceneObject look);
        return thing.Add<PackageTable>(table =>
        {
            table.thisTransform = thing;
            table.gradeObjects = StationLooks.PackageTable(look);
            (table.sellBoard, table.sellBoardAnimator) = PostBuilder.AddBoard(thing, name + "Post", BeforeTable);
            (table.workerObject, table.workerAnimator) = PostBuilder.AddWorker(thing, name + "Packer", BeforeTable, 180);
        });
    }

    public static DriveCarCounter BuildWindow(SceneObject parent, string name)
    {
        SceneObject thing = AddStation(parent, name, WindowBody, BehindWindow, out SceneObject look);
        return thing.Add<DriveCarCounter>(window =>
        {
            window.gradeObjects = StationLooks.DriveWindow(look);
            (window.sellBoard, window.sellBoardAnimator) = PostBuilder.AddBoard(thing, name + "Post", BehindWindow);
            (window.workerObject, window.workerAnimator) = PostBuilder.AddWorker(thing, name + "Clerk", BehindWindow);
        });
    }

    /// <summary>
    /// The look is handed out separately because the callers fill their grade objects from it.
    /// </summary>
    static SceneObject AddStation(SceneObject parent, string name, Vector3 body, Vector3 post, out SceneObject look)
    {
        var thing = new SceneObject(name, parent, active: false);
        // Raised by half its height, the box rests on the floor: a body 1 high is centred at 0.5
        // and spans 0 to 1.
        thing.Add<NavObstacle>(block => (block.Center, block.Size) = (new Vector3(0, body.Y / 2, 0), body));
        // The volume must stay clear of the obstacle. For the table it spans z 0.55 to 1.55, and
        // the body ends at 0.5.
        thing.Add<BoxVolume>(floor => (floor.Center, floor.Size) = (post + new Vector3(0, PostReach.Y / 2, 0), PostReach));
        look = AppearLook.AddTo(thing);
        return thing;
    }
}
