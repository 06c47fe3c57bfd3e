namespace Brisolo;

/// <summary>What the restaurant tells whoever listens. Anybody may raise these.</summary>
public sealed class StageEvents : IFeature
{
    /// <summary>The guide shows what to do now; true sends the camera there, too.</summary>
    public Action<bool>? GuideActiveEvent { get; set; }

    /// <summary>What the guide asked for is done, or can't be done now.</summary>
    public Action? GuideInActiveEvent { get; set; }

    /// <summary>The guide goes on to its next step.</summary>
    public Action? GuideNextEvent { get; set; }

    /// <summary>The player has come to another restaurant.</summary>
    public Action? ChangeStageEvent { get; set; }

    /// <summary>Money looks different here.</summary>
    public Action? MoneyObjectChange { get; set; }
}
