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
        StageLayout layout = StageLayouts.Of(TheGame.StageId);
        var seen = WalkArea.Around(layout.Walkable.SelectMany(static floor => floor.Corners).Select(OnPicture));
        (Vector3 middle, Vector3 size) = seen.BoxTo(0);
        float metresPerPixel = AerialMargin * Math.Max(size.X / Screen.Size.X, size.Z / Screen.Size.Y);
        return ShotFrom((middle.X, middle.Z), metresPerPixel * Screen.ReferenceSize.Y / 2, wideZoom: 1, file);
    }

    /// <summary>What players see where the camera looks farthest to each side: the world must not end there.</summary>
    IEnumerator<JsonObject?> Edges(string file)
    {
        (float X, float Y)[] places = [.. StageLayouts.Of(TheGame.StageId).Outlooks.Select(OnPicture)];
        foreach ((string side, (float X, float Y) place) in new[]
        {
            ("left", places.MinBy(static place => place.X)), ("right", places.MaxBy(static place => place.X)),
            ("bottom", places.MinBy(static place => place.Y)), ("top", places.MaxBy(static place => place.Y)),
        })
        {
            yield return ShotFrom(place, MyCamera.ORIGIN_OFFSET_SIZE, MyCamera.WideZoom, $"{file}-{side}.png");
        }
    }

    /// <param name="middle">Metres to the right and up, as seen on the picture.</param>
    JsonObject ShotFrom((float X, float Y) middle, float size, float wideZoom, string file)
    {
        var eye = new SceneObject("AerialCamera") { Angles = Balloons.FacingCamera };
        eye.Position = (eye.Right * middle.X) + (eye.Up * middle.Y) - (eye.Forward * AerialDistance);
        Color backdrop = StageLayouts.ThemeOf(TheGame.StageId).Light.Backdrop;
        Camera camera = eye.Add<Camera>(far => (far.Size, far.WideZoom, far.Background) = (size, wideZoom, backdrop));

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

    static (float X, float Y) OnPicture((float X, float Z) corner)
    {
        var seen = Vector3.Transform(new Vector3(corner.X, 0, corner.Z), Quaternion.Inverse(Turns.FromAngles(Balloons.FacingCamera)));
        return (seen.X, seen.Y);
    }
}
