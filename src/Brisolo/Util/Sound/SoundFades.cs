namespace Brisolo;

/// <summary>Sounds that swell and die away.</summary>
static class SoundFades
{
    /// <summary>Brings a source to a volume, in real time: fades go on while the game is paused.</summary>
    internal static Tween FadeTo(this SoundSource source, float volume, float seconds)
    {
        Tweens.Kill(source);
        return Tweens.Float(source.Volume, volume, seconds, value => source.Volume = value).For(source).RealTime();
    }

    internal static void FadeOut(this SoundSource source, float seconds) => source.FadeTo(0, seconds).OnDone(source.Stop);
}
