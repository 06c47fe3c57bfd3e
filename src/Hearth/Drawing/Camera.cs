namespace Hearth;

/// <summary>The eye of the game. It looks along its object's forward direction, without perspective.</summary>
public sealed class Camera : Component
{
    const float PortraitShape = 0.7f;       // width for height: up to here the camera keeps its distance,
    const float WideShape = 1.5f;           // from here on it is as near as it comes

    static readonly List<Camera> Live = [];

    /// <summary>The camera that was switched on last: the one whose picture is on the screen.</summary>
    public static Camera? Main => Live.Count > 0 ? Live[^1] : null;

    /// <summary>Half the height, in metres, of what 1280 canvas pixels show in a portrait window.</summary>
    public float Size { get; set; } = 11;

    /// <summary>How many times larger things are in a wide window, which would otherwise show three times as much of the world.</summary>
    public float WideZoom { get; set; } = 1;

    /// <summary>What is seen where nothing stands.</summary>
    public Color Background { get; set; } = "#8FD16A";

    /// <summary>Swaps left and right in the picture. Places on the screen are still worked out as if it did not.</summary>
    public bool IsMirrored { get; set; }

    /// <summary>A bit for each of the <see cref="Layers"/> that this camera leaves out, shadows included.</summary>
    public int HiddenLayers { get; set; }

    /// <summary>Metres of the world for one canvas pixel.</summary>
    public float UnitsPerPixel => 2 * Size / Screen.ReferenceSize.Y / float.Lerp(1, WideZoom, Wideness);

    static float Wideness => Math.Clamp(((Screen.Size.X / Screen.Size.Y) - PortraitShape) / (WideShape - PortraitShape), 0, 1);

    /// <summary>Where a point of the world lies on the screen, in canvas pixels from the top left.</summary>
    public Vector2 WorldToScreen(Vector3 point)
    {
        Vector3 seen = point - Object.Position;
        return (Screen.Size / 2) + (new Vector2(Vector3.Dot(seen, Object.Right), -Vector3.Dot(seen, Object.Up)) / UnitsPerPixel);
    }

    /// <summary>The line that runs through a place on the screen into the world.</summary>
    public Ray RayAt(Vector2 place)
    {
        Vector2 fromCenter = (place - (Screen.Size / 2)) * UnitsPerPixel;
        return new Ray(Object.Position + (Object.Right * fromCenter.X) - (Object.Up * fromCenter.Y), Object.Forward);
    }

    protected override void OnEnable() => Live.Add(this);

    protected override void OnDisable() => Live.Remove(this);
}
