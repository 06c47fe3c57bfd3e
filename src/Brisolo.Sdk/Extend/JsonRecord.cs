using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Zt.Extend;

/// <summary>Plain data that crosses the bridge as JSON, field by field. A field that the text lacks keeps its default.</summary>
public abstract class JsonRecord
{
    static readonly JsonSerializerOptions Form = new() { IncludeFields = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <summary>A blank text gives a record of defaults, and so does a broken one.</summary>
    public static T Read<T>(string? json)
        where T : JsonRecord, new() => Parse<T>(json) ?? new T();

    /// <summary>Null when the text is no JSON object.</summary>
    public static JsonObject? ReadObject(string? json) => Parse<JsonObject>(json);

    /// <summary>Null when the text is no JSON.</summary>
    public static JsonNode? ReadNode(string? json) => Parse<JsonNode>(json);

    public static string Write(object value) => JsonSerializer.Serialize(value, value.GetType(), Form);

    public sealed override string ToString() => Write(this);

    static T? Parse<T>(string? json)
        where T : class
    {
        try
        {
            return string.IsNullOrWhiteSpace(json) ? null : JsonSerializer.Deserialize<T>(json, Form);
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
