/*
 * Builds the animation graph on the first read of OnStage and hands out the same one from then on.
 * Init, Walk and Dance are added plainly; the five states in the list play once without looping,
 * and each gets its own change back to Init, blended over 0.3.
 */
using static Brisolo.Content.PersonRig;

namespace Brisolo.Content;

/// <summary>Staff in the show of a draw. Every state is played by name, and those that end lead back to standing.</summary>
public static partial class PersonClips
{
    public static AnimationGraph OnStage => field ??= Applying();

    static AnimationGraph Applying()
    {
        AnimationGraph graph = new AnimationGraph()
            .Add(new AnimationState("Init", 8, Idle))
            .Add(new AnimationState("Walk", 6 * StrideSeconds, Run))
            .Add(new AnimationState("Dance", 8, Groove));
        (string, float, Clip)[] once =
        [
            ("Goal", 2.25f, Wave), ("Pose", 2.1f, Cheer), ("ShortPose", 2.6f, Twirl),
            ("LeftClap", 3.2f, Clap(-28)), ("RightClap", 3.2f, Clap(28)),
        ];
        foreach ((string name, float seconds, Clip clip) in once)
            graph.Add(new AnimationState(name, seconds, clip) { Loops = false }).Add(new AnimationChange(name, "Init", 0.3f) { After = 1 });
        return graph;
    }

    /// <summary>
    /// Returns a clip bound to its angle: -28 and 28 turn the hips to opposite sides. Idle lays the
    /// pose first, and the calls after it change that pose.
    /// </summary>
    static Clip Clap(float turn) => (seconds, pose) =>
    {
        Idle(seconds, pose);
        Beam(pose);
        Open(pose, 0.7f);
        pose.Turn(Hips, 0, turn, 0);
        Hold(pose, new Vector3(0.07f + (0.15f * Hop(seconds, 0.26f)), 0.78f, 0.3f));
    };
}
