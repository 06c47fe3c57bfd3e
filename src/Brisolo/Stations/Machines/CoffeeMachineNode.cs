namespace Brisolo;

/// <summary>The place of a machine.</summary>
public sealed class CoffeeMachineNode : Node
{
    public CoffeeMachine coffeeMachine = null!;
    public CoffeeMachineData coffeeMachineData = null!;

    public override ENodeType NodeType => ENodeType.Machine;

    public override IStageObject GetUpgradableObject() => coffeeMachineData;
}
