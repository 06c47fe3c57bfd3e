using System.Text.Json.Nodes;

namespace Brisolo.Save;

/// <summary>One entry of a stage in the save file: its key, and how a record's value is written, read and emptied.</summary>
sealed record SaveField(
    string Key,
    Func<InstanceSaveData, JsonNode> Write,
    Action<InstanceSaveData, JsonNode?> Read,
    Action<InstanceSaveData> Clear,
    SaveField.TextReader[] Texts)
{
    public delegate ref T Place<T>(InstanceSaveData record);

    /// <summary>Reads one text by itself, for saves from before the file. A value that is not kept by zone takes no notice of the zone.</summary>
    public delegate void TextReader(InstanceSaveData record, int zone, string text);

    public static SaveField One<T>(string key, TextForm<T> form, Place<T> place, T empty = default!) => Plain(
        key,
        record => form.Write(place(record)),
        (record, _, text) => place(record) = form.Read(text),
        record => place(record) = empty);

    /// <summary>Stands below its date in the layout. Older versions wrote none: then the date was written here.</summary>
    public static SaveField OffsetOf(string dateKey, Place<DateTime> date) => Plain(
        dateKey + StoredDate.OffsetSuffix,
        record => StoredDate.Offsets.Write(StoredDate.OffsetAt(date(record))),
        (record, _, text) =>
        {
            if (StoredDate.Offsets.TryRead(text, out int offset))
                date(record) = StoredDate.ToUtc(Calendar.ToLocal(date(record)), offset);
        },
        static _ => { });

    public static SaveField Many<T>(string key, JoinedForm<T> form, Func<InstanceSaveData, ICollection<T>> items) => Plain(
        key,
        record => form.Write(items(record)),
        (record, _, text) => form.Read(text, items(record)),
        record => items(record).Clear());

    public static SaveField OneEach(string key, Func<InstanceSaveData, int[]> zones) => ByZone(
        key,
        (record, zone) => TextForms.Count.Write(zones(record)[zone]),
        (record, zone, text) => zones(record)[zone] = TextForms.Count.Read(text),
        record => Array.Clear(zones(record)));

    public static SaveField ManyEach<T>(string key, JoinedForm<T> form, Func<InstanceSaveData, ICollection<T>[]> zones) =>
        ManyEach(key, (_, _) => form, zones);

    /// <summary>With a form that depends on the record, and on the zone, read so far.</summary>
    public static SaveField ManyEach<T>(
        string key, Func<InstanceSaveData, int, JoinedForm<T>> form, Func<InstanceSaveData, ICollection<T>[]> zones) => ByZone(
        key,
        (record, zone) => form(record, zone).Write(zones(record)[zone]),
        (record, zone, text) => form(record, zone).Read(text, zones(record)[zone]),
        record => Array.ForEach(zones(record), items => items.Clear()));

    /// <summary>Three lists for each zone: a station's stock of its first, second and third food.</summary>
    public static SaveField ThreeEach(string key, params Func<InstanceSaveData, List<int>[]>[] foods) => new(
        key,
        record => Each(zone => new JsonArray([.. foods.Select(food => (JsonNode)JoinedForms.Ints.Write(food(record)[zone]))])),
        (record, stored) => ForEach(stored, (zone, value) =>
        {
            for (int i = 0; i < foods.Length; i++)
                JoinedForms.Ints.Read(TextOf(As<JsonArray>(value)?.ElementAtOrDefault(i)), foods[i](record)[zone]);
        }),
        record => Array.ForEach(foods, food => Array.ForEach(food(record), items => items.Clear())),
        Array.ConvertAll<Func<InstanceSaveData, List<int>[]>, TextReader>(
            foods, food => (record, zone, text) => JoinedForms.Ints.Read(text, food(record)[zone])));

    /// <summary>Without an entry in the file nothing is read, where an empty entry would read as one empty piece.</summary>
    public SaveField EmptyWhenMissing() => this with
    {
        Read = (record, stored) =>
        {
            if (stored == null)
                Clear(record);
            else
                Read(record, stored);
        },
    };

    public SaveField WrittenWhenEmptyAs(string text) => this with
    {
        Write = record => Write(record) is var value && TextOf(value).Length > 0 ? value : text,
    };

    static SaveField Plain(string key, Func<InstanceSaveData, JsonNode> write, TextReader read, Action<InstanceSaveData> clear) =>
        new(key, write, (record, stored) => read(record, 0, TextOf(stored)), clear, [read]);

    static SaveField ByZone(string key, Func<InstanceSaveData, int, JsonNode> write, TextReader read, Action<InstanceSaveData> clear) => new(
        key,
        record => Each(zone => write(record, zone)),
        (record, stored) => ForEach(stored, (zone, value) => read(record, zone, TextOf(value))),
        clear,
        [read]);

    /// <summary>A missing value, or one of another kind, counts as an empty text.</summary>
    static string TextOf(JsonNode? stored) => As<JsonValue>(stored)?.ToString() ?? "";

    static T? As<T>(JsonNode? stored)
        where T : JsonNode
    {
        if (stored is not (null or T))
            Repairs.Unreadable(stored.ToJsonString());
        return stored as T;
    }

    static JsonObject Each(Func<int, JsonNode> write) => new() { [nameof(Zone.Zone_1)] = write(0), [nameof(Zone.Zone_2)] = write(1) };

    static void ForEach(JsonNode? stored, Action<int, JsonNode?> read)
    {
        JsonObject? zones = As<JsonObject>(stored);
        read(0, zones?[nameof(Zone.Zone_1)]);
        read(1, zones?[nameof(Zone.Zone_2)]);
    }
}
