using static Brisolo.Content.PersonRig;

namespace Brisolo.Content;

/// <summary>
/// How people move. A clip is given the seconds since it began and a resting figure. Degrees below 0 around x lift an
/// arm or a leg forwards and the chin up; everything here is written for somebody seen from above.
/// </summary>
public static partial class PersonClips
{
    const float ChinUp = -9;             // degrees: from above, a level face would hide under its hair
    const float SecondsBetweenBlinks = 2.7f;
    const float BlinkSeconds = 0.13f;

    static readonly int[] ShownWhenNeeded = [Brows, OpenMouth, ClosedEyes, PersonRig.Phone, Sponge];

    /// <summary>How the right hand holds a tray or the lowest burger of a stack, seen from the middle of its foot.</summary>
    static readonly Vector3 GripBelow = new(0.17f, -0.08f, -0.13f);

    /// <summary>What all clips begin with: spare faces and tools put away, breath and a blink now and then.</summary>
    static void Live(Pose pose, float seconds)
    {
        foreach (int bone in ShownWhenNeeded)
            pose.Scale(bone, 0, 0, 0);
        pose.Turn(Head, ChinUp, 0, 0);
        float breath = 0.012f * Swing(seconds, 2);
        pose.Scale(Torso, 1 + (breath / 2), 1 + breath, 1 + breath);
        if (seconds % SecondsBetweenBlinks > SecondsBetweenBlinks - BlinkSeconds)
            CloseEyes(pose);
    }

    static void CloseEyes(Pose pose)
    {
        pose.Scale(Eyes, 0, 0, 0);
        pose.Scale(ClosedEyes, 1, 1, 1);
    }

    /// <summary>Eyes closed for joy: the same lines, upside down.</summary>
    static void Beam(Pose pose)
    {
        CloseEyes(pose);
        pose.Turn(ClosedEyes, 0, 0, 180);
    }

    static void Frown(Pose pose)
    {
        pose.Scale(Brows, 1, 1, 1);
        pose.Turn(Smile, 0, 0, 180);
    }

    /// <summary>Mouth wide open, from 0 to 1.</summary>
    static void Open(Pose pose, float mouth)
    {
        pose.Scale(OpenMouth, mouth, mouth, 1);
        pose.Scale(Smile, 1 - mouth, 1 - mouth, 1);
    }

    /// <summary>Both hands at a place in front of the body, given for the right one.</summary>
    static void Hold(Pose pose, Vector3 place)
    {
        Reach(pose, right: true, place);
        Reach(pose, right: false, Mirror(place));
    }

    static void Reach(Pose pose, bool right, Vector3 place)
    {
        if (right)
            pose.Reach(RightArm, RightForearm, Hand, place, new Vector3(1, -0.8f, -0.3f));
        else
            pose.Reach(LeftArm, LeftForearm, Mirror(Hand), place, new Vector3(-1, -0.8f, -0.3f));
    }

    /// <summary>From -1 to 1 and back within a period.</summary>
    static float Swing(float seconds, float period, float shift = 0) => MathF.Sin(((seconds / period) + shift) * MathF.Tau);

    /// <summary>From 0 up to 1 and down again, once in a period, as something that bounces.</summary>
    static float Hop(float seconds, float period, float shift = 0) => MathF.Abs(MathF.Sin(((seconds / period) + shift) * MathF.PI));

    /// <summary>Comes up from 0 to 1 between two moments.</summary>
    static float Rise(float seconds, float from, float to) => Easing.At(Ease.InOutSine, Math.Clamp((seconds - from) / (to - from), 0, 1));
}
