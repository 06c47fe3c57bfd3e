/// <summary>A recording of some of the game's sounds, mixed as the speaker would.</summary>
sealed class Track(string name, Func<SoundVoice, bool> isOnIt)
{
    readonly Mixer mixer = new();
    readonly List<SoundVoice> voices = [];
    readonly List<float> samples = [];
    readonly float[] moment = new float[2 * Mixer.Rate / Clock.FramesPerSecond];

    /// <summary>Takes up what sounds in this frame.</summary>
    internal void Record()
    {
        voices.Clear();
        foreach (SoundVoice voice in SoundVoice.Playing.Where(isOnIt))
        {
            // The speaker renders a clip beside the game, and would begin it late. Here nobody waits.
            _ = voice.Clip.Samples;
            voices.Add(voice);
        }

        mixer.Follow(voices);
        mixer.Mix(moment);
        samples.AddRange(moment);
    }

    internal void Write(string folder, string title)
    {
        float[] all = [.. samples];
        string file = Path.Join(folder, $"{title}-{name}.wav");
        WaveFile.Write(file, all);
        Console.WriteLine($"{file,-40}{Loudness.Of(all),7:0.0} LUFS   loudest moment{Loudness.OfLoudestMoment(all),7:0.0} LUFS");
    }
}
