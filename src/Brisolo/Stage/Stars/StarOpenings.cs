namespace Brisolo;

/// <summary>What star levels open beyond the restaurant. The buttons themselves are not on the screen yet.</summary>
public sealed class StarOpenings : IFeature
{
    public bool IsWorldMapOpen { get; private set; }

    public bool IsEventStageUnlocked { get; private set; }

    public void OpenWorldMap() => IsWorldMapOpen = true;

    public void UnlockEventStage() => IsEventStageUnlocked = true;
}
