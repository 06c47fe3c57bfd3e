namespace Brisolo.Content;

/// <summary>Puts up the place at a station where one stands to work, and whoever can be hired for it.</summary>
static class PostBuilder
{
    public static (SceneObject Board, Animator Animator) AddBoard(SceneObject station, string name, Vector3 place)
    {
        var board = new SceneObject(name, station) { LocalPosition = place };
        return (board, SellBoardLook.AddTo(board));
    }

    public static (SceneObject Worker, Animator Animator) AddWorker(SceneObject station, string name, Vector3 place, float facing = 0)
    {
        var worker = new SceneObject(name, station, active: false) { LocalPosition = place, LocalRotation = Turns.FromAngles(0, facing, 0) };
        return (worker, People.Add(worker, Wardrobe.Worker(Palette.Coral)));
    }
}
