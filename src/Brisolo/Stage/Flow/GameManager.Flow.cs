using System.Collections;
using Brisolo.OnBoarding;

namespace Brisolo;

/// <summary>
/// The restaurant's goals. Each row of them goes its own way; whenever the next goal of a row has all it asks for, it
/// is reached and shows what it brings.
/// </summary>
public sealed partial class GameManager
{
    const float SecondsBetweenChecks = 0.2f;

    /// <summary>For each of the restaurant's rows of goals, how many are reached.</summary>
    public int[] StageFlowIndex { get; set; } = [];

    /// <summary>Goes on when the player comes to another restaurant.</summary>
    IEnumerator CheckFlow()
    {
        while (true)
        {
            for (int row = CurStage.StageFlows.Length - 1; row >= 0; row--)
            {
                while (NextGoal(row) is { } goal && IsReady(goal))
                {
                    Reach(row, goal);
                    yield return null;
                    ActiveFocusGoalButton();
                }
            }

            yield return Yielders.WaitForSeconds(SecondsBetweenChecks);
        }
    }

    Progress? NextGoal(int row) =>
        CurStage.StageFlows.ElementAtOrDefault(row)?.Progresses.ElementAtOrDefault(StageFlowIndex.ElementAtOrDefault(row));

    /// <summary>Nothing new appears while the opening of the restaurant is filmed.</summary>
    bool IsReady(Progress goal) =>
        !CafeOpening.isOnBoarding
        && CurInstanceData?.stageStarLevel >= goal.starLevel
        && goal.checkObjects is { } needed
        && Array.TrueForAll(needed, static thing => thing.ActiveInHierarchy);

    void Reach(int row, Progress goal)
    {
        StageFlowIndex[row]++;
        Array.ForEach(goal.createObjects, static thing => thing.Active = true);
        if (!goal.noFocus)
            Visit(goal.createObjects.FirstOrDefault());
        Array.ForEach(goal.disableObjects, static thing => thing.Active = false);
        Array.ForEach(goal.upgradeAreaObjects, GrantUpgrade);
        Array.ForEach(goal.districtAreaObjects, static plot =>
        {
            plot.Active = true;
            Visit(plot);
        });
        goal.floorLock.OrNull()?.OpenFloor();
        Try(() => goal.progressEvent?.Invoke(), "progressEvent");
        StageProgressCheck();
        SaveInstanceData();
    }

    static void GrantUpgrade(SceneObject pad)
    {
        pad.Active = true;
        if (pad.Get<UpgradeArea>() is { _node: var slot })
            slot.upgradeCount++;
        else if (pad.Get<TableUpgradeArea>() is { tableArea: var table })
            table.upgradeCount++;
        Visit(pad);
    }

    /// <summary>The player is to see what is new, if it can be seen.</summary>
    static void Visit(SceneObject? thing)
    {
        if (thing is { ActiveInHierarchy: true })
            Singletons.followCamera.Focus(thing);
    }
}
