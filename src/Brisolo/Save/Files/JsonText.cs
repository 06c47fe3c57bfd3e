/*
 * Turns a JSON tree into text by walking it recursively: Of supplies one buffer, Write appends
 * each node to it and calls itself for children, and Quote handles member names and strings.
 * Strings bypass ToJsonString, whose default encoder would turn é into an escape.
 */
using System.Globalization;
using System.Text;
using System.Text.Json.Nodes;

namespace Brisolo.Game.Util;

/// <summary>JSON as all save files hold it: {"key":"value", "list":[ "a", "b" ]}, every letter as it is.</summary>
public static class JsonText
{
    public static string Of(JsonNode? node)
    {
        var text = new StringBuilder(4096);
        Write(text, node);
        return text.ToString();
    }

    static void Write(StringBuilder text, JsonNode? node)
    {
        switch (node)
        {
            case JsonObject members:
                text.Append('{');
                foreach ((string name, JsonNode? value) in members)
                {
                    Quote(text, name);
                    text.Append(':');
                    Write(text, value);
                    text.Append(", ");
                }

                // Each member left ", " behind it, so the last two characters go. An empty object
                // wrote none, and cutting there would eat the brace.
                text.Length -= members.Count > 0 ? 2 : 0;
                text.Append('}');
                break;
            case JsonArray elements:
                text.Append("[ ");
                foreach (JsonNode? element in elements)
                {
                    Write(text, element);
                    text.Append(", ");
                }

                text.Length -= elements.Count > 0 ? 2 : 0;
                text.Append(" ]");
                break;
            case JsonValue value when value.TryGetValue(out string? words):
                Quote(text, words);
                break;
            // Numbers and switches come here, and also JSON null, which the tree holds as a null
            // node.
            default:
                text.Append(node?.ToJsonString() ?? "null");
                break;
        }
    }

    static void Quote(StringBuilder text, string words)
    {
        text.Append('"');
        foreach (char letter in words)
        {
            int special = "\\\"\b\f\n\r\t".IndexOf(letter, StringComparison.Ordinal);
            if (special >= 0)
                text.Append('\\').Append("\\\"bfnrt"[special]);
            else if (letter < ' ')
                text.Append(CultureInfo.InvariantCulture, $"\\u{(int)letter:x4}");
            else
                text.Append(letter);
        }

        text.Append('"');
    }
}
