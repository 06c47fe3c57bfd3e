namespace Brisolo.Scripting;

/// <summary>Walks the player to a place by pushing the joystick, round whatever stands in the way.</summary>
public sealed class Feet(Vector3 goal)
{
    const float Near = 0.06f;               // metres at which the player has arrived
    const float CornerReached = 0.15f;
    const float SlowDownWithin = 0.5f;
    const float LeastPush = 0.2f;
    const int FramesBetweenLooks = 15;      // doors open, and people stand in the way

    readonly List<Vector3> corners = [];
    long nextLook;

    /// <summary>Beside somebody who stands on the goal is near enough: he would circle round him for ever.</summary>
    public bool HasArrived => DistanceTo(goal) < Near + Bystander.RoomAround(goal);

    static Player Player => gameManager.CurStage.Player;

    public static void LetGo() => Singletons.Joystick.OrNull()?.Hold(null);

    /// <summary>Pushes the joystick for the next frame, or lets go at the goal. False when there is no way.</summary>
    public bool Step()
    {
        LetGo();
        if (HasArrived)
            return true;
        if (Clock.Frame >= nextLook && !FindWay())
            return false;
        Singletons.Joystick.Hold(NextPush());
        return true;
    }

    bool FindWay()
    {
        corners.Clear();
        if (!Navigation.FindPath(Player.Object.Position, goal, corners, Player.ThisAgent.AreaMask))
            return false;
        if (corners.Count > 1)
            corners.RemoveAt(0);
        nextLook = Clock.Frame + FramesBetweenLooks;
        return true;
    }

    /// <summary>Towards the next corner, as seen on the screen.</summary>
    Vector2 NextPush()
    {
        while (corners.Count > 1 && DistanceTo(corners[0]) < CornerReached)
            corners.RemoveAt(0);

        Vector3 way = corners[0] - Player.Object.Position;
        float yaw = Camera.Main?.Object.Angles.Y ?? 0;
        Vector3 seen = Vector3.Transform(way with { Y = 0 }, Turns.FromAngles(0, -yaw, 0));

        // In a long frame a full step would lead past the corner, and the next one back again.
        float untilCorner = seen.Length() / Math.Max(Player.MoveSpeed * Clock.Delta, Near);
        float push = Math.Clamp(Math.Min(DistanceTo(goal) / SlowDownWithin, untilCorner), LeastPush, 1);
        return seen == Vector3.Zero ? default : Vector2.Normalize(new Vector2(seen.X, seen.Z)) * push;
    }

    static float DistanceTo(Vector3 place) => Vector3.Distance(Player.Object.Position with { Y = 0 }, place with { Y = 0 });
}
