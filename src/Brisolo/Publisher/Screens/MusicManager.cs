namespace Rv;

/// <summary>Plays one tune on a screen of the publisher's, where the game's own sound is not there yet.</summary>
public sealed class MusicManager : Component
{
    public Sound_Bgm sounds_Bgm = new("", null);

    SoundSource source = null!;

    public static MusicManager? Instance { get => field.OrNull(); private set; }

    public bool IsMusicEnabled { get; set; }

    public void MusicEnabled(bool on)
    {
        IsMusicEnabled = on;
        if (!on)
            source.Stop();
        else if (!source.IsPlaying)
            source.Play();
    }

    protected override void OnWake() => (Instance, source) = (this, sounds_Bgm.AddTo(Object));

    protected override void OnStart() => MusicEnabled(IsMusicEnabled);
}
