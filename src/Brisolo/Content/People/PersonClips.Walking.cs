/*
 * Clips for getting about: running, riding a scooter, sitting astride, and an overlay for full
 * hands. The first three begin with Live and set the whole body; Carry leaves it out, since it is
 * laid over another clip and must keep that clip's face and legs. Run calls Stride once for each
 * leg, half a stride apart.
 */
using static Brisolo.Content.PersonRig;

namespace Brisolo.Content;

public static partial class PersonClips
{
    /// <summary>
    /// PersonGraph makes the Run state six of these long, so that its loop closes on a whole
    /// stride.
    /// </summary>
    public const float StrideSeconds = 0.46f;    // two steps

    public static void Run(float seconds, Pose pose)
    {
        Live(pose, seconds);
        float swing = Swing(seconds, StrideSeconds);
        // Two bounces to a stride. The shift makes it 1 when the legs pass each other and 0 when
        // they are furthest apart.
        float bounce = Hop(seconds, StrideSeconds / 2, 0.5f);

        pose.Move(Hips, 0, (0.055f * bounce) - 0.01f, 0);
        pose.Turn(Hips, 0, -6 * swing, 0);
        pose.Turn(Torso, 9, 12 * swing, 2 * swing);
        pose.Scale(Torso, 1.02f - (0.03f * bounce), 0.97f + (0.05f * bounce), 1);
        pose.Turn(Head, ChinUp - 7 + (2 * bounce), -8 * swing, -2 * swing);

        Stride(pose, LeftLeg, LeftShin, seconds, 0);
        Stride(pose, RightLeg, RightShin, seconds, 0.5f);
        // Opposite in sign to the leg on the same side: at a swing of 1 the left leg is 52 degrees
        // forwards and the left arm 48 back.
        pose.Turn(LeftArm, 48 * swing, 0, -8);
        pose.Turn(RightArm, -48 * swing, 0, 8);
        pose.Turn(LeftForearm, -50 + (18 * swing), 0, 0);
        pose.Turn(RightForearm, -50 - (18 * swing), 0, 0);
    }

    /// <summary>Laid over everything else while the hands are full.</summary>
    public static void Carry(float seconds, Pose pose)
    {
        // With nothing held, the hands go to a default place ahead.
        Hold(pose, (pose.Held ?? People.HandsAhead) + GripBelow);
        // Added to the lean of the clip below, so the 9 degrees of Run become 4.
        pose.TurnBy(Torso, -5, 0, 0);
    }

    /// <summary>Standing on a scooter with two wheels, hands on its bar, leaning into the ride.</summary>
    public static void Ride(float seconds, Pose pose)
    {
        Live(pose, seconds);
        pose.Turn(Hips, 6 + (1.5f * Swing(seconds, 0.9f)), 0, 2 * Swing(seconds, 1.4f));
        pose.Turn(Head, ChinUp - 6, 0, 0);
        pose.Turn(LeftLeg, -6, 0, -6);
        pose.Turn(RightLeg, -6, 0, 6);
        pose.Turn(LeftShin, 8, 0, 0);
        pose.Turn(RightShin, 8, 0, 0);
        Hold(pose, new Vector3(0.13f, 0.72f, 0.3f));
    }

    /// <summary>Sitting astride something that trots.</summary>
    public static void Straddle(float seconds, Pose pose)
    {
        Live(pose, seconds);
        float trot = Hop(seconds, 0.32f);
        pose.Move(Hips, 0, 0.12f + (0.04f * trot), 0);
        pose.Turn(Torso, 6 - (6 * trot), 0, 0);
        pose.Turn(Head, ChinUp - 4 + (4 * trot), 0, 0);
        pose.Turn(LeftLeg, -62, 0, -38);
        pose.Turn(RightLeg, -62, 0, 38);
        pose.Turn(LeftShin, 55, 0, 0);
        pose.Turn(RightShin, 55, 0, 0);
        // The hands rise with the trot, by a little less than the hips.
        Hold(pose, new Vector3(0.09f, 0.66f + (0.03f * trot), 0.29f));
    }

    // A leg swings forwards with a bent knee and comes back stretched, pushing the floor away.
    static void Stride(Pose pose, int leg, int shin, float seconds, float shift)
    {
        float forwards = Swing(seconds, StrideSeconds, shift);
        // Runs a fifth of a stride ahead of the leg, so the knee bends most, to 70 degrees, as the
        // leg passes the middle on its way forwards. It is back at 8 for most of the way
        // backwards.
        float lifted = MathF.Max(0, Swing(seconds, StrideSeconds, shift + 0.2f));
        pose.Turn(leg, -52 * forwards, 0, 0);
        pose.Turn(shin, 8 + (62 * lifted), 0, 0);
    }
}
