using System.Reflection;
using System.Text.Json.Nodes;
using Vantrel.Util;

namespace Vantrel.Statics;

/// <summary>The text of a table, parsed. Parsing takes a third of a start, and tests start the game often: the result is kept.</summary>
sealed class TableText<M>
    where M : Data, new()
{
    static readonly FieldInfo[] Columns = Array.FindAll(
        typeof(M).GetFields(BindingFlags.Public | BindingFlags.Instance),
        static field => field.FieldType.IsValueType || field.FieldType == typeof(string));

    static TableText<M>? last;

    readonly string text;
    readonly object?[][] rows;

    TableText(string text, JsonArray table)
    {
        this.text = text;
        var header = table[0] as JsonObject;
        (HasIds, HasKeys) = (header?.ContainsKey("id") == true, header?.ContainsKey("key") == true);
        rows = [.. table.Skip(1).OfType<JsonObject>().Select(CellsOf)];
    }

    public bool HasIds { get; }

    public bool HasKeys { get; }

    /// <summary>Null for a table without rows. Fails when the text is no JSON.</summary>
    public static TableText<M>? Read(string text)
    {
        if (last?.text == text)
            return last;

        // A column that stands twice in a row makes the table invalid: one of the two values would be lost silently.
        JsonNode? json = JsonNode.Parse(text, documentOptions: new() { AllowDuplicateProperties = false });
        return last = json is JsonArray { Count: > 1 } table ? new TableText<M>(text, table) : null;
    }

    /// <summary>New ones each time: records work out more from their columns, and keep it.</summary>
    public IEnumerable<M> MakeRecords() => rows.Select(static cells =>
    {
        var record = new M();
        for (int i = 0; i < cells.Length; i++)
            Columns[i].SetValue(record, cells[i]);
        return record;
    });

    static object?[] CellsOf(JsonObject row)
    {
        var record = new M();
        row.DecodeTo(ref record);
        return Array.ConvertAll(Columns, column => column.GetValue(record));
    }
}
