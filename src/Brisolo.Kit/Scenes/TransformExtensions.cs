namespace Vantrel.Util;

/// <summary>Turning things towards others without tipping them over.</summary>
public static partial class TransformExtensions
{
    /// <summary>Degrees around the upright axis: 0 looks along +z, 90 along +x.</summary>
    public static float LookAngle_OnlyYAxis(this SceneObject transform, Vector3 target)
    {
        Vector3 way = target - transform.Position;
        return float.RadiansToDegrees(MathF.Atan2(way.X, way.Z));
    }

    public static float LookAngle_OnlyYAxis(this SceneObject transform, SceneObject target) => transform.LookAngle_OnlyYAxis(target.Position);

    public static void LookAt_OnlyYAxis(this SceneObject transform, Vector3 target) =>
        transform.Rotation = Turns.FromAngles(0, transform.LookAngle_OnlyYAxis(target), 0);

    public static void LookAt_OnlyYAxis(this SceneObject transform, SceneObject target) => transform.LookAt_OnlyYAxis(target.Position);
}
