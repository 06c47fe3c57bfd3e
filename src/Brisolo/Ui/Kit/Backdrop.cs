using Brisolo.Content;
using Vantrel.UI.Util;

namespace Brisolo;

/// <summary>What lies behind a whole screen: drifting wallpaper, and a light behind what the screen is about.</summary>
sealed class Backdrop : Component
{
    const float BehindSet = 8;          // metres
    const float LightSize = 2000;

    static readonly Color Lit = "#C79BFFB0";

    Camera camera = null!;
    Canvas canvas = null!;
    UiRect light = null!;

    /// <summary>For a screen without a set. It covers all of the window.</summary>
    internal static SceneObject AddTo(SceneObject window)
    {
        SceneObject ground = window.AddGround("Ground", Inks.Backdrop).Object;
        Decorate(ground);
        return ground;
    }

    /// <summary>Hangs it behind the set at which a camera looks. It gives the light, which stays behind the middle of the set.</summary>
    internal static SceneObject AddTo(Camera camera)
    {
        var wall = new SceneObject("Backdrop", camera.Object);
        Canvas canvas = wall.Add<Canvas>(static canvas => (canvas.IsWorldSpace, canvas.HidesBehindThings) = (true, true));
        wall.LocalPosition = new Vector3(0, 0, MyCamera.Distance + BehindSet);
        UiRect light = Decorate(wall);
        wall.Add<Backdrop>(backdrop => (backdrop.camera, backdrop.canvas, backdrop.light) = (camera, canvas, light));
        camera.Background = Inks.Backdrop;
        return light.Object;
    }

    protected override void OnLateFrame()
    {
        Vector3 aside = camera.Object.LocalPosition;
        (canvas.UnitsPerPixel, canvas.Rect.Size) = (camera.UnitsPerPixel, Screen.Size);
        light.AnchoredPosition = new Vector2(aside.X, aside.Y) / -camera.UnitsPerPixel;
    }

    static UiRect Decorate(SceneObject ground)
    {
        ground.AddWallpaper("Wallpaper", Color.White.WithAlpha(0.07f)).Object.Add<FlowingRawImage>();
        Image light = ground.AddPicture("Light", "Glow", LightSize);
        light.Color = Lit;
        return light.Rect;
    }
}
