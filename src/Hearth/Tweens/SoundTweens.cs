namespace Hearth;

/// <summary>Sounds that swell and die away.</summary>
public static class SoundTweens
{
    /// <summary>The id of all fades.</summary>
    public const string FadeId = "Fade";

    static readonly TweenChannel Volume = TweenChannel.Of<SoundSource>(source => source.Volume, (source, value) => source.Volume = value);

    static readonly TweenChannel LastVolume = TweenChannel.Of<SoundSource>(source => source.Volume, (source, value) =>
    {
        source.Volume = value;
        if (value <= 0)
            source.Stop();
    });

    /// <summary>Brings a source to a volume, in place of any other fade and in real time: fades go on while the game is paused.</summary>
    public static Tween FadeTo(this SoundSource source, float volume, float seconds) => Fade(source, Volume, volume, seconds);

    /// <summary>Once it is silent, the source stops.</summary>
    public static Tween FadeOut(this SoundSource source, float seconds) => Fade(source, LastVolume, 0, seconds);

    static Tween Fade(SoundSource source, TweenChannel channel, float volume, float seconds)
    {
        Tweens.Kill(source);
        return new Tween(TweenRuns.Begin(source, source, channel, new Vector4(volume, 0, 0, 0), seconds)).RealTime().Id(FadeId);
    }
}
