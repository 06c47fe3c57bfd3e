using Brisolo.OnBoarding;

namespace Brisolo;

/// <summary>The camera's tour of everything that can be built or bought next, nearest first.</summary>
public sealed class GoalTour : IFeature
{
    const float SecondsBeforeFirstTour = 0.5f;

    /// <summary>What the last goals of the restaurant have brought, as long as it waits to be built or bought.</summary>
    public List<SceneObject> GetFocusGoal()
    {
        IEnumerable<SceneObject> places = LastGoals().SelectMany(WhatItBrought);
        if (gameManager.CurStage.DistrictController is { } land)
            places = places.Concat(land.TotalDistrictAreas.Select(static plot => plot.Object));
        return [.. FirstSights().Concat(places).Where(IsWanted).Distinct()];
    }

    /// <summary>Starts the tour from its button, unless the camera is busy.</summary>
    public void FocusGoalButton()
    {
        if (!followCamera.IsFocusing)
            FocusGoal(0);
    }

    public void FocusGoal(float waitTime) => gameManager.StartRoutine(GoalTargetCameraFocus(waitTime));

    /// <summary>The tour's button shows once the first goal of row 0 is reached; in the first stage, that of row 1.</summary>
    public void ActiveFocusGoalButton()
    {
        if (gameManager.Goals.IsPast(gameManager.StageId == 0 ? 1 : 0, 0) && GetFocusGoal().Count > 0)
            uiManager.OpenFocusGoalButton();
        else
            uiManager.CloseFocusGoalButton();
    }

    void IFeature.AfterStart() => FocusGoal(SecondsBeforeFirstTour);

    /// <summary>Pads that the first stage always shows, because a new player has never seen their stations.</summary>
    static IEnumerable<SceneObject> FirstSights()
    {
        if (gameManager.StageId != 0)
            yield break;
        foreach (Node slot in gameManager.ZoneNodes[0].Where(static slot => slot is DriveCarCounterNode or PackageTableNode))
            yield return slot.createArea.Object;
        if (gameManager.CurStage.GetHrOpenArea(out HRUpgradeAreaOpenArea? office))
            yield return office.Object;
    }

    static IEnumerable<Progress> LastGoals()
    {
        for (int row = gameManager.CurStage.StageFlows.Length - 1; row >= 0; row--)
        {
            if (gameManager.StageFlowIndex.ElementAtOrDefault(row) is > 0 and var reached
                && gameManager.CurStage.StageFlows[row].Progresses.ElementAtOrDefault(reached - 1) is { } last)
                yield return last;
        }
    }

    static IEnumerable<SceneObject> WhatItBrought(Progress goal) =>
        goal.upgradeAreaObjects.Take(1).Concat(goal.districtAreaObjects.Take(1)).Concat(goal.noFocus ? [] : goal.createObjects.Take(1));

    /// <summary>Shown and not built yet. Being active is not enough: pads and nodes stay active once they are built.</summary>
    static bool IsWanted(SceneObject place) =>
        place.ActiveInHierarchy && place.Get<Node>() is not { isCreated: true } && place.Get<PaidArea>() is not { thisTransform.Active: false };

    async Steps GoalTargetCameraFocus(float waitTime)
    {
        while (gameManager.isLoading)
            await Wait.NextFrame;
        if (CafeOpening.isOnBoarding)
            return;
        List<SceneObject> tour = NearestFirst(gameManager.CurStage.Player.Object.Position, GetFocusGoal());
        if (tour.Count == 0)
            return;
        await Yielders.WaitForSeconds(waitTime);
        tour.ForEach(followCamera.Focus);
    }

    static List<SceneObject> NearestFirst(Vector3 from, List<SceneObject> places)
    {
        var tour = new List<SceneObject>();
        while (places.MinBy(place => Vector3.DistanceSquared(place.Position, from)) is { } nearest)
        {
            places.Remove(nearest);
            tour.Add(nearest);
            from = nearest.Position;
        }

        return tour;
    }
}
