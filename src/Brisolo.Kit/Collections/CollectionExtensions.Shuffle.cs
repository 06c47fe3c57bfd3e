namespace Vantrel.Util;

/// <summary>Shuffling. The state of <see cref="Dice"/> is restored afterwards, so a shuffle never changes later random numbers.</summary>
public static partial class CollectionExtensions
{
    const int ShufflePasses = 5;

    /// <summary>
    /// Trades places between the first and the second half of the list, again and again. Good enough for a hand of
    /// offers; of an odd number the last one stays where it is.
    /// </summary>
    public static void Shuffle<T>(this IList<T> list, int? seed = null) => DrawApart(list, seed, () =>
    {
        int half = list.Count / 2;
        for (int pass = 0; pass < ShufflePasses; pass++)
        {
            for (int i = 0; i < half; i++)
                Swap(list, i, half + Dice.Range(0, half));
        }
    });

    public static void FisherYatesShuffle<T>(this IList<T> list, int? seed = null) => DrawApart(list, seed, () =>
    {
        for (int left = list.Count; left > 1; left--)
        {
            int last = left - 1;
            int drawn = Dice.Range(0, left);
            if (drawn == last)
                drawn = last % 2 == 0 ? last - 1 : last;
            Swap(list, drawn, last);
        }
    });

    static void DrawApart<T>(IList<T> list, int? seed, Action shuffle)
    {
        if (list.Count < 2 || (list.IsReadOnly && list is not T[]))
            return;
        ulong stateBefore = Dice.State;
        Dice.Seed(seed ?? (int)Calendar.UtcNow.Ticks);
        shuffle();
        Dice.State = stateBefore;
    }

    static void Swap<T>(IList<T> list, int one, int other) => (list[one], list[other]) = (list[other], list[one]);
}
