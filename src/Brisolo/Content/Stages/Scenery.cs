namespace Brisolo.Content;

/// <summary>Builds one section of a restaurant's decoration: floors, walls, plants and props.</summary>
public sealed class Scenery(SceneObject section, Theme theme)
{
    const float ObstacleHeight = 2;
    const float LayerHeight = 0.005f;       // metres
    const float LayerFlatness = 0.2f;
    const float RoomLightSpill = 1.8f;      // metres

    public Theme Theme { get; } = theme;

    /// <summary>The same section, in the coordinates of that place.</summary>
    public Scenery At(Place place) => new(Stand("Lot", place.Position, place.Facing, 1), Theme);

    /// <summary>
    /// Puts a model on the floor, or on something as high as <paramref name="rise"/>. <paramref name="blocks"/> is the
    /// width of floor that it closes to walkers.
    /// </summary>
    public void Model(Prop model, float x, float z, float facing = 0, float size = 1, float blocks = 0, float rise = 0)
    {
        SceneObject thing = Stand(model, new Vector3(x, rise, z), facing, size);
        bool isHangingLamp = rise > 0 && model.Bulbs.Length > 0;
        Show(thing, model.MeshIn(Theme), castsShadow: !isHangingLamp);
        if (blocks > 0)
            thing.Add<NavObstacle>(obstacle => (obstacle.Center, obstacle.Size) = (Vector3.Zero, new Vector3(blocks, ObstacleHeight, blocks) / size));
    }

    /// <summary>The same model again and again, evenly from one place to another.</summary>
    public void Row(Prop model, (float X, float Z) from, (float X, float Z) to, int count, float facing = 0, float size = 1, float blocks = 0)
    {
        for (int i = 0; i < count; i++)
        {
            float share = count == 1 ? 0 : i / (float)(count - 1);
            Model(model, float.Lerp(from.X, to.X, share), float.Lerp(from.Z, to.Z, share), facing, size, blocks);
        }
    }

    /// <summary>Trees and bushes strewn over a rectangle, with flowers and tufts of grass between them.</summary>
    public void Wood(float fromX, float fromZ, float toX, float toZ, int count) =>
        Strew(["Tree1", "FlowerPatch", "Tree3", "Tuft", "Bush1", "Tree1", "FlowerPatch", "Tree4", "Tuft", "Rock"], new(fromX, fromZ, toX, toZ), count);

    /// <summary>These models in turn all over a rectangle, but only where they <paramref name="fit"/>.</summary>
    public void Strew(Prop[] kinds, WalkArea area, int count, Func<float, float, bool>? fit = null)
    {
        foreach ((int i, (float x, float z)) in area.Spread(kinds.Length > 0 ? count : 0).Index())
        {
            if (fit?.Invoke(x, z) ?? true)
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
            Model(Theme.Fence, float.Lerp(from.X, to.X, share), float.Lerp(from.Z, to.Z, share), runsAlongX ? 0 : 90, length / pieces / Piece);
        }
    }

    /// <summary>Draws something that only this restaurant has, such as its walls. What lies flat needs no shadow.</summary>
    public void Draw(string name, Action<Shape> draw, bool isFlat = false) =>
        Show(new SceneObject(name, section), Models.Draw(draw), castsShadow: !isFlat);

    /// <summary>Sends a model along a way for ever. What is put on the result travels with it.</summary>
    public Scenery Wander(Prop model, Vector3[] way, float speed, float start, float size = 1)
    {
        SceneObject thing = StandLoose(model, default, 0, size);
        thing.Add<Wanderer>(wanderer => (wanderer.Way, wanderer.Speed, wanderer.Start) = (way, speed, start));
        return new(thing, Theme);
    }

    /// <summary>Sends a model round and round.</summary>
    public void Circle(Prop model, Vector3 middle, float radius, float speed, float start = 0)
    {
        (float X, float Z)[] round = Outline.Circle(radius, steps: 40);
        Wander(model, [.. round.Append(round[0]).Select(point => middle + new Vector3(point.X, 0, point.Z))], speed, start);
    }

