using Vantrel.Util.SimpleTF;

namespace Game.Staff;

/// <summary>The places between which a prop of the show moves, and the two ways in which it does.</summary>
static class PropPoses
{
    public const string Falling = nameof(Falling);
    public const string Braking = nameof(Braking);

    /// <summary>Every prop has poses of its own, so that it can be stopped alone.</summary>
    internal static SimpleTransformer2 AddTo(SceneObject set, string name, params (string Key, Vector3 Place, Vector3 Angles)[] marks)
    {
        SimpleTransformer2 poses = new SceneObject($"{name}Poses", set).Add<SimpleTransformer2>();
        foreach ((string key, Vector3 place, Vector3 angles) in marks)
            poses.AddPose(new SceneObject(key, poses.Object) { LocalPosition = place, LocalAngles = angles }.Add<SimpleTransformInfo>(mark => mark.Key = key));
        poses.AddCurve(Falling, new Curve(new CurveKey(0, 0, 0, 0), new CurveKey(1, 1, 2, 2)));
        poses.AddCurve(Braking, new Curve(new CurveKey(0, 0, 2, 2), new CurveKey(1, 1, 0, 0)));
        return poses;
    }
}
