using Vantrel.Liftdeck.Ads;

namespace Brisolo;

/// <summary>Something that is bought level by level: a row of the <see cref="SkillTable"/>. The player's skills ignore the zone.</summary>
/// <param name="Name">Names its controls, as in "UpgradeCapacityButton".</param>
public sealed record Skill(string Name, SkillLook Look, EPlacement Video, EWhereToUse WhereToUse)
{
    public required Func<Zone, int> Level { get; init; }

    public required Action<Zone> Raise { get; init; }

    /// <summary>What each level costs, and so how many there are.</summary>
    public required Func<Zone, Ladder> Ladder { get; init; }

    /// <summary>What it gives at a level, before boosts and outfits.</summary>
    public required Func<Zone, int, float> Value { get; init; }

    /// <summary>Under which name money is reported, {0} being the restaurant.</summary>
    public required string Report { get; init; }

    /// <summary>The same in panels with <see cref="SlotLayout.HasVideoSteps"/>; null where it is not reported there.</summary>
    public required string? ReportB { get; init; }

    /// <summary>It trains workers, and is of no use before one is hired.</summary>
    public bool NeedsWorker { get; init; }

    /// <summary>The publisher's advert that may follow a step.</summary>
    public string Plaque { get; init; } = "level_win";

    /// <summary>A switch of the publisher's takes the player's speed out of the panels.</summary>
    public bool IsOffered => Video != EPlacement.player_speed || gameManager.ABSpeedUpgrade != 1;
}
