using Brisolo.Content;

namespace Brisolo;

/// <summary>The sun over the restaurants. Screens that bring a light of their own switch it off.</summary>
public sealed class MainLight : IFeature
{
    static readonly Vector3 INIT_LIGHT_ANGLE = new(50, -30, 0);
    static readonly Vector3 DRAW_DIRECTION_LIGHT_ANGLE = new(150, 0, 0);

    public SceneObject Object { get; } = new SceneObject("Sun") { LocalAngles = INIT_LIGHT_ANGLE }.Add<Sun>().Object;

    public void Switch(bool isActive) => Object.Active = isActive;

    /// <summary>Shadows fall the same way on the screen in every restaurant.</summary>
    public void TurnToMain() =>
        Object.LocalAngles = INIT_LIGHT_ANGLE + new Vector3(0, StageLayouts.CameraAngleOf(gameManager.StageId) - MyCamera.UsualSide, 0);

    /// <summary>For the stage on which new staff is presented.</summary>
    public void TurnToDrawAngle() => Object.LocalAngles = DRAW_DIRECTION_LIGHT_ANGLE;

    void IFeature.EnterStage()
    {
        Daylight light = StageLayouts.ThemeOf(gameManager.StageId).Light;
        TurnToMain();
        Sun sun = Object.Get<Sun>()!;
        (sun.Color, sun.Strength, sun.Sky, sun.Ground) = (light.Sun, light.Strength, light.Sky, light.Ground);
        MyCamera.Instance?.Object.Get<Camera>()?.Background = light.Backdrop;
    }
}
