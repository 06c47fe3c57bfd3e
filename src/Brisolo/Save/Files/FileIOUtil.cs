using System.Text.Json;
using System.Text.Json.Nodes;

namespace Brisolo.Game.Util;

/// <summary>Where the game keeps its texts: purses, stages and whatever a feature remembers, each under a name of its own.</summary>
public static partial class FileIOUtil
{
    /// <summary>False while nothing can be written. The text is not lost: it gets to the disk as soon as that works.</summary>
    public static bool Save(string fileName, string data, bool useEncodeFileName = true, bool useEncodeData = true) =>
        Write(nameof(Save), fileName, data, useEncodeFileName, useEncodeData) && Storage.CanSave;

    /// <summary>The stored text; empty when nothing was ever stored under that name.</summary>
    public static string Load(string fileName, bool useEncodeFileName = true, bool useEncodeData = true)
    {
        if (!string.IsNullOrEmpty(fileName))
            return EncodedFiles.Read(fileName, EncodedFiles.Whole, useEncodeFileName, useEncodeData, "[FileIOUtil - Load] ") ?? "";
        Log.Error("[FileIOUtil.Load] 파일명이 비어있습니다.");
        return "";
    }

    /// <summary>What <paramref name="parse"/> makes of the file or its copy, as in <see cref="Storage.Read"/>; null when there is neither.</summary>
    public static T? Load<T>(string fileName, Func<string, T> parse, string? nameBefore = null) =>
        EncodedFiles.Read(fileName, parse, encodeName: true, encodeText: true, "[FileIOUtil - Load] ", nameBefore);

    /// <summary>The stored JSON object, or null when nothing was ever stored under that name.</summary>
    public static JsonObject? LoadObject(string fileName) => Load(fileName, text => JsonNode.Parse(text)!.AsObject());

    /// <summary>The members of a JSON object as texts, even those that stand there twice. Throws when there are none.</summary>
    public static KeyValuePair<string, string>[] MembersOf(string text)
    {
        using var stored = JsonDocument.Parse(text);
        KeyValuePair<string, string>[] members =
            [.. stored.RootElement.EnumerateObject().Select(member => KeyValuePair.Create(member.Name, member.Value.ToString()))];
        return members.Length > 0 ? members : throw new FormatException("There is nothing in it.");
    }

    /// <summary>False for a file without a name.</summary>
    static bool Write(string caller, string fileName, string data, bool encodeName, bool encodeData)
    {
        if (string.IsNullOrEmpty(fileName))
        {
            Log.Error($"[FileIOUtil.{caller}] 파일명이 비어있습니다.");
            return false;
        }

        if (string.IsNullOrEmpty(data))
            Log.Warning($"[FileIOUtil.{caller}] 저장할 정보가 비어있습니다.");

        string path = Storage.PathOf(EncodedFiles.StoredName(fileName, encodeName));
        EncodedFiles.Write(fileName, data ?? "", encodeName, encodeData, failure =>
            Log.Error($"[FileIOUtil - Save] 파일 저장 실패 - 파일명: {fileName}, 경로: {path}, 오류: {failure.Message}\n\n{failure.StackTrace}"));
        return true;
    }
}
