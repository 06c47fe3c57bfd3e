namespace Brisolo.Tests.Save;

/// <summary>A player's folder that a test may look into, and starts that take up what the last one left.</summary>
public sealed class SaveFolder : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("brisolo-test-").FullName;

    public SaveFolder() => Restart();

    /// <summary>Where the folders of earlier versions lie.</summary>
    public static string Kept => System.IO.Path.Join(AppContext.BaseDirectory, "Save/Kept");

    public string Path => folder;

    public void Restart()
    {
        GameLoop.Reset();
        Storage.Folder = folder;
    }

    /// <summary>Takes over a folder that an earlier version of the game left behind.</summary>
    public void CopyKept(string name)
    {
        foreach (string file in Directory.GetFiles(System.IO.Path.Join(Kept, name)))
            File.Copy(file, System.IO.Path.Join(folder, System.IO.Path.GetFileName(file)));
    }

    /// <summary>Ends the game, and leaves nothing in the folder but these files.</summary>
    public void Fill(Dictionary<string, string> texts)
    {
        GameLoop.Reset();
        Array.ForEach(Directory.GetFiles(folder), File.Delete);
        foreach ((string name, string text) in texts)
            this[name] = text;
    }

    /// <summary>Starts the game again from what is on the disk now, which is all that a killed game leaves.</summary>
    public void KillAndStart(params string[] switches)
    {
        Fill(Texts());
        Restaurant.Enter(Path, switches);
    }

    public bool Has(string name) => File.Exists(Find(name));

    public string this[string name]
    {
        get => File.ReadAllText(Find(name));
        set => File.WriteAllText(Find(name), value);
    }

    public Dictionary<string, string> Texts()
    {
        Storage.Flush();
        return Directory.GetFiles(folder).ToDictionary(static path => System.IO.Path.GetFileName(path), File.ReadAllText);
    }

    /// <summary>By now all that was saved has reached the folder.</summary>
    string Find(string name)
    {
        Storage.Flush();
        return System.IO.Path.Join(folder, name);
    }

    public void Dispose()
    {
        GameLoop.Reset();
        Directory.Delete(folder, recursive: true);
    }
}
