using Brisolo.Content;

namespace Brisolo.Tests.Sound;

public class ClipTests
{
    const float Short = 5; // seconds: long tunes are read here, but only tools/sounds plays them through
    const int OneFiftieth = 2 * Instrument.Rate / 50; // samples over which every short sound is faded out, even one that is cut off
    const float Inaudible = 0.03f;

    [Fact]
    public void Every_sound_can_be_heard_without_hurting_and_rings_out()
    {
        GameLoop.Reset();
        AllContent.Define();
        foreach (string path in Assets.PathsOf<SoundClip>().Where(static path => !path.StartsWith("Test/", StringComparison.Ordinal)))
        {
            SoundClip clip = Assets.Get<SoundClip>(path)!;
            if (clip.Seconds > Short)
                continue;
            float loudest = clip.Samples.Max(MathF.Abs);
            Assert.Equal(clip.Seconds, clip.Samples.Length / (float)(clip.Rate * clip.Channels), 0.001f);
            Assert.InRange(loudest, 0.05f, 0.9f);
            if (path != "Sound/MachineHum")
                Assert.InRange(clip.Samples[^(2 * OneFiftieth)..^OneFiftieth].Max(MathF.Abs) / loudest, 0, Inaudible);
        }
    }
}
