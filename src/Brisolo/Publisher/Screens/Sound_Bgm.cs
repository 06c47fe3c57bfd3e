namespace Rv;

/// <summary>A tune, and how it is played.</summary>
public sealed record Sound_Bgm(string name, SoundClip? clip, float volume = 1, float pitch = 1, bool loop = true)
{
    public SoundSource AddTo(SceneObject player) =>
        player.Add<SoundSource>(source => (source.Clip, source.Volume, source.Pitch, source.Loop) = (clip, volume, pitch, loop));
}
