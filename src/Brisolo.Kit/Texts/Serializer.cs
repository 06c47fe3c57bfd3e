using System.Text.Json;

namespace Vantrel.Util;

/// <summary>A value as one word of text: its JSON in Base64. The reader says which type it is, never the text.</summary>
public static class Serializer
{
    static readonly JsonSerializerOptions WithFields = new() { IncludeFields = true };

    public static string ObjectToStringSerialize<T>(T saveData) => Convert.ToBase64String(JsonSerializer.SerializeToUtf8Bytes(saveData, WithFields));

    public static T? Deserialize<T>(string? text) =>
        string.IsNullOrEmpty(text) ? default : JsonSerializer.Deserialize<T>(Convert.FromBase64String(text), WithFields);
}
