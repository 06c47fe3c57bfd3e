namespace Brisolo;

/// <summary>Music belongs to a restaurant that serves guests.</summary>
public sealed partial class GameManager
{
    /// <summary>Off until a counter stands.</summary>
    public bool isEnablePlayBGM { get; set; }

    /// <summary>Each counter that opens calls this; the first one finds silence.</summary>
    public void StartMusic()
    {
        isEnablePlayBGM = true;
        if (!Singletons.soundManager.BGMIsPlaying)
            Singletons.soundManager.PlayBGM();
    }
}
