using System.Text.Json.Nodes;
using Brisolo.Scripting;

namespace Brisolo;

/// <summary>Joins <see cref="StarLevelManager"/> to the game, and settles the stars of a stage when it is entered.</summary>
public sealed class StarsFeature : IFeature, ITellsState
{
    bool hasLevelRisen;

    static GameManager Game => Singletons.gameManager;

    static void IFeature.Reset() => StarLevelManager.UnInit();

    void IFeature.Load() => StarLevelManager.Init();

    void IFeature.EnterStage()
    {
        Guard.Try(StarExpCheck);
        StarLevelManager.Set();
    }

    /// <summary>The level-up window that the player missed. The new level and its reward are saved together.</summary>
    void IFeature.OpenStage()
    {
        if (!hasLevelRisen)
            return;
        Game.SaveInstanceData();
        StarLevelManager.StarLevelUpManager.Open(Game.StageId);
    }

    void ITellsState.TellState(JsonObject state)
    {
        state["starLevel"] = Game.CurInstanceData?.stageStarLevel;
        state["starExp"] = Game.CurInstanceData?.stageStarExp;
    }

    /// <summary>
    /// Raises the level as far as the stars reach: a pad gives its stars with the last coin and the level a moment later,
    /// and the player may have left in between. He also gets the difference when a new version gives more stars for what
    /// he has built, or he would never reach the next level.
    /// </summary>
    void StarExpCheck()
    {
        if (Game.CurInstanceData is not { } record)
            return;
        int level = record.stageStarLevel;
        StarLevelManager.AddExp(record.stageId, Math.Max(StarsInGoals() - record.stageStarExp, 0), levelUp: true, isRefreshUI: false, default);
        hasLevelRisen = record.stageStarLevel > level;
    }

    /// <summary>What everything is worth that the reached goals asked for. Several may ask for the same.</summary>
    static int StarsInGoals() => Game.CurStage.StageFlows
        .Zip(Game.StageFlowIndex, static (row, reached) => row.Progresses.Take(reached))
        .SelectMany(static goals => goals)
        .SelectMany(static goal => goal.checkObjects ?? [])
        .Distinct()
        .Sum(static thing => PadOf(thing)?.Stars ?? 0);

    static PaidArea? PadOf(SceneObject thing) => thing.GetInParents<Node>()?.createArea ?? thing.GetInParents<PaidArea>();
}
