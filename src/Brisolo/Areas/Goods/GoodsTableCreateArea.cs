/*
 * Tells the build pad what it builds, the goods table, and which pay rules apply, with no star
 * facility.
 */
using Vantrel.Statics;

namespace Brisolo;

/// <summary>Builds the goods table.</summary>
public sealed class GoodsTableCreateArea : BuildPad
{
    public GoodsTable createGoodsTable = null!;

    protected override PayRules Rules { get; } = new() { AllFlyBelow = 2, Stars = EStarLevelFacilityType.None };

    protected override SceneObject Built => createGoodsTable.Object;
}
