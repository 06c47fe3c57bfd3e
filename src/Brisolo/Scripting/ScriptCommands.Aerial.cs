using System.Text.Json.Nodes;
using Brisolo.Content;

namespace Brisolo.Scripting;

/// <summary>Picturing a whole restaurant.</summary>
public sealed partial class ScriptCommands
{
    const float AerialDistance = 90;        // metres: the near edge of the picture must still lie before the camera
    const float AerialMargin = 1.12f;

    /// <summary>From so far that all its floor is seen, without the screen's controls and labels.</summary>
    JsonObject Aerial(string file)
    {
        var eye = new SceneObject("AerialCamera") { Angles = Balloons.FacingCamera };
        StageLayout layout = StageLayouts.Of(TheGame.StageId);
        WalkArea seen = WalkArea.Around([.. layout.Walkable.SelectMany(floor => floor.Corners).Select(corner => OnScreen(eye, corner))]);
        (Vector3 middle, Vector3 size) = seen.BoxTo(0);
        eye.Position = (eye.Right * middle.X) + (eye.Up * middle.Z) - (eye.Forward * AerialDistance);
        float metresPerPixel = AerialMargin * Math.Max(size.X / Screen.Size.X, size.Z / Screen.Size.Y);
        Camera camera = eye.Add<Camera>(far => (far.Size, far.Background) = (metresPerPixel * Screen.ReferenceSize.Y / 2, layout.Theme.Light.Backdrop));

        Canvas[] canvases = [.. Canvas.Shown];
        Array.ForEach(canvases, static canvas => canvas.Enabled = false);
        try
        {
            return Shot(file);
        }
        finally
        {
            Array.ForEach(canvases, static canvas => canvas.Enabled = true);
            camera.Enabled = false;
            eye.Destroy();
        }
    }

    static (float X, float Z) OnScreen(SceneObject eye, (float X, float Z) corner)
    {
        var place = new Vector3(corner.X, 0, corner.Z);
        return (Vector3.Dot(place, eye.Right), Vector3.Dot(place, eye.Up));
    }
}
