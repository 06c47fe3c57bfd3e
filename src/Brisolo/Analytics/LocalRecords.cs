/*
 * Ties the static counters to the game's life cycle: loading initialises them, each frame adds
 * play time, and a reset clears both classes.
 */
using Vantrel.Liftdeck.Analytics;

namespace Brisolo;

/// <summary>Calls the counters at the game's moments.</summary>
public sealed class LocalRecords : IFeature
{
    static void IFeature.Reset()
    {
        AnalyticsHelper.Reset();
        AnalyticsForStageData.Reset();
    }

    void IFeature.EnterStage()
    {
        GameManager game = gameManager;
        // Stage 0 has no restaurant before it to sum up.
        if (game.StageId > 0 && !game.IsEventStage())
            AnalyticsHelper.SendStageInfo_Design(game.StageId);
    }

    void IFeature.Load() => AnalyticsForStageData.Init();

    async Steps IFeature.Run()
    {
        while (true)
        {
            AnalyticsForStageData.Update();
            await Wait.NextFrame;
        }
    }
}
