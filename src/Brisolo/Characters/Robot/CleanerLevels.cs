namespace Brisolo;

/// <summary>How good the cleaning robot has become. It works for the player everywhere.</summary>
public sealed class CleanerLevels : IFeature
{
    public const int MaxCleanerSpeedLevel = 5;
    public const int cleanerChargeTimePlus = 10;    // seconds more with each level

    const float cleanerMoveSpeedFirst = 1;          // metres a second
    const float cleanerMoveSpeedPlus = 0.1f;        // with each level
    const int cleanerChargeTimeFirst = 180;         // seconds of work for one charge

    public int CleanerSpeedLevel
    {
        get => Preferences.GetIntWithin(nameof(CleanerSpeedLevel), 0, MaxCleanerSpeedLevel);
        set => Preferences.SetInt(nameof(CleanerSpeedLevel), value);
    }

    /// <summary>Rises once the robot can't get any faster.</summary>
    public int CleanerChargeTimeLevel
    {
        get => Preferences.GetIntWithin(nameof(CleanerChargeTimeLevel), 0, Save.StoredRange.Count.Most);
        set => Preferences.SetInt(nameof(CleanerChargeTimeLevel), value);
    }

    public float GetCleanerMoveSpeed => cleanerMoveSpeedFirst + (cleanerMoveSpeedPlus * CleanerSpeedLevel);

    /// <summary>Seconds that a full charge lasts.</summary>
    public int GetCleanerChargeTime => cleanerChargeTimeFirst + (cleanerChargeTimePlus * CleanerChargeTimeLevel);

    /// <summary>What a charge will last once it has raised a level.</summary>
    public int NextChargeTime => GetCleanerChargeTime + (CleanerSpeedLevel < MaxCleanerSpeedLevel ? 0 : cleanerChargeTimePlus);

    /// <summary>Seconds that the robot can still work here.</summary>
    public StageValues<float> CleanerChargeTimer { get; } = new(() => 0);

    /// <summary>All seconds that were charged here since the battery was last empty.</summary>
    public StageValues<float> CleanerBoostTimer { get; } = new(() => 0);

    public void Raise()
    {
        if (CleanerSpeedLevel < MaxCleanerSpeedLevel)
            CleanerSpeedLevel++;
        else
            CleanerChargeTimeLevel = Save.StoredRange.Count.Add(CleanerChargeTimeLevel, 1);
    }
}
