namespace Hearth;

/// <summary>A chord by its usual name, such as "Fmaj7", "Bbm6" or "C7sus".</summary>
public sealed class Chord
{
    const int LowestBass = 28;      // E1, the open string of a double bass
    const int LowestOfHand = 55;    // G3: from here up a chord sounds clear

    static readonly Dictionary<string, int[]> Kinds = new()
    {
        [""] = [0, 4, 7],
        ["6"] = [0, 4, 7, 9],
        ["maj7"] = [0, 4, 7, 11],
        ["maj9"] = [0, 4, 7, 11, 14],
        ["7"] = [0, 4, 7, 10],
        ["9"] = [0, 4, 7, 10, 14],
        ["7sus"] = [0, 5, 7, 10],
        ["m"] = [0, 3, 7],
        ["m6"] = [0, 3, 7, 9],
        ["m7"] = [0, 3, 7, 10],
        ["m9"] = [0, 3, 7, 10, 14],
        ["m7b5"] = [0, 3, 6, 10],
        ["dim7"] = [0, 3, 6, 9],
    };

    readonly int root;
    readonly int[] steps;

    public Chord(string name)
    {
        int nameLength = name.Length > 1 && name[1] is '#' or 'b' ? 2 : 1;
        root = Pitch.Of(name[..nameLength] + "0") % 12;
        steps = Kinds.GetValueOrDefault(name[nameLength..]) ?? throw new FormatException($"\"{name}\" is no chord.");
    }

    /// <summary>
    /// The notes as a hand takes them, from the lowest up: all within one octave, so that it hardly moves from chord to
    /// chord. Of five notes the root is left to the bass. Two lowest notes that lie a half-tone apart would growl: then the
    /// lower one is taken an octave higher.
    /// </summary>
    public IEnumerable<int> Hand
    {
        get
        {
            int[] notes = [.. steps.Skip(steps.Length > 4 ? 1 : 0).Select(step => Above(LowestOfHand, step)).Order()];
            return notes[1] - notes[0] == 1 ? [.. notes[1..], notes[0] + 12] : notes;
        }
    }

    /// <summary>A note for the bass: 1 is the root, 3 the third, 5 the fifth, 7 the seventh or sixth, 8 the octave.</summary>
    public int Bass(int degree) => degree == 8
        ? Above(LowestBass, 0) + 12
        : Above(LowestBass, 0) + steps[Math.Min(degree / 2, steps.Length - 1)];

    public bool Has(int pitch) => Array.Exists(steps, step => (root + step - pitch) % 12 == 0);

    int Above(int lowest, int step) => lowest + (((root + step - lowest) % 12) + 12) % 12;
}
