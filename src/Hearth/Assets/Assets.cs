using System.Runtime.CompilerServices;

namespace Hearth;

/// <summary>
/// Everything an artist made, by kind and path: meshes, pictures, sounds. Each is a recipe that runs when it is
/// first asked for; whoever asks cannot tell, so any of them could come from a file one day. A path that is put
/// together in the call, as in <c>$"Sound/{id}"</c>, never becomes a string.
/// </summary>
public static class Assets
{
    public static void Define<T>(string path, Func<T> make)
        where T : class => Shelf<T>.Known[path] = new Recipe<T>(make);

    public static bool Has<T>(string path)
        where T : class => Shelf<T>.Known.ContainsKey(path);

    /// <summary>The asset at that path; null, and one line in the log, when there is none.</summary>
    public static T? Get<T>(ReadOnlySpan<char> path)
        where T : class
    {
        T? asset = Find<T>(path);
        if (asset == null && Shelf<T>.Missed.Add(path.ToString()))
            Log.Error($"There is no {typeof(T).Name} called \"{path}\".");
        return asset;
    }

    public static T? Get<T>(ref DefaultInterpolatedStringHandler path)
        where T : class
    {
        T? asset = Get<T>(path.Text);
        path.Clear();
        return asset;
    }

    /// <summary>The same without a word in the log, for what need not be there.</summary>
    public static T? Find<T>(ReadOnlySpan<char> path)
        where T : class => Shelf<T>.Known.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(path, out Recipe<T>? recipe) ? recipe.Asset : null;

    public static T? Find<T>(ref DefaultInterpolatedStringHandler path)
        where T : class
    {
        T? asset = Find<T>(path.Text);
        path.Clear();
        return asset;
    }

    /// <summary>Frees an asset's memory as soon as nobody holds it any more. Whoever asks for it after that gets it made anew.</summary>
    public static void Unload<T>(T asset)
        where T : class
    {
        foreach (Recipe<T> recipe in Shelf<T>.Known.Values)
            recipe.Unload(asset);
    }

    /// <summary>The paths of all assets of a kind, in alphabetical order.</summary>
    public static IEnumerable<string> PathsOf<T>()
        where T : class => Shelf<T>.Known.Keys.Order(StringComparer.Ordinal);

    static class Shelf<T>
        where T : class
    {
        internal static readonly Dictionary<string, Recipe<T>> Known = [];
        internal static readonly HashSet<string> Missed = [];
    }
}
