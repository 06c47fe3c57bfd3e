using static Brisolo.Content.PersonRig;

namespace Brisolo.Content;

public static partial class PersonClips
{
    const float ChairHeight = Tables.SeatHeight + 0.01f;     // metres from the floor to the cushion
    const float StoolHeight = Stools.Height + 0.01f;
    const float CushionHeight = Cushions.Height;
    static readonly Vector3 GripAside = new(0.15f, 0.06f, -0.06f);      // how the right hand holds a burger, seen from its foot

    const float SitBones = 0.225f;       // how high the lowest point of the trunk is while a person stands

    public static void Sit(float seconds, Pose pose)
    {
        Seat(pose, seconds, ChairHeight);
        Dine(pose, seconds, ChairHeight);
    }

    public static void SitInSofa(float seconds, Pose pose)
    {
        Seat(pose, seconds, ChairHeight);
        pose.Turn(Torso, -10, 0, 0);
        Dine(pose, seconds, ChairHeight);
    }

    public static void SitAtBar(float seconds, Pose pose)
    {
        Seat(pose, seconds, StoolHeight);
        pose.Turn(LeftShin, 62 + (8 * Swing(seconds, 1.6f)), 0, 0);
        pose.Turn(RightShin, 62 - (8 * Swing(seconds, 1.6f)), 0, 0);
        Dine(pose, seconds, StoolHeight);
    }

    /// <summary>Cross-legged on a cushion.</summary>
    public static void SitOnGround(float seconds, Pose pose)
    {
        Seat(pose, seconds, CushionHeight);
        pose.Turn(LeftLeg, -82, 0, -42);
        pose.Turn(RightLeg, -82, 0, 42);
        pose.Turn(LeftShin, 0, 0, 88);
        pose.Turn(RightShin, 0, 0, -88);
        Dine(pose, seconds, CushionHeight);
    }

    /// <summary>Sitting quietly, for as long as it takes.</summary>
    public static void SitAlone(float seconds, Pose pose)
    {
        Seat(pose, seconds, ChairHeight);
        pose.Turn(Torso, 10, 0, 0);
        Hold(pose, new Vector3(0.1f, ChairHeight + 0.19f, 0.24f));
    }

    /// <summary>Sunk into the chair, the head on one shoulder.</summary>
    public static void Sleep(float seconds, Pose pose)
    {
        float breath = Swing(seconds, 2.4f);
        Seat(pose, 0, ChairHeight);
        CloseEyes(pose);
        Open(pose, 0.55f + (0.25f * breath));
        pose.Turn(Torso, -7 + (1.5f * breath), 0, -4);
        pose.Scale(Torso, 1 + (0.015f * breath), 1 + (0.015f * breath), 1 + (0.04f * breath));
        pose.Turn(Head, ChinUp - 6 + (3 * breath), 10, -24);
        pose.Turn(LeftArm, -4, 0, -6);
        pose.Turn(RightArm, -4, 0, 6);
    }

    /// <summary>Up with a start: where am I?</summary>
    public static void WakeUp(float seconds, Pose pose)
    {
        Seat(pose, 0, ChairHeight);
        Open(pose, 0.8f);
        pose.Scale(Eyes, 1.15f, 1.2f, 1);
        pose.Turn(Head, ChinUp, 25 * Swing(seconds, 0.5f), 0);
        pose.Turn(LeftArm, 0, 0, -110);
        pose.Turn(RightArm, 0, 0, 110);
    }

    /// <summary>What somebody does on a chair, on a bar stool.</summary>
    public static Clip AtBar(Clip onChair) => (seconds, pose) =>
    {
        onChair(seconds, pose);
        SitDown(pose, StoolHeight);
    };

    static void Seat(Pose pose, float seconds, float height)
    {
        Live(pose, seconds);
        SitDown(pose, height);
    }

    static void SitDown(Pose pose, float height)
    {
        pose.Move(Hips, 0, height - SitBones, 0);
        pose.Turn(LeftLeg, -84, 0, -7);
        pose.Turn(RightLeg, -84, 0, 7);
        pose.Turn(LeftShin, 80, 0, 0);
        pose.Turn(RightShin, 80, 0, 0);
    }

    static Vector3 OnTable(float seat) => new(0.15f, seat + 0.36f, 0.3f);

    /// <summary>At a table in company: whoever has nothing to eat in his hands talks.</summary>
    static void Dine(Pose pose, float seconds, float seat)
    {
        if (pose.Held is { } food)
        {
            Munch(pose, seconds, seat, food);
            return;
        }

        float talk = Rise(seconds, 0.8f, 1.1f) - Rise(seconds, 2.8f, 3.2f) + Rise(seconds, 5.2f, 5.5f) - Rise(seconds, 6.6f, 7);
        Vector3 gesture = new(0.05f, 0.06f * Swing(seconds, 0.8f), 0.02f);
        pose.Turn(Head, ChinUp, 24 * talk, 4 * Swing(seconds, 1.3f) * talk);
        Open(pose, talk * Hop(seconds, 0.3f));
        Hold(pose, OnTable(seat) + (gesture * talk));
    }

    /// <summary>Bites whenever what is in the hands comes up to the mouth, and chews in between.</summary>
    static void Munch(Pose pose, float seconds, float seat, Vector3 food)
    {
        const float FromTableToMouth = 0.18f;
        float bite = Math.Clamp((food.Y - seat - 0.42f) / FromTableToMouth, 0, 1);
        float chew = Hop(seconds, 0.24f) * (1 - bite);
        pose.TurnBy(Torso, 7 * bite, 0, 0);
        pose.Turn(Head, ChinUp + (8 * bite) + (2 * chew), 0, 3 * Swing(seconds, 4));
        Open(pose, MathF.Max(bite, 0.35f * chew));
        if (bite < 0.3f)
            Beam(pose);
        Hold(pose, food + GripAside);
    }
}
