using System.Text;

namespace Hearth;

/// <summary>A file that is there whole or not at all, with the last good copy beside it.</summary>
static class WholeFile
{
    const string NewEnding = ".new";
    const string CopyEnding = ".copy";
    const string DamagedEnding = ".damaged";

    /// <summary>
    /// Writes beside the old file, flushes, then swaps the two; the old one stays as the copy. Whoever pulls the plug
    /// finds the state before or the state after, never half of it.
    /// </summary>
    internal static void Write(string path, string text)
    {
        string fresh = path + NewEnding;
        string copy = path + CopyEnding;
        WriteFlushed(fresh, Encoding.UTF8.GetBytes(text));
        if (File.Exists(path))
        {
            File.Replace(fresh, path, copy);
        }
        else
        {
            File.Copy(fresh, copy, overwrite: true);
            File.Move(fresh, path);
        }

        if (text.Length == 0)
            File.Delete(copy); // An empty file beside a copy counts as damaged; this one is meant.
    }

    /// <summary>The same without a copy, for files that are soon gone again.</summary>
    internal static void WriteAlone(string path, string text)
    {
        WriteFlushed(path + NewEnding, Encoding.UTF8.GetBytes(text));
        File.Move(path + NewEnding, path, overwrite: true);
    }

    /// <summary>The file's text; null when there is none.</summary>
    internal static string? Read(string path)
    {
        if (!File.Exists(path))
            return null;
        string text = File.ReadAllText(path);
        if (text.Length > 0)
            return text;
        return File.Exists(path + CopyEnding) ? throw new InvalidDataException("It is empty.") : null;
    }

    /// <summary>Gives a damaged file another name, and its place to the copy. Returns the name.</summary>
    internal static string SetAside(string path)
    {
        string aside = path + DamagedEnding;
        for (int number = 2; File.Exists(aside); number++)
            aside = path + DamagedEnding + number;

        if (File.Exists(path + CopyEnding))
            File.Replace(path + CopyEnding, path, aside);
        else
            File.Move(path, aside);
        return Path.GetFileName(aside);
    }

    static void WriteFlushed(string path, byte[] bytes)
    {
        try
        {
            using var file = new FileStream(path, FileMode.Create, FileAccess.Write, FileShare.None, bufferSize: 0);
            file.Write(bytes);
            file.Flush(flushToDisk: true);
        }
        catch
        {
            File.Delete(path); // Half a file only takes up the room that is missing.
            throw;
        }
    }
}
