namespace Hearth;

/// <summary>Lets pass what lies around one pitch.</summary>
struct Band
{
    const float HighestShare = 0.16f; // of the sample rate: above it the filter would run away

    float low;
    float middle;

    internal float Pass(float sample, float hertz, float width)
    {
        float step = 2 * MathF.Sin(MathF.PI * Math.Min(hertz / Instrument.Rate, HighestShare));
        low += step * middle;
        middle += step * (sample - low - (width * middle));
        return middle;
    }
}
