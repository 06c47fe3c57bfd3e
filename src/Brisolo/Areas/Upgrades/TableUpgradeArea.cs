namespace Brisolo;

/// <summary>Raises a dining table to its next grade.</summary>
public sealed class TableUpgradeArea : PaidArea
{
    public TableArea tableArea = null!;

    /// <summary>What is seen of it.</summary>
    public SceneObject upgradeAreaObject = null!;

    public Image _upgradeIconRenderer = null!;
    public Image _upgradeIconRenderer2 = null!;

    /// <summary>What the next grade still costs.</summary>
    public Dictionary<ItemType, int> upgradeCost => curCost;

    /// <summary>A grade is paid, and its look is not chosen yet.</summary>
    public bool IsUpgrade { get; set; }

    /// <summary>Asks for the next grade's price; hides when there is none.</summary>
    public void PriceSetting()
    {
    }
}
