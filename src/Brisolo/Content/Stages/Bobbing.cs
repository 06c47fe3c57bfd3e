namespace Brisolo.Content;

/// <summary>Rises, sinks and rocks where it is: a boat at its mooring, a lantern in the wind. Each has its own beat.</summary>
public sealed class Bobbing : Component
{
    const float SecondsForRound = 3.4f;
    const float DegreesForMetre = 40;

    Vector3 rest;
    Quaternion turn;

    /// <summary>Metres up and down.</summary>
    public float Swing { get; set; }

    protected override void OnWake() => (rest, turn) = (Object.LocalPosition, Object.LocalRotation);

    protected override void OnFrame()
    {
        float angle = ((float)(Clock.Now % SecondsForRound) / SecondsForRound * MathF.Tau) + rest.X + rest.Z;
        Object.LocalPosition = rest + new Vector3(0, Swing * MathF.Sin(angle), 0);
        Object.LocalRotation = turn * Turns.FromAngles(0, 0, DegreesForMetre * Swing * MathF.Cos(angle));
    }
}
