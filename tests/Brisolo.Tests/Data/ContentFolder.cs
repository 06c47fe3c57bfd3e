using Brisolo.Content;

namespace Brisolo.Tests.Data;

/// <summary>Takes the place of the shipped content while a test runs, and holds what the test writes.</summary>
sealed class ContentFolder : IDisposable
{
    readonly string shipped = ContentFiles.Folder;

    public ContentFolder() => ContentFiles.Folder = Directory.CreateTempSubdirectory("brisolo-test-").FullName;

    public void Write(string resourcePath, string text)
    {
        string file = ContentFiles.FileOf(resourcePath);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
    }

    public void Dispose()
    {
        Directory.Delete(ContentFiles.Folder, recursive: true);
        ContentFiles.Folder = shipped;
    }
}
