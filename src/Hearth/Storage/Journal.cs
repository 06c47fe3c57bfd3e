using System.Text.Json;

namespace Hearth;

/// <summary>
/// Files that are saved at the same time tell one story, such as a purse and what was bought from it. They are written
/// down here together before each gets to its place. When the game dies in between, the next start finishes the work.
/// </summary>
static class Journal
{
    const string Name = "Journal";

    internal static void Begin(string folder, Dictionary<string, string> textsByPath)
    {
        Directory.CreateDirectory(folder);
        WholeFile.WriteAlone(PathIn(folder), JsonSerializer.Serialize(textsByPath.ToDictionary(file => Path.GetRelativePath(folder, file.Key), file => file.Value)));
    }

    internal static void End(string folder)
    {
        try
        {
            File.Delete(PathIn(folder));
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            // Somebody reads it just now, such as a virus scanner. All is written, and the next save takes it away.
        }
    }

    internal static void Finish(string folder)
    {
        if (!File.Exists(PathIn(folder)))
            return;
        try
        {
            foreach ((string name, string text) in JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllText(PathIn(folder)))!)
                WholeFile.Write(Path.Join(folder, name), text);
            End(folder);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException or JsonException)
        {
            Log.Error($"What the last game began to save can't be finished: {failure.Message}");
        }
    }

    static string PathIn(string folder) => Path.Join(folder, Name);
}
