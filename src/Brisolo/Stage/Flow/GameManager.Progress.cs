namespace Brisolo;

/// <summary>How far the restaurant has come, in percent.</summary>
public sealed partial class GameManager
{
    public float StageProgress { get; set; }

    /// <summary>Counts the reached goals anew. Whoever has built something calls this.</summary>
    public void StageProgressCheck()
    {
        int goals = CurStage.StageFlows.Sum(static flow => flow.Progresses.Length);
        StageProgress = goals == 0 ? 0 : Math.Min(100, MathF.Ceiling(100f * StageFlowIndex.Sum() / goals));
        CurInstanceData?.stageProgress = StageProgress;
    }
}
