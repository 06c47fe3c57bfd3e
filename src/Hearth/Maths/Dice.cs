namespace Hearth;

/// <summary>All luck in the game. Seeded once, it gives the same game again; its state is one number that can be kept.</summary>
public static class Dice
{
#pragma warning disable RS0030 // The one place where a game without a seed gets its luck.
    public static ulong State { get; set; } = (ulong)Environment.TickCount64;
#pragma warning restore RS0030

    /// <summary>At least 0 and below 1.</summary>
    public static float Value => (Next() >> 40) * (1f / (1 << 24));

    public static void Seed(int seed)
    {
        State = (ulong)seed;
        Next();
    }

    /// <summary>Makes something with luck of its own. The game's luck goes on afterwards as if nothing had been thrown.</summary>
    public static T Apart<T>(int seed, Func<T> make)
    {
        ulong before = State;
        Seed(seed);
        T made = make();
        State = before;
        return made;
    }

    /// <summary>A whole number from <paramref name="from"/> up to, but not including, <paramref name="below"/>.</summary>
    public static int Range(int from, int below) =>
        below <= from ? from : from + (int)(Next() % (ulong)((long)below - from));

    public static float Range(float from, float to) => from + ((to - from) * Value);

    public static T Pick<T>(IReadOnlyList<T> choices) => choices[Range(0, choices.Count)];

    /// <summary>
    /// Picks among things that are found one by one, without a list of them: whenever this is true, the last one found
    /// takes the place of the choice so far.
    /// </summary>
    public static bool IsNextChoice(ref int found) => Range(0, ++found) == 0;

    // SplitMix64: one word of state, good enough for a restaurant.
    static ulong Next()
    {
        State += 0x9E3779B97F4A7C15;
        ulong mixed = State;
        mixed = (mixed ^ (mixed >> 30)) * 0xBF58476D1CE4E5B9;
        mixed = (mixed ^ (mixed >> 27)) * 0x94D049BB133111EB;
        return mixed ^ (mixed >> 31);
    }
}
