using System.Text.Json.Nodes;
using Brisolo.Scripting;

namespace Brisolo;

/// <summary>Joins <see cref="StarLevelManager"/> to the game, and settles the stars of a stage when it is entered.</summary>
public sealed class StarsFeature : IFeature, ITellsState
{
    static void IFeature.Reset() => StarLevelManager.UnInit();

    void IFeature.Load() => StarLevelManager.Init();

    void IFeature.EnterStage()
    {
        Guard.Try(StarExpCheck);
        StarLevelManager.Set();
    }

    /// <summary>The level-up window that the player missed, or left without an answer. A new level and its reward are saved together.</summary>
    void IFeature.OpenStage()
    {
        if (StarLevelManager.StarLevelUpManager.Open(gameManager.StageId))
            gameManager.SaveInstanceData();
    }

    void IFeature.LeaveStage() => StarLevelManager.StarLevelUpManager.ForgetUntold();

    void ITellsState.TellState(JsonObject state)
    {
        state["starLevel"] = gameManager.CurInstanceData?.stageStarLevel;
        state["starExp"] = gameManager.CurInstanceData?.stageStarExp;
    }

    /// <summary>
    /// Raises the level as far as the stars reach: a pad gives its stars with the last coin and the level a moment later,
    /// and the player may have left in between. He also gets the difference when a new version gives more stars for what
    /// he has built, or he would never reach the next level.
    /// </summary>
    void StarExpCheck()
    {
        if (gameManager.CurInstanceData is not { } record)
            return;
        StarLevelManager.StarLevelUpManager.RecallUntold(record);
        IEnumerable<Progress> reached = gameManager.CurStage.StageFlows
            .Zip(gameManager.StageFlowIndex)
            .SelectMany(static row => row.First.Progresses.Take(row.Second));
        StarLevelManager.RaiseExpTo(record, GoalOwner.StarsIn(reached, gameManager.CurStage));
    }
}
