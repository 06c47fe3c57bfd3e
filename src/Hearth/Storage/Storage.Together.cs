using System.Text;
using System.Text.Json;

namespace Hearth;

/// <summary>
/// Files that tell one story, such as a purse and what was bought with it. They are first written down together in a
/// journal; a game that dies before all of them lie in their places is finished by the next start.
/// </summary>
public static partial class Storage
{
    const string JournalName = "Journal";

    static string JournalPath => PathOf(JournalName);

    /// <summary>Null when all of them lie on the disk. Otherwise the old ones still do, and these are written later.</summary>
    public static Exception? TryWriteTogether(IReadOnlyDictionary<string, string> files)
    {
        if (files.Count == 0)
            return null;
        Exception? failure = TryWriteJournal(files);
        foreach ((string name, string text) in files)
        {
            failure ??= TryWrite(name, text);
            if (failure == null)
                Unwritten.Remove(name);
            else
                Postpone(name, text, failure);
        }

        if (failure == null)
            File.Delete(JournalPath);
        return failure;
    }

    static Exception? TryWriteJournal(IReadOnlyDictionary<string, string> files)
    {
        try
        {
            Directory.CreateDirectory(Folder);
            WriteFlushed(JournalPath + NewEnding, Encoding.UTF8.GetBytes(JsonSerializer.Serialize(files)));
            File.Move(JournalPath + NewEnding, JournalPath, overwrite: true);
            return null;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            return failure;
        }
    }

    /// <summary>What the last game had begun to write.</summary>
    static void FinishJournal()
    {
        if (!File.Exists(JournalPath))
            return;
        try
        {
            TryWriteTogether(JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllText(JournalPath))!);
        }
        catch (Exception failure)
        {
            Log.Error($"{JournalPath} can't be read: {failure.Message}");
        }
    }
}
