namespace Hearth;

/// <summary>Notes by name: "A4" is the tuning fork's, "Bb3" and "F#5" are black keys. A step of the number is a half-tone.</summary>
public static class Pitch
{
    const int TuningFork = 69;
    const float TuningForkHertz = 440;

    public static int Of(ReadOnlySpan<char> name)
    {
        int letter = name.Length > 1 ? "C D EF G A B".IndexOf(name[0], StringComparison.Ordinal) : -1;
        if (letter < 0 || !int.TryParse(name[^1..], out int octave))
            throw new FormatException($"\"{name}\" is no note.");
        return ((octave + 1) * 12) + letter + Accidentals(name[1..^1]);
    }

    public static float Hertz(float number) => TuningForkHertz * MathF.Pow(2, (number - TuningFork) / 12);

    internal static int Accidentals(ReadOnlySpan<char> signs) => signs.Count('#') - signs.Count('b');
}
