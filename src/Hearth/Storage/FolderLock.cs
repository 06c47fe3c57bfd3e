namespace Hearth;

/// <summary>
/// Keeps a second game away from a folder of saves: it would write what it read long ago over the first one's progress.
/// The system holds the lock for the process, so it ends with a game that is killed. Its empty file stays.
/// </summary>
public sealed class FolderLock : IDisposable
{
    const string Name = "Lock";

    /// <summary>How Linux, macOS and Windows say that somebody else has the file.</summary>
    static readonly int[] InUse = [11, 35, unchecked((int)0x80070020)];

    /// <summary>The lock of the game that runs in this process.</summary>
    static FolderLock? own;

    readonly string path;
    FileStream? file;

    /// <summary>Tells this game's file from one that another game has made in its place.</summary>
    DateTime date;

    FolderLock(string path) => this.path = path;

    /// <summary>Somebody has deleted the file, most likely with the whole folder.</summary>
    internal static bool IsGone => own is { file: not null } held && !File.Exists(held.path);

    /// <summary>Null when another game has the folder.</summary>
    public static FolderLock? Take(string folder)
    {
        var taken = new FolderLock(Path.Join(folder, Name));
        return taken.TryOpen() ? own = taken : null;
    }

    public void Dispose()
    {
        file?.Dispose();
        own = null;
    }

    /// <summary>Takes the folder again if it was deleted under the game. False when another game has begun there meanwhile.</summary>
    internal static bool Renew() => own is not { } held || held.IsInPlace() || ((held.file == null || IsGone) && held.TryOpen());

    /// <summary>A backup or a change of the clock may have given the file another date. Dated back by its handle, only this game's own shows it.</summary>
    bool IsInPlace()
    {
        if (file == null || !File.Exists(path))
            return false;
        if (date != File.GetLastWriteTimeUtc(path))
            File.SetLastWriteTimeUtc(file.SafeFileHandle, date);
        return date == File.GetLastWriteTimeUtc(path);
    }

    bool TryOpen()
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            var opened = new FileStream(path, FileMode.OpenOrCreate, FileAccess.Write, FileShare.None, 0);
            file?.Dispose();
            (file, date) = (opened, File.GetLastWriteTimeUtc(path));
            return true;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            // A folder that can't be written is no reason not to play: the game tells the player when it fails to save.
            return !InUse.Contains(failure.HResult);
        }
    }
}
