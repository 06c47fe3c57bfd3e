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

    public bool Has(string name) => File.Exists(System.IO.Path.Join(folder, name));

    public string this[string name]
    {
        get => File.ReadAllText(System.IO.Path.Join(folder, name));
        set => File.WriteAllText(System.IO.Path.Join(folder, name), value);
    }

    public void Dispose()
    {
        GameLoop.Reset();
        Directory.Delete(folder, recursive: true);
    }
}
