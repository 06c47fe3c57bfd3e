namespace Brisolo.Tests.Save;

/// <summary>A player's folder that a test may look into, and starts that take up what the last one left.</summary>
public sealed class SaveFolder : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("brisolo-test-").FullName;

    public SaveFolder() => Restart();

    public string Path => folder;

    public void Restart()
    {
        GameLoop.Reset();
        Storage.Folder = folder;
    }

    public bool Has(string name) => File.Exists(Find(name));

    public string this[string name]
    {
        get => File.ReadAllText(Find(name));
        set => File.WriteAllText(Find(name), value);
    }

    public Dictionary<string, string> Texts() => Directory.GetFiles(folder).Select(System.IO.Path.GetFileName).ToDictionary(name => name!, name => this[name!]);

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
