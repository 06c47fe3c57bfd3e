namespace Hearth;

public static partial class Storage
{
    /// <summary>Files that could be neither read nor moved out of the way: not to be written over before that has worked.</summary>
    static readonly HashSet<string> Locked = [];

    /// <summary>
    /// Reads a file; nothing when there is none. <paramref name="read"/> throws when the text makes no sense: the file
    /// is then put aside under another name, and the last good copy takes its place.
    /// </summary>
    public static T? Read<T>(string name, Func<string, T> read, string logLabel = "")
    {
        if (FindDraft(name) is { } newest)
            return read(newest.Text);

        string path = PathOf(name);
        while (true)
        {
            try
            {
                return WholeFile.Read(path) is { } text ? read(text) : default;
            }
            catch (Exception failure)
            {
                if (!TrySetAside(path, $"{logLabel}{path} can't be read: {failure.Message}"))
                    return default;
            }
        }
    }

    static bool TrySetAside(string path, string reason)
    {
        try
        {
            Log.Error($"{reason} It is kept as {WholeFile.SetAside(path)}.");
            return true;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            lock (Locked)
                Locked.Add(path);
            Log.Error($"{reason} It can't be moved, either: {failure.Message}");
            return false;
        }
    }

    static void FreeLocked(string path)
    {
        lock (Locked)
        {
            if (Locked.Contains(path))
                WholeFile.SetAside(path);
            Locked.Remove(path);
        }
    }

    static Draft? FindDraft(string name)
    {
        lock (Unwritten)
            return Unwritten.TryGetValue(name, out Draft? draft) ? draft : null;
    }
}
