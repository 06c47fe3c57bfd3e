using System.Text;

namespace Hearth;

public static partial class Storage
{
    const string NewEnding = ".new";
    const string CopyEnding = ".copy";
    const double SecondsBetweenTries = 5;

    static readonly Dictionary<string, string> Unwritten = [];
    static double nextTry;

    /// <summary>
    /// Raised when saving begins to fail, with the reason: the disk is full, the folder read-only. The player should
    /// know; the game plays on. It is raised again only after saving has worked in between.
    /// </summary>
    public static event Action<string>? Failing;

    /// <summary>True from the first write that failed until everything lies on the disk again.</summary>
    public static bool IsFailing => Unwritten.Count > 0;

    /// <summary>Writes a text. When that fails the text is kept in mind and written as soon as the disk lets it.</summary>
    public static bool TryWrite(string name, string text, out Exception? failure)
    {
        failure = TryWrite(name, text);
        if (failure == null)
            Unwritten.Remove(name);
        else
            Postpone(name, text, failure);
        return failure == null;
    }

    /// <summary>
    /// Writes beside the old file, flushes, then swaps the two; the old one stays as a copy to fall back on.
    /// At every moment there is a whole file at <paramref name="path"/>, or still none.
    /// </summary>
    public static void WriteWhole(string path, ReadOnlySpan<byte> bytes)
    {
        string fresh = path + NewEnding;
        WriteFlushed(fresh, bytes);
        if (File.Exists(path))
        {
            File.Replace(fresh, path, path + CopyEnding);
            return;
        }

        File.Copy(fresh, path + CopyEnding, overwrite: true);
        File.Move(fresh, path);
    }

    static void Postpone(string name, string text, Exception failure)
    {
        bool wasFailing = IsFailing;
        Unwritten[name] = text;
        nextTry = Clock.RealNow + SecondsBetweenTries;
        if (!wasFailing)
            Failing?.Invoke(failure.Message);
    }

    static void WriteFlushed(string path, ReadOnlySpan<byte> bytes)
    {
        using var file = new FileStream(path, FileMode.Create, FileAccess.Write, FileShare.None, bufferSize: 0);
        file.Write(bytes);
        file.Flush(flushToDisk: true);
    }

    static Exception? TryWrite(string name, string text)
    {
        string path = PathOf(name);
        try
        {
            Directory.CreateDirectory(Folder);
            if (Locked.Contains(name))
                SetAside(path);
            Locked.Remove(name);
            WriteWhole(path, Encoding.UTF8.GetBytes(text));
            if (text.Length == 0)
                File.Delete(path + CopyEnding); // An empty file beside a copy counts as damaged; this one is meant.
            return null;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            return failure;
        }
    }

    static void TryAgain()
    {
        nextTry = Clock.RealNow + SecondsBetweenTries;
        TryWriteTogether(Unwritten.ToDictionary());
    }
}
