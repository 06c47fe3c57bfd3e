namespace Vantrel;

/// <summary>A group of assets of any type, as seen by whoever fills it anew.</summary>
public abstract class AssetGroupEditBase : Component
{
    /// <summary>Empties the group.</summary>
    public abstract void OnEdit();
}
