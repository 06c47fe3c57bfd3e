namespace Brisolo;

/// <summary>How far the restaurant has come, in percent.</summary>
public sealed partial class GameManager
{
    const int Revealed = 0;             // on the map, but not opened yet

    public float StageProgress { get; set; }

    /// <summary>Counts the reached goals anew. Whoever has built something calls this.</summary>
    public void StageProgressCheck()
    {
        int goals = CurStage.StageFlows.Sum(static flow => flow.Progresses.Length);
        StageProgress = goals == 0 ? 0 : Math.Min(100, MathF.Ceiling(100f * StageFlowIndex.Sum() / goals));
        if (CurInstanceData is not { } record)
            return;

        // An event is over when its last star is won, whatever is still to be built.
        if (IsEventStage() && record.isRewardNewStage)
        {
            Preferences.SetBool($"Stage_{StageId}_Clear", true);
            StageProgress = 100;
        }

        record.stageProgress = StageProgress;
        Preferences.SetFloat($"Stage_{StageId}_stageProgress", StageProgress);
        int next = StageId + 1;
        if (record.isRewardNewStage && next < StageCount && !Common.Helper.IsStageOpend(next))
            Preferences.SetInt($"Stage_{next}", Revealed);
    }
}
