namespace Brisolo;

/// <summary>Music belongs to an open restaurant: it begins with the first counter.</summary>
public sealed partial class GameManager
{
    /// <summary>Off while there is no restaurant to play in.</summary>
    public bool isEnablePlayBGM { get; set; }

    /// <summary>A counter has opened. While the restaurant is being put up nobody hears it yet.</summary>
    public void StartMusic()
    {
        isEnablePlayBGM = true;
        if (!isLoading && !Singletons.soundManager.BGMIsPlaying)
            Singletons.soundManager.PlayBGM();
    }
}
