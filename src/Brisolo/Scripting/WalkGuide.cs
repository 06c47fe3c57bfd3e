namespace Brisolo.Scripting;

/// <summary>Knows how to push the joystick so that the player gets somewhere, round whatever stands in the way.</summary>
public sealed class WalkGuide(Player player, Vector3 goal)
{
    const float Near = 0.06f;               // metres at which the player has arrived
    const float CornerReached = 0.15f;
    const float SlowDownWithin = 0.5f;
    const float LeastPush = 0.2f;
    const int FramesBetweenLooks = 15;      // doors open, and people stand in the way

    readonly List<Vector3> corners = [];
    long nextLook;

    public bool HasArrived => DistanceTo(goal) < Near;

    /// <summary>Where to push now, as seen on the screen.</summary>
    public Vector2 NextPush()
    {
        if (Clock.Frame >= nextLook)
            LookForWay();
        while (corners.Count > 1 && DistanceTo(corners[0]) < CornerReached)
            corners.RemoveAt(0);

        Vector3 way = corners[0] - player.Object.Position;
        float yaw = Camera.Main?.Object.Angles.Y ?? 0;
        Vector3 seen = Vector3.Transform(way with { Y = 0 }, Turns.FromAngles(0, -yaw, 0));
        float push = Math.Clamp(DistanceTo(goal) / SlowDownWithin, LeastPush, 1);
        return Vector2.Normalize(new Vector2(seen.X, seen.Z)) * push;
    }

    void LookForWay()
    {
        nextLook = Clock.Frame + FramesBetweenLooks;
        corners.Clear();
        if (!Navigation.FindPath(player.Object.Position, goal, corners, player.ThisAgent.AreaMask))
            throw new ScriptError($"There is no way to {goal.X} {goal.Z}.");
        if (corners.Count > 1)
            corners.RemoveAt(0);
    }

    float DistanceTo(Vector3 place) => Vector3.Distance(player.Object.Position with { Y = 0 }, place with { Y = 0 });
}
