using System.Text.Json.Nodes;
using Brisolo.Content;
using Vantrel.Core;
using Vantrel.Util;

namespace Vantrel.Statics;

/// <summary>
/// Loads the design tables: the versions list names them, in the order in which they are read. A table that is
/// missing or broken costs one line in the log; the game starts with the others.
/// </summary>
public sealed class Helper(IParser parser)
{
    const string VERSION = "versions";
    const string PathFormat = "text{0}statics{1}{2}_{3}";
    const string SEP = "/";

    static Helper? singleton;

    public delegate void LoadingListener(bool isSuccess);

    /// <summary>Clears the tables that an earlier start of the game had read.</summary>
    public static void Init(IParser parser)
    {
        DataBase.Clear();
        singleton = new Helper(parser);
    }

    /// <summary>Returns at once; the listener is called in a later frame, with whether there was a versions list.</summary>
    public static void Load(LoadingListener listener) => App.Coroutine(LoadAndTell(listener));

    public static bool LoadFromResources() => singleton!.LoadTables();

    public static bool LoadData(string fileName, int version, out string loadedString)
    {
        loadedString = ContentFiles.ReadText(PathOf(fileName, version)) ?? "";
        return loadedString.Length > 0;
    }

    static string PathOf(string table, int version) => string.Format(null, PathFormat, SEP, SEP, table, version);

    static async Steps LoadAndTell(LoadingListener listener)
    {
        await Wait.NextFrame;
        listener(LoadFromResources());
    }

    bool LoadTables()
    {
        string path = $"text{SEP}statics{SEP}{VERSION}";
        if (ContentFiles.ReadText(path) is not { } text)
            return false;

        var versions = new JsonObject();
        if (!ContentFiles.TryParse(path, () => versions = JsonNode.Parse(text)!.AsObject()))
            return false;
        foreach ((string table, JsonNode? version) in versions)
        {
            int number = version.CellText().IntValue(0);
            if (LoadData(table, number, out string rows))
                ContentFiles.TryParse(PathOf(table, number), () => parser.ParseStatic(table, rows));
        }

        return true;
    }
}
