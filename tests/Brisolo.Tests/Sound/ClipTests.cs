using Brisolo.Content;

namespace Brisolo.Tests.Sound;

public class ClipTests
{
    const float Short = 5; // seconds: long tunes are read here, but only tools/sounds plays them through

    [Fact]
    public void Every_sound_can_be_heard_without_hurting()
    {
        GameLoop.Reset();
        AllContent.Define();
        foreach (string path in Assets.PathsOf<SoundClip>().Where(static path => !path.StartsWith("Test/", StringComparison.Ordinal)))
        {
            SoundClip clip = Assets.Get<SoundClip>(path)!;
            if (clip.Seconds > Short)
                continue;
            Assert.Equal(clip.Seconds, clip.Samples.Length / (float)(clip.Rate * clip.Channels), 0.001f);
            Assert.InRange(clip.Samples.Max(MathF.Abs), 0.05f, 0.9f);
        }
    }
}
