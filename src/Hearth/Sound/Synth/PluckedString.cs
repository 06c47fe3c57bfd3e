namespace Hearth;

/// <summary>A guitar's, ukulele's or double bass's string: a short noise that runs round and round and grows duller each time.</summary>
public sealed class PluckedString : Instrument
{
    const float Level = 0.4f;

    /// <summary>From 0 for a fingernail to 1 for a thumb.</summary>
    public float Softness { get; init; } = 0.5f;

    /// <summary>From 0 for a wire to 1 for a rubber band.</summary>
    public float Dullness { get; init; } = 0.5f;

    protected override void Sound(Span<float> samples, float hertz)
    {
        float dullness = Dullness / 2;
        float length = (Rate / hertz) - (dullness / (1 - dullness)); // Dulling holds the wave back; a shorter string makes up for it.
        int whole = (int)length;
        float rest = length - whole;
        float[] line = Pluck(whole + 1);

        float dull = 0;
        for (int i = 0, at = 0; i < samples.Length; i++)
        {
            int next = at + 1 < line.Length ? at + 1 : 0;
            float heard = line[next] + (rest * (line[at] - line[next]));
            dull = heard + (dullness * (dull - heard));
            samples[i] = heard;
            line[at] = dull;
            at = next;
        }
    }

    float[] Pluck(int length)
    {
        var noise = new Random(length);
        var line = new float[length];
        float soft = 0;
        for (int round = 0; round < 2; round++)
        {
            for (int i = 0; i < length; i++)
            {
                float pluck = round == 0 ? (noise.NextSingle() * 2) - 1 : line[i];
                soft += (1 - (Softness * 0.9f)) * (pluck - soft);
                line[i] = soft;
            }
        }

        // Level by the average, not by the highest peak: the noise is another one for each note.
        float middle = line.Average();
        float average = MathF.Sqrt(line.Average(sample => (sample - middle) * (sample - middle)));
        return Array.ConvertAll(line, sample => Level * (sample - middle) / average);
    }
}
