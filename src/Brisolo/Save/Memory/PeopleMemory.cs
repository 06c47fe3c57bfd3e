/*
 * Carries the levels, places and carried items of crew and player between the running stage and
 * the record. Each row pairs a keeping action with a restoring one, and StageMemory runs them in
 * the listed order. Numbers per zone are copied in both directions into arrays that exist already,
 * so game and record need arrays of equal length.
 */
using Vantrel.Util;

namespace Brisolo.Save;

/// <summary>Where the cook was, what he carried, and how good everybody has become here.</summary>
static class PeopleMemory
{
    /// <summary>
    /// Crew counts and levels come back before Crew.Restore runs, and the player is placed before
    /// his hands are filled.
    /// </summary>
    internal static readonly MemoryRow[] Rows =
    [
        Numbers(game => game.ZoneWorkerCount, record => record.zoneWorkerCount),
        Numbers(game => game.ZoneWorkerMaxCountLevel, record => record.zoneWorkerMaxCountLevel),
        Numbers(game => game.ZoneWorkerMoveSpeedLevel, record => record.zoneWorkerMoveSpeedLevel),
        new(KeepWorkerPlaces, static (_, _) => Crew.Restore()),
        new((game, record) => record.playerMaxCountLevel = game.PlayerMaxCountLevel,
            (game, record) => game.PlayerMaxCountLevel = record.playerMaxCountLevel),
        new((game, record) => record.playerMoveSpeedLevel = game.PlayerMoveSpeedLevel,
            (game, record) => game.PlayerMoveSpeedLevel = record.playerMoveSpeedLevel),
        new((game, record) => record.playerPriceUpLevel = game.PlayerPriceUpLevel,
            (game, record) => game.PlayerPriceUpLevel = record.playerPriceUpLevel),
        new((game, record) => KeepPlace(game.CurStage.Player, record), (game, record) => RestorePlace(game.CurStage.Player, record)),
        new((game, record) => KeepHands(game.CurStage.Player, record), (game, record) => record.playerItems.ForEach(game.CurStage.Player.CreateItem)),
    ];

    /// <summary>One number for each zone.</summary>
    static MemoryRow Numbers(Func<GameManager, int[]> now, Func<InstanceSaveData, int[]> stored) => new(
        (game, record) => now(game).CopyTo(stored(record), 0),
        (game, record) => stored(record).CopyTo(now(game), 0));

    static void KeepWorkerPlaces(GameManager game, InstanceSaveData record)
    {
        foreach ((int zone, StageWorker crew) in game.CurStage.ZoneWorkers.Index())
        {
            // Take stops at the end of the list, so a zone with fewer workers than its count
            // stores only the places of those present.
            IEnumerable<Worker> hired = crew.workers.Take(game.ZoneWorkerCount[zone]);
            record.zoneWorkerLastPosition[zone].Refill(hired.Select(static worker => PlaceForm.Write(worker.Object.Position)));
        }
    }

    static void KeepPlace(Player player, InstanceSaveData record)
    {
        record.playerLastPosition = PlaceForm.Write(player.Object.Position);
        record.playerLastAngle = PlaceForm.Write(player.Object.Angles);
        record.playerLastZone = player.Zone.ToString();
    }

    /// <summary>Whoever has not achieved anything here yet begins at the start.</summary>
    static void RestorePlace(Player player, InstanceSaveData record)
    {
        // The zone is set even when the position is not; any text but Zone_2, also an empty one,
        // means Zone_1.
        player.Zone = record.playerLastZone == nameof(Zone.Zone_2) ? Zone.Zone_2 : Zone.Zone_1;
        // Without a readable position the player is not moved; unreadable angles only pass null,
        // and the position still counts.
        if (record.stageProgress > 0 && PlaceForm.TryRead(record.playerLastPosition, out Vector3 position))
            player.PutAt(position, PlaceForm.TryRead(record.playerLastAngle, out Vector3 angles) ? angles : null);
    }

    static void KeepHands(Player player, InstanceSaveData record)
    {
        // The counts are derived from this list, so it must be refilled first: two things of one
        // kind and one of another give 2 and 1. Restoring here reads the list alone.
        record.playerItems.Refill(player.ItemsForData.Select(item => item.itemType));
        record.playerItemCount.Clear();
        foreach ((ItemType kind, int count) in record.playerItems.CountBy(item => item))
            record.playerItemCount.Add(kind, count);
    }
}
