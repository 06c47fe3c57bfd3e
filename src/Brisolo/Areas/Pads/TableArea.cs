namespace Brisolo;

/// <summary>Builds a dining table. It stays on afterwards and offers the upgrades that the restaurant's goals grant.</summary>
public sealed class TableArea : BuildPad
{
    public Table table = null!;
    public TableUpgradeArea tableUpgradeArea = null!;

    /// <summary>Upgrades that were granted and not bought yet.</summary>
    public int upgradeCount;

    protected override SceneObject Built => table.Object;
}
