/*
 * Holds the channels through which tweens read and write a scene object's position, rotation and
 * scale. Each is made once and shared by all objects, since the object comes in as an argument and
 * the lambdas capture nothing.
 */
namespace Hearth;

/// <summary>The parts of a scene object's pose that tweens change.</summary>
static class PoseChannels
{
    internal static readonly TweenChannel Position = TweenChannel.Of<SceneObject>(
        thing => thing.Position, (thing, value) => thing.Position = value);

    internal static readonly TweenChannel LocalPosition = TweenChannel.Of<SceneObject>(
        thing => thing.LocalPosition, (thing, value) => thing.LocalPosition = value);

    internal static readonly TweenChannel Rotation = TweenChannel.Of<SceneObject>(
        thing => thing.Rotation, (thing, value) => thing.Rotation = value);

    internal static readonly TweenChannel LocalRotation = TweenChannel.Of<SceneObject>(
        thing => thing.LocalRotation, (thing, value) => thing.LocalRotation = value);

    /// <summary>
    /// Works on LocalScale, in spite of the shorter name, as does ScaleY.
    /// </summary>
    internal static readonly TweenChannel Scale = TweenChannel.Of<SceneObject>(
        thing => thing.LocalScale, (thing, value) => thing.LocalScale = value);

    /// <summary>
    /// Reads the whole position at each write and swaps one component, so tweens of X, Y and Z can
    /// run on one object without undoing each other. LocalPosition writes all three, and so
    /// overwrites what these have set.
    /// </summary>
    internal static readonly TweenChannel LocalX = TweenChannel.Of<SceneObject>(
        thing => thing.LocalPosition.X, (thing, value) => thing.LocalPosition = thing.LocalPosition with { X = value });

    internal static readonly TweenChannel LocalY = TweenChannel.Of<SceneObject>(
        thing => thing.LocalPosition.Y, (thing, value) => thing.LocalPosition = thing.LocalPosition with { Y = value });

    internal static readonly TweenChannel LocalZ = TweenChannel.Of<SceneObject>(
        thing => thing.LocalPosition.Z, (thing, value) => thing.LocalPosition = thing.LocalPosition with { Z = value });

    internal static readonly TweenChannel ScaleY = TweenChannel.Of<SceneObject>(
        thing => thing.LocalScale.Y, (thing, value) => thing.LocalScale = thing.LocalScale with { Y = value });
}
