using System.Text.Json.Nodes;
using Brisolo.Content;
using Vantrel.BuildTools;
using Vantrel.Core;
using Vantrel.Util;

namespace Vantrel.Statics;

/// <summary>
/// Loads the design tables: the versions list names them, in the order in which they are read. A table that is
/// missing or broken costs one line in the log; the game starts with the others. A build that names a
/// <see cref="TableServer"/> asks that first.
/// </summary>
public sealed class Helper(IParser parser, string URL)
{
    const string VERSION = "versions";
    const string PathFormat = "text{0}statics{1}{2}_{3}";
    const string SEP = "/";

    static Helper? singleton;

    JsonObject? staticVersionSet;

    public delegate void LoadingListener(bool isSuccess);

    /// <summary>The versions list that was read; empty before that.</summary>
    public static string staticVersions => singleton?.staticVersionSet?.ToJsonString() ?? "";

    /// <summary>Clears the tables that an earlier start of the game had read.</summary>
    public static void Init(IParser parser, string? url = null)
    {
        DataBase.Clear();
        singleton = new Helper(parser, url ?? BuildSetting.FIREBASE_URL + SEP + BuildSetting.CODE);
    }

    /// <summary>Returns at once; the listener is called in a later frame, with whether there was a versions list.</summary>
    public static void Load(LoadingListener listener) => App.Coroutine(singleton!.Co_LoadFromServer(listener));

    public static bool LoadFromResources() => singleton!.LoadShippedTables();

    public static bool LoadData(string fileName, int version, out string loadedString)
    {
        loadedString = ContentFiles.ReadText(PathOf(fileName, version)) ?? "";
        return loadedString.Length > 0;
    }

    internal static string PathOf(string table, int version) => string.Format(null, PathFormat, SEP, SEP, table, version);

    async Steps Co_LoadFromServer(LoadingListener listener)
    {
        await Wait.NextFrame;
        var server = new TableServer(URL);
        if (URL != SEP)
            await server.Fetch();
        if (server.Versions is { } versions)
            ParseTables(versions, server.Downloaded);
        listener(server.Versions != null || LoadShippedTables());
    }

    bool LoadShippedTables()
    {
        string path = $"text{SEP}statics{SEP}{VERSION}";
        var versions = new JsonObject();
        if (ContentFiles.ReadText(path) is not { } text || !ContentFiles.TryParse(path, () => versions = JsonNode.Parse(text)!.AsObject()))
            return false;
        ParseTables(versions, downloaded: []);
        return true;
    }

    void ParseTables(JsonObject versions, Dictionary<string, string> downloaded)
    {
        staticVersionSet = versions;
        foreach ((string table, JsonNode? version) in versions)
        {
            int number = version.CellText().IntValue(0);
            if (downloaded.TryGetValue(table, out string? rows) || LoadData(table, number, out rows))
                ContentFiles.TryParse(PathOf(table, number), () => parser.ParseStatic(table, rows));
        }
    }
}
