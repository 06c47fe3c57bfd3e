using System.Diagnostics;
using Brisolo.Content;

/// <summary>The single sounds of the game, each in a file of its own.</summary>
static class Clips
{
    /// <summary>Renders those whose path contains the text, and tells how long that took and how loud they are.</summary>
    internal static int Write(string folder, string text)
    {
        AllContent.Define();
        string[] paths = [.. Assets.PathsOf<SoundClip>().Where(path => path.Contains(text, StringComparison.Ordinal))];
        if (paths.Length == 0)
        {
            Console.Error.WriteLine($"No sound is called \"{text}\".");
            return 1;
        }

        double total = 0;
        foreach (string path in paths)
        {
            SoundClip clip = Assets.Get<SoundClip>(path)!;
            long begun = Stopwatch.GetTimestamp();
            float[] samples = clip.Samples;
            double milliseconds = Stopwatch.GetElapsedTime(begun).TotalMilliseconds;
            total += milliseconds;
            Console.WriteLine(
                $"{path,-28}{clip.Seconds,7:0.00} s   peak{20 * Math.Log10(samples.Max(MathF.Abs)),6:0.0} dB"
                + $"   average{Loudness.Of(samples),6:0.0} LUFS   loudest{Loudness.OfLoudestMoment(samples),6:0.0} LUFS   rendered in{milliseconds,5:0} ms");
            WaveFile.Write(Path.Join(folder, Path.GetFileName(path) + ".wav"), samples);
        }

        Console.WriteLine($"all in {total:0} ms");
        return 0;
    }
}
