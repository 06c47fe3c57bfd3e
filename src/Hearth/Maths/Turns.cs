namespace Hearth;

/// <summary>
/// Rotations as the game speaks of them: angles in degrees around x, y and z, turned in the order z, x, y;
/// z points forward, y up, x to the right.
/// </summary>
public static class Turns
{
    public static Quaternion FromAngles(float x, float y, float z) =>
        Quaternion.CreateFromYawPitchRoll(float.DegreesToRadians(y), float.DegreesToRadians(x), float.DegreesToRadians(z));

    public static Quaternion FromAngles(Vector3 degrees) => FromAngles(degrees.X, degrees.Y, degrees.Z);

    /// <summary>The angles of a rotation, each from 0 up to 360.</summary>
    public static Vector3 ToAngles(Quaternion turn)
    {
        Vector3 forward = Vector3.Transform(Vector3.UnitZ, turn);
        float pitch = MathF.Asin(Math.Clamp(-forward.Y, -1, 1));
        bool looksStraightUpOrDown = MathF.Abs(forward.Y) > 0.99999f;
        Vector3 right = Vector3.Transform(Vector3.UnitX, turn);
        float yaw = looksStraightUpOrDown ? MathF.Atan2(-right.Z, right.X) : MathF.Atan2(forward.X, forward.Z);
        float roll = looksStraightUpOrDown ? 0 : MathF.Atan2(right.Y, Vector3.Transform(Vector3.UnitY, turn).Y);
        return new Vector3(Positive(pitch), Positive(yaw), Positive(roll));
    }

    /// <summary>The rotation that looks along a direction with the head up; none for a direction without length.</summary>
    public static Quaternion LookAlong(Vector3 direction)
    {
        float flat = MathF.Sqrt((direction.X * direction.X) + (direction.Z * direction.Z));
        if (flat < 1e-6f && MathF.Abs(direction.Y) < 1e-6f)
            return Quaternion.Identity;
        return Quaternion.CreateFromYawPitchRoll(MathF.Atan2(direction.X, direction.Z), -MathF.Atan2(direction.Y, flat), 0);
    }

    static float Positive(float radians)
    {
        float degrees = float.RadiansToDegrees(radians);
        return degrees < 0 ? degrees + 360 : degrees;
    }
}
