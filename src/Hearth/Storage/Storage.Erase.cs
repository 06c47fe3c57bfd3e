namespace Hearth;

/// <summary>Beginning all over again.</summary>
public static partial class Storage
{
    /// <summary>Deletes everything in the folder. What the running game still saves after that goes to a folder that goes away with it.</summary>
    public static void Erase()
    {
        var erased = new DirectoryInfo(Folder);
        Reset();
        if (!erased.Exists)
            return;
        foreach (FileInfo file in erased.GetFiles())
            WholeFile.Delete(file.FullName);
        foreach (DirectoryInfo inner in erased.GetDirectories())
            inner.Delete(recursive: true);
    }
}
