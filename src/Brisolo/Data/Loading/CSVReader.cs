using System.Globalization;
using System.Text.RegularExpressions;
using Brisolo.Content;

namespace Brisolo;

/// <summary>Reads a spreadsheet's export: a row is its cells by column name, each an int, a float or its text, quotes and all.</summary>
public static partial class CSVReader
{
    [GeneratedRegex(""",(?=(?:[^"]*"[^"]*")*(?![^"]*"))""")]
    private static partial Regex CommaOutsideQuotes { get; }

    [GeneratedRegex(@"\r\n|\n\r|\n|\r")]
    private static partial Regex LineBreak { get; }

    public static List<Dictionary<string, object>> Read(string resourcePath) =>
        Read(new StringReader(ContentFiles.ReadFile(resourcePath + ".csv") ?? ""));

    /// <summary>The first line names the columns. A line whose first cell is empty is no row.</summary>
    public static List<Dictionary<string, object>> Read(TextReader text)
    {
        string[][] lines = [.. LineBreak.Split(text.ReadToEnd()).Select(static line => CommaOutsideQuotes.Split(line))];
        return [.. lines.Skip(1).Where(static cells => cells[0].Length > 0).Select(cells => RowOf(lines[0], cells))];
    }

    static Dictionary<string, object> RowOf(string[] columns, string[] cells)
    {
        Dictionary<string, object> row = [];
        foreach ((string column, string cell) in columns.Zip(cells))
            row[column] = ValueOf(cell);
        return row;
    }

    static object ValueOf(string cell) =>
        int.TryParse(cell, CultureInfo.InvariantCulture, out int whole) ? whole
        : float.TryParse(cell, NumberStyles.Float, CultureInfo.InvariantCulture, out float number) ? number
        : cell;
}
