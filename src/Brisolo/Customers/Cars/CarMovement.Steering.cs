namespace Brisolo;

/// <summary>One frame of driving. Each of these tells whether the car has arrived.</summary>
public sealed partial class CarMovement
{
    const float TurnRate = 9;               // how fast it turns into a new direction, per second
    const float Backwards = -0.7f;          // cosine: to a point this far behind it, a car backs up
    const float SpeedInReverse = 0.5f;      // of its speed
    const float NoWay = 0.001f;             // metres; less gives no direction

    /// <summary>The last point of its way that the car has passed.</summary>
    int wavepointIndex;
    Quaternion heading;

    /// <summary>Drives along a line as far as the cars ahead allow. It has arrived when it stands at the front.</summary>
    bool MoveUp(WaitingLine<Car> line)
    {
        int carIndex = line.Members.IndexOf(car);
        IsWaiting = false;
        if (!line.GetTargetPos(carIndex, wavepointIndex + 1, out Vector3 targetPos) || !DriveTo(targetPos))
            return false;
        if (targetPos == line.Path[wavepointIndex + 1])
            return Pass(line.Path);
        IsWaiting = true;
        return false;
    }

    /// <summary>Drives a way to its end. Its first point is where the car stands, more or less.</summary>
    bool Follow(Vector3[] way) => DriveTo(way[wavepointIndex + 1]) && Pass(way);

    bool Pass(Vector3[] way)
    {
        wavepointIndex = (wavepointIndex + 1) % (way.Length - 1);
        return wavepointIndex == 0;
    }

    // A step ends at the target however long the frame is.
    bool DriveTo(Vector3 targetPos)
    {
        Vector3 way = targetPos - Object.Position;
        float distance = way.Length();
        float step = car.Speed * Clock.Delta;
        velocity = distance > step ? way * (car.Speed / distance) : default;
        if (distance > NoWay)
        {
            bool isReversing = Vector3.Dot(way / distance, Vector3.Transform(Vector3.UnitZ, Object.Rotation)) < Backwards;
            heading = Turns.LookAlong(isReversing ? -way : way);
            step *= isReversing ? SpeedInReverse : 1;
        }

        Object.Position = distance <= step ? targetPos : Object.Position + (way * (step / distance));
        Object.Rotation = Quaternion.Slerp(Object.Rotation, heading, Math.Min(TurnRate * Clock.Delta, 1));
        return distance <= step;
    }
}
