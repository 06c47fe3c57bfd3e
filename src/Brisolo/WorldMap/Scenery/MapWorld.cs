using Brisolo.Content;

namespace Brisolo;

/// <summary>The toy world of the map. It stands far from the restaurant, with a camera and a sun of its own.</summary>
sealed class MapWorld
{
    const float WideZoom = 1.4f;

    static readonly Vector3 SunAngles = new(52, -35, 0);

    internal MapWorld(int stages)
    {
        new SceneObject("MapSun", Object) { LocalAngles = SunAngles }.Add<Sun>();
        Camera = new SceneObject("MapCamera", Object) { LocalAngles = new Vector3(MapSight.Pitch, 0, 0) }
            .Add<Camera>(camera => (camera.WideZoom, camera.Background) = (WideZoom, MapSea.Water));
        MapSea.AddTo(Object);
        Stores = [.. Enumerable.Range(0, stages).Select(stageId => MapStore.Build(Object, stageId))];
        Car = Models.AddTo(Object, "MapCar", isShown: false);
        Airplane = Models.AddTo(Object, "MapAirplane", isShown: false);
    }

    internal SceneObject Object { get; } = new("WorldMap", active: false) { LocalPosition = Offstage.Map };

    internal Camera Camera { get; }

    internal MapStore[] Stores { get; }

    internal SceneObject Car { get; }

    internal SceneObject Airplane { get; }
}
