using System.Text.Json;
using System.Text.Json.Serialization;

namespace Vantrel.Util.Cheat.MetaData;

/// <summary>What the developers' panel remembers from one start to the next: the group that was open, and how each item was left.</summary>
public sealed class CheatMetaData
{
    const string FileName = "cheat_metafile.json";

    static readonly JsonSerializerOptions Layout = new() { WriteIndented = true, RespectNullableAnnotations = true };
    static readonly LogClassPrinter Printer = new(nameof(CheatMetaData), "2266bb");

    [JsonInclude]
    int _lastSelectGroupIndex;

    [JsonInclude]
    List<CheatStatusData> _cheatStatusDatas = [];

    [JsonIgnore]
    public int LastSelectGroupIndex
    {
        get => _lastSelectGroupIndex;
        set
        {
            _lastSelectGroupIndex = value;
            SaveMetaData();
        }
    }

    /// <summary>The stored record, or an empty one.</summary>
    public static CheatMetaData CreateMetaData()
    {
        // Not through Storage.Read: the player is told when that loses a file, and this one is none of his.
        try
        {
            string path = Storage.PathOf(FileName);
            return File.Exists(path) ? JsonSerializer.Deserialize<CheatMetaData>(File.ReadAllText(path), Layout) ?? new() : new();
        }
        catch (Exception failure) when (failure is JsonException or IOException or UnauthorizedAccessException)
        {
            Printer.Error(nameof(CreateMetaData), $"Failed to load CheatMetaData: {failure.Message}");
            return new();
        }
    }

    public string GetStatus(string group, string name) => _cheatStatusDatas.Find(entry => entry.GroupCheatHash == HashOf(group, name)).Status ?? "";

    /// <summary>A status that stays the same writes nothing: labels set theirs five times a second.</summary>
    public void SetStatus(string group, string name, string status)
    {
        if (status == GetStatus(group, name))
            return;
        _cheatStatusDatas.RemoveAll(entry => entry.GroupCheatHash == HashOf(group, name));
        _cheatStatusDatas.Add(new CheatStatusData(HashOf(group, name), status));
        SaveMetaData();
    }

    public void SaveMetaData() => Storage.Write(
        FileName,
        JsonSerializer.Serialize(this, Layout),
        static failure => Printer.Error(nameof(SaveMetaData), $"Failed to save CheatMetaData: {failure.Message}"));

    /// <summary>A text's own hash code differs from run to run, and this one is stored.</summary>
    static int HashOf(string group, string name) => $"{group}_{name}".Aggregate(0, static (hash, letter) => unchecked((hash * 31) + letter));

    readonly record struct CheatStatusData(int GroupCheatHash, string? Status);
}
