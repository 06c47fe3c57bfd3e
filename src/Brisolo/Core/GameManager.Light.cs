namespace Brisolo;

/// <summary>The sun over the restaurants. Screens that bring a light of their own put it out.</summary>
public sealed partial class GameManager
{
    public static readonly Vector3 INIT_LIGHT_ANGLE = new(50, -30, 0);
    static readonly Vector3 DRAW_DIRECTION_LIGHT_ANGLE = new(150, 0, 0);

    public SceneObject GO_Light = null!;

    public void ActiveMainLight(bool isActive) => GO_Light.Active = isActive;

    public void ChangeMainLightToMain() => GO_Light.LocalAngles = INIT_LIGHT_ANGLE;

    /// <summary>For the stage on which new staff is presented.</summary>
    public void ChangeMainLightToDrawAngle() => GO_Light.LocalAngles = DRAW_DIRECTION_LIGHT_ANGLE;
}
