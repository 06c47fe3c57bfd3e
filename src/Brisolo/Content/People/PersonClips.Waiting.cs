using static Brisolo.Content.PersonRig;

namespace Brisolo.Content;

public static partial class PersonClips
{
    public const float WaitSeconds = 20;

    /// <summary>Standing in a line: has a look at what takes so long, taps a foot, yawns, rocks on the toes.</summary>
    public static void Wait(float seconds, Pose pose)
    {
        Idle(seconds, pose);
        Peek(pose, Within(seconds, 1, 3.8f));
        Tap(pose, seconds, Within(seconds, 6, 9));
        Yawn(pose, Within(seconds, 11, 13.6f));
        Rock(pose, seconds, Within(seconds, 15.6f, 19));
    }

    /// <summary>Leans out to see past those in front.</summary>
    static void Peek(Pose pose, float share)
    {
        pose.TurnBy(Torso, 4 * share, 0, -19 * share);
        pose.TurnBy(Head, 0, 14 * share, -9 * share);
    }

    static void Tap(Pose pose, float seconds, float share)
    {
        float tap = share * Hop(seconds, 0.4f);
        pose.TurnBy(RightLeg, -14 * share, 0, 6 * share);
        pose.TurnBy(RightShin, (10 * share) - (16 * tap), 0, 0);
        pose.TurnBy(Torso, 0, 8 * share, 0);
    }

    static void Yawn(Pose pose, float share)
    {
        if (share > 0.5f)
            CloseEyes(pose);
        Open(pose, share);
        pose.TurnBy(Torso, -6 * share, 0, 0);
        pose.TurnBy(LeftArm, 0, 0, -138 * share);
        pose.TurnBy(RightArm, 0, 0, 138 * share);
    }

    static void Rock(Pose pose, float seconds, float share)
    {
        float lean = share * Swing(seconds, 1);
        pose.Move(Hips, 0, 0.03f * MathF.Abs(lean), 0.04f * lean);
        pose.TurnBy(Hips, 8 * lean, 0, 0);
        pose.TurnBy(Head, -6 * lean, 0, 0);
    }

    /// <summary>Comes up to 1 soon after one moment, and is back at 0 at another.</summary>
    static float Within(float seconds, float from, float to)
    {
        const float Ease = 0.5f;
        return Rise(seconds, from, from + Ease) - Rise(seconds, to - Ease, to);
    }
}
