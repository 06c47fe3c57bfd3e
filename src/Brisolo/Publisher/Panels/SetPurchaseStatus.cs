namespace Rv;

/// <summary>Hides a purchase button as long as its grey twin shows.</summary>
public sealed class SetPurchaseStatus : Component
{
    public SceneObject PurchaseButton = null!;
    public SceneObject PurchaseButtonDisable = null!;

    protected override void OnFrame() => PurchaseButton.Active = !PurchaseButtonDisable.ActiveInHierarchy;
}
