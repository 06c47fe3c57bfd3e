/*
 * Tests the collection helpers: shuffles, lookups that cannot fail, a queue with a second
 * entrance, number lists read from text, and a dictionary and a set that are copied to lists for
 * saving. Each test builds its own small data and needs no running game.
 */
using Vantrel.Util;

namespace Brisolo.Tests.Util;

public class CollectionTests
{
    [Fact]
    public void A_shuffle_leaves_the_luck_of_the_game_alone()
    {
        Dice.Seed(7);
        float next = Dice.Value;

        Dice.Seed(7);
        string[] offers = ["a", "b", "c", "d", "e", "f"];
        offers.Shuffle();
        offers.FisherYatesShuffle(seed: 3);

        // The same seed must give the same next number after both shuffles, so neither may draw
        // from Dice. Sorting the offers then shows that none was lost or doubled.
        Assert.Equal(next, Dice.Value);
        Assert.Equal(["a", "b", "c", "d", "e", "f"], offers.Order());
    }

    /// <summary>
    /// For two and three items the outcome is fixed, not random: the first two swap and a third
    /// keeps its place.
    /// </summary>
    [Fact]
    public void Two_always_trade_places_and_the_odd_one_stays_last()
    {
        string[] two = ["a", "b"], three = ["a", "b", "c"];
        two.Shuffle();
        three.Shuffle();

        Assert.Equal(["b", "a"], two);
        Assert.Equal(["b", "a", "c"], three);
    }

    [Fact]
    public void Bad_places_and_missing_lists_are_an_ordinary_no()
    {
        List<int> numbers = [4];
        List<int>? missing = null;

        Assert.False(numbers.TryGetValue(-1, out _));
        // Index 1 is one past the end, and the out value falls back to 0. A missing list is not
        // reported as out of range, so a false from IsOutOfRange does not promise that there is an
        // element.
        Assert.False(numbers.TryGetValue(1, out int value));
        Assert.Equal(0, value);
        Assert.False(missing.TryGetValue(0, out _));
        Assert.False(missing.IsOutOfRange(0));
        Assert.True(numbers.TryGetValue(0, out value));
        Assert.Equal(4, value);
    }

    [Fact]
    public void Whoever_comes_in_at_the_front_is_served_next()
    {
        var queue = new CustomQueue<string>();
        queue.Enqueue("a");
        queue.Enqueue("b");
        queue.EnqueueFront("c");

        Assert.Equal(["c", "a", "b"], Enumerable.Range(0, 3).Select(_ => queue.Dequeue()));
        Assert.Equal("Queue is empty", Assert.Throws<InvalidOperationException>(() => queue.Dequeue()).Message);
    }

    /// <summary>
    /// Empty parts and the word null are left out, but other text that is no number counts as 0, so
    /// five parts give 1, 0 and -3.
    /// </summary>
    [Theory]
    [InlineData("1;;null;x;-3", ';', new[] { 1, 0, -3 })]
    [InlineData("null", ';', new int[0])]
    [InlineData("1;2", '\0', new int[0])]
    public void Lists_of_numbers_are_read_from_texts(string text, char separator, int[] numbers) =>
        Assert.Equal(numbers, text.ToIntList(separator));

    [Fact]
    public void A_dictionary_comes_back_from_its_lists_unless_they_differ_in_length()
    {
        var prices = new SerializableDictionary<int, int> { [1] = 5, [2] = 7 };
        prices.OnBeforeSerialize();
        // Writing twice must rebuild the lists and not lengthen them. Key 3 is added only
        // afterwards, so reading the lists back drops it.
        prices.OnBeforeSerialize();
        prices[3] = 9;
        prices.OnAfterDeserialize();
        Assert.Equal([new(1, 5), new(2, 7)], prices.ToArray());

        prices.keys.Add(3);
        Assert.Contains("3 keys and 2 values", Assert.Throws<InvalidOperationException>(prices.OnAfterDeserialize).Message);
        // A failed read leaves the dictionary empty and not with its former pairs.
        Assert.Empty(prices);
    }

    [Fact]
    public void A_written_set_remembers_members_that_have_left()
    {
        var letters = new SerializableHashSet<char> { 'a', 'b' };
        letters.OnBeforeSerialize();
        letters.Remove('b');
        letters.Add('c');
        // Unlike the dictionary, a second write only adds to the list: b stays in it next to the
        // new c, and reading brings b back into the set.
        letters.OnBeforeSerialize();
        letters.OnAfterDeserialize();

        Assert.Equal(("abc", "abc"), (string.Concat(letters.values), string.Concat(letters.Order())));
    }
}
