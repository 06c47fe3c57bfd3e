/*
 * Builds the animation graphs for resting on a sofa or a stool, each made on first use and then
 * kept. Standing clips are reused by way of Seated, which runs one and then lays sitting legs over
 * it. Lounging puts these into a graph around the state Rest.
 */
using static Brisolo.Content.PersonRig;

namespace Brisolo.Content;

/// <summary>Staff at rest in the staff room, on a sofa or on a stool.</summary>
public static partial class PersonClips
{
    public static AnimationGraph OnSofa => field ??= Lounging(ChairHeight);

    public static AnimationGraph OnStool => field ??= Lounging(StoolHeight);

    static AnimationGraph Lounging(float seat)
    {
        AnimationGraph graph = new AnimationGraph().Add(new AnimationState("Rest", 8, Seated(Idle, seat))).Change(null, "Rest", 0.3f);
        foreach ((string name, float seconds, Clip clip)
            in (ReadOnlySpan<(string, float, Clip)>)[("Shake", 4, Groove), ("Hi", 2.25f, Wave), ("Waving", 2.25f, Cheer), ("Lookaround", 4, LookAround)])
        {
            // No change here leads into these states; each has just its way back to Rest, which
            // needs Waving to be off.
            graph.Add(new AnimationState(name, seconds, Seated(clip, seat)) { IsHeld = true, Loops = false })
                .Add(new AnimationChange(name, "Rest", 0.3f, Condition.Off("Waving")) { After = 1 });
        }

        return graph;
    }

    /// <summary>The upper half of a standing movement, over dangling legs.</summary>
    static Clip Seated(Clip standing, float seat) => (seconds, pose) =>
    {
        standing(seconds, pose);
        // Must follow the standing clip, so that one which turns the hips, as Twirl does, would
        // still sit facing forwards.
        pose.Turn(Hips, 0, 0, 0);
        SitDown(pose, seat);
        // Replaces the 80 degrees from SitDown; the shins dangle in opposition between 50 and 74.
        pose.Turn(LeftShin, 62 + (12 * Swing(seconds, 2)), 0, 0);
        pose.Turn(RightShin, 62 - (12 * Swing(seconds, 2)), 0, 0);
    };

    static void LookAround(float seconds, Pose pose)
    {
        Idle(seconds, pose);
        pose.Turn(Head, ChinUp, 40 * Swing(seconds, 4), 0);
    }
}
