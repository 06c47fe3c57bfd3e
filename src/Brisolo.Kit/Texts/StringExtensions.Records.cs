using System.Collections.Concurrent;
using System.Globalization;
using System.Reflection;
using System.Text;
using System.Text.Json.Nodes;

namespace Vantrel.Util;

/// <summary>Records to JSON and back, field by field under the field's own name.</summary>
public static partial class StringExtensions
{
    static readonly ConcurrentDictionary<Type, FieldInfo[]> Columns = [];

    /// <summary>Writes the fields that are numbers, switches or texts; empty texts are left out.</summary>
    public static JsonObject EncodeToJsonClass(this object record)
    {
        var json = new JsonObject();
        foreach (FieldInfo field in record.GetType().GetFields())
        {
            object? value = field.GetValue(record);
            if (value is bool or int or float or double || (value is string text && !text.IsNullOrEmpty()))
                json[field.Name] = JsonValue.Create(value);
        }

        return json;
    }

    /// <summary>
    /// Fills the record's public fields from a table row. A cell that is missing or reads as nothing sensible
    /// becomes 0, false or an empty text; fields of other kinds stay as they are.
    /// </summary>
    public static bool DecodeTo<T>(this JsonObject? row, ref T target)
        where T : class
    {
        if (row == null)
        {
            Log.Info("Not JsonClass!!!");
            return false;
        }

        foreach (FieldInfo column in Columns.GetOrAdd(target.GetType(), static type => type.GetFields(BindingFlags.Public | BindingFlags.Instance)))
        {
            if (ReadCell(row[column.Name].CellText(), column.FieldType) is { } value)
                column.SetValue(target, value);
        }

        return true;
    }

    /// <summary>The text of a table cell, whether it was written with or without quotes.</summary>
    public static string CellText(this JsonNode? cell) => cell?.ToString() ?? "";

    public static string Obj2String(this object record)
    {
        var text = new StringBuilder($"{record}\n");
        foreach (FieldInfo field in record.GetType().GetFields())
            text.Append(CultureInfo.InvariantCulture, $"{field.Name}:{field.GetValue(record)}\n");
        return text.ToString();
    }

    static object? ReadCell(string text, Type kind)
    {
        if (kind == typeof(string))
            return text;
        if (kind == typeof(int))
            return ToInt(text);
        if (kind == typeof(float))
            return text.FloatValue(0);
        if (kind == typeof(bool))
            return bool.TryParse(text, out bool isSet) ? isSet : text.Length > 0;
        if (kind == typeof(long))
            return long.TryParse(text, CultureInfo.InvariantCulture, out long whole) ? whole : (long)text.DoubleValue(0);
        if (kind.IsEnum)
            return Enum.TryParse(kind, text, out object? member) ? member : Enum.ToObject(kind, ToInt(text));
        return null;
    }

    static int ToInt(string text) => text.IntValue((int)text.FloatValue(0));
}
