/*
 * Checks what SaveFile stores of a plain class and what it makes of a damaged text, using the
 * small classes at the end. Roster and Hand give their numbers a range through Within, and
 * Careless leaves it out. Between writing and reading the folder is restarted, so the values come
 * from the disk.
 */
using Brisolo.Game.Util;
using Brisolo.Save;

namespace Brisolo.Tests.Save;

public sealed class SaveFileTests : IDisposable
{
    readonly SaveFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Fact]
    public void A_feature_finds_what_it_left()
    {
        var file = new SaveFile<Roster>("Roster");
        // This is 2^53 + 1, which a double cannot hold, so it survives only if it is never turned
        // into one.
        file.Value.coins = 9_007_199_254_740_993;
        file.Value.lastDraw = new DateTime(2026, 1, 31, 12, 0, 0);
        file.Value.staff.Add(new Hand { name = "小明", level = 3, zone = Zone.Zone_2 });
        file.Value.pieces[ItemType.Jewel] = [1, 2];
        file.Save();

        folder.Restart();
        Assert.Equivalent(file.Value, new SaveFile<Roster>("Roster").Value, strict: true);
    }

    [Fact]
    public void Nonsense_costs_only_its_own_value_and_one_line_in_the_log()
    {
        FileIOUtil.Save("Roster", """
            {"coins":-7, "lastDraw":"soon", "pieces":{"Jewel":[1e30, "x", 2], "Nothing":[1]},
            "staff":[{"name":null, "level":2147483647, "zone":99}, 5, {"level":[2]}]}
            """);
        folder.Restart();

        Roster found = new SaveFile<Roster>("Roster").Value;
        Assert.Equal((0, default), (found.coins, found.lastDraw));
        // The range holds for each number in the arrays: 1e30 is cut to 50, "x" becomes 0 and 2
        // stays. The key Nothing is dropped.
        Assert.Equal([50, 0, 2], Assert.Single(found.pieces).Value);
        // Level 2147483647 is cut to 10, while [2] gives the default 1. The bare 5 is no Hand and
        // vanishes from the list.
        Assert.Equal([("", 10, Zone.Zone_1), ("", 1, Zone.Zone_1)], found.staff.Select(hand => (hand.name, hand.level, hand.zone)));
        Assert.Single(ErrorLog.Take());
    }

    [Fact]
    public void A_number_without_a_range_is_refused_at_once() =>
        Assert.Contains("count needs its range",
            Assert.Throws<NotSupportedException>(() => new SaveFile<Careless>("Careless")).Message, StringComparison.Ordinal);

    sealed class Roster
    {
        [Within(0, 1e18)]
        public long coins;

        public DateTime lastDraw;
        public readonly List<Hand> staff = [];

        [Within(0, 50)]
        public Dictionary<ItemType, int[]> pieces = [];
    }

    sealed class Hand
    {
        public string name = "";
        public Zone zone = Zone.Zone_1;

        [Within(1, 10)]
        public int level = 1;
    }

    sealed class Careless
    {
        public List<int> count = [];
    }
}
