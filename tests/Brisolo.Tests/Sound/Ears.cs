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

    /// <summary>The short sounds that begin with something that happens and in the seconds after it, in their order.</summary>
    public static List<SoundId> Listen(Action happens, float seconds)
    {
        List<SoundId> heard = [];
        long last = SoundVoice.Playing.Select(static voice => voice.Number).DefaultIfEmpty().Max();
        happens();
        for (double end = Clock.Now + seconds; Clock.Now < end; GameLoop.RunFrame())
        {
            foreach (SoundVoice voice in SoundVoice.Playing.Where(voice => voice is { Loop: false, Volume: > 0 } && voice.Number > last).ToList())
            {
                heard.Add(Enum.GetValues<SoundId>().Single(id => AudioStorage.Get(id) == voice.Clip));
                last = voice.Number;
            }
        }

        return heard;
    }
}
