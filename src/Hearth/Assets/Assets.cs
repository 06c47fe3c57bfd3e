namespace Hearth;

/// <summary>
/// Everything an artist made, by kind and path: meshes, pictures, sounds. Each is a recipe that runs when it is
/// first asked for; whoever asks cannot tell, so any of them could come from a file one day.
/// </summary>
public static class Assets
{
    static readonly Dictionary<(Type Kind, string Path), Entry> Known = [];
    static readonly HashSet<(Type Kind, string Path)> Missed = [];

    public static void Define<T>(string path, Func<T> make)
        where T : class => Known[(typeof(T), path)] = new Entry(make);

    public static bool Has<T>(string path)
        where T : class => Known.ContainsKey((typeof(T), path));

    /// <summary>The asset at that path; null, and one line in the log, when there is none.</summary>
    public static T? Get<T>(string path)
        where T : class
    {
        if (Known.TryGetValue((typeof(T), path), out Entry? entry))
            return (T)(entry.Made ??= entry.Make());

        if (Missed.Add((typeof(T), path)))
            Log.Error($"There is no {typeof(T).Name} called \"{path}\".");
        return null;
    }

    /// <summary>The paths of all assets of a kind, in alphabetical order.</summary>
    public static IEnumerable<string> PathsOf<T>()
        where T : class =>
        Known.Keys.Where(key => key.Kind == typeof(T)).Select(key => key.Path).Order(StringComparer.Ordinal);

    sealed class Entry(Func<object> make)
    {
        internal Func<object> Make { get; } = make;

        internal object? Made { get; set; }
    }
}
