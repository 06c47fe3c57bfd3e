namespace Brisolo.Content;

/// <summary>A box whose lid comes down on the trigger "Close" and lifts again on "Open".</summary>
public static class PackageLook
{
    internal const int Lid = 1;

    const float Seconds = 0.35f;

    static readonly Rig Rig = new(new Bone("Box", null, Vector3.Zero), new Bone("Lid", "Box", new Vector3(0, 0.31f, -0.22f)));

    static readonly AnimationGraph Graph = new AnimationGraph()
        .Trigger("Open")
        .Trigger("Close")
        .Add(new AnimationState("Closed", 1))
        .Add(new AnimationState("Open", 1, (_, pose) => pose.Turn(Lid, -105, 0, 0)))
        .Change("Closed", "Open", Seconds, Condition.On("Open"))
        .Change("Open", "Closed", Seconds, Condition.On("Close"));

    public static MovingLook For(string package) => new(package + "Moving", Rig, Graph);
}
