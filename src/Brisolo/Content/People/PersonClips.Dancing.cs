/*
 * Dance clips that compute a whole pose from the seconds since they began, so they keep no state
 * between calls. Shuffle and Groove start from Live and Open, then drive the body with one Swing
 * and a Hop of half its period. Twirl runs Cheer first and overrides parts of it while it spins.
 */
using static Brisolo.Content.PersonRig;

namespace Brisolo.Content;

public static partial class PersonClips
{
    /// <summary>From side to side with arms like a train.</summary>
    public static void Shuffle(float seconds, Pose pose)
    {
        Live(pose, seconds);
        Open(pose, 0.8f);
        float side = Swing(seconds, 0.9f);
        // With half the period of the swing, this Hop equals the absolute value of side: the hips
        // are highest at both ends and lowest in the middle.
        pose.Move(Hips, 0.07f * side, 0.03f * Hop(seconds, 0.45f), 0);
        pose.Turn(Hips, 0, 0, -6 * side);
        pose.Turn(Torso, 0, 22 * side, 6 * side);
        pose.Turn(Head, ChinUp, -14 * side, 8 * side);
        pose.Turn(LeftArm, -55 + (40 * side), 0, -10);
        pose.Turn(RightArm, -55 - (40 * side), 0, 10);
        pose.Turn(LeftForearm, -70, 0, 0);
        pose.Turn(RightForearm, -70, 0, 0);
        pose.Turn(LeftLeg, 0, 0, 8 * side);
        pose.Turn(RightLeg, 0, 0, 8 * side);
    }

    /// <summary>Hands up, one after the other, on springy knees.</summary>
    public static void Groove(float seconds, Pose pose)
    {
        Live(pose, seconds);
        Open(pose, 0.9f);
        float beat = Swing(seconds, 0.8f);
        float dip = Hop(seconds, 0.4f);
        pose.Move(Hips, 0, -0.035f * dip, 0);
        pose.Turn(Torso, 0, 10 * beat, -9 * beat);
        pose.Turn(Head, ChinUp, 0, 12 * beat);
        // Both arms add the same beat: at 1 the left is at -58 and the right at 142, at -1 they
        // are at -142 and 58.
        pose.Turn(LeftArm, 0, 0, -100 + (42 * beat));
        pose.Turn(RightArm, 0, 0, 100 + (42 * beat));
        pose.Turn(LeftLeg, -16 * dip, 0, -5);
        pose.Turn(RightLeg, -16 * dip, 0, 5);
        pose.Turn(LeftShin, 32 * dip, 0, 0);
        pose.Turn(RightShin, 32 * dip, 0, 0);
    }

    /// <summary>Round once, and a jump with both fists in the air.</summary>
    public static void Twirl(float seconds, Pose pose)
    {
        const float TurnSeconds = 0.9f;
        Cheer(seconds, pose);
        if (seconds >= TurnSeconds)
            return;
        pose.Move(Hips, 0, 0.05f * Hop(seconds, TurnSeconds / 2), 0);
        // Ends on a full 360 degrees, so the hips face forwards again when Cheer goes on alone.
        pose.Turn(Hips, 0, 360 * Easing.At(Ease.InOutQuad, seconds / TurnSeconds), 0);
        pose.Turn(LeftArm, 0, 0, -70);
        pose.Turn(RightArm, 0, 0, 70);
    }
}
