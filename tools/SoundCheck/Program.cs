// Renders every sound of the game into a folder of WAV files and prints how long that took and how loud each is.
// usage: tools/sounds FOLDER [TEXT]
using System.Diagnostics;
using Brisolo.Content;
using Hearth;

if (args is not [var folder, ..])
{
    Console.Error.WriteLine("usage: tools/sounds FOLDER [TEXT]");
    return 2;
}

AllContent.Define();
string text = args.ElementAtOrDefault(1) ?? "";
string[] paths = [.. Assets.PathsOf<SoundClip>().Where(path => path.Contains(text, StringComparison.Ordinal))];
if (paths.Length == 0)
{
    Console.Error.WriteLine($"No sound is called \"{text}\".");
    return 1;
}

Directory.CreateDirectory(folder);
double total = 0;
foreach (string path in paths)
{
    SoundClip clip = Assets.Get<SoundClip>(path)!;
    long begun = Stopwatch.GetTimestamp();
    float[] samples = clip.Samples;
    double milliseconds = Stopwatch.GetElapsedTime(begun).TotalMilliseconds;
    total += milliseconds;

    float peak = samples.Max(MathF.Abs);
    double average = Math.Sqrt(samples.Average(sample => (double)sample * sample));
    Console.WriteLine(
        $"{path,-24} {clip.Seconds,6:0.00} s  peak {Decibels(peak),6:0.0} dB  average {Decibels(average),6:0.0} dB  rendered in {milliseconds,5:0} ms");
    WaveFile.Write(Path.Join(folder, Path.GetFileName(path) + ".wav"), clip);
}

Console.WriteLine($"all in {total:0} ms");
return 0;

static double Decibels(double level) => 20 * Math.Log10(level);
