namespace Brisolo;

/// <summary>The partner's side of the lucky draw: its season, its views and its button. The desktop has none.</summary>
public interface IRealEventService
{
    bool IsInSeason { get; }

    /// <summary>The player takes part in this season's draw.</summary>
    bool HasEntered { get; }

    /// <summary>He has still to be told how the last season's draw went.</summary>
    bool HasLastSeasonResult { get; }

    /// <summary>What is on the screen. The player may close it at any time.</summary>
    ERealEventStep Shown { get; set; }

    bool HasButton { get; set; }

    /// <summary>Asks the partner's server about the season and the player.</summary>
    Steps SyncSeason();
}
