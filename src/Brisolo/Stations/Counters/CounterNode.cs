namespace Brisolo;

/// <summary>The place of a counter.</summary>
public sealed class CounterNode : StaffedNode
{
    public Counter counter = null!;
    public CounterData counterData = null!;

    public override ENodeType NodeType => ENodeType.Counter;

    protected override StaffedStationData StaffedData => counterData;

    protected override SceneObject[] GradeObjects => counter.gradeObjects;

    protected override SceneObject HiredHand => counter.workerObject;

    protected override Animator Board => counter.sellBoardAnimator;

    protected override void OnWake() => counter.node = this;
}
