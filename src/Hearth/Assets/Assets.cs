namespace Hearth;

/// <summary>
/// Everything an artist made, by kind and path: meshes, pictures, sounds. Each is a recipe that runs when it is
/// first asked for; whoever asks cannot tell, so any of them could come from a file one day.
/// </summary>
public static class Assets
{
    static readonly Dictionary<(Type Kind, string Path), Lazy<object>> Known = [];
    static readonly HashSet<(Type Kind, string Path)> Missed = [];

    public static void Define<T>(string path, Func<T> make)
        where T : class => Known[(typeof(T), path)] = new Lazy<object>(make, isThreadSafe: false);

    public static bool Has<T>(string path)
        where T : class => Known.ContainsKey((typeof(T), path));

    /// <summary>The asset at that path; null, and one line in the log, when there is none.</summary>
    public static T? Get<T>(string path)
        where T : class
    {
        T? asset = Find<T>(path);
        if (asset == null && Missed.Add((typeof(T), path)))
            Log.Error($"There is no {typeof(T).Name} called \"{path}\".");
        return asset;
    }

    /// <summary>The same without a word in the log, for what need not be there.</summary>
    public static T? Find<T>(string path)
        where T : class => (T?)Known.GetValueOrDefault((typeof(T), path))?.Value;

    /// <summary>The paths of all assets of a kind, in alphabetical order.</summary>
    public static IEnumerable<string> PathsOf<T>()
        where T : class =>
        Known.Keys.Where(key => key.Kind == typeof(T)).Select(key => key.Path).Order(StringComparer.Ordinal);
}
