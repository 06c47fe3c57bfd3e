namespace Brisolo.Content;

/// <summary>How the grills move while "On" is set: the patties hop row by row, the turner slides along, the fan spins.</summary>
public static class GrillLook
{
    internal const int FirstRow = 1;
    internal const int Turner = 3;
    internal const int Fan = 4;

    internal static readonly Vector3 Hub = new(0.95f, 1.05f, -0.45f);

    const float Round = 1.2f;          // seconds for both rows to hop once
    const float FanSpeed = 540;        // degrees a second

    static readonly Rig Rig = new(
        new Bone("Body", null, Vector3.Zero),
        new Bone("FirstRow", "Body", new Vector3(-0.65f, 0.93f, 0)),
        new Bone("SecondRow", "Body", new Vector3(-0.15f, 0.93f, 0)),
        new Bone("Turner", "Body", new Vector3(-0.4f, 1, 0.28f)),
        new Bone("Fan", "Body", Hub));

    internal static MachineLook Machine { get; } = new(Grills.Looks, Rig, MachineLook.WorkWhileOn(Round, Sizzle)) { Effect = "Steam" };

    static void Sizzle(float seconds, Pose pose)
    {
        float share = seconds / Round;
        Hop(pose, FirstRow, share * 2);
        Hop(pose, FirstRow + 1, (share * 2) - 1);
        float slide = MathF.Cos(share * MathF.Tau);
        pose.Move(Turner, -0.25f * slide, 0.04f * MathF.Abs(slide), 0);
        pose.Turn(Turner, 0, 0, 12 * MathF.Sin(share * 2 * MathF.Tau));
        pose.Turn(Fan, 0, seconds * FanSpeed, 0);
    }

    // Up and down within the first half of its time, with a little squash where it lands.
    static void Hop(Pose pose, int row, float share)
    {
        if (share is < 0 or > 1)
            return;
        float rise = MathF.Sin(Math.Min(share / 0.7f, 1) * MathF.PI);
        float squash = share > 0.7f ? 0.3f * MathF.Sin((share - 0.7f) / 0.3f * MathF.PI) : 0;
        pose.Move(row, 0, 0.16f * rise, 0);
        pose.Scale(row, 1 + (0.2f * squash), 1 - squash, 1 + (0.05f * squash));
    }
}
