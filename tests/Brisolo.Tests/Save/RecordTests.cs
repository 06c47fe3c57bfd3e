using System.Collections;
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Brisolo.Tests.Save;

/// <summary>A restaurant's record, value by value: what is missing or misnamed in the file is gone at the next start.</summary>
public class RecordTests
{
    const int StageId = 1;      // the game runs in another, which it writes by itself

    static readonly JsonSerializerOptions WithFields = new() { IncludeFields = true };

    /// <summary>A new value is pinned by its first run, which fails so that it is committed.</summary>
    [Fact]
    public void Every_value_comes_back_from_the_place_in_the_file_where_all_versions_look_for_it()
    {
        Restaurant.Enter();
        JsonObject empty = Store(NewRecord());
        FieldInfo[] values = [.. typeof(InstanceSaveData).GetFields().Where(value => value.Name != nameof(InstanceSaveData.stageId))];
        string[] stored = Array.ConvertAll(values, value =>
        {
            InstanceSaveData record = NewRecord();
            int next = 30;
            value.SetValue(record, Sample(value.FieldType, ref next));
            JsonObject written = Store(record);

            var found = new InstanceSaveData { stageId = StageId };
            found.Load();
            Assert.Equal(value.Name + Text(value.GetValue(record)), value.Name + Text(value.GetValue(found)));
            return $"{value.Name}: {new JsonObject(written.Where(entry => !JsonNode.DeepEquals(entry.Value, empty[entry.Key])).Select(Copy)).ToJsonString()}";
        });

        PinnedLines.Check("Record", stored);
    }

    static InstanceSaveData NewRecord() => new() { stageId = StageId, lastConnectTime = Restaurant.FirstDay };

    static JsonObject Store(InstanceSaveData record)
    {
        record.Save();
        return Singletons.gameManager.StageData[$"{StageId}"]!.AsObject();
    }

    static KeyValuePair<string, JsonNode?> Copy(KeyValuePair<string, JsonNode?> entry) => new(entry.Key, entry.Value?.DeepClone());

    static string Text(object? value) => JsonSerializer.Serialize(value, WithFields);

    /// <summary>Something of that type with two things in each list, and no number twice.</summary>
    static object Sample(Type type, ref int next)
    {
        if (type == typeof(string))
            return $"{next++}";
        if (type == typeof(DateTime))
            return DateTime.SpecifyKind(Restaurant.FirstDay.AddDays(next++), DateTimeKind.Utc);
        if (type.IsEnum)
            return Enum.ToObject(type, next++ % 3);
        if (type.IsPrimitive)
            return Convert.ChangeType(next++, type, null);
        if (type.IsArray)
        {
            var zones = Array.CreateInstance(type.GetElementType()!, 2);
            for (int zone = 0; zone < zones.Length; zone++)
                zones.SetValue(Sample(type.GetElementType()!, ref next), zone);
            return zones;
        }

        object things = Activator.CreateInstance(type)!;
        Type[] kinds = type.GetGenericArguments();
        for (int i = 0; i < 2; i++)
        {
            if (things is IDictionary pairs)
                pairs.Add(Sample(kinds[0], ref next), Sample(kinds[1], ref next));
            else
                ((IList)things).Add(Sample(kinds[0], ref next));
        }

        return things;
    }
}
