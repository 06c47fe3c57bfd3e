using System.Globalization;
using System.Text.Json.Nodes;
using Brisolo.Game.Util;

namespace Brisolo;

/// <summary>All purses by money index, and how they lie in their file: {"Money_0":"1500"}.</summary>
public sealed class Purses
{
    public const string FileName = "StageMoneySave";
    const string Member = "Money_";

    SortedDictionary<int, int> amounts = [];

    public bool IsEmpty => amounts.Count == 0;

    public string Text => JsonText.Of(new JsonObject(amounts.Select(Write)));

    public long this[int moneyIndex]
    {
        get => amounts.GetValueOrDefault(moneyIndex);
        set => amounts[moneyIndex] = Amount.Fit(value);
    }

    /// <summary>How much more fits into a purse.</summary>
    public long RoomIn(int moneyIndex) => int.MaxValue - this[moneyIndex];

    public bool Has(int moneyIndex) => amounts.ContainsKey(moneyIndex);

    public void Load() => amounts = FileIOUtil.Load(FileName, Parse) ?? [];

    /// <summary>A member that makes no sense is skipped: it must not cost the player the other purses.</summary>
    static SortedDictionary<int, int> Parse(string text)
    {
        SortedDictionary<int, int> read = [];
        foreach ((string name, string value) in FileIOUtil.MembersOf(text))
        {
            if (!int.TryParse(name.Split('_').ElementAtOrDefault(1), CultureInfo.InvariantCulture, out int moneyIndex)
                || !read.TryAdd(moneyIndex, Amount.Read(name, value)))
                Repairs.Unreadable(value, name);
        }

        return read;
    }

    static KeyValuePair<string, JsonNode?> Write(KeyValuePair<int, int> purse) =>
        new(Member + purse.Key.ToString(CultureInfo.InvariantCulture), purse.Value.ToString(CultureInfo.InvariantCulture));
}