    /// <summary>A model that turns on the spot, around its own axes. What spins or bobs on the result rides on it.</summary>
    public Scenery Spin(Prop model, Vector3 place, float facing, Vector3 degreesPerSecond)
    {
        SceneObject thing = StandLoose(model, place, facing, 1);
        thing.Add<Spinner>(spinner => spinner.DegreesPerSecond = degreesPerSecond);
        return new(thing, Theme);
    }

    /// <summary>A model that floats or sways, by <paramref name="swing"/> metres.</summary>
    public void Bob(Prop model, Vector3 place, float facing = 0, float size = 1, float swing = 0.06f)
    {
        SceneObject thing = StandLoose(model, place, facing, size);
        thing.Add<Bobbing>(bobbing => bobbing.Swing = swing);
    }

    /// <summary>Something in the air that never ends: smoke, spray, falling snow.</summary>
    public void Emit(ParticleRecipe recipe, Vector3 place) =>
        Stand("Air", place, 0, 1).Add<ParticleSystem>(air => (air.Recipe, air.PlaysOnEnable) = (recipe with { Loops = true }, true));

    /// <summary>Covers a rectangle. What lies on another floor is in <paramref name="layer"/> 1, and pressed flat to stay below carpets and pads.</summary>
    public void Floor(FloorStyle style, WalkArea area, int layer = 0) => Draw(
        "Floor",
        shape => shape.At(new(0, layer * LayerHeight, 0), lifted => lifted.Scale(new(1, layer > 0 ? LayerFlatness : 1, 1), flat => style(flat, area))),
        isFlat: true);

    /// <summary>Lights a rectangle of floor evenly, if the restaurant's light asks for that.</summary>
    public void Light(WalkArea room, float share = 1)
    {
        if (Theme.Light.Rooms is not { } color)
            return;
        (Vector3 middle, Vector3 size) = room.BoxTo(0);
        Stand("RoomLight", middle, 0, 1)
            .Add<Lamp>(lamp => (lamp.Color, lamp.Room, lamp.Reach) = (color.Shade(share), new Vector2(size.X, size.Z), RoomLightSpill));
    }

    /// <summary>A brighter pool of the same light.</summary>
    public void Light(float x, float z, float reach)
    {
        if (Theme.Light.Rooms is { } color)
            Stand("Spotlight", new Vector3(x, 0, z), 0, 1).Add<Lamp>(lamp => (lamp.Color, lamp.Reach) = (color, reach));
    }

    /// <summary>Closes a rectangle of floor to everybody for as long as this section is shown.</summary>
    public void Close(float fromX, float fromZ, float toX, float toZ) =>
        new SceneObject("Closed", section) { LocalPosition = new Vector3((fromX + toX) / 2, 0, (fromZ + toZ) / 2) }
            .Add<NavObstacle>(obstacle => (obstacle.Center, obstacle.Size) = (Vector3.Zero, new Vector3(toX - fromX, ObstacleHeight, toZ - fromZ)));

    /// <summary>For a model that is going to move.</summary>
    SceneObject StandLoose(Prop model, Vector3 place, float facing, float size) =>
        Stand(model, place, facing, size).Add<ModelView>(view => view.Mesh = model.MeshIn(Theme)).Object;

    SceneObject Stand(Prop model, Vector3 place, float facing, float size)
    {
        SceneObject thing = Stand(model.Name, place, facing, size);
        foreach (Bulb bulb in model.Bulbs)
            new SceneObject("Bulb", thing) { LocalPosition = bulb.Place }.Add<Lamp>(
                lamp => (lamp.Color, lamp.Reach, lamp.Halo) = (bulb.Color, bulb.Reach * size, bulb.Halo * size));
        return thing;
    }

    SceneObject Stand(string name, Vector3 place, float facing, float size) =>
        new(name, section) { LocalPosition = place, LocalRotation = Turns.FromAngles(0, facing, 0), LocalScale = new Vector3(size) };

    static void Show(SceneObject thing, Mesh? mesh, bool castsShadow) =>
        thing.Add<ModelView>(view => (view.Mesh, view.IsStill, view.CastsShadow) = (mesh, true, castsShadow));
}
