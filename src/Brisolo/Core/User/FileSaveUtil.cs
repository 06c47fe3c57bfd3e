/*
 * Saves, loads, finds and deletes files by name, as text or as bytes. Text passes through
 * EncodedFiles, which is told whether to encode the name and the content; bytes go to Storage
 * unchanged, with at most their name encoded. A file is found again only with the same
 * useEncodeFileName as when it was saved, because that flag decides the stored name.
 */
using System.Runtime.CompilerServices;
using Brisolo.Game.Util;

namespace Vantrel.Core;

/// <summary>Where the framework keeps its own files, encoded like the game's. A failure is a line in the log, never more.</summary>
public static class FileSaveUtil
{
    public const bool DEFAULT_ENCODE_OPTION = true;

    const string SaveLabel = "[FileSaveUtil - Save] ";
    const string LoadLabel = "[FileSaveUtil - Load] ";
    const string NothingToSave = "[Vantrel.Core.FileSaveUtil.Save] 저장할 정보가 비어있습니다.";

    public static string GetFullPath(string fileName, bool useEncodeFileName = DEFAULT_ENCODE_OPTION) =>
        Storage.PathOf(EncodedFiles.StoredName(fileName, useEncodeFileName));

    /// <summary>
    /// An empty or null text is warned about but still written, so it replaces the earlier content
    /// with an empty text. Without a file name nothing is written.
    /// </summary>
    public static void Save(string fileName, string? data, bool useEncodeFileName = DEFAULT_ENCODE_OPTION, bool useEncodeData = DEFAULT_ENCODE_OPTION)
    {
        if (!IsName(fileName))
            return;
        if (string.IsNullOrEmpty(data))
            Log.Warning(NothingToSave);
        EncodedFiles.Write(fileName, data ?? "", useEncodeFileName, useEncodeData, static failure => Log.Error(SaveLabel, failure));
    }

    /// <summary>Empty when there is no such file.</summary>
    public static string Load(string fileName, bool useEncodeFileName = DEFAULT_ENCODE_OPTION, bool useEncodeData = DEFAULT_ENCODE_OPTION) =>
        IsName(fileName) ? EncodedFiles.Read(fileName, static text => text, useEncodeFileName, useEncodeData, LoadLabel) ?? "" : "";

    /// <summary>
    /// Both encodings are fixed to on, so this fits files that were saved with the default options.
    /// The name is not checked here.
    /// </summary>
    public static T? Load<T>(string fileName, Func<string, T> parse) => EncodedFiles.Read(fileName, parse, encodeName: true, encodeText: true, LoadLabel);

    /// <summary>
    /// Unlike Save, null leaves the existing file as it is. An empty array is written without a
    /// warning.
    /// </summary>
    public static void SaveBytes(string fileName, byte[]? data, bool useEncodeFileName = DEFAULT_ENCODE_OPTION)
    {
        // The operation is named by hand so that the log says Save instead of SaveBytes.
        if (!IsName(fileName, nameof(Save)))
            return;
        if (data == null)
            Log.Warning(NothingToSave);
        else
            Try(SaveLabel, () => Storage.WriteBytes(EncodedFiles.StoredName(fileName, useEncodeFileName), data));
    }

    public static byte[]? LoadBytes(string fileName, bool useEncodeFileName = DEFAULT_ENCODE_OPTION)
    {
        byte[]? data = null;
        // The pattern with var matches any path and only gives it a name for the two uses that
        // follow. If reading throws, the assignment never happens and the answer stays null, as it
        // does for a missing file; an empty file gives an empty array.
        if (IsName(fileName, nameof(Load)) && GetFullPath(fileName, useEncodeFileName) is var path && File.Exists(path))
            Try(LoadLabel, () => data = File.ReadAllBytes(path));
        return data;
    }

    public static bool Exists(string fileName, bool useEncodeFileName = DEFAULT_ENCODE_OPTION) =>
        IsName(fileName) && Storage.Has(EncodedFiles.StoredName(fileName, useEncodeFileName));

    public static void Delete(string fileName, bool useEncodeFileName = DEFAULT_ENCODE_OPTION)
    {
        if (IsName(fileName))
            Try("[FileSaveUtil - Delete] ", () => Storage.Delete(EncodedFiles.StoredName(fileName, useEncodeFileName)));
    }

    /// <summary>
    /// The caller's name goes into the log line, so even a mere question such as Exists logs an
    /// error when the name is empty.
    /// </summary>
    static bool IsName(string fileName, [CallerMemberName] string operation = "")
    {
        if (string.IsNullOrEmpty(fileName))
            Log.Error($"[Vantrel.Core.FileSaveUtil.{operation}] 파일명이 비어있습니다.");
        return !string.IsNullOrEmpty(fileName);
    }

    /// <summary>
    /// Only these two kinds of exception end in the log; any other reaches the caller.
    /// </summary>
    static void Try(string label, Action work)
    {
        try
        {
            work();
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Error(label, failure);
        }
    }
}
