namespace Hearth;

/// <summary>
/// Keeps a second game away from a folder of saves: it would write what it read long ago over the first one's progress.
/// The system holds the lock for the process, so it ends with a game that is killed.
/// </summary>
public sealed class FolderLock : IDisposable
{
    const string Name = "Lock";

    /// <summary>How Linux, macOS and Windows say that somebody else has the file.</summary>
    static readonly int[] InUse = [11, 35, unchecked((int)0x80070020)];

    readonly FileStream? file;

    FolderLock(FileStream? file) => this.file = file;

    /// <summary>Null when another game has the folder.</summary>
    public static FolderLock? Take(string folder)
    {
        try
        {
            Directory.CreateDirectory(folder);
            return new(new FileStream(Path.Join(folder, Name), FileMode.OpenOrCreate, FileAccess.Write, FileShare.None, 0, FileOptions.DeleteOnClose));
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            // A folder that can't be written is no reason not to play: the game tells the player when it fails to save.
            return InUse.Contains(failure.HResult) ? null : new(null);
        }
    }

    public void Dispose() => file?.Dispose();
}
