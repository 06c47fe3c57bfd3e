namespace Hearth;

/// <summary>
/// Keeps a second game away from a folder of saves: it would write what it read long ago over the first one's progress.
/// The system holds the lock for the process, so it ends with a game that is killed. Its file stays.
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

    FolderLock(string path) => this.path = path;

    /// <summary>Somebody has deleted the file, most likely with the whole folder.</summary>
    internal static bool IsGone => own is { file: not null } held && !File.Exists(held.path);

    /// <summary>Null when another game has the folder, which only shows after a while: a virus scanner soon lets go of it.</summary>
    public static FolderLock? Take(string folder)
    {
        var taken = new FolderLock(Path.Join(folder, Name));
        while (!taken.TryOpen())
        {
            if (!Patience.Lasts())
                return null;
        }

        return own = taken;
    }

    public void Dispose()
    {
        file?.Dispose();
        own = null;
    }

    /// <summary>Takes the folder again if it was away, or if the file was replaced. False while another game has it.</summary>
    internal static bool Renew() => own is not { } held || held.IsInPlace() || held.TryOpen();

    /// <summary>
    /// A backup may have put an equal file in its place, with the same date. Only the file that is locked changes its
    /// length when that is set through the lock.
    /// </summary>
    bool IsInPlace()
    {
        if (file is not { CanSeek: true })
            return false;
        try
        {
            long length = new FileInfo(path).Length == 0 ? 1 : 0;
            file.SetLength(length);
            return new FileInfo(path).Length == length;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    bool TryOpen()
    {
        file?.Dispose();
        file = null;
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            // To read as well: whoever only wants to write to a pipe has to wait for a reader.
            ReadOnlyMark.Overcome(path, () => file = new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None, 0));
            return true;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            // A folder that can't be written is no reason not to play: the game tells the player when it fails to save.
            return !InUse.Contains(failure.HResult);
        }
    }
}
