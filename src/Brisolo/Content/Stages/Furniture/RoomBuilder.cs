namespace Brisolo.Content;

/// <summary>Puts up rooms and other large things from ready-made pieces. Each piece stands in the way of walkers.</summary>
static class RoomBuilder
{
    const float ObstacleHeight = 2;

    public static SceneObject StaffOffice(SceneObject parent, string name) => Build(
        parent, name, ("Desk", 0, 0.3f, 0), ("OfficeChair", -0.1f, -0.55f, 0), ("Whiteboard", 0, -1.3f, 0));

    public static SceneObject PlayerOffice(SceneObject parent, string name) => Build(
        parent, name, ("Desk", 0.2f, 0.3f, 0), ("OfficeChair", 0.1f, -0.55f, 0), ("Safe", -1.1f, -1.1f, 0), ("Shelf", 0.6f, -1.35f, 0));

    public static SceneObject SkinRoom(SceneObject parent, string name) => Build(
        parent, name, ("Wardrobe", -0.6f, -1.1f, 0), ("Mirror", 1, -0.9f, -20));

    /// <summary>Something that is one piece, called like its model.</summary>
    public static SceneObject Single(SceneObject parent, string name) => Build(parent, name, (name, 0, 0, 0));

    static SceneObject Build(SceneObject parent, string name, params (string Model, float X, float Z, float Facing)[] pieces)
    {
        var room = new SceneObject(name, parent, active: false);
        SceneObject look = AppearLook.AddTo(room);
        foreach ((string model, float x, float z, float facing) in pieces)
        {
            SceneObject piece = Models.AddTo(look, model);
            (piece.LocalPosition, piece.LocalRotation) = (new Vector3(x, 0, z), Turns.FromAngles(0, facing, 0));
            Bounds bounds = piece.Get<ModelView>()!.Mesh!.Bounds;
            var block = new SceneObject(model + "Block", room) { LocalPosition = piece.LocalPosition, LocalRotation = piece.LocalRotation };
            block.Add<NavObstacle>(obstacle => (obstacle.Center, obstacle.Size) = (bounds.Center with { Y = 0 }, bounds.Size with { Y = ObstacleHeight }));
        }

        return room;
    }
}
