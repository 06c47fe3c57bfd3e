namespace Hearth;

/// <summary>What is done to single files at once, apart from the saves. It throws when the disk refuses.</summary>
public static partial class Storage
{
    /// <summary>Also true for a text that is still on its way to the disk, or left only in its copy.</summary>
    public static bool Has(string name) => FindDraft(name) != null || File.Exists(PathOf(name)) || File.Exists(WholeFile.CopyOf(PathOf(name)));

    /// <summary>For what can be had again, such as a picture: it is written whole, but has no copy.</summary>
    public static void WriteBytes(string name, byte[] bytes)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(PathOf(name))!);
        OwnContents.Forget(name);
        WholeFile.Write(PathOf(name), bytes);
    }

    /// <summary>Takes the copy too, and what was still to be written: either would bring the file back.</summary>
    public static void Delete(string name)
    {
        writing.Wait();
        Uncommitted.Remove(name);
        Committed.Remove(name);
        Unlist(name);
        lock (Unwritten)
        {
            Known.Remove(name);
            Unwritten.Remove(name);
        }

        if (IsStopped)
            return;
        OwnContents.Forget(name);
        foreach (string path in new[] { WholeFile.CopyOf(PathOf(name)), PathOf(name) }.Where(File.Exists))
            WholeFile.Delete(path);
    }
}
