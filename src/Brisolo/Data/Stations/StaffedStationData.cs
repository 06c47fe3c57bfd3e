namespace Brisolo;

/// <summary>A station where somebody works from a certain grade on.</summary>
public abstract class StaffedStationData(string upgradableObjectDataKey) : StationData(upgradableObjectDataKey)
{
    public int EmployGrade { get; init; } = 1;

    /// <summary>The pad's pictures for the upgrade that hires somebody.</summary>
    public UpgradeSprite EmploySprites { get; init; }

    /// <summary>The pad's pictures for every other upgrade.</summary>
    public UpgradeSprite UpgradeSprites { get; init; }
}
