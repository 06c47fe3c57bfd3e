namespace Brisolo;

/// <summary>The colour of each stage, and of its progress gauge. The last two stages came after the others.</summary>
public enum ColorId
{
    Stage0,
    Stage1,
    Stage2,
    Stage3,
    Stage4,
    Stage5,
    Stage6,
    Stage7,
    EventStage0,
    Stage0ProgressGauge,
    Stage1ProgressGauge,
    Stage2ProgressGauge,
    Stage3ProgressGauge,
    Stage4ProgressGauge,
    Stage5ProgressGauge,
    Stage6ProgressGauge,
    Stage7ProgressGauge,
    EventStage0ProgressGauge,
    Stage8,
    Stage9,
    Stage8ProgressGauge,
    Stage9ProgressGauge,
    Total,
}
