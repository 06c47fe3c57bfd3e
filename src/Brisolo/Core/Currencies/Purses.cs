using System.Globalization;
using System.Text.Json.Nodes;
using Brisolo.Game.Util;

namespace Brisolo;

/// <summary>All purses by money index, and how they lie in their file: {"Money_0":"1500"}.</summary>
public sealed class Purses
{
    public const string FileName = "StageMoneySave";
    const string Member = "Money_";

    readonly SortedDictionary<int, int> amounts = [];

    public bool IsEmpty => amounts.Count == 0;

    public string Text => JsonText.Of(new JsonObject(amounts.Select(Write)));

    public long this[int moneyIndex]
    {
        get => amounts.GetValueOrDefault(moneyIndex);
        set => amounts[moneyIndex] = Amount.Fit(value);
    }

    public bool Has(int moneyIndex) => amounts.ContainsKey(moneyIndex);

    /// <summary>A member that makes no sense is skipped: it must not cost the player the other purses.</summary>
    public void Load()
    {
        amounts.Clear();
        foreach ((string name, string value) in FileIOUtil.LoadMembers(FileName))
        {
            if (!TryRead(name, value, out int moneyIndex, out long amount) || !amounts.TryAdd(moneyIndex, Amount.Fit(amount)))
                Log.Error($"[LoadMoneyFile] There is no purse in \"{name}\": \"{value}\".");
        }
    }

    static KeyValuePair<string, JsonNode?> Write(KeyValuePair<int, int> purse) =>
        new(Member + purse.Key.ToString(CultureInfo.InvariantCulture), purse.Value.ToString(CultureInfo.InvariantCulture));

    static bool TryRead(string name, string value, out int moneyIndex, out long amount)
    {
        amount = 0;
        return int.TryParse(name.Split('_').ElementAtOrDefault(1), CultureInfo.InvariantCulture, out moneyIndex)
            && long.TryParse(value, CultureInfo.InvariantCulture, out amount);
    }
}
