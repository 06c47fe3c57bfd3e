namespace Brisolo.Content;

/// <summary>Builds one section of a restaurant's decoration: floors, walls, plants and props.</summary>
public sealed class Scenery(SceneObject section, Theme theme)
{
    const float ObstacleHeight = 2;

    public Theme Theme { get; } = theme;

    /// <summary>
    /// Puts a model on the floor, or on something as high as <paramref name="rise"/>. <paramref name="blocks"/> is the
    /// width of floor that it closes to walkers.
    /// </summary>
    public void Model(string name, float x, float z, float facing = 0, float size = 1, float blocks = 0, float rise = 0)
    {
        var thing = new SceneObject(name, section)
        {
            LocalPosition = new Vector3(x, rise, z),
            LocalRotation = Turns.FromAngles(0, facing, 0),
            LocalScale = new Vector3(size),
        };
        Show(thing, Models.Get(name), castsShadow: true);
        if (blocks > 0)
            thing.Add<NavObstacle>(obstacle => (obstacle.Center, obstacle.Size) = (Vector3.Zero, new Vector3(blocks, ObstacleHeight, blocks) / size));
    }

    /// <summary>The same model again and again, evenly from one place to another.</summary>
    public void Row(string name, (float X, float Z) from, (float X, float Z) to, int count, float facing = 0, float size = 1, float blocks = 0)
    {
        for (int i = 0; i < count; i++)
        {
            float share = count == 1 ? 0 : i / (float)(count - 1);
            Model(name, float.Lerp(from.X, to.X, share), float.Lerp(from.Z, to.Z, share), facing, size, blocks);
        }
    }

    /// <summary>Trees and bushes strewn over a rectangle, with flowers and tufts of grass between them.</summary>
    public void Wood(float fromX, float fromZ, float toX, float toZ, int count)
    {
        string[] kinds = ["Tree1", "FlowerPatch", "Tree3", "Tuft", "Bush1", "Tree1", "FlowerPatch", "Tree4", "Tuft", "Rock"];
        for (int i = 0; i < count; i++)
        {
            // These steps fill a square evenly without ever making a pattern.
            float x = float.Lerp(fromX, toX, i * 0.7549f % 1);
            float z = float.Lerp(fromZ, toZ, i * 0.5698f % 1);
            Model(kinds[i % kinds.Length], x, z, i * 73 % 360, 0.9f + (0.1f * (i % 4)));
        }
    }

    /// <summary>A low fence along x or z.</summary>
    public void Fence((float X, float Z) from, (float X, float Z) to)
    {
        const float Piece = 2;
        float length = MathF.Abs(to.X - from.X) + MathF.Abs(to.Z - from.Z);
        int pieces = Math.Max(1, (int)MathF.Round(length / Piece));
        bool runsAlongX = MathF.Abs(to.X - from.X) > MathF.Abs(to.Z - from.Z);
        for (int i = 0; i < pieces; i++)
        {
            float share = (i + 0.5f) / pieces;
            Model("Fence", float.Lerp(from.X, to.X, share), float.Lerp(from.Z, to.Z, share), runsAlongX ? 0 : 90, length / pieces / Piece);
        }
    }

    /// <summary>Draws something that only this restaurant has, such as its walls. What lies flat needs no shadow.</summary>
    public void Draw(string name, Action<Shape> draw, bool isFlat = false) =>
        Show(new SceneObject(name, section), Models.Draw(draw), castsShadow: !isFlat);

    /// <summary>Sends a model along a way for ever.</summary>
    public void Wander(string name, Vector3[] way, float speed, float start, float size = 1)
    {
        var thing = new SceneObject(name, section) { LocalScale = new Vector3(size) };
        thing.Add<ModelView>(view => view.Mesh = Models.Get(name));
        thing.Add<Wanderer>(wanderer => (wanderer.Way, wanderer.Speed, wanderer.Start) = (way, speed, start));
    }

    /// <summary>Closes a rectangle of floor to everybody for as long as this section is shown.</summary>
    public void Close(float fromX, float fromZ, float toX, float toZ) =>
        new SceneObject("Closed", section) { LocalPosition = new Vector3((fromX + toX) / 2, 0, (fromZ + toZ) / 2) }
            .Add<NavObstacle>(obstacle => (obstacle.Center, obstacle.Size) = (Vector3.Zero, new Vector3(toX - fromX, ObstacleHeight, toZ - fromZ)));

    static void Show(SceneObject thing, Mesh? mesh, bool castsShadow) =>
        thing.Add<ModelView>(view => (view.Mesh, view.IsStill, view.CastsShadow) = (mesh, true, castsShadow));
}
