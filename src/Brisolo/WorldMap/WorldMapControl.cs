namespace Brisolo;

/// <summary>The map's camera. It goes where a journey or a chosen restaurant is; else WorldMapControl.Fingers.cs moves it.</summary>
public sealed partial class WorldMapControl : Component
{
    public const float CAMERA_BASE_ORTHO_SIZE = 24;

    MapGlide? glide;
    MapSight sight, before;

    public Camera Camera { get; set; } = null!;

    public WorldMapView Map { get; set; } = null!;

    public float SizeRate => sight.Rate;

    bool IsBlocked => Map.IsPopupOpen || glide != null;

    /// <summary>At once, at the usual size, and as near to the place as the edges of the map allow.</summary>
    public void LookAt(Vector3 place)
    {
        (glide, drift, wantedRate) = (null, default, 1);
        Show(new MapSight(place, 1).WithinMap(Camera));
    }

    public void WorldMapZoomIn(Vector3 target, float sizeRate, float duration)
    {
        before = glide?.Goal ?? sight;
        GlideTo(new MapSight(target, Math.Min(sizeRate, before.Rate)), duration);
    }

    public void WorldMapZoomOut(float duration) => GlideTo(before.WithinMap(Camera), duration);

    public void FollowTargetStart(SceneObject target, float duration, float sizeRate)
    {
        before = glide?.Goal ?? sight;
        GlideTo(new MapSight(target.LocalPosition, sizeRate), duration, target);
    }

    /// <summary>The next zoom out stays over this place.</summary>
    public void FollowTargetEndZoom(Vector3 target, float duration, float sizeRate)
    {
        before = before with { Middle = target };
        GlideTo(new MapSight(target, sizeRate), duration);
    }

    protected override void OnFrame()
    {
        if (glide != null)
        {
            Show(glide.Step());
            glide = glide.IsOver ? null : glide;
        }
        else if (!IsBlocked)
        {
            Zoom();
            Drift();
        }
    }

    void GlideTo(MapSight goal, float seconds, SceneObject? followed = null) =>
        (glide, drift, wantedRate) = (new MapGlide(sight, goal, seconds, followed), default, goal.Rate);

    void Show(MapSight newSight)
    {
        sight = newSight;
        Camera.Size = CAMERA_BASE_ORTHO_SIZE * sight.Rate;
        Camera.Object.LocalPosition = sight.Middle - (Camera.Object.Forward * MyCamera.Distance);
    }
}
