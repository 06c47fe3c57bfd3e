using System.Text;
using System.Text.Json.Nodes;

namespace Brisolo.Tables;

/// <summary>Writes a constant for every text of the game, so that code cannot ask for one that nobody wrote.</summary>
public static class TextKeys
{
    public static string FromTable(string table)
    {
        var code = new StringBuilder("""
            namespace Vantrel.Statics;

            /// <summary>The keys of all texts. Made from the table of texts by tools/Tables: add yours there.</summary>
            public static class LocaleKey
            {

            """);
        bool isFirst = true;
        foreach (JsonNode? row in JsonNode.Parse(table)!.AsArray().Skip(1))
        {
            if (row is JsonObject text)
                code.Append($"    public const string {text["key"]} = nameof({text["key"]});\n");
            else
                code.Append($"{(isFirst ? "" : "\n")}    // {row}.\n");
            isFirst = false;
        }

        return code.Append("}\n").ToString();
    }
}
