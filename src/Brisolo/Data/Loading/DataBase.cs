using Vantrel.Util;

namespace Vantrel.Statics;

/// <summary>
/// All design tables, as they were read at the start. Records are found by id or by key, are shared by everybody
/// who asks, and are never changed. What is not there is null or an empty list.
/// </summary>
public static class DataBase
{
    static readonly Dictionary<Type, OrderedDictionary<int, Data>> object_set_by_id = [];
    static readonly Dictionary<Type, OrderedDictionary<string, Data>> object_set_by_key = [];
    static readonly OrderedDictionary<int, Data> NothingById = [];
    static readonly OrderedDictionary<string, Data> NothingByKey = [];

    public enum TYPE_BY
    {
        ID,
        KEY,
    }

    /// <summary>The tables are thrown away, since the game starts anew. Whoever derived something from them forgets it.</summary>
    public static event Action? Cleared;

    public static bool Initialized { get; private set; }

    public static void SetInitialized() => Initialized = true;

    /// <summary>Reads one table: a list whose first element tells whether rows have an id or a key. Fails when the text is no JSON.</summary>
    public static void Parse<M>(string? jsonString)
        where M : Data, new()
    {
        if (jsonString == null)
            return;
        if (TableText<M>.Read(jsonString) is not { } table)
        {
            Log.Error($"Static - {typeof(M).Name}이 비어있습니다.");
            return;
        }

        OrderedDictionary<int, Data>? byId = table.HasIds ? object_set_by_id.GetOrNew(typeof(M)) : null;
        OrderedDictionary<string, Data>? byKey = table.HasKeys ? object_set_by_key.GetOrNew(typeof(M)) : null;
        foreach (M record in table.MakeRecords())
        {
            if (record.id > 0 && byId != null)
                byId[record.id] = record;
            if (record.key.Length > 0 && byKey != null)
                byKey[record.key] = record;
            record.ParseJson();
        }
    }

    public static M? Get<M>(int id)
        where M : Data => RowsById<M>().GetValueOrDefault(id) as M;

    public static M? Get<M>(string key)
        where M : Data => RowsByKey<M>().GetValueOrDefault(key) as M;

    public static bool ContainsKey<M>(string key)
        where M : Data => RowsByKey<M>().ContainsKey(key);

    /// <summary>Counts the rows that have an id.</summary>
    public static int GetCount<M>()
        where M : Data => RowsById<M>().Count;

    public static int[] GetIds<M>()
        where M : Data => [.. RowsById<M>().Keys];

    public static string[] GetKeys<M>()
        where M : Data => [.. RowsByKey<M>().Keys];

    public static M[] GetValues<M>(TYPE_BY by)
        where M : Data => [.. GetValuesToList<M>(by)];

    public static List<M> GetValuesToList<M>(TYPE_BY by)
        where M : Data => by switch
        {
            TYPE_BY.ID => [.. RowsById<M>().Values.Cast<M>()],
            TYPE_BY.KEY => [.. RowsByKey<M>().Values.Cast<M>()],
            _ => [],
        };

    internal static void Clear()
    {
        Initialized = false;
        object_set_by_id.Clear();
        object_set_by_key.Clear();
        Cleared?.Invoke();
    }

    static OrderedDictionary<int, Data> RowsById<M>() => object_set_by_id.GetValueOrDefault(typeof(M)) ?? NothingById;

    static OrderedDictionary<string, Data> RowsByKey<M>() => object_set_by_key.GetValueOrDefault(typeof(M)) ?? NothingByKey;
}
