namespace Brisolo;

/// <summary>The place of a counter.</summary>
public sealed class CounterNode : Node
{
    public Counter counter = null!;
    public CounterData counterData = null!;

    public override ENodeType NodeType => ENodeType.Counter;

    public override IStageObject GetUpgradableObject() => counterData;
}
