using System.Text.Json.Nodes;
using Brisolo.Save;

namespace Brisolo;

/// <summary>
/// Before the restaurants shared a file, each of their values lay in the preferences under a key of its own, at first
/// without zones. A restaurant that the file does not know begins with these; its first save takes their place.
/// </summary>
public sealed partial class InstanceSaveData
{
    const string ZonePrefix = "zone";
    const int FoodsPerStation = 3;

    /// <summary>Values whose names have changed since.</summary>
    static readonly Dictionary<string, string> OldNames = new()
    {
        ["zoneMachinesIngredientCount"] = "coffeeMachinesIngredientCount",
        ["zoneCounterFoodCount"] = "counterItemCount",
        ["zoneHRUpgradeOpenAreaCostCount"] = "hrUpgradeOpenAreaCostCount",
    };

    static readonly string[] KeptByFood = ["packageTableIngredientCount", "counterItemCount"];

    readonly OldKeys oldKeys = new();

    void PrefsLoad()
    {
        foreach (SaveField field in Layout)
        {
            if (FindOld(field.Key) is { } stored)
                field.Read(this, stored);
        }
    }

    JsonNode? FindOld(string key)
    {
        if (!key.StartsWith(ZonePrefix, StringComparison.Ordinal))
            return FindOldText(key);

        string name = OldNames.GetValueOrDefault(key) ?? char.ToLowerInvariant(key[ZonePrefix.Length]) + key[(ZonePrefix.Length + 1)..];
        JsonNode? first = FindOldValue($"{Zone.Zone_1}_{name}") ?? FindOldValue(name);
        JsonNode? second = FindOldValue($"{Zone.Zone_2}_{name}");
        return first == null && second == null ? null : new JsonObject { [nameof(Zone.Zone_1)] = first, [nameof(Zone.Zone_2)] = second };
    }

    JsonNode? FindOldValue(string name)
    {
        if (!KeptByFood.Any(name.EndsWith))
            return FindOldText(name);
        JsonNode?[] foods = [.. Enumerable.Range(1, FoodsPerStation).Select(food => FindOldText(food == 1 ? name : name + food))];
        return foods.All(static stock => stock == null) ? null : new JsonArray(foods);
    }

    // The preferences keep switches as 1 and 0. An empty text is a 0 for numbers, too.
    JsonValue? FindOldText(string name) =>
        oldKeys.TakeText($"Stage_{Key}_{name}") is { } text ? JsonValue.Create(text == "0" ? "" : text) : null;
}
