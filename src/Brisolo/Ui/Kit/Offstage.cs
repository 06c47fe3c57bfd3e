namespace Brisolo;

/// <summary>The sets behind whole screens. They stand far from the restaurant, so that no camera sees both.</summary>
static class Offstage
{
    internal static readonly Vector3 Podium = new(-400, 0, -400);
    internal static readonly Vector3 Lounge = new(400, 0, -400);
    internal static readonly Vector3 Map = new(500, 0, 0);

    /// <summary>The catwalk and the show of a draw take turns here.</summary>
    internal static readonly Vector3 Shows = new(-400, 0, 400);

    /// <summary>A camera on a rig that turns about <paramref name="aim"/>, with a <see cref="Backdrop"/> behind what it sees.</summary>
    internal static Camera AddCamera(SceneObject set, string name, Vector3 aim, Vector3 angles, bool hasRays = false)
    {
        var rig = new SceneObject("Rig", set) { LocalPosition = aim, LocalAngles = angles };
        Camera camera = new SceneObject(name, rig) { LocalPosition = new Vector3(0, 0, -MyCamera.Distance) }.Add<Camera>();
        SceneObject light = Backdrop.AddTo(camera);
        if (hasRays)
            light.AddRays();
        return camera;
    }
}
