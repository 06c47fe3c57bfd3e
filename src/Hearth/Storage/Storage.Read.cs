namespace Hearth;

public static partial class Storage
{
    const string DamagedEnding = ".damaged";

    /// <summary>Files that could be neither read nor moved out of the way: not to be written over before that has worked.</summary>
    static readonly HashSet<string> Locked = [];

    /// <summary>
    /// Reads a file; nothing when there is none. <paramref name="read"/> throws when the text makes no sense: the file
    /// is then put aside under another name, and the last good copy takes its place.
    /// </summary>
    public static T? Read<T>(string name, Func<string, T> read, string logLabel = "")
    {
        if (Unwritten.TryGetValue(name, out string? newest))
            return read(newest);

        string path = PathOf(name);
        while (File.Exists(path))
        {
            try
            {
                string text = File.ReadAllText(path);
                if (text.Length > 0)
                    return read(text);
                if (!File.Exists(path + CopyEnding))
                    return default;
                throw new InvalidDataException("It is empty.");
            }
            catch (Exception failure)
            {
                if (!TrySetAside(name, $"{logLabel}{path} can't be read: {failure.Message}"))
                    return default;
            }
        }

        return default;
    }

    static bool TrySetAside(string name, string reason)
    {
        try
        {
            Log.Error($"{reason} It is kept as {Path.GetFileName(SetAside(PathOf(name)))}.");
            return true;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Locked.Add(name);
            Log.Error($"{reason} It can't be moved, either: {failure.Message}");
            return false;
        }
    }

    static string SetAside(string path)
    {
        string aside = path + DamagedEnding;
        for (int number = 2; File.Exists(aside); number++)
            aside = path + DamagedEnding + number;

        if (File.Exists(path + CopyEnding))
            File.Replace(path + CopyEnding, path, aside);
        else if (File.Exists(path))
            File.Move(path, aside);
        return aside;
    }
}
