using System.Text.Json.Nodes;
using Brisolo.OnBoarding;
using Brisolo.Scripting;

namespace Brisolo;

/// <summary>
/// The restaurant's goals. Each row of them goes its own way; whenever the next goal of a row has all it asks for, it
/// is reached and shows what it brings.
/// </summary>
public sealed class GoalFlow : IFeature, ITellsState
{
    const float SecondsBetweenChecks = 0.2f;

    /// <summary>For each of the restaurant's rows of goals, how many are reached.</summary>
    public int[] Reached { get; set; } = [];

    /// <summary>The goal at that place of a row is reached.</summary>
    public bool IsPast(int row, int goal) => Reached.ElementAtOrDefault(row) > goal;

    /// <summary>Shows, hides and grants all that a goal brings.</summary>
    internal static void Bring(Progress goal)
    {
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
        Guard.Try(() => goal.progressEvent?.Invoke(), "progressEvent");
    }

    Steps IFeature.Run() => CheckFlow();

    void ITellsState.TellState(JsonObject state) => state["flow"] = new JsonArray([.. Reached]);

    async Steps CheckFlow()
    {
        while (true)
        {
            for (int row = gameManager.CurStage.StageFlows.Length - 1; row >= 0; row--)
            {
                while (NextGoal(row) is { } goal && IsReady(goal))
                {
                    Reach(row, goal);
                    await Wait.NextFrame;
                    gameManager.ActiveButtons();
                }
            }

            await Yielders.WaitForSeconds(SecondsBetweenChecks);
        }
    }

    Progress? NextGoal(int row) =>
        gameManager.CurStage.StageFlows.ElementAtOrDefault(row)?.Progresses.ElementAtOrDefault(Reached.ElementAtOrDefault(row));

    /// <summary>No goal is reached during the opening scene.</summary>
    static bool IsReady(Progress goal) =>
        !CafeOpening.isOnBoarding
        && gameManager.CurInstanceData?.stageStarLevel >= goal.starLevel
        && goal.IsStanding;

    void Reach(int row, Progress goal)
    {
        Reached[row]++;
        Bring(goal);
        gameManager.StageProgressCheck();
        gameManager.SaveInstanceData();
    }

    static void GrantUpgrade(SceneObject pad)
    {
        pad.Get<GradeArea>()?.Grant();
        Visit(pad);
    }

    /// <summary>Sends the camera to it, if it is shown.</summary>
    static void Visit(SceneObject? thing)
    {
        if (thing is { ActiveInHierarchy: true })
            followCamera.Focus(thing);
    }
}
