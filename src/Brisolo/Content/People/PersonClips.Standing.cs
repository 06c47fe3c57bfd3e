/*
 * Clips for people on their feet: waiting, greeting, cheering, fuming, phoning, ordering, working
 * and cleaning. Each starts from Live, directly or through Idle, which hides the spare faces and
 * tools, and then sets what differs. Later calls override earlier ones for the same bone, so the
 * order matters. Hands that must be at a certain place go through Reach or Hold instead of arm
 * angles.
 */
using static Brisolo.Content.PersonRig;

namespace Brisolo.Content;

public static partial class PersonClips
{
    /// <summary>Waiting: the weight goes from one foot to the other, the eyes wander.</summary>
    public static void Idle(float seconds, Pose pose)
    {
        Live(pose, seconds);
        float sway = Swing(seconds, 4);
        // Goes to 1 by 2.8 s, back to 0 by 4.2, to -1 by 5.6 and to 0 again by 7, so the head
        // turns 20 degrees one way, then the other, and is level when the 8 seconds of the state
        // end.
        float look = Rise(seconds, 2.4f, 2.8f) - Rise(seconds, 3.8f, 4.2f) - Rise(seconds, 5.2f, 5.6f) + Rise(seconds, 6.6f, 7);
        pose.Move(Hips, 0.008f * sway, 0, 0);
        pose.Turn(Torso, 0, 0, 1.5f * sway);
        pose.Turn(Head, ChinUp, 20 * look, -2 * sway);
        pose.Turn(LeftArm, 3 * sway, 0, -3 - (2 * Swing(seconds, 2)));
        pose.Turn(RightArm, -3 * sway, 0, 3 + (2 * Swing(seconds, 2)));
        pose.Turn(LeftForearm, -10, 0, 0);
        pose.Turn(RightForearm, -10, 0, 0);
    }

    public static void Wave(float seconds, Pose pose)
    {
        // Idle keeps moving the trunk and the left arm; the head, the right arm and the mouth are
        // overridden below.
        Idle(seconds, pose);
        Open(pose, 0.9f);
        pose.Turn(Head, ChinUp, 0, 6 * Swing(seconds, 0.7f));
        pose.Turn(RightArm, -8, 0, 92);
        pose.Turn(RightForearm, 0, 0, 46 + (26 * Swing(seconds, 0.4f)));
    }

    public static void Cheer(float seconds, Pose pose)
    {
        Live(pose, seconds);
        // Has to come after Live, which would hide the closed eyes again.
        Beam(pose);
        Open(pose, 1);
        float hop = Hop(seconds, 0.42f);
        pose.Move(Hips, 0, (0.16f * hop) - 0.02f, 0);
        // Squashed at the bottom and stretched at the top: the height goes from 0.95 to 1.03 while
        // width and depth go from 1.03 to 0.98.
        pose.Scale(Hips, 1.03f - (0.05f * hop), 0.95f + (0.08f * hop), 1.03f - (0.05f * hop));
        pose.Turn(Head, ChinUp - 6, 0, 5 * Swing(seconds, 0.84f));
        pose.Turn(LeftArm, 0, 0, -104 - (14 * hop));
        pose.Turn(RightArm, 0, 0, 104 + (14 * hop));
        pose.Turn(LeftLeg, 0, 0, -14 * hop);
        pose.Turn(RightLeg, 0, 0, 14 * hop);
    }

    /// <summary>Hands on the hips, a stamping foot, and a face like thunder.</summary>
    public static void Angry(float seconds, Pose pose)
    {
        Live(pose, seconds);
        Frown(pose);
        // The negative half of the swing is cut off, so the foot lifts for a quarter of a second
        // and stays down for the next.
        float stamp = MathF.Max(0, Swing(seconds, 0.5f));
        pose.Turn(Torso, 6, 5 * Swing(seconds, 1), 0);
        pose.Turn(Head, ChinUp + 4, 12 * Swing(seconds, 0.5f), 0);
        pose.Turn(RightLeg, -30 * stamp, 0, 0);
        pose.Turn(RightShin, 34 * stamp, 0, 0);
        Hold(pose, new Vector3(0.23f, 0.5f, 0.06f));
    }

    /// <summary>Deep in a call, while the whole line waits.</summary>
    public static void Phone(float seconds, Pose pose)
    {
        Idle(seconds, pose);
        Open(pose, 0.7f * MathF.Max(0, Swing(seconds, 0.35f)));
        pose.Turn(Head, ChinUp, 6 * Swing(seconds, 3), 12);
        // Live has scaled the phone to nothing, so it is brought back here. The class name is
        // needed because Phone alone means this method.
        pose.Scale(PersonRig.Phone, 1, 1, 1);
        Reach(pose, right: true, new Vector3(0.34f, 1.03f, 0.08f));
        pose.Turn(LeftArm, -25 - (14 * Swing(seconds, 1.3f)), 0, -14);
        pose.Turn(LeftForearm, -70 + (16 * Swing(seconds, 0.65f)), 0, 0);
    }

    /// <summary>Tapping on a screen at the height of the chest.</summary>
    public static void Order(float seconds, Pose pose)
    {
        Idle(seconds, pose);
        float tap = MathF.Max(0, Swing(seconds, 0.6f));
        float across = 0.05f * Swing(seconds, 2.4f);
        pose.Turn(Head, ChinUp + 6, 0, 0);
        // The hand drifts diagonally, by the same amount in x and y. Four taps of 0.6 s fit into
        // one drift of 2.4 s, so each lands on another spot before the round repeats.
        Reach(pose, right: true, new Vector3(0.08f + across, 0.84f + across, 0.24f + (0.05f * tap)));
    }

    /// <summary>Busy hands over a counter or a grill.</summary>
    public static void Work(float seconds, Pose pose)
    {
        Live(pose, seconds);
        float beat = Swing(seconds, 0.44f);
        pose.Move(Hips, 0, 0.014f * Hop(seconds, 0.22f), 0);
        pose.Turn(Torso, 4, 8 * beat, 0);
        pose.Turn(Head, ChinUp + 2, -6 * beat, 3 * beat);
        // The hands work in opposition: one is at 1.02 when the other is at 0.92.
        Reach(pose, right: true, new Vector3(0.15f, 0.97f + (0.05f * beat), 0.27f));
        Reach(pose, right: false, new Vector3(-0.15f, 0.97f - (0.05f * beat), 0.27f));
    }

    /// <summary>Wiping in circles with one hand, leaning on the other.</summary>
    public static void Clean(float seconds, Pose pose)
    {
        Live(pose, seconds);
        (float x, float z) = (Swing(seconds, 0.6f), Swing(seconds, 0.6f, 0.25f));
        pose.Turn(Torso, 9, 6 * x, 0);
        pose.Turn(Head, ChinUp, 0, 0);
        pose.Scale(Sponge, 1, 1, 1);
        // A quarter period between x and z makes an ellipse, 0.09 to either side and 0.05 to front
        // and back.
        Reach(pose, right: true, new Vector3(0.1f + (0.09f * x), 0.84f, 0.36f + (0.05f * z)));
        Reach(pose, right: false, new Vector3(-0.2f, 0.8f, 0.28f));
    }
}
