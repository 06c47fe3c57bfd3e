namespace Brisolo;

/// <summary>What star levels open beyond the restaurant. The buttons themselves are not on the screen yet.</summary>
public sealed partial class GameManager
{
    public bool IsWorldMapOpen { get; private set; }

    public bool IsEventStageUnlocked { get; private set; }

    public void OpenWorldMapButton(bool isLoadReward) => IsWorldMapOpen = true;

    public void ActiveEventStageButton(bool isLoadReward) => IsEventStageUnlocked = true;
}
