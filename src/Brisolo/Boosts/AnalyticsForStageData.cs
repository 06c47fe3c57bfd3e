namespace Brisolo;

/// <summary>Counts how a stage is played.</summary>
public static class AnalyticsForStageData
{
    /// <summary>Seconds since the game was started.</summary>
    public static float PlayTime => (float)Clock.Now;
}
