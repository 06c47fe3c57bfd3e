namespace Brisolo.Tests.Sound;

/// <summary>What the player can hear just now.</summary>
static class Ears
{
    const float Faintest = 0.1f;

    public static bool HearsGuests => Hears(AudioStorage.Get(AmbientBGMId.Ambient));

    /// <summary>How many pieces of music play at once.</summary>
    public static int Tunes => SoundVoice.Playing.Count(static voice => voice is { Loop: true, Volume: > Faintest }
        && voice.Clip != AudioStorage.Get(AmbientBGMId.Ambient) && voice.Clip != Assets.Get<SoundClip>("Sound/MachineHum"));

    public static bool Hears(BGMId tune) => Hears(AudioStorage.Get(tune));

    public static bool Hears(SoundClip? clip) => SoundVoice.Playing.Any(voice => voice.Clip == clip && voice.Volume > Faintest);
}
