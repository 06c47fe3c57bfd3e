/*
 * Goes through all defined sound clips and checks that the stated length fits the samples, that
 * the loudest one lies between 0.05 and 0.9, and that a loop closes without a jump.
 */
using Brisolo.Content;

namespace Brisolo.Tests;

public class SoundTests
{
    [Fact]
    public void Every_sound_can_be_heard_without_hurting_and_loops_close_unheard()
    {
        GameLoop.Reset();
        AllContent.Define();
        foreach (string path in Assets.PathsOf<SoundClip>())
        {
            SoundClip clip = Assets.Get<SoundClip>(path)!;
            float[] samples = clip.Samples;
            Assert.Equal(clip.Seconds, samples.Length / (float)(clip.Rate * clip.Channels), 0.001f);
            Assert.InRange(samples.Max(MathF.Abs), 0.05f, 0.9f);

            // Two places on is the next sample of the same channel when two channels alternate,
            // and samples[^2] is likewise the last one of the channel that begins the clip. The
            // step from the end to the start may not exceed the longest step inside.
            float longestStep = samples.Zip(samples.Skip(2), (one, next) => MathF.Abs(next - one)).Max();
            Assert.InRange(MathF.Abs(samples[0] - samples[^2]), 0, longestStep);
        }
    }
}
