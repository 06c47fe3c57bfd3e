/*
 * Links a coffee machine to its place by handing it this node, through which the machine reads
 * grade, look and data for its speed and capacity.
 */
namespace Brisolo;

/// <summary>The place of a machine.</summary>
public sealed class CoffeeMachineNode : Node
{
    public CoffeeMachine coffeeMachine = null!;
    public CoffeeMachineData coffeeMachineData = null!;

    /// <summary>For which place on the menu it cooks.</summary>
    public EFoodType MachineType { get; set; }

    public override ENodeType NodeType => ENodeType.Machine;

    protected override StationData Data => coffeeMachineData;

    protected override SceneObject[] GradeObjects => coffeeMachine.gradeObjects;

    protected override float SparkleSize => 2.5f;

    protected override void OnWake() => coffeeMachine.node = this;

    /// <summary>
    /// MakeIngredients skips the delay once while this is set, then clears it.
    /// </summary>
    protected override void OnBuild() => coffeeMachine.firstCreate = true;

    protected override void OnModel(int shown) => coffeeMachine.WearModel(shown);

    /// <summary>
    /// With 3 sprites, grade 5 is clamped to index 2; a null or empty list gives default.
    /// </summary>
    protected override UpgradeSprite SpritesOfNext() =>
        coffeeMachineData.UpgradeSprite is { Count: > 0 } sprites ? sprites[Math.Clamp(grade, 0, sprites.Count - 1)] : default;
}
