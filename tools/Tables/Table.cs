using System.Text.Encodings.Web;
using System.Text.Json;

namespace Brisolo.Tables;

/// <summary>A table's text: first the columns with a word on each, then a line for each row.</summary>
public sealed class Table(string name, params (string Column, string Meaning)[] columns)
{
    static readonly JsonSerializerOptions Plain = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    readonly List<string> lines = [Line(columns.Select(column => (column.Column, (object)column.Meaning)))];

    public string FileName => name + "_1.json";

    public string Text => $"[\n{string.Join(",\n", lines)}\n]\n";

    /// <summary>Adds a row; columns beyond the given values stay empty.</summary>
    public void Add(params object[] values) => lines.Add(Line(columns.Zip(values, (column, value) => (column.Column, value))));

    static string Line(IEnumerable<(string Column, object Value)> cells) =>
        $"  {{ {string.Join(", ", cells.Select(cell => $"\"{cell.Column}\": {JsonSerializer.Serialize(cell.Value, Plain)}"))} }}";
}
