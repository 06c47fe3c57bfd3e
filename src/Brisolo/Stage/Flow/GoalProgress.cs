using System.Text.Json.Nodes;
using Brisolo.Scripting;
using Vantrel.Liftdeck.Analytics;

namespace Brisolo;

/// <summary>How far the restaurant has come, in percent.</summary>
public sealed class GoalProgress : IFeature, ITellsState
{
    const int Revealed = 0;             // on the map, but not opened yet

    public float Percent { get; set; }

    static StageProgressUI Gauge => uiManager.StageProgressUI;

    /// <summary>Counts the reached goals anew, and shows what has changed. Whoever has built something calls this.</summary>
    public void Count()
    {
        float before = Percent;
        CountQuietly();

        // Before his first star level a new player has enough to look at.
        if (Percent != before)
            Gauge.SetProgress(Percent, isUseTween: gameManager.CurInstanceData?.stageStarLevel > 0);
    }

    void IFeature.EnterStage()
    {
        CountQuietly();
        Gauge.HideProgress();
        Gauge.SetStage(gameManager.GetStageIndex());
        Gauge.SetProgress(Percent, isUseTween: false);
    }

    void ITellsState.TellState(JsonObject state) => state["progress"] = Percent;

    void CountQuietly()
    {
        int goals = gameManager.CurStage.StageFlows.Sum(static flow => flow.Progresses.Length);
        Percent = goals == 0 ? 0 : Math.Min(100, MathF.Ceiling(100f * gameManager.StageFlowIndex.Sum() / goals));
        if (gameManager.CurInstanceData is not { } record)
            return;

        // An event whose stars bring this reward is over with it, whatever is still to be built.
        if (gameManager.IsEventStage() && record.isRewardNewStage)
        {
            Preferences.SetBool($"Stage_{gameManager.StageId}_Clear", true);
            Percent = 100;
        }

        record.stageProgress = Percent;
        Preferences.SetFloat($"Stage_{gameManager.StageId}_stageProgress", Percent);
        int next = gameManager.StageId + 1;
        if (record.isRewardNewStage && next < gameManager.StageCount && !Common.Helper.IsStageOpend(next))
            Preferences.SetInt($"Stage_{next}", Revealed);
        gameManager.StageOpenings.MarkIfEarned(next);
        if (record.isRewardNewStage)
            AnalyticsHelper.OpenStage(next);
    }
}
