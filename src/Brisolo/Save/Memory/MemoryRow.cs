using Vantrel.Util;

namespace Brisolo.Save;

/// <summary>
/// One thing that a restaurant remembers of its stations, in both directions: how it gets into the record and how
/// it comes back. A value belongs to the station at the same place of its zone's list, so every station has one.
/// </summary>
sealed record MemoryRow(Action<GameManager, InstanceSaveData> Keep, Action<GameManager, InstanceSaveData> Restore)
{
    /// <summary>Stations that did not come back as they were. Their saved state stays until a later version can read it.</summary>
    static readonly HashSet<Component> Lost = [];

    /// <summary>In a row of pads: the record's own entry for that pad, made if need be; null for a pad of another row.</summary>
    internal Func<GameManager, InstanceSaveData, PaidArea, Dictionary<ItemType, int>?>? SavedCostOf { get; init; }

    /// <summary>Before a restaurant comes back: the stations of the one before must not be kept.</summary>
    internal static void ForgetLost() => Lost.Clear();

    internal static MemoryRow Each<TThing, TValue>(
        Func<GameManager, IReadOnlyList<TThing>[]> things,
        Func<InstanceSaveData, List<TValue>[]> values,
        Func<TThing, TValue> read,
        Action<TThing, TValue> apply)
        where TThing : Component
        where TValue : new() => new(
        (game, record) => ForEachZone(things(game), values(record), (present, stored) => stored.Refill(ReadAll(present, stored, read))),
        (game, record) => ForEachZone(things(game), values(record), (present, stored) => ApplyAll(present, stored, apply)));

    /// <summary>The same for values that are stored with the station's number.</summary>
    internal static MemoryRow EachNumbered<TThing, TValue>(
        Func<GameManager, IReadOnlyList<TThing>[]> things,
        Func<InstanceSaveData, Dictionary<int, TValue>[]> values,
        Func<TThing, TValue> read,
        Action<TThing, TValue> apply)
        where TThing : Component
        where TValue : new() => new(
        (game, record) => ForEachZone(things(game), values(record), (present, stored) =>
        {
            TValue[] now = ReadAll(present, [.. stored.Values], read);
            stored.Clear();
            for (int number = 0; number < now.Length; number++)
                stored.Add(number, now[number]);
        }),
        (game, record) => ForEachZone(things(game), values(record), (present, stored) => ApplyAll(present, [.. stored.Values], apply)));

    static void ForEachZone<TThing, TValues>(IReadOnlyList<TThing>[] things, TValues[] values, Action<IReadOnlyList<TThing>, TValues> act)
    {
        for (int zone = 0; zone < values.Length; zone++)
            act(things[zone], values[zone]);
    }

    /// <summary>A station that is lost, or throws when it is read, keeps the value that was stored.</summary>
    static TValue[] ReadAll<TThing, TValue>(IReadOnlyList<TThing> things, List<TValue> stored, Func<TThing, TValue> read)
        where TThing : Component
        where TValue : new()
    {
        var now = new TValue[things.Count];
        for (int i = 0; i < now.Length; i++)
        {
            if (Lost.Contains(things[i]) || !Try(things[i], () => now[i] = read(things[i])))
                now[i] = stored.ElementAtOrDefault(i) ?? new TValue();
        }

        return now;
    }

    /// <summary>Stations that were added since the save stay as they are.</summary>
    static void ApplyAll<TThing, TValue>(IReadOnlyList<TThing> things, List<TValue> stored, Action<TThing, TValue> apply)
        where TThing : Component
    {
        for (int i = 0; i < Math.Min(things.Count, stored.Count); i++)
        {
            if (!Try(things[i], () => apply(things[i], stored[i])))
                Lost.Add(things[i]);
        }
    }

    static bool Try(Component thing, Action act)
    {
        try
        {
            act();
            return true;
        }
        catch (Exception failure)
        {
            Log.Error($"{thing.GetType().Name} on {thing.Object.Name} and its save: ", failure);
            return false;
        }
    }
}
