namespace Brisolo;

/// <summary>Somebody or something round which the cook swerves by himself. It never stops him: he only steps aside.</summary>
public sealed class Bystander : Component
{
    const float CooksRoom = 0.3f;           // metres
    const float Warning = 0.7f;             // metres before they would touch
    const float Sharpness = 1.2f;           // aside for each step ahead, at most

    static readonly List<Bystander> All = [];

    /// <summary>Metres.</summary>
    public float Radius { get; set; } = 0.3f;

    /// <summary>Without this he is always in the way.</summary>
    public Func<bool>? IsInTheWay { get; set; }

    /// <summary>How near the cook comes to a place on which somebody stands; 0 when it is free.</summary>
    public static float RoomAround(Vector3 place)
    {
        foreach (Bystander other in All)
        {
            if (Vector3.Distance(other.Object.Position, place) < other.Radius && other.IsInTheWay?.Invoke() != false)
                return other.Radius + CooksRoom;
        }

        return 0;
    }

    /// <summary>Turns a step from that place past whoever stands most in its way. It stays as long as it was.</summary>
    public static Vector3 Swerve(Vector3 from, Vector3 step)
    {
        Vector3 right = Vector3.Cross(Vector3.UnitY, step);
        float length = step.Length();
        float turn = 0;
        for (int i = 0; i < All.Count && length > 0; i++)
        {
            Vector3 way = All[i].Object.Position - from;
            (float ahead, float beside) = (Vector3.Dot(way, step) / length, Vector3.Dot(way, right) / length);
            float room = All[i].Radius + CooksRoom;
            float overlap = 1 - (Math.Abs(beside) / room);
            if (ahead > 0 && ahead < room + Warning && overlap > Math.Abs(turn) && All[i].IsInTheWay?.Invoke() != false)
                turn = beside > 0 ? -overlap : overlap;
        }

        return turn == 0 ? step : Vector3.Normalize(step + (right * (Sharpness * MathF.CopySign(MathF.Sqrt(Math.Abs(turn)), turn)))) * length;
    }

    protected override void OnEnable() => All.Add(this);

    protected override void OnDisable() => All.Remove(this);
}
