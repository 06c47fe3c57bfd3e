namespace Brisolo.Content;

/// <summary>Puts up the table where boxes are packed, and the window where drivers get them.</summary>
static class PackingBuilder
{
    const int Grades = 3;
    static readonly Vector3 TableBody = new(2.6f, 1, 1);
    static readonly Vector3 WindowBody = new(2.4f, 1, 0.8f);
    static readonly Vector3 BeforeTable = new(0, 0, 1.05f);
    static readonly Vector3 BehindWindow = new(0, 0, -1.05f);
    static readonly Vector3 PostReach = new(1.2f, 1, 1);

    public static PackageTable BuildTable(SceneObject parent, string name)
    {
        SceneObject thing = AddStation(parent, name, TableBody, BeforeTable, out SceneObject look);
        return thing.Add<PackageTable>(table =>
        {
            table.thisTransform = thing;
            table.gradeObjects = [.. Enumerable.Range(0, Grades).Select(grade => StationLooks.PackageTable(look, grade))];
            (table.sellBoard, table.sellBoardAnimator) = AddPost(thing, name, BeforeTable);
            (table.workerObject, table.workerAnimator) = AddWorker(thing, name + "Packer", BeforeTable, 180);
        });
    }

    public static DriveCarCounter BuildWindow(SceneObject parent, string name)
    {
        SceneObject thing = AddStation(parent, name, WindowBody, BehindWindow, out SceneObject look);
        return thing.Add<DriveCarCounter>(window =>
        {
            window.gradeObjects = [.. Enumerable.Range(0, Grades).Select(grade => StationLooks.DriveWindow(look, grade))];
            (window.sellBoard, window.sellBoardAnimator) = AddPost(thing, name, BehindWindow);
            (window.workerObject, window.workerAnimator) = AddWorker(thing, name + "Clerk", BehindWindow, 0);
        });
    }

    static SceneObject AddStation(SceneObject parent, string name, Vector3 body, Vector3 post, out SceneObject look)
    {
        var thing = new SceneObject(name, parent, active: false);
        thing.Add<NavObstacle>(block => (block.Center, block.Size) = (new Vector3(0, body.Y / 2, 0), body));
        thing.Add<BoxVolume>(floor => (floor.Center, floor.Size) = (post + new Vector3(0, PostReach.Y / 2, 0), PostReach));
        look = AppearLook.AddTo(thing);
        return thing;
    }

    static (SceneObject Board, Animator Animator) AddPost(SceneObject thing, string name, Vector3 place)
    {
        var board = new SceneObject(name + "Post", thing) { LocalPosition = place };
        return (board, SellBoardLook.AddTo(board));
    }

    static (SceneObject Worker, Animator Animator) AddWorker(SceneObject thing, string name, Vector3 place, float facing)
    {
        var worker = new SceneObject(name, thing, active: false) { LocalPosition = place, LocalRotation = Turns.FromAngles(0, facing, 0) };
        return (worker, People.Add(worker, Wardrobe.Worker(Palette.Coral)));
    }
}
