namespace Hearth;

/// <summary>
/// Whatever comes back from a backup or a disc may be marked as read-only. Windows then refuses to replace or delete the
/// file, other systems to change anything in the folder. This game's own lose the mark.
/// </summary>
static class ReadOnlyMark
{
    /// <summary>Does what changes the file at <paramref name="path"/>, if need be again without the mark.</summary>
    internal static void Overcome(string path, Action change)
    {
        try
        {
            change();
        }
        catch (UnauthorizedAccessException)
        {
            string[] marked = [.. PlacesOf(path).Where(IsMarked)];
            if (marked.Length == 0)
                throw;
            Array.ForEach(marked, static place => File.SetAttributes(place, File.GetAttributes(place) & ~FileAttributes.ReadOnly));
            change();
        }
    }

    /// <summary>On Windows the mark means something else on a folder.</summary>
    static string[] PlacesOf(string path) => OperatingSystem.IsWindows() ? [path] : [path, Path.GetDirectoryName(path)!];

    static bool IsMarked(string place) => Path.Exists(place) && File.GetAttributes(place).HasFlag(FileAttributes.ReadOnly);
}
