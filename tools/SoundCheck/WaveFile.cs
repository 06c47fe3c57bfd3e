/// <summary>Writes stereo sound as a file that every player can play.</summary>
static class WaveFile
{
    const int Channels = 2;
    const int BytesPerSample = 2;

    /// <summary>
    /// Samples lie left, right, left, right: the header promises two channels.
    /// </summary>
    internal static void Write(string path, ReadOnlySpan<float> samples)
    {
        int bytes = samples.Length * BytesPerSample;
        using var file = new BinaryWriter(File.Create(path));
        file.Write("RIFF"u8);
        // This size leaves out the eight bytes up to its own end: a header of 44 minus 8 gives 36.
        file.Write(36 + bytes);
        file.Write("WAVEfmt "u8);
        file.Write(16);
        file.Write((short)1);
        file.Write((short)Channels);
        file.Write(Instrument.Rate);
        file.Write(Instrument.Rate * Channels * BytesPerSample);
        file.Write((short)(Channels * BytesPerSample));
        file.Write((short)(8 * BytesPerSample));
        file.Write("data"u8);
        file.Write(bytes);
        // Without the clamp a loud sample would not fit a short; 1.5 is written as 32767.
        foreach (float sample in samples)
            file.Write((short)(Math.Clamp(sample, -1, 1) * short.MaxValue));
    }
}
