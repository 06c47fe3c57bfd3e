using Hearth;

/// <summary>Writes sounds as files that every player can play.</summary>
static class WaveFile
{
    const int BytesPerSample = 2;

    public static void Write(string path, SoundClip clip)
    {
        int bytes = clip.Samples.Length * BytesPerSample;
        using var file = new BinaryWriter(File.Create(path));
        file.Write("RIFF"u8);
        file.Write(36 + bytes);
        file.Write("WAVEfmt "u8);
        file.Write(16);
        file.Write((short)1);
        file.Write((short)clip.Channels);
        file.Write(clip.Rate);
        file.Write(clip.Rate * clip.Channels * BytesPerSample);
        file.Write((short)(clip.Channels * BytesPerSample));
        file.Write((short)(8 * BytesPerSample));
        file.Write("data"u8);
        file.Write(bytes);
        foreach (float sample in clip.Samples)
            file.Write((short)(Math.Clamp(sample, -1, 1) * short.MaxValue));
    }
}
