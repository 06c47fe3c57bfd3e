namespace Brisolo;

/// <summary>Music belongs to a restaurant that serves customers.</summary>
public sealed class StageMusic : IFeature
{
    /// <summary>Off until a counter stands.</summary>
    public bool MayPlay { get; set; }

    /// <summary>Each counter that opens calls this; music that already plays goes on.</summary>
    public void Start()
    {
        MayPlay = true;
        if (!soundManager.BGMIsPlaying)
            soundManager.PlayBGM();
    }

    void IFeature.LeaveStage() => (MayPlay, soundManager.AmbientCount) = (false, 0);
}
