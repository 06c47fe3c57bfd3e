using Brisolo.Save;

namespace Brisolo;

/// <summary>
/// Makes a restaurant that was just put up look as its record says: first what its goals show and hide, then every
/// station and pad.
/// </summary>
public sealed partial class GameManager
{
    IEnumerable<Progress> ReachedGoals => CurStage.StageFlows.SelectMany((flow, at) => flow.Progresses.Take(StageFlowIndex[at]));

    IEnumerable<Progress> GoalsAhead => CurStage.StageFlows.SelectMany((flow, at) => flow.Progresses.Skip(StageFlowIndex[at]));

    /// <summary>Runs once each time a restaurant is put up.</summary>
    public void LevelObjectSetting()
    {
        FitFlows();
        ShowGoals();
        StageMemory.Restore(this, CurInstanceData!);
    }

    /// <summary>
    /// Rows of goals may have grown or shrunk since the save. What was reached in each row stays reached: dealing it out
    /// anew would hide pads whose stations are built.
    /// </summary>
    void FitFlows()
    {
        List<int> saved = CurInstanceData!.stageFlowIndex;
        StageFlowIndex = [.. CurStage.StageFlows.Select((flow, at) => Math.Clamp(saved.ElementAtOrDefault(at), 0, flow.Progresses.Length))];
    }

    /// <summary>What a reached goal has shown or hidden stays so, whatever the goals say that are still ahead.</summary>
    void ShowGoals()
    {
        var shown = new HashSet<SceneObject>();
        HashSet<SceneObject> hidden = [.. DistrictArea.Select(plot => plot.Object)];
        foreach (Progress goal in ReachedGoals)
        {
            shown.UnionWith(Switch(Shows(goal), on: true));
            hidden.UnionWith(Switch(goal.disableObjects, on: false));
            goal.floorLock.OrNull()?.OpenFloor(isCreate: false);
        }

        foreach (Progress goal in GoalsAhead)
        {
            Switch(Shows(goal).Except(shown), on: false);
            Switch(goal.disableObjects.Except(hidden), on: true);
            goal.floorLock.OrNull()?.Lock();
        }
    }

    static IEnumerable<SceneObject> Shows(Progress goal) => [.. goal.checkObjects ?? [], .. goal.createObjects, .. goal.districtAreaObjects];

    static SceneObject[] Switch(IEnumerable<SceneObject> things, bool on)
    {
        SceneObject[] all = [.. things];
        Array.ForEach(all, thing => thing.Active = on);
        return all;
    }

    /// <summary>
    /// Upgrades that were granted and not bought yet are not saved: the goals reached and the grades tell how many.
    /// </summary>
    internal void GrantUpgrades()
    {
        foreach ((SceneObject pad, int granted) in ReachedGoals.SelectMany(goal => goal.upgradeAreaObjects).CountBy(pad => pad))
        {
            int left = granted;
            if (pad.Get<UpgradeArea>() is { } zone)
                left = zone._node.upgradeCount = Math.Max(0, granted - Math.Max(0, zone._node.grade - zone._node.createArea.createGrade));
            else if (pad.Get<TableUpgradeArea>() is { } tableZone)
                left = tableZone.tableArea.upgradeCount = Math.Max(0, granted - Math.Max(0, tableZone.tableArea.table.grade));
            pad.Active = left > 0;
        }
    }
}
