namespace Brisolo;

/// <summary>Builds the office where staff is hired and trained.</summary>
public sealed class HRUpgradeAreaOpenArea : BuildPad
{
    public HRUpgradeArea hrUpgradeArea = null!;

    protected override SceneObject Built => hrUpgradeArea.Object;
}
