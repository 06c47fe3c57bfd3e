using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using Vantrel.Util;

namespace Brisolo.Tests.Save;

/// <summary>Every value in the files of a save, found by looking: a field that is added later is among them by itself.</summary>
sealed partial class StoredValues(Dictionary<string, string> files)
{
    public string[] Names { get; } =
        [.. files.Where(HasValues).SelectMany(file => Leaves(Parse(file)).Select(leaf => Decode(file.Key, file.Key) + leaf.GetPath()))];

    /// <summary>
    /// The files with the chosen values spoiled. A number takes the place of each number inside a text such as
    /// "Money_5;Money_0"; any other JSON takes the place of the whole value.
    /// </summary>
    public Dictionary<string, string> Spoil(Func<int, bool> isChosen, string nonsense)
    {
        Dictionary<string, string> spoiled = new(files);
        int index = 0;
        foreach (KeyValuePair<string, string> file in files.Where(HasValues))
        {
            JsonNode root = Parse(file);
            foreach (JsonNode leaf in Leaves(root).ToArray().Where(_ => isChosen(index++)))
                leaf.ReplaceWith(Spoil(leaf, nonsense));
            spoiled[file.Key] = IsEncoded(file.Key) ? root.ToJsonString().EncodeToBase64() : root.ToJsonString();
        }

        return spoiled;
    }

    static JsonNode? Spoil(JsonNode leaf, string nonsense)
    {
        if (!Number().IsMatch(nonsense) || !leaf.AsValue().TryGetValue(out string? text))
            return JsonNode.Parse(nonsense);
        return Number().IsMatch(text) ? Number().Replace(text, nonsense) : nonsense;
    }

    /// <summary>Of a long list of plain numbers or switches the first stands for all.</summary>
    static IEnumerable<JsonNode> Leaves(JsonNode? node) => node switch
    {
        JsonObject members => members.SelectMany(member => Leaves(member.Value)),
        JsonArray { Count: > 10 } elements when elements[0] is JsonValue => Leaves(elements[0]),
        JsonArray elements => elements.SelectMany(Leaves),
        null => [],
        _ => [node],
    };

    /// <summary>A file that holds a bare text, not JSON, has no values to look for.</summary>
    static bool HasValues(KeyValuePair<string, string> file) => Decode(file.Key, file.Value) is ['{' or '[', ..];

    static JsonNode Parse(KeyValuePair<string, string> file) => JsonNode.Parse(Decode(file.Key, file.Value))!;

    static string Decode(string file, string text) => IsEncoded(file) ? text.DecodeFromBase64() : text;

    static bool IsEncoded(string file) => file != "Preferences";

    [GeneratedRegex(@"(?<![A-Za-z\d]|Zone_)-?\d+(\.\d+)?")]
    private static partial Regex Number();
}
