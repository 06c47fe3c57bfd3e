namespace Brisolo;

/// <summary>Builds the office where the cook gets better.</summary>
public sealed class PlayerUpgradeAreaOpenArea : BuildPad
{
    public PlayerUpgradeArea playerUpgradeArea = null!;

    protected override SceneObject Built => playerUpgradeArea.Object;
}
