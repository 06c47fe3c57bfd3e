using System.Text.Json;
using System.Text.Json.Nodes;

namespace Brisolo.Game.Util;

/// <summary>Where the game keeps its texts: purses, stages and whatever a feature remembers, each under a name of its own.</summary>
public static class FileIOUtil
{
    /// <summary>False while nothing can be written. The text is not lost: it gets to the disk as soon as that works.</summary>
    public static bool Save(string fileName, string data, bool useEncodeFileName = true, bool useEncodeData = true)
    {
        if (string.IsNullOrEmpty(fileName))
        {
            Log.Error("[FileIOUtil.Save] 파일명이 비어있습니다.");
            return false;
        }

        if (string.IsNullOrEmpty(data))
            Log.Warning("[FileIOUtil.Save] 저장할 정보가 비어있습니다.");

        string path = Storage.PathOf(EncodedFiles.StoredName(fileName, useEncodeFileName));
        EncodedFiles.Write(fileName, data ?? "", useEncodeFileName, useEncodeData, failure =>
            Log.Error($"[FileIOUtil - Save] 파일 저장 실패 - 파일명: {fileName}, 경로: {path}, 오류: {failure.Message}\n\n{failure.StackTrace}"));
        return !Storage.IsFailing;
    }

    /// <summary>The stored text; empty when nothing was ever stored under that name.</summary>
    public static string Load(string fileName, bool useEncodeFileName = true, bool useEncodeData = true)
    {
        if (!string.IsNullOrEmpty(fileName))
            return EncodedFiles.Read(fileName, EncodedFiles.Whole, useEncodeFileName, useEncodeData, "[FileIOUtil - Load] ") ?? "";
        Log.Error("[FileIOUtil.Load] 파일명이 비어있습니다.");
        return "";
    }

    /// <summary>The members of a stored JSON object as texts, even those that stand there twice; none when nothing was ever stored.</summary>
    public static IReadOnlyList<KeyValuePair<string, string>> LoadMembers(string fileName) =>
        EncodedFiles.Read(fileName, ReadMembers, encodeName: true, encodeText: true, "[FileIOUtil - Load] ") ?? [];

    /// <summary>The stored JSON object, or null when nothing was ever stored under that name.</summary>
    public static JsonObject? LoadObject(string fileName) =>
        EncodedFiles.Read(fileName, text => JsonNode.Parse(text)!.AsObject(), encodeName: true, encodeText: true, "[FileIOUtil - Load] ");

    static KeyValuePair<string, string>[] ReadMembers(string text)
    {
        using var stored = JsonDocument.Parse(text);
        return [.. stored.RootElement.EnumerateObject().Select(member => KeyValuePair.Create(member.Name, member.Value.ToString()))];
    }
}
