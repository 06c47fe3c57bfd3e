namespace Brisolo;

/// <summary>A car or a plane travels to each restaurant that is new. As long as it does, no restaurant can be chosen.</summary>
public sealed partial class WorldMapView
{
    MapTravel travel = null!;
    int testIndex;

    /// <summary>A vehicle is on its way to a new restaurant, or about to set out.</summary>
    public bool IsStageOpening { get; private set; }

    // Testers watch one journey after the other with the space bar.
    protected override void OnFrame()
    {
        if (Rv.GameTest.isEnabled && Input.WasPressed(Key.Space) && !IsPopupOpen && testIndex + 1 < worldMapStages.Count)
            StartRoutine(TryJourney(testIndex++));
    }

    async Steps RevealNewStages()
    {
        await Wait.While(static () => transitionManager.isTransitioning);
        foreach (int stageId in Openings.worldMapNewStage.Order().ToArray())
        {
            Openings.StageOpen(stageId);
            await travel.WorldMapCarMove(stageId - 1, arrived: () => Reveal(stageId));
        }

        EndOpening();
    }

    async Steps TryJourney(int stageIndex)
    {
        IsStageOpening = true;
        ShowWayOut();
        await travel.WorldMapCarMove(stageIndex, arrived: () => MoneyChange(stageIndex + 1));
        EndOpening();
    }

    void Reveal(int stageId)
    {
        worldMapStages[stageId].Reveal();
        route.Show(worldMapStages);
        MoneyChange(stageId);
    }

    void EndOpening()
    {
        IsStageOpening = false;
        travel.Stop();
        Teach(step: 2);
        ShowStages();
        ShowWayOut();
    }
}
