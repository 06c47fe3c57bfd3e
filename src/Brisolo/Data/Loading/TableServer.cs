using System.Text.Json;
using System.Text.Json.Nodes;
using Brisolo.Content;
using Vantrel.Util;
using Zt;

namespace Vantrel.Statics;

/// <summary>
/// A server that names the versions of the design tables, and has those that did not ship with the game. Its tables fit
/// only one another, so either all of them are taken or none.
/// </summary>
sealed class TableServer(string url)
{
    const string VersionsFile = "versions.txt";

    static readonly TimeSpan LongestWaitForList = TimeSpan.FromSeconds(15);

    /// <summary>Null unless the list and every table on it could be had.</summary>
    internal JsonObject? Versions { get; private set; }

    /// <summary>The tables that did not ship in the version that the list names.</summary>
    internal Dictionary<string, string> Downloaded { get; } = [];

    internal async Steps Fetch()
    {
        var list = WebRequest.Get($"{url}/versions.json", LongestWaitForList);
        await Wait.Until(() => list.IsDone);

        // The names become parts of paths and addresses.
        if (Read(list) is not JsonObject { Count: > 0 } versions || !versions.All(static entry => entry.Key.All(char.IsAsciiLetterOrDigit)))
            return;
        Guard.Try(() => Storage.WriteBytes(VersionsFile, list.Bytes), VersionsFile);
        Log.Info($"path {Storage.PathOf(VersionsFile)}");

        foreach ((string table, JsonNode? version) in versions)
        {
            if (File.Exists(ContentFiles.FileOf(Helper.PathOf(table, version.CellText().IntValue(0)))))
                continue;
            var rows = WebRequest.Get($"{url}/{table}/data.json");
            await Wait.Until(() => rows.IsDone);
            if (Read(rows) is not JsonArray { Count: > 1 })
            {
                Log.Warning($"The server has no table {table}: the game starts with its own tables.");
                return;
            }

            Downloaded[table] = rows.Text;
        }

        Versions = versions;
    }

    static JsonNode? Read(WebRequest answer)
    {
        try
        {
            return answer.Error == null ? JsonNode.Parse(answer.Text, documentOptions: new() { AllowDuplicateProperties = false }) : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
