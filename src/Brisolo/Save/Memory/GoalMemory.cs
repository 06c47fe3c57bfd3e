using Vantrel.Util;

namespace Brisolo.Save;

/// <summary>
/// How many goals are reached in each row of them, and with that what stands open: goals show and hide things, and grant
/// upgrades. None of this is saved, since the goals tell it again.
/// </summary>
static class GoalMemory
{
    internal static readonly MemoryRow Goals = new(Keep, Restore);

    /// <summary>Comes after the grades: what is left of the granted upgrades follows from them.</summary>
    internal static readonly MemoryRow Upgrades = new(static (_, _) => { }, static (game, _) => GrantUpgrades(game));

    /// <summary>Which zones the player has opened. Comes after the pads, and opens a zone whatever its pad has saved.</summary>
    internal static readonly MemoryRow Zones = new(
        (game, record) =>
        {
            record.stageZone.Clear();
            foreach (ExpandStageArea pad in ExpansionsOf(game))
                record.stageZone.TryAdd(pad.StartZone, pad.IsExpand);
        },
        (game, record) =>
        {
            foreach (ExpandStageArea pad in ExpansionsOf(game).Where(pad => record.stageZone.GetValueOrDefault(pad.StartZone)))
                pad.RestoreExpanded();
        });

    static IEnumerable<ExpandStageArea> ExpansionsOf(GameManager game) => game.ZoneExpandStageArea.SelectMany(pads => pads);

    static void Keep(GameManager game, InstanceSaveData record) => record.stageFlowIndex.Refill(game.StageFlowIndex);

    /// <summary>
    /// Rows of goals may have grown since the save. What was reached in each row stays reached: dealing it out anew would
    /// hide pads whose stations are built.
    /// </summary>
    static void Restore(GameManager game, InstanceSaveData record)
    {
        game.StageFlowIndex =
        [
            .. game.CurStage.StageFlows.Select((flow, at) => Math.Clamp(record.stageFlowIndex.ElementAtOrDefault(at), 0, flow.Progresses.Length)),
        ];
        ShowGoals(game);
    }

    /// <summary>What a reached goal has shown or hidden stays so, whatever the goals say that are still ahead.</summary>
    static void ShowGoals(GameManager game)
    {
        var shown = new HashSet<SceneObject>();
        HashSet<SceneObject> hidden = [.. game.DistrictArea.Select(plot => plot.Object)];
        foreach (Progress goal in Reached(game))
        {
            shown.UnionWith(Switch(Shows(goal), on: true));
            hidden.UnionWith(Switch(goal.disableObjects, on: false));
            goal.floorLock.OrNull()?.OpenFloor();
        }

        foreach (Progress goal in Ahead(game))
        {
            Switch(Shows(goal).Except(shown), on: false);
            Switch(goal.disableObjects.Except(hidden), on: true);
            goal.floorLock.OrNull()?.Lock();
        }
    }

    static void GrantUpgrades(GameManager game)
    {
        foreach ((SceneObject pad, int granted) in Reached(game).SelectMany(goal => goal.upgradeAreaObjects).CountBy(pad => pad))
        {
            int left = granted;
            if (pad.Get<UpgradeArea>() is { _node: var slot })
                left = slot.upgradeCount = Math.Max(0, granted - Math.Max(0, slot.grade - slot.createArea.createGrade));
            else if (pad.Get<TableUpgradeArea>() is { tableArea: var table })
                left = table.upgradeCount = Math.Max(0, granted - Math.Max(0, table.table.grade));
            pad.Active = left > 0;
        }
    }

    static IEnumerable<Progress> Reached(GameManager game) =>
        game.CurStage.StageFlows.SelectMany((flow, at) => flow.Progresses.Take(game.StageFlowIndex[at]));

    static IEnumerable<Progress> Ahead(GameManager game) =>
        game.CurStage.StageFlows.SelectMany((flow, at) => flow.Progresses.Skip(game.StageFlowIndex[at]));

    static IEnumerable<SceneObject> Shows(Progress goal) => [.. goal.checkObjects ?? [], .. goal.createObjects, .. goal.districtAreaObjects];

    static SceneObject[] Switch(IEnumerable<SceneObject> things, bool on)
    {
        SceneObject[] all = [.. things];
        Array.ForEach(all, thing => thing.Active = on);
        return all;
    }
}
