using Brisolo.Game.Util;

namespace Vantrel.Core;

/// <summary>Where the framework keeps its own files, encoded like the game's.</summary>
public static class FileSaveUtil
{
    /// <summary>False when the text could not be written yet; it is then written later.</summary>
    public static bool Save(string fileName, string data)
    {
        if (EncodedFiles.Write(fileName, data, encodeName: true, encodeText: true) is not { } failure)
            return true;
        Log.Error("[FileSaveUtil - Save] ", failure);
        return false;
    }

    public static T? Load<T>(string fileName, Func<string, T> parse) =>
        EncodedFiles.Read(fileName, parse, encodeName: true, encodeText: true, "[FileSaveUtil - Load] ");
}
