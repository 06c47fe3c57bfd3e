/*
 * Compares the names used in tables and source code with what really exists, and gives one text
 * for each mismatch. Each internal method is a check of its own, and an empty result means that it
 * found nothing. They are lazy and mostly read DataBase, so the tables must be loaded before a
 * result is enumerated. UnknownColumns parses the JSON itself, because a column without a field
 * leaves no trace in a record, and MissingInCode searches the source files on disk.
 */
using System.Runtime.CompilerServices;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using Brisolo.Content;
using Vantrel.Statics;

namespace Brisolo.Tests.Data;

/// <summary>Looks for everything that tables and code name, and lists what is not there.</summary>
static class ContentCheck
{
    /// <summary>
    /// The one column that may stand in a table without a field in its record. If no record type
    /// has the table's name, all its other columns are reported.
    /// </summary>
    const string Remark = "note";

    /// <summary>
    /// The first group of each pattern is the name that its check is asked about: "Door".Locale(
    /// asks for the text Door. Only names written out in full match, so one put together at run
    /// time goes unchecked. Stage object names are looked up among those of stage 0.
    /// </summary>
    static readonly (Regex Pattern, Func<string, bool> Exists)[] NamedInCode =
    [
        (new(@"""(\w+)""\.Locale\("), HasText),
        (new(@"\.Localize\(""(\w+)"""), HasText),
        (new(@"_localeKey = ""(\w+)"""), HasText),
        (new(@"StageObjectKeys\.Of\([^""]*""(\w+)""\)"), name => StageObjectKeys.NamesIn(0).Contains(name)),
        (new(@"Assets\.Get<Picture>\(""([^""]+)""\)"), Assets.Has<Picture>),
        (new(@"Assets\.Get<Mesh>\(""([^""]+)""\)"), Assets.Has<Mesh>),
        (new(@"Assets\.Get<SoundClip>\(""([^""]+)""\)"), Assets.Has<SoundClip>),
        (new(@"<sprite=([^>{]+)>"), Assets.Has<Picture>),
    ];

    /// <summary>Columns that no record reads are most likely misspelt.</summary>
    internal static IEnumerable<string> UnknownColumns() =>
        from table in JsonNode.Parse(ContentFiles.ReadText("text/statics/versions")!)!.AsObject()
        let record = typeof(StageData).Assembly.GetType("Vantrel.Statics." + table.Key)
        from column in Rows(table.Key, (int)table.Value!).SelectMany(row => row.Select(cell => cell.Key)).Distinct()
        where column != Remark && record?.GetField(column) == null
        select $"{table.Key}.{column}";

    /// <summary>Stage objects without a row, without prices, or with groups that hold nothing.</summary>
    internal static IEnumerable<string> MissingStageObjects()
    {
        foreach (int stageId in DataBase.GetValues<StageData>(DataBase.TYPE_BY.ID).Select(stage => stage.stage_id))
        {
            foreach (string key in StageObjectKeys.NamesIn(stageId).Select(name => StageObjectKeys.Of(stageId, name)))
            {
                // One text at most for each object, as the later checks need the row. Price levels
                // must count up from 0 in order: 0, 1, 2 passes, while 0, 2 or 1, 0 does not. An
                // ability group of 0 stands for none and may be empty.
                if (DataBase.Get<StageObjectData>(key) is not { } row)
                    yield return key;
                else if (row.CostDataList.Count == 0
                    || !row.CostDataList.Select(cost => cost.level).SequenceEqual(Enumerable.Range(0, row.CostDataList.Count)))
                    yield return $"{key}: prices of group {row.cost_group_id}";
                else if (GroupsOf(row).Zip(row.AbilityDataList).Any(pair => pair.First > 0 && pair.Second.Count == 0))
                    yield return $"{key}: abilities";
            }
        }
    }

    /// <summary>
    /// Checks three things for each stage: that its name has a text, that the stage objects it
    /// lists have rows, and that its food numbers are members of the enum.
    /// </summary>
    internal static IEnumerable<string> MissingOnMenus() =>
        from stage in DataBase.GetValues<StageData>(DataBase.TYPE_BY.ID)
        from text in new[] { stage.stage_name }.Where(text => !HasText(text))
            .Concat(KeysOf(stage).Where(key => !DataBase.ContainsKey<StageObjectData>(key)))
            .Concat(stage.FoodType.Values.Where(food => !Enum.IsDefined(food)).Select(food => $"food {food}"))
        select $"stage {stage.stage_id}: {text}";

    /// <summary>Texts that lack a language, or whose gaps differ from one to the other.</summary>
    internal static IEnumerable<string> UnfinishedTexts() =>
        from text in DataBase.GetValues<Locale>(DataBase.TYPE_BY.KEY)
        where text.zh_trad.Length == 0 || text.en.Length == 0 || !GapsOf(text.zh_trad).SetEquals(GapsOf(text.en))
        select text.key;

    /// <summary>Whatever the source names in a plain text.</summary>
    internal static IEnumerable<string> MissingInCode() =>
        from file in Directory.EnumerateFiles(Path.Combine(Root(), "src"), "*.cs", SearchOption.AllDirectories)
        where !file.Contains("/obj/", StringComparison.Ordinal)
        let code = File.ReadAllText(file)
        from named in NamedInCode
        from match in named.Pattern.Matches(code)
        where !named.Exists(match.Groups[1].Value)
        select $"{Path.GetFileName(file)}: {match.Value}";

    static bool HasText(string key) => DataBase.ContainsKey<Locale>(key);

    /// <summary>
    /// The version is part of the file name: version 3 of StageData is read from
    /// text/statics/StageData_3. Entries that are not objects are skipped.
    /// </summary>
    static IEnumerable<JsonObject> Rows(string table, int version) =>
        JsonNode.Parse(ContentFiles.ReadText($"text/statics/{table}_{version}")!)!.AsArray().OfType<JsonObject>();

    /// <summary>
    /// Must keep the order of AbilityDataList, since the two are paired by position.
    /// </summary>
    static int[] GroupsOf(StageObjectData row) => [row.ability_group_level0_id, row.ability_group_level1_id, row.ability_group_level2_id];

    /// <summary>
    /// Each of the three columns may hold several keys joined by &amp;. Joining the columns in the
    /// same way lets one Split take them all apart: "a&amp;b", "c" and "d" give a, b, c, d.
    /// </summary>
    static IEnumerable<string> KeysOf(StageData stage) =>
        $"{stage.zone_item_price_data_key}&{stage.zone_package_price_data_key}&{stage.offline_reward_plus_key}".Split('&');

    /// <summary>
    /// Finds gaps of one digit, such as {0}. As a set they may come in another order or more than
    /// once, as translations need.
    /// </summary>
    static HashSet<string> GapsOf(string text) => [.. Regex.Matches(text, @"\{\d\}").Select(gap => gap.Value)];

    /// <summary>
    /// The compiler fills in the path of this source file when no argument is given. Three folders
    /// up from Data is the root, so the sources must still lie where they were compiled.
    /// </summary>
    static string Root([CallerFilePath] string file = "") => Path.GetFullPath(Path.Combine(Path.GetDirectoryName(file)!, "../../.."));
}
