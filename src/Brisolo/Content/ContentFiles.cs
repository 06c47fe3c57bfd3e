using System.Text;
using System.Text.Json;

namespace Brisolo.Content;

/// <summary>The texts and tables that ship beside the program as plain files, found by their resource path.</summary>
public static class ContentFiles
{
    /// <summary>Where they lie. Another folder can take its place, for a test or to try out other numbers.</summary>
    public static string Folder { get; set; } = Path.Combine(AppContext.BaseDirectory, "Content");

    public static string FileOf(string resourcePath) => Path.Combine(Folder, resourcePath + ".json");

    /// <summary>The whole text; null, and one line in the log, when it can't be had.</summary>
    public static string? ReadText(string resourcePath) => ReadFile(resourcePath + ".json");

    /// <summary>The same for any file in the folder, by its whole name.</summary>
    public static string? ReadFile(string name) =>
        // In one piece: a reader takes several times as long. Some editors put a mark before the text.
        ReadBytes(name) is { } bytes ? Encoding.UTF8.GetString(bytes).TrimStart('\uFEFF') : null;

    public static byte[]? ReadBytes(string name)
    {
        string file = Path.Join(Folder, name);
        try
        {
            return File.ReadAllBytes(file);
        }
        catch (Exception failure) when (failure is FileNotFoundException or DirectoryNotFoundException)
        {
            Log.Error($"{file} is missing.");
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{file} can't be read: {failure.Message}");
        }

        return null;
    }

    /// <summary>Says which file is broken, and where, instead of failing.</summary>
    public static bool TryParse(string resourcePath, Action parse)
    {
        try
        {
            parse();
            return true;
        }
        catch (JsonException failure)
        {
            string reason = failure.Message.Split(" LineNumber:")[0];
            Log.Error($"{FileOf(resourcePath)}, line {failure.LineNumber + 1}, column {failure.BytePositionInLine + 1}: {reason}");
        }
        catch (Exception failure)
        {
            Log.Error($"{FileOf(resourcePath)}: {failure.Message}");
        }

        return false;
    }
}
