namespace Hearth;

/// <summary>The steps of an agent: each frame it looks where it stands and where it wants to go, and then goes.</summary>
public sealed partial class NavAgent
{
    const float Haste = 10;              // how many times a second course and heading come near to what is wanted
    const float ClimbingSpeed = 3;       // metres a second up or down a step
    const float SlowestTurning = 0.1f;   // of its speed: who merely shuffles keeps his heading
    const float Progress = 0.3f;         // of its speed: whoever gets on more slowly than that is held up

    Spot? spot;
    long steeredInFrame;
    bool isSettled;

    /// <summary>Where it stands on its ground.</summary>
    internal Vector2 Place { get; private set; }

    /// <summary>Metres a second over its ground.</summary>
    internal Vector2 Course { get; private set; }

    /// <summary>The course it would take if it were alone; none while it stands.</summary>
    internal Vector2 Wish { get; private set; }

    bool IsStanding => Wish == default && Course == default;

    /// <summary>For how many seconds others have held it up.</summary>
    internal float HeldUp { get; private set; }

    internal void Look()
    {
        Wish = default;
        spot = FindSpot(HasPath || PathPending ? float.PositiveInfinity : StepAside);
        Place = surface?.ToGround(Object.Position) ?? default;
        if (spot == null)
            return;
        if ((IsWayOutdated || IsLost(spot.Value)) && Navigation.MaySearch())
            FindWay();
        if (HasPath && IsOnLastStretch && Vector2.Distance(Place, End) <= Math.Max(StoppingDistance, Close))
            ResetPath();
        if (!IsStopped)
            Wish = ChooseWish(spot.Value);
    }

    /// <summary>Ends the way here, since others stand where it leads.</summary>
    internal void SettleHere()
    {
        ResetPath();
        Wish = default;
        isSettled = true;
    }

    /// <summary>Whether it takes up that place: standing there, almost there, or in the throng around somebody who is.</summary>
    internal bool Occupies(Vector2 place, float room) =>
        Vector2.Distance(isSettled ? End : Place, place) < room && (IsStanding || Vector2.Distance(End, place) < room);

    /// <summary>Goes on for a frame. A body has some weight: it comes to a new course within a few steps.</summary>
    internal void Go(Vector2 course)
    {
        if (spot == null || Clock.Delta == 0)
            return;
        if (Wish != default)
            Walk(spot.Value, course);
        else if (steeredInFrame != Clock.Frame)
            (Course, HeldUp) = (default, 0);
        StandOnFloor();
    }

    Vector2 ChooseWish(Spot spot)
    {
        bool isBeside = IsBeside(spot, Place);
        if (!HasPath && !isBeside)
            return default;
        Vector2 ahead = (isBeside ? spot.Point : NextCorner(spot)) - Place;
        float distance = ahead.Length();
        return distance == 0 ? default : ahead * Math.Min(Speed / distance, Clock.FramesPerSecond);
    }

    void Walk(Spot from, Vector2 course)
    {
        // Near the end it turns at once, lest it circle around the goal.
        float haste = Math.Max(Haste, Speed / Math.Max(Close, Vector2.Distance(Place, End)));
        Course = Vector2.Lerp(Course, course, Math.Min(1, haste * Clock.Delta));
        StepTo(from, Place + (Course * Clock.Delta));
        TurnAlongCourse();

        Vector2 done = surface!.ToGround(Object.Position) - Place;
        bool getsOn = Vector2.Dot(done, Wish) > Progress * Wish.LengthSquared() * Clock.Delta;
        HeldUp = Math.Max(0, HeldUp + (getsOn ? -Clock.Delta : Clock.Delta));
    }

    void StepTo(Spot from, Vector2 goal)
    {
        Vector2 place = surface!.ToGround(Object.Position);
        Vector2 end = ground!.Step(from, goal);
        if (IsBeside(from, place))
            end = Toward(place, from.Point, Vector2.Distance(place, goal));
        Object.Position = surface.ToWorld(end) with { Y = Object.Position.Y };
    }

    void TurnAlongCourse()
    {
        if (!UpdatesRotation || Course.Length() < Speed * SlowestTurning)
            return;
        Object.Rotation = Quaternion.Slerp(Object.Rotation, Turns.LookAlong(Velocity), Math.Min(1, Haste * Clock.Delta));
    }

    void StandOnFloor()
    {
        Vector3 position = Object.Position;
        float rise = surface!.ToWorld(surface.ToGround(position)).Y - position.Y;
        float most = ClimbingSpeed * Clock.Delta;
        if (rise != 0)
            Object.Position = position with { Y = position.Y + Math.Clamp(rise, -most, most) };
    }

    static Vector2 Toward(Vector2 from, Vector2 to, float most)
    {
        float distance = Vector2.Distance(from, to);
        return distance <= most ? to : Vector2.Lerp(from, to, most / distance);
    }
}
