using Brisolo.Scripting;

namespace Brisolo.Tests.Play;

/// <summary>
/// He does just what the screen says: the stick points where the arrow is, whatever lies between. Only where that leads
/// no nearer he looks for a way round.
/// </summary>
sealed class StraightNewcomer(PlainPlayer careful)
{
    const float Near = 0.3f;                // metres
    const float SecondsAgainstWall = 1;
    const float KeyDegrees = 45;

    SceneObject? goal;
    float nearest;
    double lastStep;

    /// <summary>Held keys lead only in eight directions.</summary>
    internal bool HasKeys { get; init; }

    internal string Thought => careful.Thought;

    static GuideManager Guide => GuideManager.Instance!;

    internal void PlayFrame()
    {
        if (Guide.Target != goal)
            (goal, nearest, lastStep) = (Guide.Target, float.MaxValue, Clock.Now);
        if (goal != null && PlainPlayer.MayWalk && IsGettingThere(out Vector3 way))
            Push(way);
        else
            careful.Play();
        GameLoop.RunFrame();
    }

    bool IsGettingThere(out Vector3 way)
    {
        way = (goal!.Position - Restaurant.Cook.Object.Position) with { Y = 0 };
        if (way.Length() < nearest - Near)
            (nearest, lastStep) = (way.Length(), Clock.Now);
        return way.Length() > Near && Clock.Now - lastStep < SecondsAgainstWall;
    }

    void Push(Vector3 way)
    {
        float angle = float.RadiansToDegrees(MathF.Atan2(way.X, way.Z)) - Camera.Main!.Object.Angles.Y;
        if (HasKeys)
            angle = MathF.Round(angle / KeyDegrees) * KeyDegrees;
        (float x, float y) = MathF.SinCos(float.DegreesToRadians(angle));
        Singletons.Joystick.Hold(new Vector2(x, y));
    }
}
