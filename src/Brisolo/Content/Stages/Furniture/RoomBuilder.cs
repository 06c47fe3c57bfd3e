/*
 * Assembles a hidden room from a list of models. Each piece hangs below the room's look, and a
 * matching obstacle hangs below the room itself, so that moving or scaling the look leaves the
 * blocked floor as it is. Single does the same for one model in the middle, in the theme of its
 * site.
 */
namespace Brisolo.Content;

/// <summary>Builds a hidden room from models, each of which blocks the floor under it.</summary>
static class RoomBuilder
{
    const float ObstacleHeight = 2;

    /// <summary>A station that is one model, named like its kind.</summary>
    public static SceneObject Single(SceneObject parent, Site site) => Build(parent, site.Name, site.Layout.Theme, (site.Plan.Kind, 0, 0, 0));

    public static SceneObject Build(SceneObject parent, string name, params (string Model, float X, float Z, float Facing)[] pieces) =>
        Build(parent, name, null, pieces);

    static SceneObject Build(SceneObject parent, string name, Theme? theme, params (string Model, float X, float Z, float Facing)[] pieces)
    {
        var room = new SceneObject(name, parent, active: false);
        SceneObject look = AppearLook.AddTo(room);
        foreach ((string model, float x, float z, float facing) in pieces)
        {
            SceneObject piece = Models.AddTo(look, model, theme: theme);
            (piece.LocalPosition, piece.LocalRotation) = (new Vector3(x, 0, z), Turns.FromAngles(0, facing, 0));
            // The bounds are those of the bare mesh, so the block repeats the piece's position and
            // rotation to lie under it.
            Bounds bounds = piece.Get<ModelView>()!.Mesh!.Bounds;
            var block = new SceneObject(model + "Block", room) { LocalPosition = piece.LocalPosition, LocalRotation = piece.LocalRotation };
            // Width and depth come from the model, but the height is fixed: centred at 0, each
            // block reaches from -1 to 1, however flat or raised its model is.
            block.Add<NavObstacle>(obstacle => (obstacle.Center, obstacle.Size) = (bounds.Center with { Y = 0 }, bounds.Size with { Y = ObstacleHeight }));
        }

        return room;
    }
}
