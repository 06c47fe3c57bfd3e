/*
 * Ties a counter to its data: the counter reads grade, look and selling speed through the node set
 * on waking.
 */
namespace Brisolo;

/// <summary>The place of a counter.</summary>
public sealed class CounterNode : StaffedNode
{
    public Counter counter = null!;
    public CounterData counterData = null!;

    public override ENodeType NodeType => ENodeType.Counter;

    protected override StaffedStationData StaffedData => counterData;

    protected override StaffedStation Station => counter;

    protected override void OnWake() => counter.node = this;
}
