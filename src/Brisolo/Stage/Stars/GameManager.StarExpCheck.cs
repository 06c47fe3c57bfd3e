namespace Brisolo;

/// <summary>
/// A new version may give more stars for the same things, and ask for more. Whoever has them already gets the
/// difference, or he would never reach the next land.
/// </summary>
public sealed partial class GameManager
{
    void StarExpCheck()
    {
        if (CurInstanceData is not { } record)
            return;
        int missing = StarsInGoals() - record.stageStarExp;
        if (missing > 0)
            StarLevelManager.AddExp(record.stageId, missing, levelUp: true, isRefreshUI: false, default);
    }

    /// <summary>What everything is worth that the reached goals asked for. Several may ask for the same.</summary>
    int StarsInGoals() => CurStage.StageFlows
        .Zip(StageFlowIndex, static (row, reached) => row.Progresses.Take(reached))
        .SelectMany(static goals => goals)
        .SelectMany(static goal => goal.checkObjects ?? [])
        .Distinct()
        .Sum(static thing => PadOf(thing)?.Stars ?? 0);

    static PaidArea? PadOf(SceneObject thing) => thing.GetInParents<Node>()?.createArea ?? thing.GetInParents<PaidArea>();
}
