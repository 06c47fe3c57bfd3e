namespace Brisolo;

/// <summary>Music belongs to an open restaurant.</summary>
public sealed partial class GameManager
{
    /// <summary>Off while there is no restaurant to play in.</summary>
    public bool isEnablePlayBGM { get; set; }

    void StartMusic()
    {
        isEnablePlayBGM = true;
        Singletons.soundManager.PlayBGM();
    }
}
