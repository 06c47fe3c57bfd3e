namespace Brisolo.Content;

/// <summary>How the hot dog machines move while "On" is set: the sausages roll to and fro, and the one on the sign turns.</summary>
public static class RollerLook
{
    internal const int Sign = 1;
    internal const int FirstSausage = 2;
    internal const int Sausages = 4;

    internal static readonly Vector3 SignPlace = new(-0.4f, 1.75f, -0.45f);

    const float Round = 3;              // seconds for the sign to turn once
    const int RollsInRound = 3;

    static readonly Rig Rig = new(
    [
        new Bone("Body", null, Vector3.Zero),
        new Bone("Sign", "Body", SignPlace),
        .. Enumerable.Range(0, Sausages).Select(static number => new Bone($"Sausage{number}", "Body", SausageAt(number))),
    ]);

    internal static MachineLook Machine { get; } = new(Rollers.Looks, Rig, MachineLook.WorkWhileOn(Round, Roll)) { Effect = "Steam" };

    internal static Vector3 SausageAt(int number) => new(-0.4f, 1.1f, -0.28f + (0.22f * number));

    static void Roll(float seconds, Pose pose)
    {
        float share = seconds / Round;
        pose.Turn(Sign, 0, 360 * share, 0);
        for (int number = 0; number < Sausages; number++)
        {
            float sway = MathF.Sin((share * RollsInRound * MathF.Tau) + number);
            pose.Move(FirstSausage + number, 0.04f * sway, 0.015f * MathF.Abs(sway), 0);
            pose.Turn(FirstSausage + number, 60 * sway, 0, 0);
        }
    }
}
