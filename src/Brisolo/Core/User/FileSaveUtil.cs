using Brisolo.Game.Util;

namespace Vantrel.Core;

/// <summary>Where the framework keeps its own files, encoded like the game's.</summary>
public static class FileSaveUtil
{
    public static void Save(string fileName, string data) =>
        EncodedFiles.Write(fileName, data, encodeName: true, encodeText: true, failure => Log.Error("[FileSaveUtil - Save] ", failure));

    public static T? Load<T>(string fileName, Func<string, T> parse) =>
        EncodedFiles.Read(fileName, parse, encodeName: true, encodeText: true, "[FileSaveUtil - Load] ");
}
