/*
 * Builds door looks from a rig of joints and a graph of states. Two-leaf doors share the one look
 * in Front, while Stall wraps any given model around a shared single-bone rig. Static fields
 * initialise from top to bottom, so Rig and Graph must stay above Front, which would otherwise
 * take nulls.
 */
namespace Brisolo.Content;

/// <summary>A swing door with two leaves. "Open" swings them towards its front, "OutOpen" towards its back.</summary>
public static class DoorLook
{
    /// <summary>
    /// Position of the bone in Rig, counted from 0 with Frame first; reordering the bones means
    /// changing these too.
    /// </summary>
    internal const int LeftLeaf = 1;
    internal const int RightLeaf = 2;

    const float SwingSeconds = 0.3f;
    const float StallSeconds = 0.15f;
    const float Wide = 100;            // degrees

    static readonly Rig Rig = new(
        new Bone("Frame", null, Vector3.Zero),
        new Bone("LeftLeaf", "Frame", new Vector3(-Doors.Width / 2, 0, 0)),
        new Bone("RightLeaf", "Frame", new Vector3(Doors.Width / 2, 0, 0)));

    /// <summary>
    /// Nothing leads straight from Open to OutOpen, so a door changing sides passes through Closed.
    /// </summary>
    static readonly AnimationGraph Graph = new AnimationGraph()
        .Add(new AnimationState("Closed", 1))
        .Add(new AnimationState("Open", 1, (_, pose) => Swing(pose, -Wide)))
        .Add(new AnimationState("OutOpen", 1, (_, pose) => Swing(pose, Wide)))
        .Change("Closed", "Open", SwingSeconds, Condition.On("Open"))
        .Change("Closed", "OutOpen", SwingSeconds, Condition.On("OutOpen"))
        .Change("Open", "Closed", SwingSeconds, Condition.Off("Open"))
        .Change("OutOpen", "Closed", SwingSeconds, Condition.Off("OutOpen"));

    static readonly Rig StallRig = new(new Bone("Leaf", null, Vector3.Zero));

    static readonly AnimationGraph StallGraph = new AnimationGraph()
        .Add(new AnimationState("Closed", 1))
        .Add(new AnimationState("Open", 1, (_, pose) => pose.Turn(0, 0, -Wide, 0)))
        .Change("Closed", "Open", StallSeconds, Condition.On("Open"))
        .Change("Open", "Closed", SwingSeconds, Condition.Off("Open"));

    public static readonly MovingLook Front = new("Door", Rig, Graph);

    /// <summary>A single leaf that turns on the model's own origin, and only inwards.</summary>
    public static MovingLook Stall(string model) => new(model, StallRig, StallGraph);

    /// <summary>
    /// The leaves hinge on opposite edges, so they need opposite signs to swing to the same side:
    /// Open gives left -100 and right +100.
    /// </summary>
    static void Swing(Pose pose, float degrees)
    {
        pose.Turn(LeftLeaf, 0, degrees, 0);
        pose.Turn(RightLeaf, 0, -degrees, 0);
    }
}
