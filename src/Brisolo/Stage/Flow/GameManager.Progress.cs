namespace Brisolo;

/// <summary>How far the restaurant has come.</summary>
public sealed partial class GameManager
{
    /// <summary>Counts the reached goals again. Whoever has built something calls this.</summary>
    public void StageProgressCheck()
    {
        int goals = CurStage.StageFlows.Sum(flow => flow.Progresses.Length);
        StageProgress = goals == 0 ? 0 : Math.Min(MathF.Ceiling(100f * StageFlowIndex.Sum() / goals), 100);
    }
}
