namespace Hearth;

/// <summary>A voice that sings one vowel: a buzz, coloured by the two hollows of the mouth.</summary>
public sealed class Throat : Instrument
{
    const float Narrowness = 0.12f;

    /// <summary>The deeper hollow in hertz: 300 for "oo", 700 for "ah".</summary>
    public float First { get; init; } = 700;

    /// <summary>The higher one: 800 for "oh", 1900 for "eh".</summary>
    public float Second { get; init; } = 1200;

    protected override void Sound(Span<float> samples, float hertz)
    {
        var first = default(Band);
        var second = default(Band);
        float turn = 0;
        for (int i = 0; i < samples.Length; i++)
        {
            turn = (turn + (hertz / Rate)) % 1;
            float buzz = (turn * 2) - 1;
            samples[i] = Narrowness * (first.Pass(buzz, First, Narrowness) + (0.5f * second.Pass(buzz, Second, Narrowness)));
        }
    }
}
