namespace Brisolo;

/// <summary>What star levels open beyond the restaurant. The buttons themselves are not on the screen yet.</summary>
public sealed class StarOpenings : IFeature
{
    public bool IsEventStageUnlocked { get; private set; }

    public void UnlockEventStage() => IsEventStageUnlocked = true;
}
