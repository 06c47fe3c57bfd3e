using System.Text;

namespace Hearth;

/// <summary>A file that is there whole or not at all. A save has a copy beside it, written right after it with the same text.</summary>
static class WholeFile
{
    const string NewEnding = ".new";
    const string CopyEnding = ".copy";
    const string DamagedEnding = ".damaged";

    internal static string CopyOf(string path) => path + CopyEnding;

    /// <summary>
    /// Writes beside the old file, flushes, then takes its place. Whoever pulls the plug finds the state before or the
    /// state after, never half of it.
    /// </summary>
    internal static void Write(string path, string text) => Write(path, Encoding.UTF8.GetBytes(text));

    internal static void Write(string path, byte[] bytes)
    {
        WriteFlushed(path + NewEnding, bytes);
        File.Move(path + NewEnding, path, overwrite: true);
    }

    /// <summary>The file's text; null when there is none. It is only meant to be empty when its copy is empty too.</summary>
    internal static string? Read(string path)
    {
        if (!File.Exists(path))
            return null;
        string text = File.ReadAllText(path);
        return text.Length == 0 && new FileInfo(CopyOf(path)) is { Exists: true, Length: > 0 } ? throw new InvalidDataException("It is empty.") : text;
    }

    /// <summary>Gives a damaged file another name, and returns that; null when there is no such file.</summary>
    internal static string? SetAside(string path)
    {
        if (!File.Exists(path))
            return null;
        string aside = path + DamagedEnding;
        for (int number = 2; File.Exists(aside); number++)
            aside = path + DamagedEnding + number;
        File.Move(path, aside);
        return Path.GetFileName(aside);
    }

    static void WriteFlushed(string path, byte[] bytes)
    {
        try
        {
            using var file = new FileStream(path, FileMode.Create, FileAccess.Write, FileShare.None, bufferSize: 0);
            file.Write(bytes);
            file.Flush(flushToDisk: !Storage.IsFolderTemporary);
        }
        catch
        {
            File.Delete(path); // Half a file only takes up the room that is missing.
            throw;
        }
    }
}
