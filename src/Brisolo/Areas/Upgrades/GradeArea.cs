namespace Brisolo;

/// <summary>A place where something that stands already is made better.</summary>
public abstract class GradeArea : PaidArea
{
    /// <summary>Two pictures of what the next grade brings.</summary>
    public Image _upgradeIconRenderer = null!;
    public Image _upgradeIconRenderer2 = null!;

    /// <summary>What the next grade still costs.</summary>
    public Dictionary<ItemType, int> upgradeCost => curCost;

    /// <summary>A grade is paid, and its look is not chosen yet.</summary>
    public bool IsUpgrade { get; set; }

    public void SetSprite(Picture? sprite1, Picture? sprite2)
    {
        _upgradeIconRenderer.Picture = sprite1 ?? _upgradeIconRenderer.Picture;
        _upgradeIconRenderer2.Picture = sprite2 ?? _upgradeIconRenderer2.Picture;
    }

    /// <summary>Asks for the next grade's price; hides when there is none.</summary>
    public virtual void PriceSetting()
    {
    }
}
