namespace Brisolo;

/// <summary>The push as an angle: degrees from the right, against the clock.</summary>
public sealed partial class VirtualJoystick
{
    const int SnapDirections = 16;

    public float inputAngle => ContAngle(Vector3.UnitX, inputVector);

    /// <summary>Degrees from one direction on the floor to another, from 0 to 360.</summary>
    public static float ContAngle(Vector3 right, Vector3 targetDir)
    {
        float degrees = float.RadiansToDegrees(MathF.Atan2(Vector3.Cross(right, targetDir).Length(), Vector3.Dot(right, targetDir)));
        return AngleDir(right, targetDir, Vector3.UnitY) < 0 ? (360 - degrees) % 360 : degrees;
    }

    /// <summary>1 when the shorter turn goes against the clock, -1 when with it, 0 when there is none.</summary>
    public static int AngleDir(Vector3 right, Vector3 targetDir, Vector3 up) => -Math.Sign(Vector3.Dot(Vector3.Cross(right, targetDir), up));

    /// <summary>Turns the push to an angle, and keeps its strength.</summary>
    public void ChangeFormDegree(float degree)
    {
        (float sin, float cos) = MathF.SinCos(float.DegreesToRadians(degree));
        input = new Vector2(cos, sin) * input.Length();
    }

    /// <summary>The same for one of sixteen directions.</summary>
    public void ChangeFormRadianArray(int radianIndex) => ChangeFormDegree(radianIndex * 360f / SnapDirections);
}
