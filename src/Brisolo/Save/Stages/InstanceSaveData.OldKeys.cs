using System.Text.Json.Nodes;
using Brisolo.Save;

namespace Brisolo;

/// <summary>
/// When restaurants had only one zone, its values lay in the preferences, each under a key of its own. A restaurant that
/// the file does not know begins with them, and its first save takes their place.
/// </summary>
public sealed partial class InstanceSaveData
{
    const string ZonePrefix = "zone";
    const int FoodsPerStation = 3;

    /// <summary>Values that have got more than the prefix since.</summary>
    static readonly Dictionary<string, string> OldNames = new()
    {
        ["zoneMachinesIngredientCount"] = "coffeeMachinesIngredientCount",
        ["zoneCounterFoodCount"] = "counterItemCount",
        ["zoneHRUpgradeOpenAreaCostCount"] = "hrUpgradeOpenAreaCostCount",
    };

    static readonly string[] KeptByFood = ["packageTableIngredientCount", "counterItemCount"];

    readonly OldKeys oldKeys = new();

    void LoadOldZone()
    {
        foreach (SaveField field in Layout.Where(field => field.Key.StartsWith(ZonePrefix, StringComparison.Ordinal)))
        {
            string name = OldNames.GetValueOrDefault(field.Key) ?? char.ToLowerInvariant(field.Key[ZonePrefix.Length]) + field.Key[(ZonePrefix.Length + 1)..];
            if (FindOld(name) is { } stored)
                field.Read(this, new JsonObject { [nameof(Zone.Zone_1)] = stored });
        }
    }

    JsonNode? FindOld(string name)
    {
        if (!KeptByFood.Contains(name))
            return TakeOld(name);
        JsonNode?[] foods = [.. Enumerable.Range(1, FoodsPerStation).Select(food => TakeOld(food == 1 ? name : name + food))];
        return foods.All(static stock => stock == null) ? null : new JsonArray(foods);
    }

    JsonValue? TakeOld(string name) => oldKeys.TakeText($"Stage_{Key}_{name}") is { } text ? JsonValue.Create(text) : null;
}
