/*
 * Adds reverberation to samples in place. Each sample feeds four delay lines side by side, whose
 * sum then passes through two more in turn. The lines keep their contents between calls, so a room
 * used again still rings with what it heard before.
 */
namespace Hearth;

/// <summary>The echoes of a small room: four that go round, blurred by two that smear them.</summary>
sealed class Room
{
    const float Dullness = 0.35f;
    const float Smearing = 0.5f;
    const float WarmUp = 4; // seconds after which a loop's end has reached its beginning

    readonly Echo[] walls;
    readonly Echo[] smears;

    internal Room(float ringing, int widening)
    {
        // After the ringing time a wave has, dulling aside, fallen to a thousandth: for one
        // second, each round of 1116 samples keeps about 0.84.
        walls = [.. new[] { 1116, 1188, 1277, 1356 }.Select(length =>
            new Echo(length + widening, MathF.Pow(0.001f, length / (ringing * Instrument.Rate))))];
        smears = [new Echo(556 + widening, Smearing), new Echo(225 + widening, Smearing)];
    }

    internal void AddTo(float[] samples, float share, bool isLoop)
    {
        if (isLoop)
        {
            // These answers are dropped; the pass only fills the lines, and must run while the
            // loop's end is still dry.
            for (int i = Math.Max(0, samples.Length - (int)(WarmUp * Instrument.Rate)); i < samples.Length; i++)
                Answer(samples[i]);
        }

        for (int i = 0; i < samples.Length; i++)
            samples[i] += share * Answer(samples[i]);
    }

    float Answer(float sample)
    {
        float answer = 0;
        foreach (Echo wall in walls)
            answer += wall.Reflect(sample);
        foreach (Echo smear in smears)
            answer = smear.Smear(answer);
        return answer / walls.Length;
    }

    sealed class Echo(int length, float strength)
    {
        readonly float[] line = new float[length];
        int at;
        float dull;

        internal float Reflect(float sample)
        {
            float heard = line[at];
            // Only what goes round again is dulled, so high notes die away sooner.
            dull = heard + (Dullness * (dull - heard));
            Put(sample + (strength * dull));
            return heard;
        }

        internal float Smear(float sample)
        {
            float heard = line[at];
            Put(sample + (strength * heard));
            return heard - (strength * sample);
        }

        void Put(float sample)
        {
            line[at] = sample;
            at = at + 1 < line.Length ? at + 1 : 0;
        }
    }
}
